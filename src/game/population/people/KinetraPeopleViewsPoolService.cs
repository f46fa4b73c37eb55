/*
 * Keeps one pool of figures for each kind of people and lends them out by the name of the kind.
 * Initialize builds the pools from the settings and has to run first, since Spawn returns null
 * where it finds no pool. A figure finds its way back through the type that it carries itself, so
 * that type has to match the pool it came from.
 */
using Orvanta.Core;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Lends figures, from one pool for each kind of people.</summary>
public sealed class KinetraPeopleViewsPoolService(
    SceneObject container, KinetraPeopleViewsPoolService.Settings settings, EngineLog log) : IPeopleViewsPoolService
{
    readonly Dictionary<eKinetraPeopleType, InternalPool<KinetraPeopleView>> pools = [];

    public void Initialize()
    {
        foreach (var type in Enum.GetValues<eKinetraPeopleType>())
        {
            // A second call builds only the pools that are still missing and leaves the others
            // untouched.
            if (type == eKinetraPeopleType.UNKNOWN || pools.ContainsKey(type))
                continue;
            if (Array.Find(settings.poolsSetup, setup => setup.peopleType == type) is not { } setup)
            {
                log.Info("No setup provided for pool of people type " + type);
                continue;
            }
            var poolContainer = new SceneObject(type + "_Pool");
            container.Add(poolContainer);
            pools[type] = new InternalPool<KinetraPeopleView>(setup.prefab, poolContainer, setup.initialAmount);
        }
    }

    public void Dispose()
    {
        foreach (var pool in pools.Values)
            pool.Dispose();
        // Once emptied, Spawn returns null, and a later Initialize can build the pools anew.
        pools.Clear();
    }

    public IPeopleView? Spawn(string peopleType) => pools.GetValueOrDefault(peopleType.ToEnumType<eKinetraPeopleType>())?.Spawn();

    public void Despawn(IPeopleView view)
    {
        if (view is KinetraPeopleView figure)
            pools.GetValueOrDefault(figure.type)?.Despawn(figure);
    }

    public sealed class Settings
    {
        public PoolSetup[] poolsSetup { get; init; } = [];
    }

    /// <param name="initialAmount">How many figures stand ready from the start.</param>
    public sealed record PoolSetup(eKinetraPeopleType peopleType, Template prefab, int initialAmount);
}
