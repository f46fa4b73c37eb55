using R3;

namespace Orvanta.RPG.Stats;

/// <summary>Is always 0 and ignores modifiers, so that callers need not ask whether a character has a stat.</summary>
public sealed class NullStat : IStat
{
    public StatType Type => StatType.NONE;

    public float GetValue(EStatValueType valueType) => 0;

    public float GetBaseValue() => 0;

    public float GetCurrentValue() => 0;

    public void AddModifier(StatModifier? modifier) { }

    public void DeleteModifier(StatModifier? modifier) { }

    public void ClearModifiers() { }

    public Observable<float> Where(Func<float, bool> predicate) => Observable.Empty<float>();

    public Observable<float> SubscribeOnValueChange() => Observable.Empty<float>();

    public Observable<float> OnValueDecreased() => Observable.Empty<float>();
}
