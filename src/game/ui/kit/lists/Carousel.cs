using System.Numerics;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// Pages side by side, as high as the room that is left. The player drags them where they don't all fit; the menu works with its
/// <see cref="PaginationScroll"/>.
/// </summary>
public sealed class Carousel : UIObject
{
    const float Margin = 24;

    readonly Row content;

    public Carousel(string name, float gap = 16) : base(name)
    {
        var fading = new CanvasGroup();
        content = new Row(gap, new Padding(0, Margin), StackAlign.Stretch) { fading, new FitContent { Width = true, Height = false } };
        content.Rect.Anchors = Anchors.FillLeft;
        content.Rect.Pivot = new Vector2(0, .5f);
        var scroll = new ScrollView { Content = content, Horizontal = true, Vertical = false };
        Add(new Canvas());
        Add(new Mask { SideMargin = Margin });
        Add(new Image { Color = default });
        Add(scroll);
        Add(new PaginationScroll { scrollRect = scroll, content = fading });
        base.Add(content);
        this.Grow().High(0);
    }

    public override void Add(SceneObject child) => content.Add(child);

    /// <summary>Takes its pages from a pool.</summary>
    public Carousel Of<TPage>(PooledRows<TPage> pages) where TPage : class
    {
        content.Add(pages);
        return this;
    }
}
