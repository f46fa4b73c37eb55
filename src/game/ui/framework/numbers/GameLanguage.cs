using System.Globalization;

namespace Orvanta.Core;

/// <summary>The language that the player reads: its texts, and the way it writes numbers.</summary>
public static class GameLanguage
{
    const string CommonSheet = "COMMON";

    static readonly NumberFormatInfo english = new();
    static readonly Dictionary<string, NumberFormatInfo> others = new(StringComparer.OrdinalIgnoreCase)
    {
        ["ES"] = new NumberFormatInfo { NumberGroupSeparator = ".", NumberDecimalSeparator = "," },
    };

    /// <summary>The program hands over its own at its start.</summary>
    public static Localization Texts { get; set; } = new(Path.Combine(AppContext.BaseDirectory, "content", "texts"), Debug.EngineLog);

    public static NumberFormatInfo Numbers => NumbersOf(Texts.Language);

    public static NumberFormatInfo NumbersOf(string language) => others.GetValueOrDefault(language, english);

    /// <summary>A word that all features share, such as the short name of an hour.</summary>
    internal static string GetCommon(string key) => Texts.Get(key, CommonSheet);
}
