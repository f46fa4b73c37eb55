/*
 * Joins the saved progress of one theme, its design and the studio's bonuses into the values that
 * the game asks for. Level and state live in the model; this class holds the rules for changing
 * them and tells the listener once a level has been gained. The design's lists are indexed by
 * level, with level 0 for a locked theme, so each needs maxLevel + 1 entries.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Kinetra.Modules.Thematics;

/// <summary>One theme. Its level says how good its films get, how many actors they cast and how its scenery looks.</summary>
public sealed class ThematicController(
    ThematicModel model, IThematicEventsListener listener, IStatisticsSystem statistics, IThematicBonusService bonuses)
{
    /// <summary>
    /// Autofac builds this factory: the caller gives the model, and the container supplies the
    /// other arguments.
    /// </summary>
    public delegate ThematicController Factory(ThematicModel model);

    public ThematicModel Model { get; } = model;

    public eThematicType Type { get; } = model.staticModel.id.ToEnumType<eThematicType>();

    public Dictionary<int, PrerequisitesSetup> PrerequisitesByLevel { get; } = RequisitesUtils.GetPrerequisitesByLevel(
        model.staticModel.prerequisitesLevels, model.staticModel.prerequisites, model.staticModel.prerequisitesValues);

    public ThematicStaticModel StaticModel => Model.staticModel;

    public string ID => StaticModel.id;

    public eThematicState State => Model.state;

    public int Level => Model.level;

    public int MaxLevel => StaticModel.maxLevel;

    public bool IsUnlocked => Level > 0;

    public bool IsAtMaxLevel => Level >= MaxLevel;

    public bool IsFilming => Model.IsAssignedToFilm;

    public bool IsUpgrading => State == eThematicState.UPGRADING;

    /// <summary>
    /// The bonus is an amount taken off, not a share: a cost of 500 with a bonus of 50 gives 450,
    /// and a bonus of 600 gives 0, not a negative price.
    /// </summary>
    public float TotalUpgradeCost => IsAtMaxLevel ? 0 : Math.Max(0, Model.GetUpgradeCost(Level + 1) - bonuses.GetThematicCostRawBonus());

    public int ActorsCapacity => StaticModel.actorsCapacity[Level];

    public int TotalQualityBonus => GetTotalQualityBonus(Level);

    /// <summary>
    /// Levels above the top count as the top, so a screen may ask for Level + 1 at any time.
    /// </summary>
    public int GetTotalQualityBonus(int level)
    {
        var quality = StaticModel.qualityBonus[Math.Min(level, MaxLevel)] + bonuses.GetThematicsQualityRawBonus();
        // Rounds up: a quality of 10 with a raw bonus of 1 and a fraction of 0.1 gives 12.1, hence
        // 13.
        return (int)MathF.Ceiling((1 + bonuses.GetThematicsQualityBonus()) * quality);
    }

    public void Unlock()
    {
        if (!IsUnlocked)
            LevelUp();
    }

    /// <summary>
    /// The model changes before the listener is called, because the listener records the new Level.
    /// At the top level nothing changes and nobody is told.
    /// </summary>
    public void LevelUp()
    {
        if (IsAtMaxLevel)
            return;
        Model.LevelUp();
        listener.OnThematicLevelUpFinished(this);
    }

    public bool CanLevelUp() => !IsAtMaxLevel && !IsUpgrading && MeetRequirements(Level + 1);

    /// <summary>
    /// A level without an entry asks for nothing; otherwise every named statistic must have reached
    /// its value.
    /// </summary>
    public bool MeetRequirements(int level) =>
        !PrerequisitesByLevel.TryGetValue(level, out var asked)
        || asked.names.Zip(asked.values).All(goal => statistics.GetInt(goal.First) >= goal.Second);

    public void SetThematicState(eThematicState state) => Model.state = state;

    public ThematicPersistentModel Save() => Model.GeneratePersistentModel();

    public void Load(ThematicPersistentModel saved) => Model.Load(saved);
}
