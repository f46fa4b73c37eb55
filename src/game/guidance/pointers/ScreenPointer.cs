using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Pointers;

/// <summary>An arrow over the interface. Its points are counted from the middle of the canvas, y upwards.</summary>
public interface IScreenPointer
{
    SceneObject Object { get; }

    void Initialize();

    void ShowPointerAt(Vector2 point);

    void ShowPointerOver(UIObject element, Vector2 offset = default);

    void Hide();
}

/// <inheritdoc cref="IScreenPointer"/>
/// <remarks>It comes from the middle of the screen, so that it is always seen whole, and follows an element that moves.</remarks>
public sealed class ScreenPointer : Component, IScreenPointer, ILateUpdated
{
    /// <summary>Seconds for which the arrow blinks out on its way to another target.</summary>
    const double Blink = .5;

    readonly PointerArrow arrow = new();

    Func<Vector2> aim = () => default;
    Sequence? blinking;

    public UIObject Build() =>
        new UIObject(nameof(ScreenPointer), Anchors.Fill) { this, GuidanceLayers.Pointers.CreateCanvas(), arrow }.Hidden();

    public void Initialize() => arrow.Vanish();

    public void ShowPointerAt(Vector2 point) => Show(() => point);

    public void ShowPointerOver(UIObject element, Vector2 offset = default) =>
        Show(() => element.Middle - ((UIObject)Object).Middle + offset);

    public void Hide()
    {
        blinking?.Kill();
        Object.IsActive = false;
        arrow.Vanish();
    }

    public void LateUpdate(float delta) => Follow();

    void Show(Func<Vector2> target)
    {
        var wasVisible = arrow.IsVisible;
        Hide();
        if (wasVisible)
        {
            blinking = Engine.Tweens.Sequence().SetId("UI").AppendInterval(Blink).OnComplete(() => Show(target));
            return;
        }
        aim = target;
        Follow();
        Object.IsActive = true;
        arrow.IsVisible = true;
    }

    void Follow()
    {
        var point = aim();
        var (isRight, isTop) = (point.X > 0, point.Y > 0);
        arrow.Rect.AnchoredPosition = point + new Vector2(isRight ? -1 : 1, isTop ? -1 : 1) * PointerArrow.Size / 2;
        arrow.Turn((isRight ? 135 : 45) * (isTop ? -1 : 1));
    }
}
