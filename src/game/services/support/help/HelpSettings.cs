namespace Orvanta.Kinetra.Modules.Support;

/// <summary>The help pages of the game.</summary>
/// <param name="contactPage">The page for a player who wants to write to somebody.</param>
public sealed record HelpSettings(HelpSettings.Page[] pages, string contactPage)
{
    /// <param name="host">Who greets the player there: a speaker of the dialogs.</param>
    /// <param name="showsDataFolder">Whether the page ends with the path of the studio's folder.</param>
    public sealed record Page(string id, string host, Topic[] topics, bool showsDataFolder)
    {
        public string TitleKey => $"UI_HELP_{id}_PAGE";

        public string GreetingKey => $"UI_HELP_{id}_GREETING";
    }

    /// <param name="icon">A picture, for a topic that has no <paramref name="glyph"/>.</param>
    public sealed record Topic(string id, string? glyph, string? icon)
    {
        public string TitleKey => $"UI_HELP_{id}_TITLE";

        public string TextKey => $"UI_HELP_{id}_TEXT";
    }
}
