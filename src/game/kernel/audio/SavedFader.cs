namespace Orvanta.Core.Audio;

/// <summary>A fader of the mixer that the player can mute; what they chose is kept under the fader's own name.</summary>
public abstract class SavedFader(string volumeAttribute, AudioMixerGroup mixer, IPreferences preferences)
{
    public float SavedVolume
    {
        get => preferences.GetFloat(volumeAttribute, 1);
        set => preferences.SetFloat(volumeAttribute, value);
    }

    public bool IsMuted
    {
        get => SavedVolume <= 0;
        set => Volume = SavedVolume = value ? 0 : 1;
    }

    public float Volume
    {
        get;
        set
        {
            field = IsMuted ? 0 : value;
            Move(field);
        }
    }

    /// <summary>Moves the fader alone: neither the mute nor the kept volume has a say.</summary>
    protected void Move(float volume) => mixer.Mixer.SetFloat(volumeAttribute, AttenuationOf(volume));

    /// <summary>The fader's curve, in decibels: it falls faster than a true one, so that half volume is clearly quieter.</summary>
    static float AttenuationOf(float volume) => 20 * MathF.Log(0.001f + 0.999f * Math.Clamp(volume, 0, 1));
}
