namespace Orvanta.Kinetra.Modules.Support;

/// <summary>The help pages of the game.</summary>
/// <param name="contactPage">The page for a player who wants to write to somebody.</param>
public sealed record HelpSettings(HelpSettings.Page[] pages, string contactPage)
{
    /// <param name="showsDataFolder">Whether the page ends with the path of the studio's folder.</param>
    public sealed record Page(string id, Topic[] topics, bool showsDataFolder)
    {
        public string TitleKey => $"UI_HELP_{id}_PAGE";
    }

    public sealed record Topic(string id, string glyph)
    {
        public string TitleKey => $"UI_HELP_{id}_TITLE";

        public string TextKey => $"UI_HELP_{id}_TEXT";
    }
}
