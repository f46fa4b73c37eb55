using System.Numerics;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A film that runs by for ever, since both its halves look the same. Only its place changes, so it is painted once.</summary>
public sealed class EndlessFilm : UIObject
{
    public EndlessFilm(Vector2 size, Action<SKCanvas, SKRect> look) : base("EndlessFilm", Anchors.Left, size, pivot: new Vector2(.5f))
    {
        Add(new Canvas());
        Add(new Painted(look) { IsPointerTarget = false });
    }

    public void Run(float distance)
    {
        var (x, half) = (Rect.AnchoredPosition.X + distance, Rect.SizeDelta.X / 2);
        Rect.AnchoredPosition = Rect.AnchoredPosition with { X = x > half ? x - half : x };
    }
}
