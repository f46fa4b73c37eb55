/*
 * Stacks a star and a ribbon in one box of fixed size, and hands the ribbon's label, empty at
 * first, to a ReputationWidget as its amountLabel.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>The studio's star, with its fame on a ribbon below.</summary>
public sealed class FameBadge : UIObject
{
    const float RibbonWidth = 124;
    const float Overlap = 16;

    public FameBadge(string name) : base(name)
    {
        var fame = Text.Small("", Palette.Ink, alignment: TextAlignment.Center).As(out Label label);
        Add(new ReputationWidget { amountLabel = label });
        var star = Sprites.Get("reputation");
        Add(new UIObject("Star", Anchors.Top, new Vector2(HeadUpLook.StarSize))
        {
            new Painted((canvas, bounds) => HeadUpLook.PaintStar(canvas, bounds, star), Painted.CardShadow),
        });
        Add(new Row(0, new Padding(8, 0), justify: StackAlign.Center)
        {
            new Painted(HeadUpLook.PaintRibbon),
            fame,
        }.Wide(RibbonWidth).High(HeadUpLook.RibbonHeight).On(Anchors.Bottom, up: HeadUpLook.RibbonHeight / 2));
        // The height is that of star and ribbon less 16, so the star at the top and the ribbon at
        // the bottom share 16 units; a larger Overlap makes the badge shorter.
        this.Wide(HeadUpLook.StarSize).High(HeadUpLook.StarSize + HeadUpLook.RibbonHeight - Overlap);
    }
}
