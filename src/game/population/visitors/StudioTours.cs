/*
 * Holds vehicles and tours still until gameplay runs and a CityView is loaded, then advances the
 * vehicles before the generator on each tick.
 */
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>Initializes, ticks and disposes vehicles and visitors, which are in none of the lists of <see cref="GameSystem"/>.</summary>
sealed class StudioTours(IVehiclesSystem vehicles, IVisitorsGeneratorService generator, ICitySystem cities, GameSystem game, GameTime time)
    : IInitializable, ITickable, IDisposable
{
    SceneObject? entryTrigger;

    public void Initialize()
    {
        vehicles.Initialize();
        generator.Initialize();
    }

    public void Tick()
    {
        if (!game.IsGameplayRunning || cities.CurrentLoadedCity?.View is not CityView city)
            return;
        // True for no trigger yet and for one no longer alive, so the gate gets a new one in
        // either case.
        if (entryTrigger is not { IsAlive: true })
            city.StudioEntry.Add(entryTrigger = StudioEntryTrigger.Create());
        vehicles.Tick(time.Delta);
        generator.Tick(time.Delta);
    }

    public void Dispose()
    {
        // The reverse of the order in Initialize.
        generator.Dispose();
        vehicles.Dispose();
    }
}
