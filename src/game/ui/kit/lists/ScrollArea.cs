using System.Numerics;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// A window onto more than fits the menu; it takes all height that is left. It has a picture of its own, so that the rest of
/// the menu isn't painted anew while it moves.
/// </summary>
public sealed class ScrollArea : UIObject
{
    const float ShadowMargin = 32;
    const float EndMargin = 20;

    readonly Column content;

    public ScrollArea(string name = "ScrollArea", float gap = 16) : base(name)
    {
        content = new Column(gap, new Padding(0, EndMargin)) { Name = "Content" };
        content.Rect.Anchors = Anchors.FillTop;
        content.Rect.Pivot = new Vector2(.5f, 1);
        content.Add(new FitContent());
        Add(new Canvas());
        Add(new Mask { SideMargin = ShadowMargin });
        Add(new Image { Color = default });
        Add(new ScrollView { Content = content });
        base.Add(content);
        this.Grow().High(0);
    }

    public override void Add(SceneObject child) => content.Add(child);

    /// <summary>Takes only the height that its content needs, up to a limit: for a sheet that fits what is written on it.</summary>
    public ScrollArea UpTo(float height)
    {
        var wish = Get<LayoutElement>()!;
        (wish.Grow, wish.PreferredHeight) = (0, null);
        Add(new ContentHeight(content, height));
        return this;
    }

    sealed class ContentHeight(UIObject content, float limit) : Component, ILayout
    {
        public Vector2 Measure(UIObject parent, float availableWidth) =>
            Vector2.Min(LayoutPass.Measure(content, availableWidth), new Vector2(availableWidth, limit));

        public void Arrange(UIObject parent) { }
    }
}
