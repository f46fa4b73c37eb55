using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>Says in a word and a color how far a director or an actor has come.</summary>
public sealed class RarityWidget : Component
{
    Image background = null!;
    Label label = null!;

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    public UIObject Build() => new Chip(Palette.Inset, 46) { this, Text.Small("", Palette.Ink).As(out label) }.As(out background);

    public void SetValues(eRarityStat rarity)
    {
        background.Color = ColorLibrary.GetAssociatedColor(rarity.ToString());
        label.Text = Engine.Texts.Get("UI_" + rarity);
        label.Color = rarity == eRarityStat.FAMOUS ? Palette.White : Palette.Ink;
    }
}
