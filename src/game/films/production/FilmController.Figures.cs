using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Films;

/// <content>What the film costs, how long it takes, and what is expected of it.</content>
partial class FilmController
{
    /// <summary>So many units of a resource make one step of hype.</summary>
    public const int AmountOfResourcesForHype = 5;

    const int ObjectiveStep = 100;

    /// <summary>Seconds for the whole recording.</summary>
    public float ProductionTime => Resources.GetTotalResourcesCreationTime();

    /// <summary>The same in whole seconds, as players are told it before and after.</summary>
    public int TotalRecordingTime => (int)MathF.Ceiling(ProductionTime);

    /// <summary>0 to 1.</summary>
    public float ProductionProgress => Resources.ProductionProgress;

    /// <summary>Seconds until everything is shot.</summary>
    public int RemainingRecordingTime => model.state switch
    {
        eFilmState.RELEASE_READY => 0,
        eFilmState.RECORDING => Resources.RemainingTime,
        eFilmState.UNKNOWN or eFilmState.BUILDING_SET => TotalRecordingTime,
    };

    /// <summary>The film's own hype, and all that the studio's improvements add to it.</summary>
    public int TotalHype => Math.Max(0, model.hype + ResourcesHype + ThematicsHype + DurationHype + BaseHype);

    int ResourcesHype => Resources.FilmResources.Values.Sum(GetHypeOf);

    int ThematicsHype => (GetLevelOf(MainThematic) + GetLevelOf(SubThematic)) * bonuses.GetThematicsLevelHypeRawBonus();

    /// <summary>Only whole minutes count.</summary>
    int DurationHype => (int)ProductionTime / 60 * bonuses.GetFilmDurationHypeRawBonus(Local);

    int BaseHype => bonuses.GetLocalBaseHypeRawBonus(Local) + bonuses.GetGlobalBaseHypeRawBonus();

    public float GetTotalProductionCost() => Math.Max(0, GetTotalProductionCostNoBonuses() - GetTotalProductionDiscountUnbounded());

    public float GetTotalProductionCostNoBonuses()
    {
        var recordingTime = ProductionTime;
        var wages = Crew.Sum(worker => worker.Stats.GetTotalHiringCost(recordingTime));
        return Length.Model.BaseBudget + Resources.GetFilmResourcesProductionCost() + wages;
    }

    /// <summary>What the set saves, and what a thrifty director talks the actors out of. It may exceed the cost.</summary>
    public float GetTotalProductionDiscountUnbounded()
    {
        var thrift = Math.Clamp((Director?.Stats.GetDirectorPerkBonus(eDirectorPerkStat.ECONOMICAL) ?? 0) * .01f, 0, 1);
        return bonuses.GetFilmProductionCostRawBonus(Local) + thrift * Actors.Sum(actor => actor.actorModel.HiringCost);
    }

    /// <summary>The quality that critics give full marks for; 0 without a theme.</summary>
    public int GetQualityObjective() => ToObjective(Length.Model.BaseQualityObjective, MainTheme?.Model.GetGenreQualityMultiplier(Genre));

    /// <summary>How many people might come to see it; 0 without a theme.</summary>
    public int GetMarketSizeObjective() => ToObjective(Length.Model.BaseMarketSize, MainTheme?.Model.GetMarketSizeMultiplier(Genre));

    static int ToObjective(float basis, float? multiplier) => GameUtils.GetNearestMultiple(ObjectiveStep, basis * (multiplier ?? 0));

    int GetHypeOf(FilmResourceController resource) =>
        resource.Model.TotalGoalProductAmount / AmountOfResourcesForHype
        * Resources.GetGeneratorsForType(resource.Type).Sum(bonuses.GetFilmResourceAmountsHypeRawBonus);

    int GetLevelOf(eThematicType thematic) => thematics.Thematics.GetValueOrDefault(thematic)?.Level ?? 0;
}
