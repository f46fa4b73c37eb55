using Orvanta.Cameras;
using Orvanta.Cities;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game;

/// <summary>Opens the city in which the player was last, and makes a new studio ready for its first day.</summary>
public sealed class TaskLoadCurrentCity : Core.Task
{
    [Inject]
    ICitySystem CitySystem { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IZonesSystem ZonesSystem { get; set; } = null!;

    [Inject]
    KinetraStatisticsService Statistics { get; set; } = null!;

    [Inject]
    IDraftSystem Drafts { get; set; } = null!;

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    [Inject]
    ICameraService CameraService { get; set; } = null!;

    protected override void DoStart() => Run(LoadAndComplete);

    async Task LoadAndComplete()
    {
        var studio = SaveService.GetPersistentModel<GamePersistentModel>()!;
        var isNewGame = studio.cities.Count == 0;
        // Nobody sees the city before its buildings stand, and its light would be baked twice.
        CameraService.HideCamera();
        if (await CitySystem.LoadCity(studio.currentCityLevel) is null)
            throw new InvalidDataException($"The save's city {studio.currentCityLevel} doesn't exist.");
        CameraService.ShowCamera();
        if (isNewGame)
            PrepareFirstDay();
        FillContactList();
        Complete();
    }

    void PrepareFirstDay()
    {
        var zones = ZonesSystem.Find<KinetraZoneController>(_ => true);
        foreach (var zone in zones)
        {
            Statistics.SetZoneStatistics(zone);
            foreach (var upgrade in zone.Upgrades.Upgrades)
                Statistics.SetZoneUpgradeStatistics(zone, upgrade);
        }
        foreach (var zone in zones.Where(zone => zone.IsBuildable))
            zone.ShowViewCurrentLevel();
    }

    /// <summary>A studio that knows too few people for a film is sent a director and an actor.</summary>
    void FillContactList()
    {
        if (ContactList.Contacts.Count > 1)
            return;
        foreach (var type in new[] { eKinetraPeopleType.DIRECTOR, eKinetraPeopleType.ACTOR })
            if (Drafts.GetOrGenerateRegularDraft(type).candidates is [var first, ..])
                ContactList.AddToContacts(first, eDraftType.REGULAR);
    }
}
