using Orvanta.Kinetra.Game.SpecialEvents;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Lets something happen on the set, if a film is being shot and nothing waits for an answer.</summary>
public sealed class SpecialEventsHacks : Hacks
{
    [Inject]
    SpecialEventsSpawnService Spawner { get; set; } = null!;

    public void StartSpecialEvent() => Spawner.EditorForceStartSpecialEvent();
}
