using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Tabs in a trough. Add one for each page, then <see cref="Elements.As"/> its <see cref="SubsectionNavigationWidget"/>.</summary>
public sealed class TabBar : Row
{
    public TabBar(params Tab[] tabs) : base(0, new Padding(TabLook.Margin))
    {
        Name = "TabBar";
        Add(new Painted(TabLook.PaintTrough));
        Add(new SubsectionNavigationWidget { subsectionButtons = [.. tabs.Select(tab => tab.Get<SubsectionNavigationButton>()!)] });
        // The chosen tab is drawn last among its neighbours; in a place of its own it keeps its place in the row.
        foreach (var tab in tabs)
            Add(new UIObject("Place") { tab.Filling() }.Share().High(TabLook.Height - 2 * TabLook.Margin));
        this.High(TabLook.Height);
    }
}

/// <summary>A tab that opens a page.</summary>
public sealed class Tab : Row
{
    public Tab(string name, string key, NavigationSubsection page)
        : base(0, new Padding(16, 0), justify: StackAlign.Center)
    {
        Name = name;
        var text = Text.Button(key, Palette.SecondInk, isSmall: true).As(out Label label);
        var button = new KinetraButtonBase();
        Add(new TabFace());
        Add(button);
        Add(new SubsectionNavigationButton { subsectionButton = button, subsectionLabel = label, Subsection = page });
        Add(text);
    }

    sealed class TabFace : Image
    {
        public TabFace() => Color = Palette.Inset;

        public override float Overflow => Painted.CardShadow;

        public override void Paint(SKCanvas canvas, SKRect bounds) => TabLook.PaintPill(canvas, bounds, Color);
    }
}
