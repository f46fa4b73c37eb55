/*
 * Moves, scales, fades and tints one pooled portrait around a displayer that it borrows. The order
 * of calls is Initialize, SetOnEntryPoint, then Refresh for each new pose, and at the end Hide and
 * Dispose, or Dispose alone to end at once. One sequence drives the portrait at a time, and each
 * new move kills the one before it.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>One portrait. Whoever has the word stands in front, in full size and light.</summary>
public sealed class DialogCharacterWidget : Component
{
    const float Duration = .2f;
    const float UnfocusedScale = .95f;

    readonly CanvasGroup group = new();

    DialogCharacterDisplayer displayer = null!;
    Sequence? sequence;

    public static Template Template { get; } = new("DialogPortrait", () =>
    {
        var widget = new DialogCharacterWidget();
        var size = new Vector2(DialogLook.PortraitWidth, DialogLook.PortraitHeight);
        return new UIObject("Portrait", Anchors.Bottom, size) { widget, new Canvas(), widget.group };
    });

    public DialogCharacterData? CurrentData { get; private set; }

    RectTransform Rect => ((UIObject)Object).Rect;

    public void Initialize(DialogCharacterDisplayer shown)
    {
        displayer = shown;
        Object.Add(shown.Object);
        ((UIObject)shown.Object).Rect.FillParent();
    }

    public void Dispose(InternalPool<DialogCharacterDisplayer> displayersPool)
    {
        sequence?.Kill();
        displayer.Hide();
        displayersPool.Despawn(displayer);
    }

    /// <summary>
    /// Places the portrait without a tween and fully transparent, so that the Refresh that follows
    /// slides and fades it in from this point.
    /// </summary>
    public void SetOnEntryPoint(RectTransform entryPoint)
    {
        sequence?.Kill();
        Object.IsActive = true;
        (Rect.Anchors, Rect.AnchoredPosition) = (entryPoint.Anchors, entryPoint.AnchoredPosition);
        group.Alpha = 0;
    }

    public void Refresh(DialogCharacterData data, RectTransform alignmentPoint)
    {
        var size = data.focus ? 1 : UnfocusedScale;
        // A negative x mirrors the figure: unfocused and flipped gives (-0.95, 0.95, 0.95),
        // focused and not flipped gives (1, 1, 1).
        var scale = new Vector3(data.flipped ? -size : size, size, size);
        var tint = data.focus ? Palette.White : DialogLook.Unfocused;
        MoveTo(alignmentPoint, data.offset, alpha: 1)
            .Join(Tween.To(() => displayer.Tint, value => displayer.Tint = value, tint, Duration))
            .Join(Tween.To(() => Rect.LocalScale, value => Rect.LocalScale = value, scale, Duration));
        if (data.focus)
            Object.MoveToLast();
        else
            Object.MoveToFirst();
        // With focus, this also plays one of the expression's sounds, so each Refresh of a speaker
        // can be heard.
        displayer.Show(data);
        CurrentData = data;
    }

    public void Hide(RectTransform exitPoint, Action onComplete) => MoveTo(exitPoint, Vector2.Zero, alpha: 0).OnComplete(onComplete);

    /// <summary>The portrait takes over the point's anchors, so that it stays there when the window is resized.</summary>
    Sequence MoveTo(RectTransform point, Vector2 offset, float alpha)
    {
        // An anchored position is measured from the anchors, so changing them would make the
        // portrait jump. Its place is noted before and put back after, and the tween starts from
        // where the portrait is seen.
        var place = Rect.LocalPosition;
        Rect.Anchors = point.Anchors;
        Rect.LocalPosition = place;
        sequence?.Kill();
        return sequence = Engine.Tweens.Sequence().SetId("UI")
            .Join(Rect.MoveTo(point.AnchoredPosition + offset, Duration))
            .Join(group.FadeTo(alpha, Duration));
    }
}
