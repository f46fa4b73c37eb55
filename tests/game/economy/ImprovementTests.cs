using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Pace;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Economy;

public sealed class ImprovementTests : IDisposable
{
    /// <summary>What critics give to most of a new studio's clips.</summary>
    const int UsualNotation = 5;

    readonly OpenedStudio studio = new();

    public void Dispose() => studio.Dispose();

    /// <summary>Each level of the first tier is felt with a mere clip, and changes it by what the card says.</summary>
    [Fact]
    public void Whoever_buys_an_improvement_early_gets_what_its_card_promises()
    {
        var improved = studio.Zones.Where(zone => zone.StaticModel.tiers is not null);
        var workplaces = improved.DistinctBy(zone => zone.StaticModel.tiers![0]).ToList();
        foreach (var workplace in workplaces)
        {
            Build((KinetraZoneController)workplace.Hierarchy.ParentZone!);
            Build(workplace);
        }

        var broken = from workplace in workplaces
                     from upgrade in workplace.Upgrades.Upgrades
                     from promise in FindBrokenPromises(upgrade, workplace)
                     select promise;

        Assert.Empty(broken);
    }

    static void Build(KinetraZoneController zone)
    {
        if (zone.IsBuilt)
            return;
        zone.Build.LevelUp();
        zone.Build.FinishBuildingProcess();
    }

    List<string> FindBrokenPromises(UpgradeController upgrade, KinetraZoneController workplace)
    {
        var (broken, without) = (new List<string>(), Measure(upgrade.StaticModel, workplace));
        for (var last = without; !upgrade.IsAtMaxLevel;)
        {
            upgrade.LevelUp();
            var now = Measure(upgrade.StaticModel, workplace);
            var promise = upgrade.GetBonusValue() * (upgrade.StaticModel.valueType == eValueType.PERCENTAGE ? without : 1);
            if (now == last || Math.Abs(Math.Abs(now - without) - promise) >= 2)
                broken.Add($"{upgrade.ID} {upgrade.Level} promises {promise}, and turns {last} into {now}.");
            last = now;
        }
        upgrade.SetLevel(0);
        return broken;
    }

    /// <summary>The figure that the improvement's card speaks of; rounding may take one from it.</summary>
    double Measure(UpgradeStaticModel upgrade, KinetraZoneController workplace)
    {
        var film = studio.PlanFilm(((workplace as ResourceGeneratorZoneController)?.ResourceType ?? eFilmResourceType.PHOTO, 3));
        var campaign = film.Campaigns.FilmCampaigns[^1];
        campaign.SetResourcePoints(film.Resources.TotalPointsAssigned);
        return (upgrade.systemType, upgrade.resourceType) switch
        {
            (eSystemType.FILM_EARNINGS, eResourceType.MONEY) => studio.EarningsOf(film).ticketPrice,
            (eSystemType.FILM_EARNINGS, eResourceType.IDEA_POINTS) => studio.EarningsOf(film).ideaPointsEarnings,
            (eSystemType.FILM_EARNINGS, eResourceType.REPUTATION) => GetFameFrom(film),
            (eSystemType.FILM_PRODUCTION, eResourceType.MONEY) => film.GetTotalProductionCost(),
            (eSystemType.FILM_PRODUCTION, eResourceType.HYPE) => film.TotalHype,
            (eSystemType.FILM_PRODUCTION or eSystemType.THEMATIC_SET, _) => studio.EarningsOf(film).studioQuality,
            (eSystemType.FILM_RESOURCES, eResourceType.FOCUS_POINTS) => film.GetBaseMaxFocusPoints(),
            (eSystemType.FILM_RESOURCES, eResourceType.RESOURCE) => 1000 * film.ProductionTime,
            (eSystemType.STATS, _) => film.Director!.Skill,
            (eSystemType.CURRENCY, _) => studio.Game.Get<IEconomyBalanceService>().TotalStudioIncomePerTick,
            (eSystemType.MARKETING, eResourceType.MONEY) => campaign.TotalCost,
            (eSystemType.MARKETING, eResourceType.HYPE) => campaign.TotalHype,
            var unknown => throw new NotSupportedException($"The test doesn't know yet what {unknown} does for a film."),
        };
    }

    double GetFameFrom(FilmController film)
    {
        var reputation = studio.Game.Get<IReputationService>();
        var (before, earnings) = (reputation.Amount, studio.EarningsOf(studio.FinishFilm(film)));
        studio.Game.Get<IFilmReleaseService>().ReleaseFilm(earnings with { criticsNotation = UsualNotation });
        return reputation.Amount - before;
    }
}
