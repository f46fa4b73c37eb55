/*
 * Registers the services for themes with Autofac, and holds the small ones: access to the designs,
 * the studio's bonuses and the save. The save goes through IThematicSystem in both directions, so
 * the system must have been initialized before a save is loaded into it.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Thematics;

public sealed class ThematicGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IThematicSystem, ThematicSystem>();
        builder.BindSingle<IThematicStaticModelsService, ThematicStaticModelsService>();
        builder.BindSingle<IThematicSystemPersistenceService, ThematicSystemPersistenceService>();
        builder.BindSingle<IThematicEventsListener, ThematicEventsListener>();
        builder.BindSingle<IThematicBonusService, ThematicBonusService>();
        builder.BindSingle<UIThematicsAdapter>();
        // Makes ThematicController.Factory available, which ThematicSystem calls once per design.
        builder.BindNew<ThematicController>();
    }
}

public sealed class ThematicStaticModelsService(KinetraGameStaticModel gameData) : IThematicStaticModelsService
{
    public Dictionary<string, ThematicStaticModel> Thematics => gameData.thematics;
}

/// <summary>
/// Narrows the bonus service to what themes need; values are asked for at each call, so a new bonus
/// counts at once.
/// </summary>
public sealed class ThematicBonusService(IBonusService bonuses) : IThematicBonusService
{
    public int GetThematicCostRawBonus() => bonuses.GetThematicsUpgradeCostRawBonus();

    public int GetThematicDurationRawBonus() => bonuses.GetThematicsUpgradeDurationRawBonus();

    public int GetThematicsQualityRawBonus() => bonuses.GetThematicsQualityRawBonus();

    public float GetThematicsQualityBonus() => bonuses.GetThematicsQualityBonus();
}

public sealed class ThematicSystemPersistenceService(IThematicSystem system) : IThematicSystemPersistenceService
{
    public ThematicSystemPersistentModel GeneratePersistentData() =>
        new() { thematics = system.Thematics.Values.ToDictionary(thematic => thematic.ID, thematic => thematic.Save()) };

    /// <summary>
    /// Only updates themes that exist. A null save changes nothing, an id that no theme has any
    /// more is skipped, and a theme missing from the save keeps its initial level.
    /// </summary>
    public void LoadPersistentData(ThematicSystemPersistentModel? saved)
    {
        foreach (var (id, record) in saved?.thematics ?? [])
            system.Find(thematic => thematic.ID == id)?.Load(record);
    }
}
