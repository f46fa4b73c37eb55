using System.Numerics;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>The movements that the pieces of the popup share. None switches its object on or off.</summary>
static class DialogTweens
{
    public static Tween FadeTo(this CanvasGroup group, float alpha, float duration) =>
        Tween.To(() => group.Alpha, value => group.Alpha = value, alpha, duration);

    public static Tween TintTo(this Graphic graphic, SKColor color, float duration) =>
        Tween.To(() => graphic.Color, value => graphic.Color = value, color, duration);

    public static Tween MoveTo(this RectTransform rect, Vector2 position, float duration) =>
        Tween.To(() => rect.AnchoredPosition, value => rect.AnchoredPosition = value, position, duration);
}
