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

    protected void UseWideWindows() => this.Adapting(isWide => Rect.MaximumWidth = isWide ? WideWidth : Width);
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
/// A sheet at the foot of the window, only as high as what is written on it: what it speaks of is seen above. It covers the bar
/// that lies there.
/// </summary>
public sealed class Drawer : Sheet
{
    const float Margin = 12;

    public Drawer(TitleBar title, float gap = Spacing.Gap) : base("Drawer", SheetLook.Paint, title, gap)
    {
        Rect.Anchors = Anchors.FillBottom;
        Rect.Pivot = new Vector2(.5f, 0);
        Rect.AnchoredPosition = new Vector2(0, Margin);
        Rect.SizeDelta = new Vector2(-2 * Margin, 0);
        Rect.MaximumWidth = Spacing.ColumnWidth - 2 * Margin;
        Add(new FitContent());
    }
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
