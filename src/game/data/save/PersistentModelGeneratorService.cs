using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Saves;
using Orvanta.Times;

namespace Orvanta.Kinetra.Game;

/// <summary>Gathers the studio's save from its features, most of which ask for saves themselves.</summary>
public sealed class PersistentModelGeneratorService : IPersistentModelGeneratorService<GamePersistentModel>
{
    const int PERSISTENT_VERSION = 1;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IStatisticsSystem Statistics { get; set; } = null!;

    [Inject]
    ICurrencyService Currency { get; set; } = null!;

    [Inject]
    IResourcesEffectsService Rewards { get; set; } = null!;

    [Inject]
    IZonesSystemSaveService Zones { get; set; } = null!;

    [Inject]
    ICitySystem Cities { get; set; } = null!;

    [Inject]
    ITimeService Time { get; set; } = null!;

    public GamePersistentModel CreateNewPersistentModel() => new();

    /// <summary>The record that the game plays on is brought up to date, so what no feature owns stays in it.</summary>
    public GamePersistentModel GeneratePersistentModel()
    {
        var model = SaveService.GetLastSerializedModel<GamePersistentModel>() ?? CreateNewPersistentModel();
        model.version = PERSISTENT_VERSION;
        Statistics.Save();
        Rewards.CreditPendingRewards();
        model.currencies = Currency.GeneratePersistentData();
        if (Cities.CurrentLoadedCity is { } city)
            model.cities[city.Model.level] = new KinetraCityPersistentModel { zones = Zones.Save() };
        model.timestamp = Time.RealTime;
        return model;
    }
}
