using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>The place that the pages of a wizard or of tabs share.</summary>
public sealed class Pages : UIObject
{
    public Pages() : base("Pages") => this.Grow().High(0);
}

/// <summary>What a page stands on; it lies in <see cref="Pages"/>.</summary>
public sealed class PageRoot : Column
{
    public PageRoot(NavigationPage page, float gap = Spacing.Gap) : base(gap)
    {
        Name = page.GetType().Name;
        Add(new CanvasGroup());
        Add(page);
        this.Filling();
    }
}
