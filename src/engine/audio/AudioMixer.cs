namespace Orvanta.Engine;

/// <summary>The studio's mixing desk: one fader for the music and one for the effects, both in decibels.</summary>
public sealed class AudioMixer
{
    public const string MusicVolume = "MusicVolume";
    public const string EffectsVolume = "EffectsVolume";

    public AudioMixer()
    {
        Music = new(this);
        Effects = new(this);
    }

    public AudioMixerGroup Music { get; }

    public AudioMixerGroup Effects { get; }

    /// <summary>Moves a fader: 0 is as recorded, -80 and below is silence. False when the desk has no such fader.</summary>
    public bool SetFloat(string parameter, float decibels)
    {
        if (Find(parameter) is not { } group)
            return false;

        group.Decibels = decibels;
        return true;
    }

    /// <summary>Where a fader stands, or nothing when the desk has no such fader.</summary>
    public float? GetFloat(string parameter) => Find(parameter)?.Decibels;

    AudioMixerGroup? Find(string parameter) => parameter switch
    {
        MusicVolume => Music,
        EffectsVolume => Effects,
        _ => null,
    };
}

/// <summary>All the sources behind one fader of the mixer.</summary>
public sealed class AudioMixerGroup(AudioMixer mixer)
{
    const float Silence = -80;

    volatile float gain = 1;

    public AudioMixer Mixer { get; } = mixer;

    internal float Gain => gain;

    internal float Decibels
    {
        get;
        set
        {
            field = value;
            gain = value <= Silence ? 0 : MathF.Pow(10, value / 20);
        }
    }
}
