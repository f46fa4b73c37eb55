using R3;

namespace Orvanta.RPG.Stats;

/// <summary>Keeps a stat within bounds: a modifier that would cross one is replaced by a modifier that just reaches it.</summary>
/// <remarks>Percentages pass unchecked, and a replacement keeps its amount whatever happens to the stat later.</remarks>
public abstract class StatLockerDecorator(IStat statBase) : IStat
{
    readonly Dictionary<StatModifier, List<StatModifier>> replacements = [];

    public StatType Type => statBase.Type;

    public float GetValue(EStatValueType valueType) => statBase.GetValue(valueType);

    public float GetBaseValue() => statBase.GetBaseValue();

    public float GetCurrentValue() => statBase.GetCurrentValue();

    public void AddModifier(StatModifier? modifier)
    {
        if (modifier == null || Project(modifier) is not { } projected || FindCrossedBound(projected) is not { } bound)
        {
            statBase.AddModifier(modifier);
            return;
        }

        var amount = bound - GetCurrentValue();
        var replacement = new AddStatModifier(modifier.type, modifier.ID, amount, modifier.IsPermanent, EStatValueType.Modified);
        replacements.TryAdd(modifier, []);
        replacements[modifier].Add(replacement);
        statBase.AddModifier(replacement);
    }

    public void DeleteModifier(StatModifier? modifier)
    {
        if (modifier != null && replacements.Remove(modifier, out var made))
            made.ForEach(statBase.DeleteModifier);
        else
            statBase.DeleteModifier(modifier);
    }

    public void ClearModifiers() => statBase.ClearModifiers();

    public Observable<float> Where(Func<float, bool> predicate) => statBase.Where(predicate);

    public Observable<float> SubscribeOnValueChange() => statBase.SubscribeOnValueChange();

    public Observable<float> OnValueDecreased() => statBase.OnValueDecreased();

    /// <summary>Null for a value within the bounds, or exactly on one.</summary>
    protected abstract float? FindCrossedBound(float value);

    float? Project(StatModifier modifier) => modifier switch
    {
        AddStatModifier => GetCurrentValue() + modifier.value,
        MultiplyStatModifier => GetCurrentValue() + GetCurrentValue() * modifier.value,
        _ => null,
    };
}

/// <summary>Keeps the current value at or below the base value.</summary>
public sealed class MaxStatLockerDecorator(IStat statBase) : StatLockerDecorator(statBase)
{
    protected override float? FindCrossedBound(float value) => value > GetBaseValue() ? GetBaseValue() : null;
}

/// <summary>Keeps the current value at or above a minimum.</summary>
public sealed class MinStatLockerDecorator(IStat statBase, float minValue) : StatLockerDecorator(statBase)
{
    protected override float? FindCrossedBound(float value) => value < minValue ? minValue : null;
}

/// <summary>Keeps the current value between 0 and the base value.</summary>
public sealed class MaxAndMinStatLockerDecorator(IStat statBase) : StatLockerDecorator(statBase)
{
    protected override float? FindCrossedBound(float value) => value > GetBaseValue() ? GetBaseValue() : value < 0 ? 0 : null;
}
