namespace Orvanta.Core.Game.Utils;

public static class LanguageUtil
{
    /// <summary>The language in which the game speaks to somebody who speaks this one.</summary>
    public static string GetLanguageCode(string language) => language is "es" or "ca" or "eu" ? "ES" : "EN";
}
