using System.Numerics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Pointers;

/// <summary>An arrow that hangs over a place in the city and points down at it.</summary>
public sealed class WorldPointer : Component
{
    const double Duration = .15;

    readonly PointerArrow arrow = new();

    Sequence? sequence;

    public SceneObject Build()
    {
        arrow.Turn(90);
        arrow.Vanish();
        var sign = new UIObject("WorldArrow", Anchors.BottomLeft, new Vector2(PointerArrow.Size), pivot: new Vector2(.5f, 0))
        {
            new Canvas { SortingLayer = "Top" },
            arrow,
        };
        return new SceneObject(nameof(WorldPointer)) { this, new HangingSign(sign) };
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
