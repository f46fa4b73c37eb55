namespace Orvanta.Kinetra.UI;

/// <summary>A <see cref="ScrollArea"/> for very many rows; the menu is the source of its <see cref="RecyclingList"/>.</summary>
public sealed class RecyclingArea : UIObject
{
    public RecyclingArea(string name = "RecyclingArea") : base(name)
    {
        var scroll = new ScrollView { Content = new UIObject("Content", Anchors.FillTop) };
        this.With(new Canvas(), new Mask(), new Image { Color = default }, scroll, new RecyclingList(scroll)).Grow().High(0);
        Add(scroll.Content);
    }
}
