using Orvanta.Game.Utils;
using Orvanta.Kinetra.DevTools;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>What a new game's settings start from: a title, and a line of text that can be copied.</summary>
public sealed class SettingsMenu : TemplateMenu
{
    public UIObject Build()
    {
        var version = Text.Strong().Saying("Example game 1.0").As(out Label label);
        var copier = new CopyToClipboard(label);
        return BuildRoot(new Popup(new TitleBar(icon: "settings").Saying("Settings").As(out closeButton))
        {
            new Row { version.Grow(), PlainControls.Command("CopyButton", "Copy", copier.Copy).With(copier) },
        });
    }
}
