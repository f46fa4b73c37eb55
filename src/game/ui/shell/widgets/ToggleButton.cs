/*
 * Keeps an on/off state and shows it by sliding switchImage between two marker objects while the
 * background changes color. Clicks go through Toggle, which sets the state, redraws and then tells
 * the listeners; ForceToggleNoCallback does the same without telling them. Subscribe after
 * Initialize, because it drops the listeners.
 */
using Orvanta.Core.Audio;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A switch that slides between on and off.</summary>
public sealed class ToggleButton : Component, IPointerDown, IPointerUp
{
    Sequence? sequence;

    /// <summary>Carries the new state. Each <see cref="Initialize"/> forgets the listeners before it.</summary>
    public event Action<bool>? onToggle;

    public required UIObject switchImage { get; init; }

    public required UIObject switchOnPosition { get; init; }

    public required UIObject switchOffPosition { get; init; }

    public required Image backgroundImage { get; init; }

    public required SKColor backgroundOnColor { get; init; }

    public required SKColor backgroundOffColor { get; init; }

    public float animationDuration { get; init; } = .2f;

    public bool IsOn { get; private set; } = true;

    [Inject]
    ISoundService SoundService { get; set; } = null!;

    public void Initialize(bool startsOn)
    {
        // Cleared before Toggle, so that setting the first state calls no one.
        onToggle = null;
        Toggle(startsOn, immediate: true);
    }

    public void Dispose() => onToggle = null;

    public void Toggle(bool isOn, bool immediate)
    {
        // Set first, because RefreshVisuals reads it and listeners may too.
        IsOn = isOn;
        RefreshVisuals(immediate);
        onToggle?.Invoke(isOn);
    }

    /// <summary>
    /// A listener can call this to take a change back without being called again.
    /// </summary>
    public void ForceToggleNoCallback(bool isOn)
    {
        IsOn = isOn;
        RefreshVisuals(immediate: true);
    }

    public void OnPointerDown(PointerEvent pointer) { }

    /// <summary>The second half of a double click must not undo the first.</summary>
    public void OnPointerUp(PointerEvent pointer)
    {
        if (!Engine.Input.RunsCallbackOf(Object) || Engine.Input.IsDoubleClick)
            return;
        SoundService.PlaySound(Sounds.Click);
        Toggle(!IsOn, immediate: false);
    }

    void RefreshVisuals(bool immediate)
    {
        var color = IsOn ? backgroundOnColor : backgroundOffColor;
        var place = (IsOn ? switchOnPosition : switchOffPosition).Rect.AnchoredPosition;
        var duration = immediate ? 0 : animationDuration;
        // The slide before has to end first, or two sequences would drive the same color and
        // position.
        sequence?.Complete();
        sequence = Engine.Tweens.Sequence()
            .Append(Tween.To(() => backgroundImage.Color, value => backgroundImage.Color = value, color, duration))
            .Join(Tween.To(() => switchImage.Rect.AnchoredPosition, value => switchImage.Rect.AnchoredPosition = value,
                place, duration, Ease.InOutCubic));
        // Puts the end values in place before the method returns, instead of leaving them to a
        // later update of the tweens.
        if (immediate)
            sequence.Complete();
    }
}
