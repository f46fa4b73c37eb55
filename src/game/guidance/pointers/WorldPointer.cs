using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.Pointers;

/// <summary>An arrow that hangs over a place in the city and points down at it. At a film's sign it points from below.</summary>
public sealed class WorldPointer : Component, ILateUpdated
{
    const double Duration = .15;

    readonly PointerArrow arrow = new();

    UIObject sign = null!;
    Sequence? sequence;

    public SceneObject Build()
    {
        arrow.Turn(90);
        arrow.Vanish();
        sign = new UIObject("WorldArrow", Anchors.BottomLeft, new Vector2(PointerArrow.Size), pivot: new Vector2(.5f, 0))
        {
            new Canvas { SortingLayer = "Top" },
            arrow,
        };
        return new SceneObject(nameof(WorldPointer)) { this, new HangingSign(sign, SignRank.None) };
    }

    public void LateUpdate(float delta)
    {
        var above = SKRect.Create(-PointerArrow.Size / 2, -PointerArrow.Size, PointerArrow.Size, PointerArrow.Size);
        var place = Interface.PlaceOf(sign.Canvas!);
        var filmSign = Engine.Interface.Signs.Find((int)SignRank.Film, place.MapRect(above));
        arrow.Turn(filmSign is null ? 90 : -90);
        sign.Rect.Pivot = new Vector2(.5f, filmSign is { Bottom: var foot } ? 1 + StepDown(foot) / PointerArrow.Size : 0);

        // A sign that the header has pushed down reaches below the place where it hangs.
        float StepDown(float foot) => Math.Max(0, (foot - place.TransY) / sign.Canvas!.PixelsPerUnit + BubbleLook.TipLength);
    }

    public void Show(Vector3 worldPoint, Action? onFinished, float scaleFactor)
    {
        Transform.Position = worldPoint;
        Transform.LocalScale = new Vector3(scaleFactor);
        Object.IsActive = true;
        ChangeTo(isVisible: true).OnComplete(() => onFinished?.Invoke());
    }

    public void Hide(Action? onFinished)
    {
        Transform.LocalScale = Vector3.One;
        ChangeTo(isVisible: false).OnComplete(() =>
        {
            Object.IsActive = false;
            onFinished?.Invoke();
        });
    }

    /// <summary>A hide that still runs must not switch off the arrow at its next place.</summary>
    Sequence ChangeTo(bool isVisible)
    {
        sequence?.Kill();
        arrow.IsVisible = isVisible;
        return sequence = Engine.Tweens.Sequence().SetId("UI").AppendInterval(Duration);
    }
}
