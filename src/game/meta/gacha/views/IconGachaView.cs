/*
 * Build creates the card with this component in it and stores the image and label, so it must run
 * before Setup, whose inherited Show then fills in picture, quantity and highlight in that order.
 */
using System.Globalization;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Core.Gachas;

/// <summary>Shows a prize as an icon with its quantity. The icon of "gold" is the image of the template "goldIcon".</summary>
public sealed class IconGachaView : GachaPrizeView
{
    Image imgHolder = null!;
    Label valueText = null!;

    public SKColor highlightColor { get; init; } = Palette.Gold;

    public Sprite? icon { get; private set; }

    public UIObject Build() => new Card
    {
        this,
        new Icon(size: 128).As(out imgHolder),
        Text.Number(alignment: TextAlignment.Center).As(out valueText),
    };

    protected override void SetupJson()
    {
        var path = model.json + "Icon";
        if (Engine.Templates.Load(path)?.Create().Get<Image>()?.Sprite is not { } sprite)
        {
            // A missing template, image or sprite ends only this step: the quantity and highlight
            // are still applied, and icon keeps its earlier value.
            Engine.Log.Error($"Unable to load {path} from resources");
            return;
        }

        imgHolder.Sprite = icon = sprite;
    }

    protected override void SetupValue() => valueText.Text = model.value.ToString(CultureInfo.InvariantCulture);

    protected override void SetupHighlitght()
    {
        if (model.highlight)
            imgHolder.Color = highlightColor;
    }
}
