namespace Orvanta.RPG.Stats;

/// <summary>Changes one level of a stat. It belongs to whoever made it, and may sit on several stats.</summary>
public abstract class StatModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType)
{
    /// <summary>Changes nothing; it stands for a text that can't be read.</summary>
    public static readonly StatModifier NullModifier = new NullModifier();

    /// <summary>The stat that it is meant for.</summary>
    public StatType type { get; } = type;

    public float value { get; } = value;

    public string ID { get; } = id;

    /// <summary>The level that it changes.</summary>
    public EStatValueType valueType { get; } = valueType;

    /// <summary>It is applied once and not remembered, so it can't be deleted.</summary>
    public bool IsPermanent { get; } = permanent;

    public float GetValue() => value;

    public abstract void ApplyTo(Stat stat);

    public abstract void UnApplyFrom(Stat stat);

    /// <summary>Shares are taken of the level below, so that the modifiers of a level add up in any order.</summary>
    protected float ShareOf(Stat stat, float factor) =>
        stat.GetValue(valueType == EStatValueType.Character ? valueType : valueType - 1) * factor;

    protected void Change(Stat stat, float amount) => stat.InternalAddValue(valueType, amount);
}
