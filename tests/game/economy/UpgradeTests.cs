/*
 * Checks single upgrades and the tiers that group them: level limits, prices, prizes, saving and
 * missing templates. The test class itself serves as the source of templates and as the listener
 * for tier progress. Create and CreateTier write a template into its dictionaries and then have
 * the upgrade system build a controller from it, while reports of progress collect in heard.
 */
using Autofac;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Upgrades;

namespace Orvanta.Game.Tests.Economy;

public sealed class UpgradeTests : IDisposable, IUpgradesStaticModelsService, IUpgradeTierEventsListener
{
    readonly EconomyFixture economy;
    readonly Dictionary<string, UpgradeStaticModel> upgrades = [];
    readonly Dictionary<string, UpgradeTierStaticModel> tiers = [];
    readonly List<string> heard = [];

    public UpgradeTests() => economy = new EconomyFixture(builder =>
    {
        builder.RegisterModule<UpgradeModuleInstaller>();
        // The container would otherwise dispose this instance along with itself, and so call back
        // into the Dispose that is disposing of it.
        builder.RegisterInstance<IUpgradesStaticModelsService>(this).ExternallyOwned();
    });

    IReadOnlyDictionary<string, UpgradeTierStaticModel> IUpgradesStaticModelsService.Tiers => tiers;

    IReadOnlyDictionary<string, UpgradeStaticModel> IUpgradesStaticModelsService.Upgrades => upgrades;

    public void Dispose() => economy.Dispose();

    UpgradeTierStaticModel? IUpgradesStaticModelsService.FindTier(string tierId) => tiers.GetValueOrDefault(tierId);

    /// <summary>
    /// Yields entries such as "CAMERAS 2 0.7": id, new level, and the progress of the whole tier.
    /// </summary>
    void IUpgradeTierEventsListener.OnUpgradeTierProgress(float progress, UpgradeController upgrade) =>
        heard.Add($"{upgrade.ID} {upgrade.Level} {progress:0.0}");

    [Fact]
    public void Each_tier_lets_an_upgrade_rise_from_where_the_last_one_ended()
    {
        // The list holds the top level of tiers 0 and 1. Tier 2 lies past its end and runs from 10
        // to the maximum of 15; tier 3 has nothing left, from 15 to 15.
        var lights = Create("LIGHTS", maxLevel: 15, perTier: [5, 10]);
        (int, int)[] expected = [(0, 5), (5, 10), (10, 15), (15, 15)];
        for (var tier = 0; tier < expected.Length; tier++)
        {
            lights.model.currentTierIndex = tier;
            Assert.Equal(expected[tier], (lights.GetCurrentTierMinimumLevel(), lights.GetCurrentTierMaximumLevel()));
        }

        lights.model.currentTierIndex = 0;
        // Level 5 is the top of tier 0, so the upgrade counts as full and costs nothing more,
        // although its own maximum is 15.
        lights.SetLevel(5);
        Assert.True(lights.IsAtMaxLevel);
        Assert.Equal(0, lights.GetLevelUpCost());
    }

    [Fact]
    public void Levels_beyond_the_lists_take_the_last_price_and_value()
    {
        var lights = Create("LIGHTS", maxLevel: 15, levelUpCost: [10, 20, 30], bonusValue: [0, 1.5f]);
        // Level 7 lies past both lists, so their last entries apply, 30 and 1.5. The negative
        // level below takes the first ones, 10 and 0.
        lights.Load(new UpgradePersistentModel { id = "LIGHTS", level = 7 });
        Assert.Equal((30, 1.5f), (lights.GetLevelUpCost(), lights.CurrentValue));
        lights.Load(new UpgradePersistentModel { id = "LIGHTS", level = -3 });
        Assert.Equal((10, 0), (lights.GetLevelUpCost(), lights.CurrentValue));
    }

    [Fact]
    public void Premium_upgrades_are_paid_in_whole_gems()
    {
        economy.Gems = 12;
        // The gem price of 12.9 is cut to 12, which the purse just covers. The same price in money
        // is not cut, and gems do not pay for it.
        var statue = Create("STATUE", isPremium: true, levelUpCost: [12.9f]);
        var lights = Create("LIGHTS", levelUpCost: [12.9f]);
        Assert.Equal((true, false), (statue.CanLevelUp(), lights.CanLevelUp()));
        economy.Money.AddMoney(13, "", eCurrencyConcept.HACK);
        Assert.True(lights.CanLevelUp());
    }

    [Fact]
    public void A_tier_gives_its_prizes_one_by_one_as_it_is_completed()
    {
        Create("LIGHTS", maxLevel: 5);
        Create("CAMERAS", maxLevel: 5);
        // An id without a template is left out and a repeated one counts once, so two upgrades
        // remain of the four names.
        var tier = CreateTier("LIGHTS", "MISSING", "CAMERAS", "LIGHTS");
        tier.model.staticModel.progressPrizes = [.3f, .6f, 1];
        Assert.Equal(["LIGHTS", "CAMERAS"], tier.model.Upgrades.Select(upgrade => upgrade.ID));

        // SetLevel changes progress without telling the listener; LevelUp does tell it. Levels 5
        // and 2 out of 5 + 5 give the reported 0.7.
        tier.GetUpgrade("LIGHTS")!.SetLevel(5);
        tier.GetUpgrade("CAMERAS")!.SetLevel(1);
        Assert.Empty(heard);
        tier.GetUpgrade("CAMERAS")!.LevelUp();
        Assert.Equal(["CAMERAS 2 0.7"], heard);

        // At 0.7 the thresholds .3 and .6 are passed, so prizes 0 and 1 are due in turn, and then
        // -1 for none.
        int[] due = [0, 1, -1];
        foreach (var prize in due)
        {
            Assert.Equal(prize, tier.GetPendingPrizeIndex());
            // Max keeps the last given prize in place when -1 comes back.
            tier.model.LastGivenPrize = Math.Max(tier.model.LastGivenPrize, prize);
        }
        // Both upgrades are now full, so progress is 1 and the last prize falls due.
        tier.GetUpgrade("CAMERAS")!.SetLevel(5);
        Assert.Equal(2, tier.GetPendingPrizeIndex());
    }

    [Fact]
    public void Entering_a_tier_completes_the_one_before_in_silence()
    {
        Create("LIGHTS", maxLevel: 15, perTier: [5, 10]);
        var tier = CreateTier("LIGHTS");
        tier.GetUpgrade("LIGHTS")!.SetLevel(2);
        // Lifts the upgrade from 2 to 5, the top of tier 0. Setting the same index again further
        // down must leave level 7 alone.
        tier.model.CurrentTierIndex = 1;
        Assert.Equal(5, tier.GetUpgrade("LIGHTS")!.Level);
        tier.GetUpgrade("LIGHTS")!.SetLevel(7);
        tier.model.CurrentTierIndex = 1;
        Assert.Equal(7, tier.GetUpgrade("LIGHTS")!.Level);
        Assert.Empty(heard);
    }

    [Fact]
    public void A_tier_takes_back_only_what_it_has_saved_itself()
    {
        Create("LIGHTS", maxLevel: 5);
        var tier = CreateTier("LIGHTS");
        tier.GetUpgrade("LIGHTS")!.SetLevel(3);
        var saved = tier.Save();

        tier = CreateTier("LIGHTS");
        // The tier does not contain this upgrade, so loading has to pass over it.
        saved.upgrades.Add(new UpgradePersistentModel { id = "SOLD", level = 1 });
        tier.Load(saved);
        // Loading the same state twice yields one report, with progress 3 / 5 = 0.6.
        tier.Load(saved);
        Assert.Equal(["LIGHTS 3 0.6"], heard);
        // The id belongs to another tier, so its level 4 is not taken over.
        tier.Load(new UpgradeTierPersistentModel { id = "OTHER", upgrades = [new() { id = "LIGHTS", level = 4 }] });
        Assert.Equal(3, tier.GetUpgrade("LIGHTS")!.Level);
    }

    [Fact]
    public void What_designers_have_not_written_is_not_made()
    {
        var system = economy.Studio.Get<IUpgradeSystem>();
        Assert.Null(system.Create("", "HQ"));
        // Passing a listener asks for a tier, leaving it out asks for an upgrade. Of the three
        // calls, only the unknown upgrade leaves a line in the log.
        Assert.Null(system.Create("NO_TIER", "HQ", this));
        Assert.Null(system.Create("NOTHING", "HQ"));
        Assert.Equal("#Upgrades# Tried to retrieve static model with id NOTHING but none was found", Assert.Single(economy.Studio.Log));
    }

    [Fact]
    public void Levels_that_a_tier_no_longer_sells_complete_nothing_else()
    {
        Create("LIGHTS", perTier: [5]);
        Create("CAMERAS", perTier: [5]);
        var tier = CreateTier("LIGHTS", "CAMERAS");
        // Level 10 is kept but counts only up to the tier's top of 5, so progress is (5 + 0) / (5
        // + 5) = .5 and the cameras stay unfinished.
        tier.Load(new UpgradeTierPersistentModel { id = "TIER", upgrades = [new() { id = "LIGHTS", level = 10 }] });
        Assert.Equal((10, .5f), (tier.GetUpgrade("LIGHTS")!.Level, tier.GetProgress()));
    }

    [Fact]
    public void A_tier_that_sells_nothing_is_complete()
    {
        var tier = CreateTier();
        // With no levels to divide by, progress is 1 by rule.
        Assert.Equal(1, tier.GetProgress());
    }

    UpgradeController Create(
        string id, int maxLevel = 10, int[]? perTier = null, bool isPremium = false,
        float[]? levelUpCost = null, float[]? bonusValue = null)
    {
        // Has to be stored before the system's Create, which looks the id up here. Using an id
        // again replaces its template.
        upgrades[id] = new UpgradeStaticModel
        {
            id = id, maxLevel = maxLevel, maxLevelPerTier = perTier, isPremium = isPremium,
            levelUpCost = levelUpCost ?? [], bonusValue = bonusValue ?? [],
        };
        return economy.Studio.Get<IUpgradeSystem>().Create(id, "HQ")!;
    }

    UpgradeTierController CreateTier(params string[] upgradeIds)
    {
        // The id is the same each time, so a later call replaces the template; saves made under
        // "TIER" still fit the new controller.
        tiers["TIER"] = new UpgradeTierStaticModel { id = "TIER", upgrades = upgradeIds };
        return economy.Studio.Get<IUpgradeSystem>().Create("TIER", "HQ", this)!;
    }
}
