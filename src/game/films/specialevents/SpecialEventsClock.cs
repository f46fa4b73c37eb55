using Orvanta.Core;

namespace Orvanta.Kinetra.Game.SpecialEvents;

/// <summary>Ticks special events, which are in none of the lists of <see cref="GameSystem"/>.</summary>
sealed class SpecialEventsClock(SpecialEventsSpawnService spawner, GameSystem game, GameTime time) : ITickable
{
    public void Tick()
    {
        if (game.IsGameplayRunning)
            spawner.Tick(time.Delta);
    }
}
