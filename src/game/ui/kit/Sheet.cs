using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// The paper that a menu is written on, under its title bar. It fills the window's height, and stays a column in the middle
/// of a wide one. What is added stands below the title, one below the other.
/// </summary>
public class Sheet : UIObject
{
    const float Width = 1040;
    const float EndMargin = 24;

    readonly Column body;

    public Sheet(TitleBar title, float gap = Spacing.Gap) : this(title, gap, "Sheet")
    {
        Rect.FillParent(Spacing.SheetMargin, EndMargin, Spacing.SheetMargin, EndMargin);
        body.Grow();
    }

    protected Sheet(TitleBar title, float gap, string name) : base(name)
    {
        const float side = Spacing.ContentMargin - Spacing.SheetMargin;
        body = new Column(gap, new Padding(side, 32));
        Rect.MaximumWidth = Width;
        Add(new Painted(SheetLook.Paint, Painted.SheetShadow));
        Add(new CanvasGroup());
        Add(new StackLayout());
        base.Add(title);
        base.Add(body);
    }

    public new void Add(SceneObject child) => body.Add(child);
}

/// <summary>A sheet that is only as high as what is written on it, in the middle of the window.</summary>
public sealed class Popup : Sheet
{
    public Popup(TitleBar title, float gap = 32) : base(title, gap, "Popup")
    {
        Rect.Anchors = new Anchors(new Vector2(0, .5f), new Vector2(1, .5f));
        Rect.SizeDelta = new Vector2(-2 * Spacing.ContentMargin, 0);
        Add(new FitContent());
    }
}

/// <summary>Dims all that lies behind a menu, and closes the menu when it is pressed.</summary>
public sealed class Backdrop : UIObject
{
    /// <summary>Menus are moved a little where a screen has no notch; the backdrop has to cover it all the same.</summary>
    const float Excess = 400;

    public Backdrop(string name = "Background") : base(name)
    {
        Rect.FillParent(-Excess, -Excess, -Excess, -Excess);
        Add(new Painted((canvas, bounds) => GroundLook.PaintDim(canvas, bounds)));
        Add(new CanvasGroup());
        Add(new Button());
    }
}
