using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// The paper that a menu is written on, under its title bar. It fills the window's height, and stays a column in the middle
/// of a wide one. What is added stands below the title, one below the other.
/// </summary>
public class Sheet : UIObject
{
    const float Width = 1040;
    const float WideWidth = 2240;
    const float WideHeight = 1600;
    const float EndMargin = 24;

    readonly Column body;

    public Sheet(TitleBar title, float gap = Spacing.Gap) : this("Sheet", SheetLook.Paint, title, gap) => Fill();

    protected Sheet(string name, Action<SKCanvas, SKRect> look, TitleBar? title, float gap) : base(name)
    {
        const float side = Spacing.ContentMargin - Spacing.SheetMargin;
        body = new Column(gap, new Padding(side, 32));
        Rect.MaximumWidth = Width;
        Add(new Painted(look, Painted.SheetShadow));
        Add(new CanvasGroup());
        Add(new Cover());
        Add(new StackLayout());
        if (title is not null)
            base.Add(title);
        base.Add(body);
    }

    public override void Add(SceneObject child) => body.Add(child);

    protected void Fill()
    {
        Rect.FillParent(Spacing.SheetMargin, EndMargin, Spacing.SheetMargin, EndMargin);
        body.Grow();
    }

    protected void UseWideWindows() => this.Adapting(isWide =>
        (Rect.MaximumWidth, Rect.MaximumHeight) = isWide ? (WideWidth, WideHeight) : (Width, float.PositiveInfinity));
}

/// <summary>A sheet that uses the width of a wide window, for <see cref="Halves"/> or a <see cref="TileGrid"/>.</summary>
public sealed class WideSheet : Sheet
{
    public WideSheet(TitleBar title, float gap = Spacing.Gap) : base(title, gap) => UseWideWindows();
}

/// <summary>A sheet that is only as high as what is written on it, in the middle of the window.</summary>
public sealed class Popup : Sheet
{
    /// <param name="title">Without one the popup is a plain card.</param>
    public Popup(TitleBar? title = null, float gap = 32) : base("Popup", title is null ? CardLook.Paint : SheetLook.Paint, title, gap)
    {
        Rect.Anchors = new Anchors(new Vector2(0, .5f), new Vector2(1, .5f));
        Rect.SizeDelta = new Vector2(-2 * Spacing.ContentMargin, 0);
        Add(new FitContent());
    }
}

/// <summary>
/// A sheet that is only as high as what is written on it, and leaves in sight what it speaks of: it stands at the foot of a tall
/// window, and at the right edge of a wide one.
/// </summary>
public sealed class Drawer : Sheet
{
    const float Margin = 12;
    const float DrawerWidth = Spacing.ColumnWidth - 2 * Margin;

    public Drawer(TitleBar title, float gap = Spacing.Gap) : base("Drawer", SheetLook.Paint, title, gap)
    {
        Rect.AnchoredPosition = new Vector2(0, Margin);
        Rect.MaximumWidth = DrawerWidth;
        Add(new FitContent());
        // The margin at the right is made by the pivot, since the position belongs to the animation that slides the drawer in.
        this.Adapting(isWide =>
        {
            Rect.Anchors = isWide ? Anchors.BottomRight : Anchors.FillBottom;
            Rect.Pivot = new Vector2(isWide ? 1 + Margin / DrawerWidth : .5f, 0);
            Rect.SizeDelta = Rect.SizeDelta with { X = isWide ? DrawerWidth : -2 * Margin };
        });
    }

    /// <summary>The part of a wide window's width that a drawer takes.</summary>
    public static float ShareOfWidth(Screen screen) => Spacing.ColumnWidth / Spacing.WidthOf(screen);
}

/// <summary>A plum sheet without a title bar, for the great evenings: a premiere, a reward. Write on it in white.</summary>
public sealed class NightSheet : Sheet
{
    /// <param name="isWide">Uses the width of a wide window, like a <see cref="WideSheet"/>.</param>
    public NightSheet(float gap = Spacing.Gap, bool isWide = false) : base("NightSheet", SheetLook.PaintNight, null, gap)
    {
        Fill();
        if (isWide)
            UseWideWindows();
    }
}
