using R3;

namespace Orvanta.RPG.Stats;

/// <summary>The three levels of a stat; each is computed from the one before.</summary>
public enum EStatValueType
{
    /// <summary>The character's own value.</summary>
    Character,

    /// <summary>With equipment.</summary>
    Equipped,

    /// <summary>With temporary effects on top: the current value.</summary>
    Modified,
}

/// <summary>A numeric attribute of a character, which modifiers change and views can follow.</summary>
public interface IStat
{
    StatType Type { get; }

    float GetValue(EStatValueType valueType);

    /// <summary>The value with equipment, before temporary effects.</summary>
    float GetBaseValue();

    float GetCurrentValue();

    void AddModifier(StatModifier? modifier);

    void DeleteModifier(StatModifier? modifier);

    void ClearModifiers();

    Observable<float> Where(Func<float, bool> predicate);

    /// <summary>The current value at once, then every change.</summary>
    Observable<float> SubscribeOnValueChange();

    Observable<float> OnValueDecreased();
}
