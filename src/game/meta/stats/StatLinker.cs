namespace Orvanta.RPG.Stats.Linking;

/// <summary>A stat that can take a share of other stats.</summary>
public interface IStatLinkable
{
    void AddLinker(StatLinker? linker);

    void RemoveLinker(StatLinker? linker);

    void ClearLinkers();
}

/// <summary>Feeds one stat into another. A change of the source shows when the other is next recomputed.</summary>
public abstract class StatLinker(IStat stat, EStatValueType valueType)
{
    /// <summary>The source.</summary>
    public IStat Stat { get; } = stat;

    /// <summary>The level that is read on the source and changed on the target.</summary>
    public EStatValueType valueType { get; } = valueType;

    public abstract void ApplyTo(Stat target);

    public abstract void UnApplyFrom(Stat target);

    protected void Change(Stat target, float amount) => target.InternalAddValue(valueType, amount);
}

/// <summary>Adds a share of the source, truncated toward zero.</summary>
public sealed class RatioBasedLinker(IStat stat, float ratio, EStatValueType valueType) : StatLinker(stat, valueType)
{
    public int Value => (int)(Stat.GetValue(valueType) * ratio);

    public override void ApplyTo(Stat target) => Change(target, Value);

    public override void UnApplyFrom(Stat target) => Change(target, -Value);
}
