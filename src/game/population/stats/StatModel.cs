/*
 * Models one stat of a person and carries it to and from a save record. The base class holds the
 * kind and both values, while each subclass holds the sub-type in its own enumeration and converts
 * it to and from a number through two overrides. A saved stat goes through From, which picks the
 * subclass, whose constructor then loads the record. Kinds and sub-types are saved as plain
 * numbers, so reordering the enumerations would change the meaning of existing saves.
 */
namespace Orvanta.Kinetra.Modules.Stats;

/// <summary>One thing that a director or an actor is good at, and how good.</summary>
public abstract class StatModel
{
    protected StatModel(eStatType type, int value) => (Type, BaseValue, Value) = (type, value, value);

    /// <summary>
    /// This calls the subclass's SetSpecificEnumValue before the subclass's constructor body runs,
    /// so a body that assigned the sub-type would overwrite the loaded one.
    /// </summary>
    protected StatModel(StatPersistentModel data) => LoadPersistentData(data);

    public eStatType Type { get; private set; }

    /// <summary>The value that the stat was drawn with.</summary>
    public int BaseValue { get; private set; }

    public int Value { get; private set; }

    /// <summary>The stat of a save record; null for a type that this version doesn't know.</summary>
    public static StatModel? From(StatPersistentModel data) => (eStatType)data.type switch
    {
        eStatType.GENRE => new GenreStatModel(data),
        eStatType.ACTOR => new ActorStatModel(data),
        eStatType.DIRECTOR => new DirectorStatModel(data),
        eStatType.BASE => new BaseStatModel(data),
        _ => null,
    };

    /// <summary>
    /// BaseValue keeps the drawn value, and the new one is taken without a range check.
    /// </summary>
    public void SetValue(int newValue) => Value = newValue;

    /// <summary>
    /// A DRAMA stat drawn with 5 and later set to 8 becomes type 1, subType 2, baseValue 5, value
    /// 8.
    /// </summary>
    public StatPersistentModel GeneratePersistentData() =>
        new() { type = (int)Type, subType = GetSpecificEnumValue(), baseValue = BaseValue, value = Value };

    /// <summary>The sub-type, as a number of the enumeration that belongs to <see cref="Type"/>.</summary>
    public abstract int GetSpecificEnumValue();

    /// <summary>
    /// The record must be of the kind this class stands for, because Type is overwritten unchecked
    /// and subType is cast to the class's own enumeration. From ensures that by choosing the class
    /// from the same record.
    /// </summary>
    public void LoadPersistentData(StatPersistentModel data)
    {
        (Type, BaseValue, Value) = ((eStatType)data.type, data.baseValue, data.value);
        SetSpecificEnumValue(data.subType);
    }

    protected abstract void SetSpecificEnumValue(int subType);
}

public sealed class GenreStatModel : StatModel
{
    public GenreStatModel(eStatType type, eGenreStat genre, int value) : base(type, value) => GenreStatType = genre;

    public GenreStatModel(StatPersistentModel data) : base(data) { }

    public eGenreStat GenreStatType { get; private set; }

    public override int GetSpecificEnumValue() => (int)GenreStatType;

    protected override void SetSpecificEnumValue(int subType) => GenreStatType = (eGenreStat)subType;
}

public sealed class ActorStatModel : StatModel
{
    public ActorStatModel(eStatType type, eActorPerkStat perk, int value) : base(type, value) => ActorPerk = perk;

    public ActorStatModel(StatPersistentModel data) : base(data) { }

    public eActorPerkStat ActorPerk { get; private set; }

    public override int GetSpecificEnumValue() => (int)ActorPerk;

    protected override void SetSpecificEnumValue(int subType) => ActorPerk = (eActorPerkStat)subType;
}

public sealed class DirectorStatModel : StatModel
{
    public DirectorStatModel(eStatType type, eDirectorPerkStat perk, int value) : base(type, value) => DirectorPerk = perk;

    public DirectorStatModel(StatPersistentModel data) : base(data) { }

    public eDirectorPerkStat DirectorPerk { get; private set; }

    public override int GetSpecificEnumValue() => (int)DirectorPerk;

    protected override void SetSpecificEnumValue(int subType) => DirectorPerk = (eDirectorPerkStat)subType;
}

public sealed class BaseStatModel : StatModel
{
    public BaseStatModel(eStatType type, eBaseStat stat, int value) : base(type, value) => BaseStatType = stat;

    public BaseStatModel(StatPersistentModel data) : base(data) { }

    public eBaseStat BaseStatType { get; private set; }

    public override int GetSpecificEnumValue() => (int)BaseStatType;

    protected override void SetSpecificEnumValue(int subType) => BaseStatType = (eBaseStat)subType;
}

/// <summary>A stat in a save.</summary>
public sealed class StatPersistentModel
{
    public int type;
    /// <summary>
    /// Has a meaning only together with type: 2 is DRAMA for a genre, SOCIABLE for an actor and
    /// FAME for a base stat.
    /// </summary>
    public int subType;
    public int baseValue;
    public int value;
}
