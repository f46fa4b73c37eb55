using System.Globalization;

namespace Orvanta.Core;

/// <summary>The language that the player reads: its texts, and the way it writes numbers.</summary>
public static class GameLanguage
{
    const string CommonSheet = "COMMON";

    static readonly NumberFormatInfo english = new() { CurrencySymbol = "$" };
    static readonly Dictionary<string, NumberFormatInfo> others = new(StringComparer.OrdinalIgnoreCase)
    {
        ["ES"] = new NumberFormatInfo
        {
            NumberGroupSeparator = ".",
            NumberDecimalSeparator = ",",
            CurrencyGroupSeparator = ".",
            CurrencyDecimalSeparator = ",",
            CurrencyPositivePattern = 3,
            CurrencySymbol = "$",
        },
    };

    static readonly Localization fallback = new(Path.Combine(AppContext.BaseDirectory, "content", "texts"), Debug.EngineLog);
    static readonly AsyncLocal<Localization?> current = new();

    /// <summary>Async-local, so that games in one process keep their own languages: whoever starts or takes over a game sets it.</summary>
    public static Localization Texts
    {
        get => current.Value ?? fallback;
        set => current.Value = value;
    }

    public static NumberFormatInfo Numbers => NumbersOf(Texts.Language);

    public static NumberFormatInfo NumbersOf(string language) => others.GetValueOrDefault(language, english);

    /// <summary>"15%" or "15 %", as the language writes it. The sign stays on the number's line.</summary>
    /// <param name="format">Of the number.</param>
    public static string ToPercent(double percentage, string format = "N0") =>
        percentage.ToString(format, Numbers) + (Numbers == english ? "%" : "\u00A0%");

    /// <summary>A word that all features share, such as the short name of an hour.</summary>
    internal static string GetCommon(string key) => Texts.Get(key, CommonSheet);
}
