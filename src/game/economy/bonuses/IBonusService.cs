/*
 * Names each bonus by a key of system, subsystem and resource, and answers most questions in the
 * interface itself through default methods. These go through Everywhere, At or Within, which
 * choose the reach of the sum and pass the key on to Upgrades. Int results are mostly rounded up
 * by Up, float results are returned as they are. Methods without a body are left to the
 * implementing class, which mixes in sources other than upgrades. A changed key silently asks for
 * a different sum, so it must match the key that the upgrades carry.
 */
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;
using static Orvanta.Kinetra.Modules.Bonus.eResourceType;
using static Orvanta.Kinetra.Modules.Bonus.eSubSystemType;
using static Orvanta.Kinetra.Modules.Bonus.eSystemType;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>
/// Every number of the business that improvements can raise. Most come from the buildings' upgrades alone, and this is the
/// table of them: whose upgrades count, which purpose they must serve, and whether the sum is rounded up.
/// </summary>
/// <remarks>Nothing is remembered: each question adds up the present levels.</remarks>
public interface IBonusService
{
    // Films
    int GetFocusPointsBonus(ZoneController? local);
    /// <summary>
    /// In KinetraBonusService this is a factor that already includes 1, unlike the bare sums that
    /// the default methods return.
    /// </summary>
    float GetFilmQualityBonus();
    /// <summary>
    /// Covers the building's share alone; GetFocusPointsBonus takes this rounded number and adds
    /// the global and researched points.
    /// </summary>
    int GetLocalFocusPointsBonus(ZoneController? local) => Up(At(local, FILM_RESOURCES, GENERAL, FOCUS_POINTS));
    int GetRawLocalQualityBonus(ZoneController? local) => Up(At(local, FILM_PRODUCTION, GENERAL, QUALITY));
    float GetLocalMultipleActorsQualityBonus(ZoneController? local) => At(local, FILM_PRODUCTION, MULTIPLE_ACTORS, QUALITY);
    /// <summary>
    /// Also counts what is built inside the building, where the neighbours that use At stop at the
    /// building itself.
    /// </summary>
    float GetStudioQualityBaseValue(ZoneController? local) => Within(local, FILM_PRODUCTION, GENERAL, STUDIO_QUALITY);
    float GetStudioQualityGlobalBonus() => Everywhere(FILM_PRODUCTION, GENERAL, STUDIO_QUALITY);
    int GetFilmProductionRawBonus(ZoneController? local) => Up(At(local, FILM_PRODUCTION, GENERAL, MONEY));
    /// <summary>
    /// The local and the global share are rounded separately: 0.4 in the building and 0.4
    /// everywhere give 1 and 1, so a caller that adds them gets 2, while one common sum of 0.8
    /// would give 1.
    /// </summary>
    int GetFilmProductionGlobalRawBonus() => Up(Everywhere(FILM_PRODUCTION, GENERAL, MONEY));
    int GetLocalBaseHypeRawBonus(ZoneController? local) => Up(At(local, FILM_PRODUCTION, GENERAL, HYPE));
    int GetGlobalBaseHypeRawBonus() => Up(Everywhere(FILM_PRODUCTION, GENERAL, HYPE));
    int GetFilmDurationHypeRawBonus(ZoneController? local) => Up(Within(local, FILM_PRODUCTION, FILM_DURATION, HYPE));
    int GetThematicsLevelHypeRawBonus() => Up(Everywhere(FILM_PRODUCTION, THEMATIC_LEVEL, HYPE));

    // Themes
    float GetThematicsQualityBonus() => Everywhere(THEMATIC_SET, GENERAL, QUALITY);
    /// <summary>
    /// RAW_QUALITY is what keeps these whole points apart from the unrounded QUALITY sum above.
    /// </summary>
    int GetThematicsQualityRawBonus() => Up(Everywhere(THEMATIC_SET, GENERAL, RAW_QUALITY));
    int GetThematicsUpgradeCostRawBonus() => Up(Everywhere(THEMATIC_SET, GENERAL, MONEY));
    int GetThematicsUpgradeDurationRawBonus() => Up(Everywhere(THEMATIC_SET, GENERAL, TIME));
    int GetDoubleThematicQualityRawBonus() => Up(Everywhere(THEMATIC_SET, DOUBLE_THEMATIC, QUALITY));

    // Film resources, and the buildings that produce them
    int GetMaxFocusPointsPerType(ZoneController? generator) => Up(At(generator, FILM_RESOURCES, MAX_POINTS, FOCUS_POINTS));
    int GetFilmResourceProductionCostRawBonus(ZoneController? generator) => Up(At(generator, FILM_RESOURCES, GENERAL, MONEY));
    float GetResourceGenerationTimeMultiplierBonus(ZoneController? zone) => At(zone, FILM_RESOURCES, GENERAL, RESOURCE);
    int GetMultipleProductionDurationRawBonus(ZoneController? generator) => Up(At(generator, FILM_RESOURCES, MULTIPLE_PRODUCTION, TIME));
    int GetFilmResourcesProductionHypeRawBonus(ZoneController? generator) => Up(At(generator, FILM_RESOURCES, MULTIPLE_PRODUCTION, HYPE));
    /// <summary>
    /// Shares system and resource with the hype amount above; only ON_ACTIVATION in place of
    /// MULTIPLE_PRODUCTION separates the chance from the amount.
    /// </summary>
    float GetFilmResourcesProductionHypeChanceBonus(ZoneController? generator) => At(generator, FILM_RESOURCES, ON_ACTIVATION, HYPE);
    float GetExtraFilmResourcesBonus(ZoneController? generator) => At(generator, FILM_RESOURCES, ON_ACTIVATION, RESOURCE);
    float GetRawFilmResourceCashBonus() => Everywhere(FILM_RESOURCES, ON_ACTIVATION, MONEY);
    float GetLongTermPassiveIncome(ZoneController? generator) => At(generator, CURRENCY, LONG_TERM, MONEY);

    // Earnings
    float GetRawTicketPriceBonus();
    float GetLongTermCashBonus();
    int GetBlockBustersCapacityBonus();
    float GetIdeaPointsReleaseBonus() => Everywhere(FILM_EARNINGS, GENERAL, IDEA_POINTS);
    float GetReputationBonus() => Everywhere(FILM_EARNINGS, GENERAL, REPUTATION);
    int GetRawIdeaPointsPerTickBonus() => Up(Everywhere(CURRENCY, OVER_TIME, IDEA_POINTS));
    /// <summary>
    /// NONE needs its enum's name here, since all three statically imported enums have a member
    /// called NONE.
    /// </summary>
    float GetVideoBoosterBonus() => Everywhere(BOOSTERS, GENERAL, eResourceType.NONE);

    // Film analysis
    float GetIdeaPointsAnalysisBonus() => Everywhere(MOVIE_ANALYSIS, GENERAL, IDEA_POINTS);
    int GetFilmAnalysisTimeRawBonus() => Up(Everywhere(MOVIE_ANALYSIS, GENERAL, TIME));
    int GetFilmAnalysisCluesRawBonus() => Up(Everywhere(MOVIE_ANALYSIS, GENERAL, CLUES));
    /// <summary>
    /// Returns the bare sum, without the 1 that AccumulatedBonus.PercentageBonus adds for a factor.
    /// </summary>
    float GetFilmAnalysisCashMultiplier() => Everywhere(MOVIE_ANALYSIS, ON_ACTIVATION, MONEY);

    // Marketing campaigns
    int GetCampaignHypeRawBonus() => Up(Everywhere(MARKETING, GENERAL, HYPE));
    int GetMarketingCampaignCostBonus() => Up(Everywhere(MARKETING, GENERAL, MONEY));
    int GetCampaignDurationRawBonus() => Up(Everywhere(MARKETING, GENERAL, TIME));

    // Directors and actors
    float GetStatBonusForMovieWorker(eKinetraPeopleType peopleType);
    int GetMovieWorkerHiringCostBonus() => Up(Everywhere(MOVIE_WORKERS, GENERAL, HIRE_COST));

    /// <summary>
    /// The only thing the default methods need from an implementing class. Being protected, it
    /// can't be read by users of the service.
    /// </summary>
    protected IZonesUpgradesBonusService Upgrades { get; }

    /// <summary>Upgrades of all built buildings that count everywhere.</summary>
    private float Everywhere(eSystemType system, eSubSystemType subSystem, eResourceType resource) =>
        Upgrades.GetGlobalBonus(system, subSystem, resource);

    /// <summary>Upgrades of one building that count there only.</summary>
    private float At(ZoneController? zone, eSystemType system, eSubSystemType subSystem, eResourceType resource) =>
        Upgrades.GetLocalBonusFromZone(zone, system, subSystem, resource);

    /// <summary>All upgrades of one building and of what is built in it.</summary>
    private float Within(ZoneController? zone, eSystemType system, eSubSystemType subSystem, eResourceType resource) =>
        Upgrades.GetBonusFromZoneHierarchy(zone, system, subSystem, resource);

    /// <summary>
    /// Rounds the finished sum, not its contributions: 0.4 and 0.4 make 0.8 and give 1, where
    /// rounding each would give 2. A whole sum stays as it is, and a negative one moves towards
    /// zero, so -1.5 gives -1.
    /// </summary>
    private static int Up(float sum) => (int)MathF.Ceiling(sum);
}
