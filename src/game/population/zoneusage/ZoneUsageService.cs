using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.People;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.ZoneUsage;

/// <summary>Tells each building whether there is work, so that its people begin and end theirs.</summary>
public interface IZoneUsageService
{
    /// <summary>For the first built zone of that type.</summary>
    void UpdateZoneUsage(eKinetraZoneType zoneType, bool beingUsed);

    /// <summary>Looks up everywhere what is going on, after the city has been opened.</summary>
    void SimulateAllZonesUsage();

    /// <summary>A film set is in use while somebody acts there.</summary>
    void UpdateLocalUsage(FilmController film);
}

public sealed class ZoneUsageService(
    IZonesSystem zones, IFilmAnalysisSystem analysis, IFilmResourcesSystem resources, IInvestigationsService research,
    IFilmsSystem films, IPeopleSystem people) : IZoneUsageService
{
    public void UpdateZoneUsage(eKinetraZoneType zoneType, bool beingUsed)
    {
        if (zones.FindFirst<KinetraZoneController>(zone => zone.IsBuilt && zone.StaticModel.kinetraZoneType == zoneType) is { } found)
            UpdateZoneUsage(found, beingUsed);
    }

    public void SimulateAllZonesUsage()
    {
        foreach (var zone in zones.Find<KinetraZoneController>(zone => zone.IsBuilt))
            if (HasWork(zone) is { } hasWork)
                zone.Usage.SetUsing(hasWork);
    }

    public void UpdateLocalUsage(FilmController film)
    {
        if (film.Local is { } set)
            UpdateZoneUsage(set, film.Actors.Any(actor => actor.IsActing));
    }

    /// <summary>Its workplaces follow the building: they may have been set to work by themselves when the city was opened.</summary>
    void UpdateZoneUsage(KinetraZoneController zone, bool beingUsed)
    {
        var wasUsed = zone.Usage.IsUsing;
        zone.Usage.SetUsing(beingUsed);
        foreach (var workplace in zone.Hierarchy.Find<KinetraZoneController>(workplace => workplace.IsBuilt))
            workplace.Usage.SetUsing(beingUsed);
        if (!wasUsed || beingUsed)
            return;
        foreach (var id in zone.AssignedPeople.PeopleAssigned)
            people.Find(id)?.SendEvent("JOB_FINISHED");
    }

    /// <summary>Nothing for zones that are told by others.</summary>
    bool? HasWork(KinetraZoneController zone) => zone.EmployeeType switch
    {
        eKinetraPeopleType.HQ_EMPLOYEE => analysis.IsAnalyzing,
        eKinetraPeopleType.LOCAL_EMPLOYEE => IsRecording(zone),
        eKinetraPeopleType.RESEARCH_EMPLOYEE => research.IsAnyInvestigationInProcess,
        eKinetraPeopleType.MARKETING_EMPLOYEE => films.FilmsInProduction.Values.Any(film => film.HasAnyActiveMarketingCampaign),
        eKinetraPeopleType.RESOURCE_EMPLOYEE =>
            zone is IFilmResourceGenerator generator && resources.GetFilmResourceForNextProduction(generator.ResourceType) is not null,
        _ => null,
    };

    bool IsRecording(ZoneController zone) =>
        (zone as LocalZoneController ?? zone.Hierarchy.ParentZone as LocalZoneController) is { } set
        && films.FilmsInProduction.GetValueOrDefault(set.Model.CurrentFilmID) is { IsRecording: true };
}
