/*
 * Builds the message box's tree of objects and, in passing, fills the fields for label, images and
 * arrow that the other half of the class animates. Build must therefore run before a line is shown
 * or cleared. The box comes out hidden.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Dialogs;

partial class DialogMessageWidget
{
    const string NodState = "Nod";

    /// <summary>
    /// The order of the children matters, as later ones lie over earlier ones: shadow, border,
    /// paper, then text, arrow and title.
    /// </summary>
    public UIObject Build(TextStyle style) => new UIObject("MessageBox")
    {
        this,
        new Canvas(),
        Group,
        new Cover(),
        new Painted(DialogLook.PaintShadow, Painted.SheetShadow),
        (border = new Image { Radius = Radii.Sheet, Color = Palette.Coral }),
        Paper(),
        new UIObject("Line") { new Canvas(), LineContainer, (messageLabel = new Label { Style = style, Color = Palette.Ink }) }
            .Filling(DialogLook.TextMargin),
        new UIObject("Continue") { new CanvasGroup { Alpha = 0 }, Arrow() }.As(out arrowGroup).On(Anchors.BottomRight, -64, 60),
        title.Build(),
    }.InDialogColumn(DialogLook.BoxHeight).Hidden();

    /// <summary>Leaves the border to be seen as a lip below it.</summary>
    UIObject Paper()
    {
        var paper = new UIObject("Paper") { (background = new Image { Radius = Radii.Sheet, Color = Palette.Paper }) };
        paper.Rect.FillParent(-1, -1, -1, ButtonLook.Lip);
        return paper;
    }

    Icon Arrow() => Icon.Glyph("down", Palette.Coral, 56).As(out arrowImage).With(
        new Canvas(),
        arrowAnimation = new Animator(new AnimatorState("Still"), new AnimatorState(NodState) { Apply = Nod }));

    /// <summary>
    /// Swings 8 units to either side of the parent's origin, about once a second: 0 at the start, 8
    /// after .26 seconds. It overwrites the arrow's position, so its place in the box belongs to
    /// the parent.
    /// </summary>
    static void Nod(Animator arrow, float time) => arrow.Transform.LocalPosition = new Vector3(0, 8 * MathF.Sin(6 * time), 0);
}
