/*
 * Plays clips from the sound settings by name, while the SavedFader base handles the volume; on
 * construction it applies the saved volume.
 */
namespace Orvanta.Core.Audio;

public sealed class SoundService : SavedFader, ISoundService
{
    public const string VOLUME_ATTRIBUTE = AudioMixer.EffectsVolume;

    readonly SoundSettings settings;
    readonly EngineLog log;

    public SoundService(SoundSettings settings, IPreferences preferences, EngineLog log)
        : base(VOLUME_ATTRIBUTE, settings.mixer, preferences)
    {
        (this.settings, this.log) = (settings, log);
        Volume = SavedVolume;
    }

    public void SetSoundsVolume(float volume) => Move(volume);

    public void PlaySound(string soundName)
    {
        // The comparison is exact and case-sensitive, and the first of several clips with one name
        // is played.
        if (settings.clips.FirstOrDefault(clip => clip.Name == soundName) is { } found)
            settings.player.PlayOneShot(found);
        else
            log.Error($"#Audio# No audio clip with name {soundName} found in sound settings. Ignoring play operation.");
    }
}
