using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.City;

/// <summary>
/// Plays by the rules and without gems: every few seconds it buys whatever pays back soonest, and keeps the builders busy.
/// </summary>
sealed class EagerPlayer(DesignedStudio studio, float secondsBetweenIncomes)
{
    const int SecondsBetweenLooks = 4;

    readonly ZoneLevelUpService levelUps = studio.Studio.Get<ZoneLevelUpService>();
    readonly IBonusService bonuses = studio.Studio.Get<IBonusService>();

    public sealed record Move(int Second, string What, double Price, double MoneyLeft, double Income);

    public List<Move> Moves { get; } = [];

    public int Gems { get; private set; }

    /// <summary>When the first building stood that the player had ordered.</summary>
    public int? FirstBuildDone { get; private set; }

    double Money => studio.Studio.Money.MoneyAmount;

    double Income => studio.City.baseLongTermEarnings + studio.Zones
        .Where(zone => zone.IsBuilt && zone.StaticModel.kinetraZoneType == eKinetraZoneType.RESOURCE)
        .Sum(bonuses.GetLongTermPassiveIncome);

    public void Play(int seconds)
    {
        studio.Studio.Earn(studio.City.initialMoney);
        var levels = Levels();
        for (var second = 0; second < seconds; second++)
        {
            studio.Studio.Zones.Tick(1);
            if (FirstBuildDone is null && Levels() > levels)
                FirstBuildDone = second;
            if (second > 0 && second % (int)secondsBetweenIncomes == 0)
                studio.Studio.Earn(Income);
            if (second % SecondsBetweenLooks == 0)
                Act(second);
        }
    }

    int Levels() => studio.Zones.Sum(zone => zone.Level);

    void Act(int second)
    {
        var before = Money;
        var what = TryRaise() ?? TryImprove();
        if (what is not null)
            Moves.Add(new Move(second, what, before - Money, Money, Income));
    }

    /// <summary>Whatever the studio hasn't got yet comes first, then what is soon done.</summary>
    string? TryRaise()
    {
        foreach (var zone in studio.Zones.OrderBy(zone => zone.IsBuilt).ThenBy(zone => zone.Model.GetBuildDuration(zone.Level + 1)))
            if (levelUps.TryStartLevelUp(zone))
                return $"{zone.ID} {zone.Level + 1} ({zone.Build.RemainingTime:0} s)";
        return null;
    }

    string? TryImprove()
    {
        var upgrades = from zone in studio.Zones
                       where zone.IsBuilt
                       from upgrade in zone.Upgrades.Upgrades
                       where upgrade.CanLevelUp()
                       let gain = EarnsMoney(upgrade) ? upgrade.GetBonusValue(upgrade.Level + 1) - upgrade.GetBonusValue(-1) : 0
                       orderby gain > 0 ? upgrade.GetLevelUpCost() / gain / 40 : upgrade.GetLevelUpCost()
                       select (zone, upgrade);
        if (upgrades.FirstOrDefault() is not (KinetraZoneController zone2, UpgradeController chosen))
            return null;
        studio.Studio.Money.SpendMoney(chosen.GetLevelUpCost(), "", default);
        chosen.LevelUp();
        TakePrize(zone2);
        return $"{zone2.ID} {chosen.ID} {chosen.Level}";
    }

    void TakePrize(KinetraZoneController zone)
    {
        if (zone.Upgrades.Tier is not { } tier || tier.GetPendingPrizeIndex() is not (>= 0 and var prize))
            return;
        var design = tier.model.staticModel;
        if (design.prizeResource[prize] == "money")
            studio.Studio.Earn(design.prize[prize]);
        else
            Gems += design.prize[prize];
        zone.Upgrades.SetLastPrizeGiven(prize);
    }

    static bool EarnsMoney(UpgradeController upgrade) =>
        upgrade.model.staticModel is { systemType: eSystemType.CURRENCY, resourceType: eResourceType.MONEY };
}
