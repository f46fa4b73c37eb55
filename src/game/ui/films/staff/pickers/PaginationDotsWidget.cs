using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>One dot for each page, and a stronger one for the page in sight.</summary>
public sealed class PaginationDotsWidget : Component
{
    const float Size = 20;

    readonly PooledRows<Image> dots = new(() => new Chip(Palette.Line, Size, margin: 0).Wide(Size));

    public UIObject Build() => new Row(12, justify: StackAlign.Center) { this, dots }.High(Size);

    public void SetNumDots(int num) => dots.Show(Enumerable.Range(0, num), (dot, _) => dot.Color = Palette.Line);

    public void SelectDot(int index)
    {
        foreach (var (place, dot) in dots.Shown.Index())
            dot.Color = place == index ? Palette.Coral : Palette.Line;
    }
}
