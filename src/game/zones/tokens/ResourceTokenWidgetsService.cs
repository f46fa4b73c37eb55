/*
 * Flies resource tokens from a generator to the zone they are meant for. TrySpawn borrows a token
 * from the pool and gives it an arc, Tick moves those in the flying list, and Despawn takes one
 * off the list and returns it.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.Modules.Zones;

public sealed class ResourceTokenWidgetsService(IResourceTokenWidgetsPool pool, FilmResourcesSettings settings, Random random)
    : IResourceTokenWidgetsService
{
    readonly List<IResourceTokenWidget> flying = [];

    /// <summary>Buildings don't move, so each arc is measured once.</summary>
    readonly Dictionary<(Transform Start, Transform End), BezierData> arcs = [];

    public void Initialize()
    {
        flying.Clear();
        arcs.Clear();
    }

    public bool TrySpawn(LocalZoneController destination, ResourceGeneratorZoneController generator, eFilmResourceType resourceType)
    {
        if (!pool.TrySpawn(out var token))
            return false;
        flying.Add(token);
        token.SetData(GetBezierData(generator, destination), destination, destination.Model.CurrentFilmID, resourceType);
        return true;
    }

    public void Despawn(IResourceTokenWidget widget)
    {
        // Only a token that is still on the list goes back, so a second call for it can't lower
        // the pool's count twice.
        if (flying.Remove(widget))
            pool.Despawn(widget);
    }

    /// <summary>Backwards, since a token may land and leave the list in its own tick.</summary>
    public void Tick(float deltaTime)
    {
        for (var i = flying.Count - 1; i >= 0; i--)
            flying[i].Tick(deltaTime);
    }

    BezierData GetBezierData(IResourceTokenSpawner source, IResourceTokenSpawner destination)
    {
        // The random pair of ends is also the key: two starts and three ends give at most six arcs
        // between two buildings.
        var ends = (Start: random.Pick(source.ResourceTokenSpawnPositions), End: random.Pick(destination.ResourceTokenSpawnPositions));
        if (!arcs.TryGetValue(ends, out var arc))
            arcs[ends] = arc = BezierData.Between(
                ends.Start.Position, ends.End.Position, settings.controlPoint1RelativePosition, settings.controlPoint2RelativePosition);
        return arc;
    }
}
