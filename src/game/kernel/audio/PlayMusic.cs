namespace Orvanta.Core.Audio;

/// <summary>Starts the music of a scene.</summary>
public sealed class PlayMusic : Component
{
    /// <summary>A song out of turn; without one the list goes on.</summary>
    public AudioClip? song { get; init; }

    [Inject]
    IMusicService MusicService { get; set; } = null!;

    protected override void OnStart()
    {
        if (song is null)
            MusicService.PlayMusic();
        else
            MusicService.PlayMusicOneShot(song);
    }
}
