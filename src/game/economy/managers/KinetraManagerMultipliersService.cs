/*
 * Turns the bonuses of the studio's managers into multipliers, percentages and hours. Each figure
 * asks the manager service for the sum of one manager type: Total counts those who are hired, Max
 * all there are. Nothing is cached, so a manager counts from the next call after being hired.
 */
using static Orvanta.Kinetra.Modules.Managers.eManagersType;

namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>What managers add to the business: the total of those who are hired, and the most that all of them could.</summary>
public interface IKinetraManagerMultipliersService
{
    /// <summary>
    /// 1 when nobody of this type is hired, so it can be multiplied in directly.
    /// </summary>
    float GetTotalLongTermProfitsMultiplier();

    int GetTotalLongTermProfitsPercent();

    float GetMaxLongTermProfitsMultiplier();

    int GetMaxLongTermProfitsPercent();

    /// <summary>
    /// The bare bonus, 0 when nobody is hired, unlike the multipliers, which start from 1.
    /// </summary>
    float GetTotalActorPerformanceBonus();

    float GetMaxActorPerformanceBonus();

    float GetTotalDirectorPerformanceBonus();

    float GetMaxDirectorPerformanceBonus();

    float GetTotalProfitsMultiplier();
}

/// <inheritdoc cref="IKinetraManagerMultipliersService"/>
public sealed class KinetraManagerMultipliersService(IManagerService managers) : IKinetraManagerMultipliersService
{
    public float GetTotalLongTermProfitsMultiplier() => 1 + Total(LONG_TERM_CASH_BUFF);

    public int GetTotalLongTermProfitsPercent() => Percent(GetTotalLongTermProfitsMultiplier());

    public float GetMaxLongTermProfitsMultiplier() => 1 + Max(LONG_TERM_CASH_BUFF);

    public int GetMaxLongTermProfitsPercent() => Percent(GetMaxLongTermProfitsMultiplier());

    public float GetTotalActorPerformanceBonus() => Total(ACTOR_SCORE_BUFF);

    public float GetMaxActorPerformanceBonus() => Max(ACTOR_SCORE_BUFF);

    public float GetTotalDirectorPerformanceBonus() => Total(DIRECTOR_SCORE_BUFF);

    public float GetMaxDirectorPerformanceBonus() => Max(DIRECTOR_SCORE_BUFF);

    public float GetTotalProfitsMultiplier() => 1 + Total(INSTA_CASH_BUFF);

    public int GetTotalProfitsPercent() => Percent(GetTotalProfitsMultiplier());

    public float GetMaxProfitsMultiplier() => 1 + Max(INSTA_CASH_BUFF);

    public int GetMaxProfitsPercent() => Percent(GetMaxProfitsMultiplier());

    /// <summary>Hours.</summary>
    public int GetTotalExtraOfflineTime() => (int)Total(CASH_AFK);

    /// <summary>Hours.</summary>
    public int GetMaxExtraOfflineTime() => (int)Max(CASH_AFK);

    /// <summary>
    /// Contains the base of 100 and cuts off fractions: a bonus of .256 gives a multiplier of 1.256
    /// and shows as 125.
    /// </summary>
    static int Percent(float multiplier) => (int)(100 * multiplier);

    /// <summary>
    /// The enum member's name is the key, so renaming a member would look for another type of
    /// manager.
    /// </summary>
    float Total(eManagersType type) => managers.GetUnlockedManagerBonusByType(type.ToString());

    float Max(eManagersType type) => managers.GetManagerMaxBonusByType(type.ToString());
}
