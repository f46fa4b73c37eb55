namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>The cheats of the release menu.</summary>
public sealed class ReleaseFilmHacks : Hacks
{
    /// <summary>Has no effect: the menu needs a finished film, see <see cref="ReleaseHacks.ReleaseFromLocalReadyWidget"/>.</summary>
    public void ShowReleaseFilmMenu() { }
}
