using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Support;

namespace Orvanta.Kinetra.UI;

/// <summary>One page of help: a card for each topic. Few players open it, so the cards are made when it first shows.</summary>
public sealed class HelpPage(HelpSettings.Page content, string dataFolder) : NavigationSubsection
{
    ScrollArea area = null!;
    bool isWritten;

    public HelpSettings.Page Content => content;

    public UIObject Build() => new PageRoot(this) { new ScrollArea(gap: 24).Keep(out area) };

    public override void Refresh()
    {
        if (isWritten)
            return;
        isWritten = true;
        area.Add(new CardGrid(columnsInTall: 1, columnsInWide: 2, gap: 24).Holding(content.topics.Select(BuildTopic)));
        if (content.showsDataFolder)
            area.Add(BuildFolder());
    }

    static UIObject BuildTopic(HelpSettings.Topic topic) => new Card(padding: 32)
    {
        new Row(32, align: StackAlign.Start)
        {
            new Inset(padding: 22) { Icon.Glyph(topic.glyph, Palette.Plum, 72) },
            new Column(8) { Text.Head(topic.TitleKey), Text.Body(topic.TextKey, Palette.SecondInk).Enlarged(1.15f) }.Grow(),
        },
    };

    Hint BuildFolder()
    {
        var folder = new Hint { Text.Small("UI_HELP_FOLDER", Palette.HintInk), Text.Strong(color: Palette.HintInk).As(out Label path) };
        path.Text = dataFolder;
        return folder;
    }
}
