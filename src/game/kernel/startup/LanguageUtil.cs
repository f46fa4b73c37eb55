namespace Orvanta.Core.Game.Utils;

public static class LanguageUtil
{
    /// <summary>The supported language that is nearest to the device's.</summary>
    public static string GetLanguageCode(string language) => language is "es" or "ca" or "eu" ? "ES" : "EN";
}
