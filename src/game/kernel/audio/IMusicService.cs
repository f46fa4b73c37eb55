namespace Orvanta.Core.Audio;

/// <summary>Plays the studio's songs one after the other, for ever.</summary>
public interface IMusicService
{
    /// <summary>Kept from one start of the game to the next.</summary>
    bool IsMuted { get; set; }

    /// <summary>0 to 1; stays 0 while muted.</summary>
    float Volume { get; set; }

    /// <summary>Goes on to the next song.</summary>
    void PlayMusic();

    /// <summary>Plays a song out of turn; the list goes on after it.</summary>
    void PlayMusicOneShot(AudioClip song);

    void PauseMusic();

    void ResumeMusic();

    void StopMusic();
}
