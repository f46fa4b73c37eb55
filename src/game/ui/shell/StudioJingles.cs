using Orvanta.Core.Audio;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.UI;

/// <summary>Lets the player hear what the studio has finished. What happened before they could look at the lot is no news.</summary>
public sealed class StudioJingles(ISoundService sounds)
{
    [Inject]
    GameSystem Game { get; set; } = null!;

    public void Play(string sound)
    {
        if (Game.IsGameplayRunning)
            sounds.PlaySound(sound);
    }
}
