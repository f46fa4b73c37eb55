/*
 * Names what an empty lot will hold and states its terms. Build makes the tree with an icon, text
 * and rank chosen by the caller; Write then fills it and may be called again whenever the terms
 * change.
 */
using Orvanta.Core;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The sign over an empty lot: what will stand there, and below that what it takes.</summary>
sealed class LotSign : Component
{
    Image picture = null!;
    Label nameLabel = null!;
    Label termsLabel = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public SceneObject Build(string name, Icon termsIcon, Text terms, SignRank rank) => new(name)
    {
        this,
        new HangingSign(new Sign
        {
            new Icon(size: 80).As(out picture),
            new Column(gap: 0)
            {
                Text.Strong().As(out nameLabel).High(40),
                new Row(gap: 8) { termsIcon, terms.As(out termsLabel) }.High(44),
            },
        }, rank, canBeTapped: true),
    };

    public void Write(KinetraZoneController lot, string terms, SKColor color)
    {
        // A missing picture marks the first call. Later calls change the terms and their colour
        // alone, so a sign has to stay with the same lot.
        if (picture.Sprite is null)
        {
            picture.Sprite = Assets.ProvideResourceByName<Sprite>($"icon_{ZoneTrade.Of(lot).Name}_color");
            nameLabel.Text = Engine.Texts.Get($"UI_{lot.ID}_NAME");
        }
        (termsLabel.Text, termsLabel.Color) = (terms, color);
    }
}
