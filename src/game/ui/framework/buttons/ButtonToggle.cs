/*
 * Follows the Toggle on its own object and plays a sequence for each change of state. ValueChanged
 * leads to OnSelected or OnDeselected, which start the animation, play the sound and then tell the
 * listeners. Both animations are built on Begin, which moves size and colors towards a ToggleLook,
 * and add the sprite change and the name's fade at their own times.
 */
using System.Numerics;
using Orvanta.Core.Audio;
using SkiaSharp;

namespace Orvanta.Core;

/// <summary>Lets a toggle grow and show its name while it is on.</summary>
public class ButtonToggle : Component
{
    const float Duration = .2f;

    Toggle? toggle;

    public event Action<bool>? onSelected;

    public event Action<bool>? onDeselected;

    public required LayoutElement element { get; init; }

    public required Image background { get; init; }

    public Label? label { get; init; }

    public Image? icon { get; init; }

    /// <summary>Seen only while the toggle is on.</summary>
    public CanvasGroup? nameGroup { get; init; }

    public required ToggleLook normal { get; init; }

    public required ToggleLook expanded { get; init; }

    /// <summary>Played at every change.</summary>
    public string? soundName { get; init; }

    /// <summary>
    /// Looked up at first use and then kept, so it also works before OnStart.
    /// </summary>
    public Toggle Toggle => toggle ??= Get<Toggle>() ?? throw new InvalidOperationException($"{Object.Name} has no toggle.");

    public bool interactable
    {
        get => Toggle.Interactable;
        set => Toggle.Interactable = value;
    }

    public bool IsSelected => Toggle.IsOn;

    public bool IsSubscribedToEvents { get; private set; }

    [Inject]
    ISoundService soundService { get; set; } = null!;

    public void Initialize() => SubscribeToEvents();

    public void SubscribeToEvents()
    {
        // Taking the handler off first keeps it single: Initialize and OnStart both subscribe, and
        // two handlers would play everything twice.
        UnSubscribeToEvents();
        Toggle.ValueChanged += OnValueChanged;
        IsSubscribedToEvents = true;
    }

    public void UnSubscribeToEvents()
    {
        Toggle.ValueChanged -= OnValueChanged;
        IsSubscribedToEvents = false;
    }

    /// <summary>
    /// Only sets the toggle; animation, sound and events follow through ValueChanged, and so only
    /// while subscribed.
    /// </summary>
    public void Select() => Toggle.IsOn = true;

    public void Deselect() => Toggle.IsOn = false;

    /// <summary>A toggle moves only when it changes.</summary>
    public Sequence ShowPressedAnimation(float duration) => Engine.Tweens.Sequence().SetId("UI");

    public Sequence ShowSelectedAnimation(float duration)
    {
        // The new sprite comes at once and the name last: with a duration of .2 it starts to fade
        // in at .15 and takes .05, ending together with the growth.
        var sequence = Begin(expanded, 0, duration).Insert(0, () => background.Sprite = expanded.Background);
        if (nameGroup is not null)
            sequence.Insert(.75 * duration, FadeName(1, .25f * duration));
        return sequence;
    }

    public Sequence ShowDeselectedAnimation(float duration)
    {
        // The reverse order: with a duration of .2 the name is gone by .05, the size shrinks from
        // .02 to .2, and the sprite changes at .18, when the toggle is nearly closed.
        var sequence = Begin(normal, .1f * duration, duration).Insert(.9 * duration, () => background.Sprite = normal.Background);
        if (nameGroup is not null)
            sequence.Insert(0, FadeName(0, .25f * duration));
        return sequence;
    }

    protected override void OnStart() => SubscribeToEvents();

    protected virtual void OnSelected()
    {
        ShowSelectedAnimation(Duration);
        PlaySound();
        onSelected?.Invoke(true);
    }

    protected virtual void OnDeselected()
    {
        ShowDeselectedAnimation(Duration);
        PlaySound();
        onDeselected?.Invoke(true);
    }

    void OnValueChanged(bool isSelected)
    {
        if (isSelected)
            OnSelected();
        else
            OnDeselected();
    }

    void PlaySound()
    {
        if (soundName is not null)
            soundService.PlaySound(soundName);
    }

    /// <summary>Changes size and colors; the size begins a little later when the toggle closes.</summary>
    Sequence Begin(ToggleLook look, float resizeStart, float duration)
    {
        // An unset preferred size counts as 0. The delay is taken off the length, so the resize
        // still ends at duration: .02 + .18 = .2.
        var sequence = Engine.Tweens.Sequence().SetId("UI").Insert(resizeStart, Tween.To(
            () => new Vector2(element.PreferredWidth ?? 0, element.PreferredHeight ?? 0),
            size => (element.PreferredWidth, element.PreferredHeight) = (size.X, size.Y), look.Size, duration - resizeStart));
        Tint(background, look.BackgroundColor);
        Tint(label, look.LabelColor);
        Tint(icon, look.LabelColor);
        return sequence;

        // Label and icon are optional and are passed over when null. Colors start at 0 and take
        // the full duration, even when the size waits.
        void Tint(Graphic? graphic, SKColor color)
        {
            if (graphic is not null)
                sequence.Insert(0, Tween.To(() => graphic.Color, value => graphic.Color = value, color, duration));
        }
    }

    /// <summary>
    /// Call it only after checking nameGroup, as both animations do; the getter and setter rely on
    /// it.
    /// </summary>
    Tween FadeName(float alpha, float duration) => Tween.To(() => nameGroup!.Alpha, value => nameGroup!.Alpha = value, alpha, duration);
}

/// <summary>How a <see cref="ButtonToggle"/> looks in one of its two states; the icon has the label's color.</summary>
public sealed record ToggleLook(Vector2 Size, Sprite? Background, SKColor BackgroundColor, SKColor LabelColor);
