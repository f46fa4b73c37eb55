using System.Numerics;
using Orvanta.Core.Audio;
using SkiaSharp;

namespace Orvanta.Core;

/// <summary>
/// Every button of the game. It gives way under the finger, clicks when the finger lifts on it, and hands the touch on to the
/// list it stands in once that has turned into a scroll. Its owner initialises it before it can be pressed.
/// </summary>
public class ButtonBase : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IDragged
{
    /// <summary>How far a finger goes, in inches, before it no longer presses.</summary>
    public const float INCH_THRESHOLD = .5f;

    public const float COLOR_FADE_DURATION = .1f;

    protected const float PressDuration = .2f;

    /// <summary>The same where it can scroll a list: short swipes are usual there, and must not buy anything.</summary>
    const float InchesInList = .15f;

    const float PressedScale = .9f;
    const float PressedDarkness = .25f;

    Sequence? colorSequence;
    SKColor originalColor;
    Vector2 accumulatedDelta;
    bool isInteractable;
    bool hasLookedForScroll;

    /// <summary>Released on the button; the touch was no scroll.</summary>
    public event Action? onClick;

    /// <summary>The color has come back after a press; only where <see cref="changeColor"/> is set.</summary>
    public event Action? onClickReleased;

    /// <summary>The button takes presses from now on, or no longer.</summary>
    public event Action? InteractableChanged;

    /// <summary>Changes its color and sprite; the image on the button's own object, unless another one is named.</summary>
    public Image? background { get; set; }

    /// <summary>Whether the background has a sprite of its own while the button can't be pressed.</summary>
    public bool changeSprite { get; init; }

    public Sprite? enabledSprite { get; init; }

    public Sprite? disabledSprite { get; init; }

    /// <summary>Whether the background's color tells if the button can be pressed, and darkens under the finger.</summary>
    public bool changeColor { get; init; }

    public SKColor enabledColor { get; init; } = SKColors.White;

    public SKColor disabledColor { get; init; } = SKColors.White;

    public bool animateOnClick { get; init; } = true;

    public ParticleBurst? onClickedFx { get; init; }

    public string soundName { get; set; } = Sounds.Click;

    public bool Interactable
    {
        get => isInteractable;
        set
        {
            isInteractable = value;
            OnInteractableSet();
            InteractableChanged?.Invoke();
        }
    }

    /// <summary>Game time of the last click.</summary>
    public double TimeLastClick { get; private set; }

    public bool IsPressedDown { get; protected set; }

    public bool IsPointerInside { get; private set; }

    public CanvasGroup? ParentCanvas { get; private set; }

    public ScrollView? ParentScroll { get; private set; }

    public bool IsHorizontalScroll { get; private set; }

    public bool IsVerticalScroll { get; private set; }

    public bool IsParentCanvasInteractable => ParentCanvas?.Interactable ?? true;

    /// <summary>The touch has become a scroll.</summary>
    protected bool IsDragging { get; set; }

    [Inject]
    protected ISoundService soundService { get; private set; } = null!;

    /// <summary>In pixels.</summary>
    float DragThreshold => Engine.Screen.DotsPerInch * (ParentScroll is { CanScroll: true } ? InchesInList : INCH_THRESHOLD);

    /// <summary>From now on the button can be pressed.</summary>
    public void Initialize()
    {
        background ??= Get<Image>();
        originalColor = background?.Color ?? SKColors.White;
        IsHorizontalScroll = ParentScroll is { Horizontal: true };
        IsVerticalScroll = ParentScroll is { Vertical: true };
        Interactable = true;
        hasLookedForScroll = false;
        IsDragging = false;
        accumulatedDelta = Vector2.Zero;
        InitializeInternal();
    }

    public void Dispose()
    {
        (ParentCanvas, ParentScroll) = (null, null);
        (IsHorizontalScroll, IsVerticalScroll) = (false, false);
        DisposeInternal();
    }

    public void SetColorBackground(SKColor color)
    {
        originalColor = color;
        TintBackground(color, COLOR_FADE_DURATION);
    }

    public void OnPointerEnter(PointerEvent pointer) => IsPointerInside = true;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!isInteractable || IsPressedDown)
            return;
        // A button that was switched off during a drag has never heard of its end.
        (IsDragging, accumulatedDelta) = (false, Vector2.Zero);
        StartClick();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (IsPressedDown)
            ReleaseClick();
    }

    public void OnPointerExit(PointerEvent pointer) => LosePointer();

    public void OnDragStarted(PointerEvent pointer) { }

    public virtual void OnDragged(PointerEvent pointer)
    {
        if (!hasLookedForScroll)
            (ParentScroll, hasLookedForScroll) = (Object.GetInParents<ScrollView>(), true);
        if (HasBecomeDrag(pointer))
            ParentScroll?.OnDragged(pointer);
    }

    public virtual void OnDragEnded(PointerEvent pointer)
    {
        if (IsDragging)
            ParentScroll?.OnDragEnded(pointer);
        IsDragging = false;
    }

    protected override void OnEnable()
    {
        ParentCanvas = Object.GetInParents<CanvasGroup>();
        ParentScroll = Object.GetInParents<ScrollView>();
    }

    protected override void OnDisable() => LosePointer();

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    /// <summary>Counts the finger's way; true once it is a scroll.</summary>
    protected bool HasBecomeDrag(PointerEvent pointer)
    {
        if (IsDragging)
            return true;
        accumulatedDelta += pointer.Delta;
        if (!IsPointerInside || accumulatedDelta.Length() >= DragThreshold)
            StartDrag(pointer);
        return IsDragging;
    }

    protected virtual void StartDrag(PointerEvent pointer)
    {
        IsDragging = true;
        if (IsPressedDown)
            ReleaseClick();
        ParentScroll?.OnDragStarted(pointer);
    }

    protected virtual void StartClick()
    {
        IsPressedDown = true;
        ShowClickDownAnimation(PressDuration);
    }

    protected virtual void ReleaseClick()
    {
        IsPressedDown = false;
        ShowClickReleasedAnimation(PressDuration);
        OnClickDetected();
    }

    protected virtual void ShowClickDownAnimation(float duration)
    {
        if (animateOnClick)
            ScaleTo(PressedScale, duration, Ease.OutQuad);
        if (changeColor)
            TintBackground(Darken(originalColor), duration);
    }

    protected virtual void ShowClickReleasedAnimation(float duration)
    {
        if (animateOnClick)
            ScaleTo(1, duration, Ease.OutBack());
        if (changeColor)
            TintBackground(originalColor, duration)?.OnComplete(() => onClickReleased?.Invoke());
    }

    protected virtual void ShowClickAnimation()
    {
        onClickedFx?.Play();
        soundService.PlaySound(soundName);
    }

    /// <summary>Clicks, if the finger still is on the button and hasn't begun to scroll.</summary>
    protected virtual void OnClickDetected()
    {
        if (!isInteractable || !IsPointerInside || IsDragging)
            return;
        ShowClickAnimation();
        if (Engine.Input.RunsCallbackOf(Object))
            onClick?.Invoke();
        TimeLastClick = Engine.Time.Now;
    }

    protected virtual void OnInteractableSet()
    {
        if (changeSprite)
            background?.Sprite = isInteractable ? enabledSprite : disabledSprite;
        if (changeColor)
            SetColorBackground(isInteractable ? enabledColor : disabledColor);
    }

    protected void ScaleTo(float scale, float duration, Ease ease)
    {
        Engine.Tweens.Kill(Transform);
        Engine.Tweens.To(() => Transform.LocalScale, value => Transform.LocalScale = value, new Vector3(scale), duration, ease)
            .SetTarget(Transform);
    }

    /// <summary>The finger left, or the button was switched off under it: it comes up without a click.</summary>
    void LosePointer()
    {
        IsPointerInside = false;
        if (IsPressedDown)
            ReleaseClick();
    }

    /// <summary>One change of color at a time: whatever came before is finished first.</summary>
    Sequence? TintBackground(SKColor color, float duration)
    {
        if (background is null)
            return null;
        colorSequence?.Complete();
        return colorSequence = Engine.Tweens.To(() => background.Color, value => background.Color = value, color, duration);
    }

    static SKColor Darken(SKColor color)
    {
        return new(Part(color.Red), Part(color.Green), Part(color.Blue), (byte)(color.Alpha + (255 - color.Alpha) * PressedDarkness));

        static byte Part(byte channel) => (byte)(channel * (1 - PressedDarkness));
    }
}
