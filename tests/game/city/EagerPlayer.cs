using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.City;

/// <summary>
/// Plays by the rules and without gems: every few seconds it buys whatever pays back soonest, and keeps the builders busy.
/// </summary>
sealed class EagerPlayer(DesignedStudio studio)
{
    const int SecondsBetweenLooks = 4, PeriodsWorthWaiting = 40;

    readonly ZoneLevelUpService levelUps = studio.Studio.Get<ZoneLevelUpService>();
    readonly IBonusService bonuses = studio.Studio.Get<IBonusService>();

    public List<Move> Moves { get; } = [];

    /// <summary>A line for each minute in which something was bought.</summary>
    public IEnumerable<string> Timeline =>
        from minute in Moves.GroupBy(move => move.Second / 60)
        let last = minute.Last()
        let bought = string.Join(", ", minute.Select(move => move.What))
        select $"{minute.Key,4} min  {last.Money,9:0} left  {last.Income,7:0} a period  {bought}";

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
            if (second > 0 && second % studio.SecondsBetweenIncomes == 0)
                studio.Studio.Earn(Income);
            if (second % SecondsBetweenLooks == 0)
                Act(second);
        }
    }

    int Levels() => studio.Zones.Sum(zone => zone.Level);

    void Act(int second)
    {
        if ((TryRaise() ?? TryImprove()) is { } what)
            Moves.Add(new Move(second, what, Money, Income));
    }

    /// <summary>Whatever the studio hasn't got yet comes first, then what is soon done.</summary>
    string? TryRaise()
    {
        foreach (var zone in studio.Zones.OrderBy(zone => zone.IsBuilt).ThenBy(zone => zone.Model.GetBuildDuration(zone.Level + 1)))
            if (levelUps.TryStartLevelUp(zone))
                return $"{zone.ID} {zone.Level + 1} ({zone.Build.RemainingTime:0} s)";
        return null;
    }

    /// <summary>What pays back soonest; of all that doesn't, the cheapest.</summary>
    string? TryImprove()
    {
        var offers = from zone in studio.Zones
                     where zone.IsBuilt
                     from upgrade in zone.Upgrades.Upgrades
                     where upgrade.CanLevelUp()
                     let price = upgrade.GetLevelUpCost()
                     orderby EarnsMoney(upgrade) ? price / Gain(upgrade) / PeriodsWorthWaiting : price
                     select (Zone: zone, Upgrade: upgrade, Price: price);
        foreach (var offer in offers.Take(1).ToArray())
        {
            studio.Studio.Money.SpendMoney(offer.Price, "", default);
            offer.Upgrade.LevelUp();
            TakePrize(offer.Zone);
            return $"{offer.Zone.ID} {offer.Upgrade.ID} {offer.Upgrade.Level}";
        }
        return null;
    }

    /// <summary>Gems are left to whoever is in a hurry.</summary>
    void TakePrize(KinetraZoneController zone)
    {
        if (zone.Upgrades.Tier is not { } tier || tier.GetPendingPrizeIndex() is not (>= 0 and var prize))
            return;
        if (tier.model.staticModel.prizeResource[prize] == "money")
            studio.Studio.Earn(tier.model.staticModel.prize[prize]);
        zone.Upgrades.SetLastPrizeGiven(prize);
    }

    static float Gain(UpgradeController upgrade) => upgrade.GetBonusValue(upgrade.Level + 1) - upgrade.CurrentValue;

    static bool EarnsMoney(UpgradeController upgrade) =>
        upgrade.model.staticModel is { systemType: eSystemType.CURRENCY, resourceType: eResourceType.MONEY };

    public sealed record Move(int Second, string What, double Money, double Income);
}
