/*
 * Fills a help page from its content: a host with a greeting, beside a scrolling list with a card
 * for each topic. The first Refresh does the work and later ones return at once, so content
 * changed after that would not show.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Support;

namespace Orvanta.Kinetra.UI;

/// <summary>One page of help: somebody of the studio, and a card for each topic. It is filled when it first shows.</summary>
public sealed class HelpPage(HelpSettings.Page content, string dataFolder) : NavigationSubsection
{
    bool isFilled;

    public HelpSettings.Page Content => content;

    public override void Refresh()
    {
        if (isFilled)
            return;
        isFilled = true;
        var topics = new ScrollArea().Holding(content.topics.Select(BuildTopic));
        // Added after the topics, so that the path stands at the end of the list.
        if (content.showsDataFolder)
            topics.Add(BuildFolder());
        Object.Add(new Halves(BuildHost(), topics, firstShare: .27f));
    }

    static Card BuildTopic(HelpSettings.Topic topic) => new(padding: 20)
    {
        new Row(28)
        {
            // A glyph takes precedence over an icon. A topic with neither would pass null to Icon,
            // since the mark after topic.icon only quiets the compiler.
            new Inset(padding: 20) { topic.glyph is { } glyph ? Icon.Glyph(glyph, Palette.Plum, 64) : new Icon(topic.icon!, 64) },
            new Column(4) { Text.Head(topic.TitleKey), Text.Body(topic.TextKey, Palette.SecondInk) }.Grow(),
        },
    };

    Column BuildHost() => new(padding: new Padding(0, 20))
    {
        new Hint(padding: 32)
        {
            new Spacer(),
            new Showcase(new Portrait(content.host).Wide(150, 440).High(150, 440), Text.Body(content.GreetingKey).Enlarged()),
            new Spacer(),
        }.Grow(),
    };

    Hint BuildFolder()
    {
        // As hands out the label while the hint is being built, so the path can be set on it
        // afterwards.
        var folder = new Hint { Text.Small("UI_HELP_FOLDER", Palette.HintInk), Text.Strong(color: Palette.HintInk).As(out Label path) };
        path.Text = dataFolder;
        return folder;
    }
}
