/*
 * Plays the list in a loop by means of a timer: Play starts a song and schedules PlayMusic for
 * when its length has passed, which picks the next one and hands it to PlayMusicOneShot. If the
 * player is still sounding, the change goes through a cross-fade. Both sequences have to be
 * paused, resumed and killed together with the player. Volume passes through SavedFader, so a
 * muted game stays silent while the songs go on.
 */
namespace Orvanta.Core.Audio;

public sealed class MusicService : SavedFader, IMusicService
{
    public const string VOLUME_ATTRIBUTE = AudioMixer.MusicVolume;

    const float FadeSeconds = 1;

    readonly MusicSettings settings;
    readonly Tweens tweens;
    readonly EngineLog log;
    int songIndex;
    Sequence? untilNextSong;
    Sequence? crossFade;

    public MusicService(MusicSettings settings, IPreferences preferences, Tweens tweens, EngineLog log, Random random)
        : base(VOLUME_ATTRIBUTE, settings.mixer, preferences)
    {
        (this.settings, this.tweens, this.log) = (settings, tweens, log);
        // PlayMusic steps on before it plays: with 4 songs and a 2 here, song 3 comes first, then
        // 0. An empty list gives 0.
        songIndex = random.Next(settings.songs.Count);
        Volume = SavedVolume;
    }

    public void PlayMusic()
    {
        if (settings.songs.Count == 0)
            return;
        songIndex = (songIndex + 1) % settings.songs.Count;
        var song = settings.songs[songIndex];
        if (settings.player.IsPlaying)
            log.Info("#Audio# Music is already playing. Crossfading to play " + song.Name);
        PlayMusicOneShot(song);
    }

    public void PlayMusicOneShot(AudioClip song)
    {
        // Two fades at once would both move the volume.
        crossFade?.Kill();
        if (!settings.player.IsPlaying)
        {
            Play(song);
            return;
        }
        crossFade = tweens.Sequence()
            .Append(Tween.Between(1f, 0f, FadeSeconds, volume => Volume = volume))
            .Append(() => Play(song))
            .Append(Tween.Between(0f, 1f, FadeSeconds, volume => Volume = volume));
    }

    public void PauseMusic()
    {
        settings.player.Pause();
        untilNextSong?.Pause();
        crossFade?.Pause();
    }

    public void ResumeMusic()
    {
        settings.player.Resume();
        untilNextSong?.Play();
        crossFade?.Play();
    }

    public void StopMusic()
    {
        settings.player.Stop();
        untilNextSong?.Kill();
        crossFade?.Kill();
    }

    void Play(AudioClip song)
    {
        log.Info("#Audio# Playing " + song.Name);
        settings.player.Clip = song;
        settings.player.Play();
        // A fade killed midway leaves the volume low; this restores it.
        Volume = 1;
        // Otherwise the previous song's timer would cut this one short.
        untilNextSong?.Kill();
        untilNextSong = tweens.Sequence().AppendInterval(song.Length).Append(PlayMusic);
    }
}
