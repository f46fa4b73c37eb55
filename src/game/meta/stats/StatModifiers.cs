/*
 * Supplies the concrete modifiers, which differ in how they work out the amount that Change adds
 * to their level. Stat calls ApplyTo when a modifier is added and again when its level is rebuilt,
 * and UnApplyFrom when it is deleted. Shares on the upper levels don't compound: with 100 below,
 * multipliers of 0.5 and 0.2 give 170, not 180.
 */
namespace Orvanta.RPG.Stats;

/// <summary>Adds a fixed amount.</summary>
public sealed class AddStatModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType)
    : StatModifier(type, id, value, permanent, valueType)
{
    public override void ApplyTo(Stat stat) => Change(stat, value);

    public override void UnApplyFrom(Stat stat) => Change(stat, -value);
}

/// <summary>Adds a multiple of the level below.</summary>
public sealed class MultiplyStatModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType)
    : StatModifier(type, id, value, permanent, valueType)
{
    public override void ApplyTo(Stat stat) => Change(stat, ShareOf(stat, value));

    /// <summary>
    /// The share is worked out afresh, which matches what was added because a change of the level
    /// below rebuilds this one.
    /// </summary>
    public override void UnApplyFrom(Stat stat) => Change(stat, -ShareOf(stat, value));
}

/// <summary>Adds a percentage of the level below.</summary>
public sealed class PercentageStatModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType)
    : StatModifier(type, id, value, permanent, valueType)
{
    readonly float percentageValue = value / 100;

    public override void ApplyTo(Stat stat) => Change(stat, ShareOf(stat, percentageValue));

    public override void UnApplyFrom(Stat stat) => Change(stat, -ShareOf(stat, percentageValue));
}

/// <summary>Adds a percentage of the level below as a whole number, and takes back exactly what it last added.</summary>
public sealed class RoundedPercentageStatModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType)
    : StatModifier(type, id, value, permanent, valueType)
{
    readonly float percentageValue = value / 100;
    float appliedValue;

    public override void ApplyTo(Stat stat)
    {
        // A half goes to the even neighbour: 25 percent of 10 is 2.5 and adds 2, while 25 percent
        // of 14 is 3.5 and adds 4.
        appliedValue = MathF.Round(ShareOf(stat, percentageValue), MidpointRounding.ToEven);
        Change(stat, appliedValue);
    }

    public override void UnApplyFrom(Stat stat) => Change(stat, -appliedValue);
}

sealed class NullModifier() : StatModifier(StatType.NONE, "null modifier", 0, permanent: false, EStatValueType.Modified)
{
    public override void ApplyTo(Stat stat) { }

    public override void UnApplyFrom(Stat stat) { }
}
