/*
 * Restores the current city from the save, or sets up a new one if there is no save or it holds no
 * entry for that city. TryLoadPersistentModel chooses the branch and reports it: true for a
 * restored city, false for a fresh one. Either way the zones are loaded first and SetClock
 * follows.
 */
using Orvanta.Cities;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Saves;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>Gives a city back what the player has built in it. Whoever comes for the first time gets the city's starting money.</summary>
public sealed class CityPersistentDataService(
    IKinetraSaveService saveService, IZonesSystemSaveService zones, ITimeService timeService, ICityStaticModelsService cities,
    ICurrencyService currencies, ITutorialProgressService tutorials) : ICityPersistentDataService
{
    const int FirstCity = 1;

    public bool TryLoadPersistentModel()
    {
        var save = saveService.GetPersistentModel<GamePersistentModel>();
        var level = save?.currentCityLevel ?? FirstCity;
        if (save is null || !save.cities.TryGetValue(level, out var city))
        {
            zones.Load(CreateInitialModel(level).zones);
            SetClock(GamePersistentModel.GAME_INIT_TIME);
            return false;
        }
        zones.Load(city.zones);
        SetClock(save.gameTime);
        // Reached only for a city found in the save; a first visit leaves the tutorials alone,
        // even if a save exists.
        tutorials.LoadPersistentData(save.tutorial);
        return true;
    }

    void SetClock(int gameTime)
    {
        timeService.SetGameTime(gameTime);
        timeService.Tick(0);
    }

    /// <summary>
    /// Does more than return a model: it also pays the money out, so a second call would pay again.
    /// A city without a static model starts with 0.
    /// </summary>
    KinetraCityPersistentModel CreateInitialModel(int level)
    {
        var initialMoney = cities.FindCityStaticModel(level)?.initialMoney ?? 0;
        currencies.AddMoney(initialMoney, "InitialMoney", eCurrencyConcept.START_GAME);
        return new KinetraCityPersistentModel(initialMoney);
    }
}
