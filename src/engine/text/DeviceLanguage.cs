using System.Runtime.InteropServices;

namespace Orvanta.Engine;

/// <summary>Asks the computer which language its user speaks.</summary>
public static class DeviceLanguage
{
    const int LongestLocaleName = 85;

    /// <summary>The language's two-letter code, such as "es".</summary>
    public static string Detect() => LocaleName().Split('-', '_', '.')[0].ToLowerInvariant();

    /// <summary>The English name of a language code. The program carries no culture data to look it up in.</summary>
    public static string NameOf(string code) => code switch
    {
        "en" => "English",
        "es" => "Spanish",
        "ca" => "Catalan",
        "eu" => "Basque",
        "de" => "German",
        "fr" => "French",
        "it" => "Italian",
        "pt" => "Portuguese",
        "ru" => "Russian",
        "zh" => "Chinese",
        "ja" => "Japanese",
        _ => "Unknown",
    };

    static string LocaleName()
    {
        if (OperatingSystem.IsWindows())
        {
            // Of the menus; the format of dates and numbers may be another country's.
            var name = new char[LongestLocaleName];
            return new string(name, 0, Math.Max(0, LCIDToLocaleName(GetUserDefaultUILanguage(), name, name.Length, 0) - 1));
        }
        string[] settings = ["LC_ALL", "LC_MESSAGES", "LANG"];
        return settings.Select(Environment.GetEnvironmentVariable).FirstOrDefault(locale => !string.IsNullOrEmpty(locale)) ?? "";
    }

    [DllImport("kernel32.dll")]
    static extern ushort GetUserDefaultUILanguage();

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode)]
    static extern int LCIDToLocaleName(uint locale, [Out] char[] name, int length, uint flags);
}
