/*
 * Keeps the list of zone ids that a visitor has still to see. CalculateVisitRoute fills it, the
 * head of the list is the next stop, and OnZoneVisited takes a stop off, which brings up the one
 * behind it.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>What a visitor wants to see: the headquarters, and then whatever else stands, in any order.</summary>
public sealed class VisitorRouteSubController(VisitorPeopleController visitor, IZonesSystem zones, VisitorSettings settings, Random random)
{
    public const string ShortestWait = "minWaitTime", LongestWait = "maxWaitTime";

    readonly List<string> zonesToVisit = [];
    readonly List<string> alreadyVisitedZones = [];

    public IReadOnlyList<string> ZonesToVisit => zonesToVisit;

    /// <summary>Without headquarters there is no tour.</summary>
    public void CalculateVisitRoute()
    {
        // The headquarters go in first and are not tested with CanBeAdded, so they are on the
        // route even when maxZonesToVisit is 0.
        if (zones.FindFirst<KinetraZoneController>(IsHeadquarters) is not { } start)
            return;
        zonesToVisit.Add(start.model.id);
        // The candidates are searched anew for each pick, so a zone just added drops out. With a
        // limit of 3 and five other zones standing, two are picked; with one other, the route ends
        // at 2.
        while (zonesToVisit.Count < settings.maxZonesToVisit && zones.Find<KinetraZoneController>(CanBeAdded) is [_, ..] candidates)
            zonesToVisit.Add(random.Pick(candidates).model.id);
    }

    /// <summary>Empty when the tour is over.</summary>
    public string GetNextZoneToVisitID() => zonesToVisit.FirstOrDefault("");

    public void OnZoneVisited(KinetraZoneController zone)
    {
        zonesToVisit.Remove(zone.model.id);
        alreadyVisitedZones.Add(zone.model.id);
    }

    /// <summary>
    /// False without a zone, and also once the zone has been ticked off by OnZoneVisited.
    /// </summary>
    public bool IsAssignedToRouteZone() => visitor.AssociatedZone.AssociatedZone is { } zone && zonesToVisit.Contains(zone.model.id);

    /// <summary>Tells the visitor's machines how long to stay at a zone.</summary>
    public void SetWaitingTime()
    {
        visitor.Fsm?.SetGlobalFloat(ShortestWait, settings.minWaitTime);
        visitor.Fsm?.SetGlobalFloat(LongestWait, settings.maxWaitTime);
    }

    public void Clear()
    {
        zonesToVisit.Clear();
        alreadyVisitedZones.Clear();
    }

    static bool IsHeadquarters(KinetraZoneController zone) => zone.StaticModel.kinetraZoneType == eKinetraZoneType.HEADQUARTERS;

    bool CanBeAdded(KinetraZoneController zone) => zone is { IsBuilt: true, IsBuilding: false } && !zonesToVisit.Contains(zone.model.id);
}
