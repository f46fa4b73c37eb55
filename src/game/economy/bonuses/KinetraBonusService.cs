/*
 * Answers the questions that upgrades alone can't settle, by adding the sums in BonusRuntimeModel
 * and, for actors and directors, the managers' performance bonuses. All other questions fall
 * through to the default methods of IBonusService, which reach the upgrades through the explicit
 * property. Sums are read at each call, so a newly applied bonus counts at once.
 */
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Adds to the upgrades what research and managers give.</summary>
public sealed class KinetraBonusService(
    IZonesUpgradesBonusService upgrades, BonusRuntimeModel research, IKinetraManagerMultipliersService managers) : IBonusService
{
    IZonesUpgradesBonusService IBonusService.Upgrades => upgrades;

    /// <summary>
    /// The cast to the interface is needed because a default method isn't a member of this class.
    /// The local share is rounded up first and the total is cut down last: 1.7 global, 1.2 local
    /// and 3 from research make 1.7 + 2 + 3 = 6.7, which gives 6.
    /// </summary>
    public int GetFocusPointsBonus(ZoneController? local) => (int)(
        upgrades.GetGlobalBonus(eSystemType.FILM_RESOURCES, eSubSystemType.GENERAL, eResourceType.FOCUS_POINTS)
        + ((IBonusService)this).GetLocalFocusPointsBonus(local)
        + research.FocusPoints.AdditiveBonus);

    /// <summary>
    /// Contributions of 0.1 and 0.05 give 1.15; with none the factor is 1 and changes nothing.
    /// </summary>
    public float GetFilmQualityBonus() => research.FilmQualities.PercentageBonus;

    public float GetRawTicketPriceBonus() =>
        upgrades.GetGlobalBonus(eSystemType.FILM_EARNINGS, eSubSystemType.INSTANT_EARNINGS, eResourceType.MONEY)
        + research.TicketPrice.AdditiveBonusFloat;

    public float GetLongTermCashBonus() =>
        upgrades.GetGlobalBonus(eSystemType.FILM_EARNINGS, eSubSystemType.LONG_TERM, eResourceType.MONEY)
        + research.LongTermEarnings.AdditiveBonusFloat;

    public int GetBlockBustersCapacityBonus() => research.BlockBustersCapacity.AdditiveBonus;

    public float GetStatBonusForMovieWorker(eKinetraPeopleType peopleType)
    {
        switch (peopleType)
        {
            case eKinetraPeopleType.ACTOR:
                return GetUpgradesBonus() + research.ActorStats.AdditiveBonusFloat + managers.GetTotalActorPerformanceBonus();
            case eKinetraPeopleType.DIRECTOR:
                return GetUpgradesBonus() + research.DirectorStats.AdditiveBonusFloat + managers.GetTotalDirectorPerformanceBonus();
            // Other kinds of people get 0 and an error in the log, not an exception.
            default:
                Debug.LogError($"PeopleType {peopleType} is not expected here!");
                return 0;
        }

        float GetUpgradesBonus() => upgrades.GetGlobalBonus(eSystemType.STATS, eSubSystemType.GENERAL, eResourceType.NONE);
    }
}
