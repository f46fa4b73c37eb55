/*
 * Gives the studio its saved state back when a city's scene has loaded; the other city events do
 * nothing here. One pass restores films, managers, quests, base income, the staff of built zones
 * and research, taking the stored parts from a single save model. Only then does it enable saving,
 * refresh the main menu and check for removed managers.
 */
using Orvanta.Cities;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Opens the studio once its city stands. Nothing may be saved before everything has been given back.</summary>
public sealed class CityListener(
    IFilmsSystemPersistenceService films,
    IManagerService managers,
    IKinetraQuestPersistenceService questProgress,
    IKinetraQuestSystem quests,
    IEconomyBalanceService economyBalance,
    IZonesSystem zones,
    IInvestigationPersistentService researchProgress,
    IInvestigationsService investigations,
    IKinetraSaveService saveService,
    IKinetraMainMenu mainMenu,
    IKinetraManagerService kinetraManagers) : ICityEventListener
{
    public void OnCitySceneLoaded(CityController city)
    {
        // A save has to exist by now: with null, the next line would throw before anything is
        // restored.
        var saved = saveService.GetLastSerializedModel<GamePersistentModel>()!;
        films.LoadPersistentData(saved.films);
        managers.InitializeScene(((CityView)city.View!).ManagersView);
        questProgress.LoadPersistentData(saved.quests);
        quests.InitializeQuests();
        economyBalance.AddExternalIncome("BaseIncome", ((KinetraCityStaticModel)city.Model.staticModel).baseLongTermEarnings);
        // Only zones that are already built get their initial employees here; those still under
        // construction are passed over.
        foreach (var zone in zones.Find<KinetraZoneController>(zone => zone.IsBuilt))
            zone.Employees.HireInitialEmployees();
        researchProgress.LoadPersistentData(saved.investigations);
        // Follows the loading of research progress, so that the widget is chosen from the restored
        // state.
        ShowResearchInProgress();
        // A step that gives back saved data belongs above this line. Below it, a save could store
        // the studio without that data.
        saveService.EnableSave();
        mainMenu.RefreshRecordingWidget();
        mainMenu.RefreshResearchButtonAvailability();
        kinetraManagers.CheckRemovedManagers();
    }

    public void BeforeCitySceneLoaded(CityController city) { }

    public void BeforeCitySceneUnloaded(CityController city) { }

    public void OnCitySceneUnloaded(CityController city) { }

    public void OnCitySceneTick(float deltaTime) { }

    void ShowResearchInProgress()
    {
        // Shows nothing when no investigation is current, when it isn't an IInProgressService, or
        // when the city has no laboratory.
        if (investigations.CurrentInvestigation is IInProgressService research)
            zones.FindLaboratory()?.InProgress.ShowInProcessWidget(research);
    }
}
