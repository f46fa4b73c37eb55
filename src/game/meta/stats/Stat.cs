/*
 * Computes a character's number in layers and publishes the top one to subscribers. Setters,
 * modifiers and linkers first change their own level through InternalSetValue, then
 * CalculateLevelsAbove rebuilds the higher ones from the lists in the two Effects objects. With a
 * character value of 10, an equipped +5 gives 15 and a modified multiplier of 0.2 adds 3 more, so
 * 18. A rebuild starts from the level below, so amounts written straight to a level, which no list
 * remembers, vanish with it.
 */
using Orvanta.RPG.Stats.Linking;
using R3;

namespace Orvanta.RPG.Stats;

/// <summary>A stat on three levels. A change of one level recomputes those above it from their modifiers and linkers.</summary>
public sealed class Stat(StatType type, float baseValue) : IStat, IStatLinkable
{
    /// <summary>Stands for a stat that a character doesn't have.</summary>
    public static readonly IStat NullStat = new NullStat();

    readonly Effects equipped = new();
    readonly Effects modified = new();
    readonly ReactiveProperty<float> modifiedValue = new(baseValue);
    float characterValue = baseValue;
    float equippedValue = baseValue;

    /// <summary>What all subscribers of <see cref="OnValueDecreased"/> compare with.</summary>
    float lastValue = baseValue;

    /// <summary>Holds the top level while it is recomputed, so that subscribers see the final value only.</summary>
    float? scratchValue;

    public StatType Type { get; } = type;

    /// <summary>
    /// During a recomputation the top level reads as the running total, which lets each effect add
    /// to the result of the one before.
    /// </summary>
    public float GetValue(EStatValueType valueType) => valueType switch
    {
        EStatValueType.Character => characterValue,
        EStatValueType.Equipped => equippedValue,
        EStatValueType.Modified => scratchValue ?? modifiedValue.Value,
        _ => 0,
    };

    public float GetBaseValue() => equippedValue;

    public float GetCurrentValue() => GetValue(EStatValueType.Modified);

    /// <summary>
    /// Stores the value as it is, without bounds, and doesn't reapply the effects of that level. On
    /// the upper levels it holds until that level is next rebuilt.
    /// </summary>
    public void SetValue(EStatValueType valueType, float value)
    {
        InternalSetValue(valueType, value);
        CalculateLevelsAbove(valueType);
    }

    public void AddValue(EStatValueType valueType, float amount) => SetValue(valueType, GetValue(valueType) + amount);

    public void SubstractValue(EStatValueType valueType, float amount) => AddValue(valueType, -amount);

    public void SetModifiedValue(float value) => SetValue(EStatValueType.Modified, value);

    public void AddToModifiedValue(float amount) => AddValue(EStatValueType.Modified, amount);

    public void SubstractFromModifiedValue(float amount) => SubstractValue(EStatValueType.Modified, amount);

    /// <summary>A permanent modifier is applied and forgotten: on the upper levels it lasts until they are next recomputed.</summary>
    /// <exception cref="ArgumentException">It is for the character level and not permanent.</exception>
    public void AddModifier(StatModifier? modifier)
    {
        if (modifier == null)
        {
            Debug.LogError("#Stats# Received modifier is null");
            return;
        }

        // EffectsOn throws before anything has changed, so a refused modifier leaves the stat as
        // it was.
        if (!modifier.IsPermanent)
            EffectsOn(modifier.valueType).Modifiers.Add(modifier);
        // Added onto the present value, because rebuilding the level would lose permanent changes:
        // 20 brought down to 12 by a permanent -8 becomes 17 with +5, not 25.
        modifier.ApplyTo(this);
        CalculateLevelsAbove(modifier.valueType);
    }

    public void DeleteModifier(StatModifier? modifier)
    {
        // A permanent modifier, or one never added, is in no list, so nothing is subtracted for
        // it. One added twice takes two deletions.
        if (modifier == null || FindEffects(modifier.valueType)?.Modifiers.Remove(modifier) != true)
            return;
        modifier.UnApplyFrom(this);
        CalculateLevelsAbove(modifier.valueType);
    }

    /// <exception cref="ArgumentException">The character level keeps no modifiers.</exception>
    public void ClearModifiers(EStatValueType valueType)
    {
        EffectsOn(valueType).Modifiers.Clear();
        // Naming the level below makes this level itself be rebuilt, with the linkers that remain.
        // Permanent changes to it are lost too.
        CalculateLevelsAbove(valueType - 1);
    }

    public void ClearModifiers()
    {
        // Emptied first, because clearing the equipped level rebuilds both levels in one pass and
        // publishes at most once.
        modified.Modifiers.Clear();
        ClearModifiers(EStatValueType.Equipped);
    }

    /// <exception cref="ArgumentException">The character level keeps no linkers.</exception>
    public void AddLinker(StatLinker? linker)
    {
        if (linker == null)
        {
            Debug.LogError("#Stat# Trying to add a null linker");
            return;
        }

        EffectsOn(linker.valueType).Linkers.Add(linker);
        linker.ApplyTo(this);
        CalculateLevelsAbove(linker.valueType);
    }

    public void RemoveLinker(StatLinker? linker)
    {
        if (linker == null)
        {
            Debug.LogError("#Stat# Trying to remove a null linker");
            return;
        }

        if (FindEffects(linker.valueType)?.Linkers.Remove(linker) != true)
            return;
        linker.UnApplyFrom(this);
        CalculateLevelsAbove(linker.valueType);
    }

    public void ClearLinkers()
    {
        // RemoveLinker shortens the lists, so the loop needs a copy; enumerating them directly
        // would throw.
        foreach (var linker in equipped.Linkers.Concat(modified.Linkers).ToArray())
            RemoveLinker(linker);
    }

    public Observable<float> Where(Func<float, bool> predicate) => modifiedValue.Where(predicate);

    public Observable<float> SubscribeOnValueChange() => modifiedValue.AsObservable();

    /// <summary>
    /// The filter also moves lastValue, so a value is compared with the one before and not with the
    /// start: for a lone subscriber, 10, 7, 9, 8 lets 7 and 8 through.
    /// </summary>
    public Observable<float> OnValueDecreased() => Where(value =>
    {
        var hasDecreased = value < lastValue;
        lastValue = value;
        return hasDecreased;
    });

    /// <summary>For modifiers and linkers: changes one level and recomputes nothing.</summary>
    internal void InternalSetValue(EStatValueType valueType, float value)
    {
        switch (valueType)
        {
            case EStatValueType.Character:
                characterValue = value;
                break;
            case EStatValueType.Equipped:
                equippedValue = value;
                break;
            // Must stand before the plain Modified case: writes made during a rebuild go to the
            // scratch value, while others reach subscribers at once.
            case EStatValueType.Modified when scratchValue != null:
                scratchValue = value;
                break;
            case EStatValueType.Modified:
                modifiedValue.Value = value;
                break;
        }
    }

    internal void InternalAddValue(EStatValueType valueType, float amount) => InternalSetValue(valueType, GetValue(valueType) + amount);

    void CalculateLevelsAbove(EStatValueType changed)
    {
        if (changed == EStatValueType.Character)
            CalculateEquippedValue();
        else if (changed == EStatValueType.Equipped)
            CalculateModifiedValue();
    }

    void CalculateEquippedValue()
    {
        equippedValue = characterValue;
        equipped.ApplyTo(this);
        CalculateModifiedValue();
    }

    void CalculateModifiedValue()
    {
        scratchValue = equippedValue;
        modified.ApplyTo(this);
        var result = scratchValue.Value;
        // Cleared before publishing, so a subscriber that sets this stat in response writes to the
        // published value and not to a scratch value that is no longer read.
        scratchValue = null;
        modifiedValue.Value = result;
    }

    Effects EffectsOn(EStatValueType valueType) => FindEffects(valueType)
        ?? throw new ArgumentException($"The {valueType} level of a stat takes permanent modifiers only.", nameof(valueType));

    Effects? FindEffects(EStatValueType valueType) => valueType switch
    {
        EStatValueType.Equipped => equipped,
        EStatValueType.Modified => modified,
        _ => null,
    };

    /// <summary>What acts on one level, in the order in which it was added.</summary>
    sealed class Effects
    {
        public List<StatModifier> Modifiers { get; } = [];

        public List<StatLinker> Linkers { get; } = [];

        public void ApplyTo(Stat stat)
        {
            foreach (var modifier in Modifiers)
                modifier.ApplyTo(stat);
            foreach (var linker in Linkers)
                linker.ApplyTo(stat);
        }
    }
}
