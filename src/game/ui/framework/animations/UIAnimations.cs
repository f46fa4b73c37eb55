/*
 * Builds tween sequences that show, hide, move, scale or resize the object of a CanvasGroup. The
 * public methods work out the start and end values, partly through Appear, Disappear and Resize,
 * and hand a first pose and their movements to Play. Exits then append a last step that switches
 * the object off once the movements are over. Values read while a sequence is made stay fixed in
 * it, so one made in the middle of another movement keeps an in-between place or size.
 */
using System.Numerics;

namespace Orvanta.Core;

/// <summary>
/// Ready entrances and exits for a piece of a screen. Entrances switch the object on, exits switch it off. The place
/// that it keeps is read when the sequence is made, its first pose is taken when the sequence begins.
/// </summary>
public static class UIAnimations
{
    /// <summary>
    /// Alpha is not set to 0 first: a group at .4 rises from .4, and one already at 1 is simply
    /// there at once.
    /// </summary>
    public static Sequence FadeIn(this CanvasGroup group, float duration) =>
        Play(group, () => group.Object.IsActive = true, FadeTo(group, 1, duration));

    /// <summary>
    /// There is no first pose, so a half-faded group goes on from its present alpha. Alpha stays 0
    /// afterwards, and the next entrance has to raise it.
    /// </summary>
    public static Sequence FadeOut(this CanvasGroup group, float duration) =>
        Play(group, null, FadeTo(group, 0, duration)).Append(() => group.Object.IsActive = false);

    public static Sequence AppearVertical(this CanvasGroup group, float startY, float finalY, float duration)
    {
        // The movement writes X and Y together, so X is held at this value throughout. After
        // DisappearHorizontal it is the X at which the object left, not the one where it stood
        // before.
        var x = RectOf(group).AnchoredPosition.X;
        return Appear(group, new Vector2(x, startY), new Vector2(x, finalY), duration);
    }

    public static Sequence AppearHorizontal(this CanvasGroup group, float startX, float finalX, float duration)
    {
        var y = RectOf(group).AnchoredPosition.Y;
        return Appear(group, new Vector2(startX, y), new Vector2(finalX, y), duration);
    }

    /// <summary>Leaves up or down; unlike the other slides, both values count from where the object is.</summary>
    public static Sequence DisappearVertical(this CanvasGroup group, float startY, float finalY, float duration)
    {
        // With the object at Y 100, startY 0 and finalY -50 take it from 100 to 50. It is left
        // there, so the same call made again would go from 50 to 0 unless something puts the
        // object back.
        var place = RectOf(group).AnchoredPosition;
        return Disappear(group, place + new Vector2(0, startY), place + new Vector2(0, finalY), duration);
    }

    public static Sequence DisappearHorizontal(this CanvasGroup group, float startX, float finalX, float duration)
    {
        var y = RectOf(group).AnchoredPosition.Y;
        return Disappear(group, new Vector2(startX, y), new Vector2(finalX, y), duration);
    }

    /// <param name="bounciness">How far it grows past its full size before it settles.</param>
    public static Sequence BouncyScaleIn(this CanvasGroup group, float bounciness, float duration)
    {
        // Only the scale moves. Alpha is left alone, so a group that FadeOut left at 0 stays
        // unseen.
        return Play(group, Begin, ScaleTo(group, Vector3.One, duration, Ease.OutBack(bounciness)));

        void Begin()
        {
            group.Object.IsActive = true;
            group.Transform.LocalScale = Vector3.Zero;
        }
    }

    /// <summary>
    /// Starts from full size even if the group was still growing. The scale is left at zero, which
    /// BouncyScaleIn undoes but the fades and slides do not.
    /// </summary>
    public static Sequence BouncyScaleOut(this CanvasGroup group, float bounciness, float duration) =>
        Play(group, () => group.Transform.LocalScale = Vector3.One, ScaleTo(group, Vector3.Zero, duration, Ease.InBack(bounciness)))
            .Append(() => group.Object.IsActive = false);

    public static Sequence ResizeHorizontal(this CanvasGroup group, float startWidth, float finalWidth, float duration)
    {
        // SizeDelta is written whole, so the height goes into both ends to stay as it is: 100 to
        // 300 at height 40 runs from (100, 40) to (300, 40).
        var height = RectOf(group).SizeDelta.Y;
        return Resize(group, new Vector2(startWidth, height), new Vector2(finalWidth, height), duration);
    }

    public static Sequence ResizeVertical(this CanvasGroup group, float startHeight, float finalHeight, float duration)
    {
        var width = RectOf(group).SizeDelta.X;
        return Resize(group, new Vector2(width, startHeight), new Vector2(width, finalHeight), duration);
    }

    /// <summary>Changes the width that the object asks of the layout around it.</summary>
    public static Sequence ResizeHorizontalLayout(this CanvasGroup group, float startWidth, float finalWidth, float duration)
    {
        var element = ElementOf(group);
        // The preferred width may be unset, so the tween gets its start as a number instead of
        // reading it from the element.
        return Play(group, () => element.PreferredWidth = startWidth,
            Tween.Between(startWidth, finalWidth, duration, width => element.PreferredWidth = width));
    }

    /// <summary>Changes the height that the object asks of the layout around it.</summary>
    public static Sequence ResizeVerticalLayout(this CanvasGroup group, float startHeight, float finalHeight, float duration)
    {
        // Looked up while the sequence is made, so a missing element throws here and not halfway
        // through an animation.
        var element = ElementOf(group);
        return Play(group, () => element.PreferredHeight = startHeight,
            Tween.Between(startHeight, finalHeight, duration, height => element.PreferredHeight = height));
    }

    public static Sequence AppearResizingHorizontal(this CanvasGroup group, float startWidth, float finalWidth, float duration)
    {
        var rect = RectOf(group);
        var height = rect.SizeDelta.Y;
        // Both movements last equally long, so the object reaches full alpha and finalWidth
        // together.
        return Play(group, Begin, FadeTo(group, 1, duration), ResizeTo(group, new Vector2(finalWidth, height), duration));

        void Begin()
        {
            group.Object.IsActive = true;
            group.Alpha = 0;
            rect.SizeDelta = new Vector2(startWidth, height);
        }
    }

    /// <summary>
    /// The width stays at finalWidth after the object is switched off; AppearResizingHorizontal
    /// sets its own start width, a plain fade does not.
    /// </summary>
    public static Sequence DisappearResizingHorizontal(this CanvasGroup group, float startWidth, float finalWidth, float duration)
    {
        var rect = RectOf(group);
        var height = rect.SizeDelta.Y;
        return Play(group, Begin, FadeTo(group, 0, duration), ResizeTo(group, new Vector2(finalWidth, height), duration))
            .Append(() => group.Object.IsActive = false);

        void Begin()
        {
            group.Alpha = 1;
            rect.SizeDelta = new Vector2(startWidth, height);
        }
    }

    /// <summary>
    /// Shared by both entrance slides. The pose is set inside the sequence, so an entrance that
    /// waits its turn in a longer sequence doesn't jump to its start early.
    /// </summary>
    static Sequence Appear(CanvasGroup group, Vector2 start, Vector2 end, float duration)
    {
        return Play(group, Begin, FadeTo(group, 1, duration), MoveTo(group, end, duration));

        void Begin()
        {
            group.Object.IsActive = true;
            group.Alpha = 0;
            RectOf(group).AnchoredPosition = start;
        }
    }

    /// <summary>
    /// The opposite of Appear: alpha is forced to 1 first, so a half-faded group becomes fully
    /// visible for a moment before it leaves.
    /// </summary>
    static Sequence Disappear(CanvasGroup group, Vector2 start, Vector2 end, float duration)
    {
        return Play(group, Begin, FadeTo(group, 0, duration), MoveTo(group, end, duration))
            .Append(() => group.Object.IsActive = false);

        void Begin()
        {
            group.Alpha = 1;
            RectOf(group).AnchoredPosition = start;
        }
    }

    /// <summary>
    /// Neither switches the object on or off nor touches alpha, so it suits an object that is
    /// already shown.
    /// </summary>
    static Sequence Resize(CanvasGroup group, Vector2 start, Vector2 end, float duration) =>
        Play(group, () => RectOf(group).SizeDelta = start, ResizeTo(group, end, duration));

    /// <summary>Takes the first pose, then lets all movements run side by side.</summary>
    static Sequence Play(CanvasGroup group, Action? begin, params ReadOnlySpan<Tween> movements)
    {
        var sequence = group.Engine.Tweens.Sequence();
        // The pose has to come before the movements: they read their start through getters, and
        // would otherwise set out from the old values.
        if (begin is not null)
            sequence.Append(begin);
        foreach (var movement in movements)
            sequence.Join(movement);
        return sequence;
    }

    static Tween FadeTo(CanvasGroup group, float alpha, float duration) =>
        Tween.To(() => group.Alpha, value => group.Alpha = value, alpha, duration);

    /// <summary>
    /// The RectTransform is looked up once, and the getter and setter share it on every step.
    /// </summary>
    static Tween MoveTo(CanvasGroup group, Vector2 end, float duration)
    {
        var rect = RectOf(group);
        return Tween.To(() => rect.AnchoredPosition, value => rect.AnchoredPosition = value, end, duration);
    }

    static Tween ResizeTo(CanvasGroup group, Vector2 end, float duration)
    {
        var rect = RectOf(group);
        return Tween.To(() => rect.SizeDelta, value => rect.SizeDelta = value, end, duration);
    }

    static Tween ScaleTo(CanvasGroup group, Vector3 end, float duration, Ease ease) =>
        Tween.To(() => group.Transform.LocalScale, value => group.Transform.LocalScale = value, end, duration, ease);

    /// <summary>
    /// The cast throws for an object that is no UIObject. The plain fades and scalings don't come
    /// through here and work without a rect.
    /// </summary>
    static RectTransform RectOf(CanvasGroup group) => ((UIObject)group.Object).Rect;

    static LayoutElement ElementOf(CanvasGroup group) =>
        group.Get<LayoutElement>() ?? throw new InvalidOperationException($"{group.Object.Name} asks nothing of its layout.");
}
