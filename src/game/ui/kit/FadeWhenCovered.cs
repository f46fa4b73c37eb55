namespace Orvanta.Kinetra.UI;

/// <summary>Fades a canvas out while a <see cref="Cover"/> overlaps it, and in again afterwards.</summary>
public sealed class FadeWhenCovered : Component, ILateUpdated
{
    const float FadeSeconds = .15f;

    public void LateUpdate(float delta)
    {
        var (part, group) = ((UIObject)Object, Get<CanvasGroup>()!);
        var isCovered = Engine.Interface.IsCovered(Interface.PlaceOf(part.Canvas!).MapRect(part.Rect.Bounds));
        group.Alpha = Math.Clamp(group.Alpha + (isCovered ? -delta : delta) / FadeSeconds, 0, 1);
    }
}
