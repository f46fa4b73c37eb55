using Newtonsoft.Json;
using Orvanta.Core;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.Relations;

/// <summary>How the value of a relation is shown: as a symbol that is good, regular or bad.</summary>
public sealed class RelationSettings
{
    /// <summary>Empty for a value below the whole scale.</summary>
    public readonly record struct RelationValue(string? symbol, SKColor color, string? background);

    /// <summary>Ascending: from each of these values on, the symbol at the same place of the next list is shown.</summary>
    public float[] RelationValuesScale { get; init; } = [];

    /// <summary>A symbol with "/" is regular, one with "-" is bad, every other is good.</summary>
    public string[] RelationValuesSymbol { get; init; } = [];

    public float MinGenreThemeScaleValue { get; init; }

    public float MaxGenreThemeScaleValue { get; init; }

    public string BadBackground { get; init; } = "tab_diagonal_red";

    public string RegularBackground { get; init; } = "tab_diagonal_red";

    public string GoodBackground { get; init; } = "tab_diagonal_green";

    [JsonConverter(typeof(ColorConverter))]
    public SKColor BadColor { get; init; }

    [JsonConverter(typeof(ColorConverter))]
    public SKColor RegularColor { get; init; }

    [JsonConverter(typeof(ColorConverter))]
    public SKColor GoodColor { get; init; }

    public RelationValue GetRelationValueSymbol(RelationModel relation)
    {
        var step = Array.FindLastIndex(RelationValuesScale, threshold => threshold <= relation.value);
        if (step < 0)
            return default;

        var symbol = RelationValuesSymbol[step];
        if (symbol.Contains('/'))
            return new(symbol, RegularColor, RegularBackground);
        return symbol.Contains('-') ? new(symbol, BadColor, BadBackground) : new(symbol, GoodColor, GoodBackground);
    }
}
