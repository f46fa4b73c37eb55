namespace Orvanta.Core.Audio;

/// <summary>Plays short sounds by name, see <see cref="Sounds"/>.</summary>
public interface ISoundService
{
    /// <summary>Kept from one start of the game to the next.</summary>
    bool IsMuted { get; set; }

    /// <summary>0 to 1; stays 0 while muted.</summary>
    float Volume { get; set; }

    void PlaySound(string soundName);
}
