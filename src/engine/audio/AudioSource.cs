namespace Orvanta.Engine;

/// <summary>
/// Plays one clip at a time and any number of one-shots on top. Its playback state follows the engine's clock, so that music changes on
/// time with or without an audio device.
/// </summary>
public sealed class AudioSource(AudioOutput output, AudioMixerGroup group)
{
    Voice? voice;

    /// <summary>The clip that the next <see cref="Play"/> starts.</summary>
    public AudioClip? Clip { get; set; }

    /// <summary>Whether the next <see cref="Play"/> repeats its clip until it is stopped.</summary>
    public bool Loop { get; set; }

    /// <summary>From 0, silent, to 1, as recorded. Holds for the clip at once and for one-shots from their start.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            voice?.Volume = field;
        }
    } = 1;

    /// <summary>False before the start, while paused, and after the end.</summary>
    public bool IsPlaying => voice is { IsPaused: false, IsOver: false };

    /// <summary>Starts the clip from its beginning, whatever the source was playing.</summary>
    public void Play()
    {
        Stop();
        if (Clip is not null)
            voice = output.Start(Clip, group, Volume, Loop);
    }

    public void Pause() => voice?.IsPaused = true;

    public void Resume() => voice?.IsPaused = false;

    /// <summary>Ends the clip; one-shots ring out.</summary>
    public void Stop()
    {
        voice?.Stop();
        voice = null;
    }

    /// <summary>Plays a clip once, over whatever the source is playing.</summary>
    public void PlayOneShot(AudioClip clip, float volume = 1) => output.StartOneShot(clip, group, Volume * volume);
}
