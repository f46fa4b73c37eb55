using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Releases a film without looking for its sign in the city.</summary>
public sealed class ReleaseHacks : Hacks
{
    [Inject]
    IKinetraZonesEventsListener ZoneEvents { get; set; } = null!;

    /// <summary>Has no effect: a film needs its time on the set.</summary>
    public void FilmAndReleaseMovie() { }

    public void ReleaseFromLocalReadyWidget()
    {
        if (Engine.Scenes.Find<LocalReadyWidget>() is { } sign)
            ZoneEvents.OnLocalReadyTap(sign.FilmID);
    }
}
