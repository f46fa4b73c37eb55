using System.Globalization;

namespace Orvanta.RPG.Stats;

/// <summary>Makes modifiers in code, or from the short texts of the design data.</summary>
public sealed class StatModifierFactory
{
    public StatModifier CreateAddModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType) =>
        new AddStatModifier(type, id, value, permanent, valueType);

    public StatModifier CreateMultModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType) =>
        new MultiplyStatModifier(type, id, value, permanent, valueType);

    public StatModifier CreateSubModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType) =>
        CreateAddModifier(type, id, -value, permanent, valueType);

    public StatModifier CreateSubMultModifier(StatType type, string id, float value, bool permanent, EStatValueType valueType) =>
        CreateMultModifier(type, id, -value, permanent, valueType);

    /// <summary>Reads "5", "*0.5" or "%10"; any other text gives the null modifier. Percentages always change the current value.</summary>
    /// <remarks>Design data is the same for all players, so numbers are read in the invariant culture.</remarks>
    public StatModifier Parse(string? text, StatType type, bool permanent, bool round, EStatValueType valueType)
    {
        var number = text is ['%' or '*', .. var rest] ? rest : text;
        if (!float.TryParse(number, CultureInfo.InvariantCulture, out var value) || !float.IsFinite(value))
            return StatModifier.NullModifier;

        return text switch
        {
            ['%', ..] when round => new RoundedPercentageStatModifier(type, "", value, permanent, EStatValueType.Modified),
            ['%', ..] => new PercentageStatModifier(type, "", value, permanent, EStatValueType.Modified),
            ['*', ..] => CreateMultModifier(type, "", value, permanent, valueType),
            _ => CreateAddModifier(type, "", value, permanent, valueType),
        };
    }
}
