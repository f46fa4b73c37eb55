using Orvanta.Cities;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Opens the studio once its city stands. Nothing may be saved before everything has been given back.</summary>
public sealed class CityListener(
    IZonesSystem zones, IEconomyBalanceService economyBalance, IKinetraSaveService saveService, IKinetraMainMenu mainMenu)
    : ICityEventListener
{
    public void OnCitySceneLoaded(CityController city)
    {
        economyBalance.AddExternalIncome("BaseIncome", ((KinetraCityStaticModel)city.Model.staticModel).baseLongTermEarnings);
        foreach (var zone in zones.Find<KinetraZoneController>(zone => zone.IsBuilt))
            zone.Employees.HireInitialEmployees();
        saveService.EnableSave();
        mainMenu.RefreshResearchButtonAvailability();
    }

    public void BeforeCitySceneLoaded(CityController city) { }

    public void BeforeCitySceneUnloaded(CityController city) { }

    public void OnCitySceneUnloaded(CityController city) { }

    public void OnCitySceneTick(float deltaTime) { }
}
