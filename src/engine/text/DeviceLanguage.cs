using System.Runtime.InteropServices;

namespace Orvanta.Engine;

/// <summary>Asks the computer which language its user speaks.</summary>
public static class DeviceLanguage
{
    const int LongestLocaleName = 85;

    /// <summary>The language's two-letter code, such as "es".</summary>
    public static string Detect() => LocaleName().Split('-', '_', '.')[0].ToLowerInvariant();

    static string LocaleName()
    {
        if (OperatingSystem.IsWindows())
        {
            var name = new char[LongestLocaleName];
            return new string(name, 0, Math.Max(0, GetUserDefaultLocaleName(name, name.Length) - 1));
        }
        string[] settings = ["LC_ALL", "LC_MESSAGES", "LANG"];
        return settings.Select(Environment.GetEnvironmentVariable).FirstOrDefault(locale => !string.IsNullOrEmpty(locale)) ?? "";
    }

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode)]
    static extern int GetUserDefaultLocaleName([Out] char[] name, int length);
}
