/*
 * Shows one switch for music and one for other sounds, and writes each change straight to the
 * service it belongs to. Build creates the switches, InitializeInternal sets them from the
 * services, and the subscriptions carry the player's changes back. The services hold the state;
 * the widget keeps no copy.
 */
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>Switches the music and all other sounds on and off.</summary>
public sealed class AudioSettingsWidget : BaseWidget
{
    ToggleButton musicToggleButton = null!;
    ToggleButton soundToggleButton = null!;

    [Inject]
    IMusicService MusicService { get; set; } = null!;

    [Inject]
    ISoundService SoundService { get; set; } = null!;

    public UIObject Build() => new Inset(24)
    {
        this,
        new Row(24)
        {
            Icon.Glyph("note", Palette.Plum, 56),
            Text.Strong("UI_SETTINGS_MUSIC").Grow(),
            new Switch("MusicToggle").As(out musicToggleButton),
        },
        new Row(24)
        {
            Icon.Glyph("speaker", Palette.Plum, 56),
            Text.Strong("UI_SETTINGS_SOUND").Grow(),
            new Switch("SoundToggle").As(out soundToggleButton),
        },
    };

    protected override void InitializeInternal()
    {
        // A switch says on where a service says muted, so the value is inverted: IsMuted true
        // gives a switch that is off.
        musicToggleButton.Initialize(!MusicService.IsMuted);
        soundToggleButton.Initialize(!SoundService.IsMuted);
    }

    protected override void DisposeInternal()
    {
        musicToggleButton.Dispose();
        soundToggleButton.Dispose();
    }

    protected override void SubscribeToEventsInternal()
    {
        musicToggleButton.onToggle += OnMusicToggled;
        soundToggleButton.onToggle += OnSoundToggled;
    }

    protected override void UnSubscribeToEventsInternal()
    {
        musicToggleButton.onToggle -= OnMusicToggled;
        soundToggleButton.onToggle -= OnSoundToggled;
    }

    /// <summary>
    /// The same inversion on the way back: isOn false sets IsMuted to true.
    /// </summary>
    void OnMusicToggled(bool isOn) => MusicService.IsMuted = !isOn;

    void OnSoundToggled(bool isOn) => SoundService.IsMuted = !isOn;
}
