/*
 * Checks how bonus definitions turn into effects on the runtime model, on themes and on premium
 * upgrades. Apply writes a definition into the game's static model, creates the bonus with a
 * substitute that reports a chosen level, and applies it as often as asked. Tests then read the
 * granted amounts, the levels reached or the log.
 */
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Game.Tests.Economy;

/// <summary>Bonuses as designers might write them, beyond those of the game's own researches.</summary>
public sealed class BonusApplicatorTests : IDisposable
{
    readonly OpenedStudio studio = new();

    BonusRuntimeModel Granted => studio.Game.Get<BonusRuntimeModel>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Amounts_are_whole_or_by_level_and_never_count_twice()
    {
        // Level 1 takes the first value, and 1.9 is cut to 1. Level 3 lies past the two ticket
        // prices and takes the last, .2; level 0 grants nothing. Applying twice changes neither
        // sum.
        Apply("focus_points", [1.9f, 5], times: 2);
        Apply("TICKET_PRICE", [.1f, .2f], level: 3, times: 2);
        Apply("ROYALTIES_UP", [.5f], level: 0);

        Assert.Equal(
            (1, .2f, 0),
            (Granted.FocusPoints.AdditiveBonusFloat, Granted.TicketPrice.AdditiveBonusFloat, Granted.LongTermEarnings.AdditiveBonusFloat));
    }

    [Fact]
    public void A_theme_rises_one_level_each_time_up_to_the_first_value()
    {
        var spies = studio.Game.Get<IThematicSystem>().Thematics[eThematicType.SPY];
        // The value is a ceiling, not a step: one application gives level 1, and three more stop
        // at 2.
        Apply("LEVEL_UP_THEMATIC", [2], "SPY");
        Assert.Equal(1, spies.Level);
        Apply("LEVEL_UP_THEMATIC", [2], "SPY", times: 3);
        Assert.Equal(2, spies.Level);
    }

    [Fact]
    public void A_premium_upgrade_rises_one_level_each_time_up_to_the_first_value()
    {
        var office = studio.Zone("F01_HEADQUARTERS");
        office.StaticModel.premiumUpgrade = "HQ_UPGRADE01";
        // Runs after the template has got its premium upgrade, since the test needs the
        // PremiumUpgrade that comes from it.
        office.Upgrades.Initialize();

        // .9 is cut to a ceiling of 0, so the level stays. With 3 as the ceiling, five
        // applications stop at level 3.
        Apply("PREMIUM_UPGRADE", [.9f], office.ID);
        Assert.Equal(0, office.Upgrades.PremiumUpgrade!.Level);
        Apply("PREMIUM_UPGRADE", [3], office.ID, times: 5);
        Assert.Equal(3, office.Upgrades.PremiumUpgrade.Level);
    }

    [Fact]
    public void Faulty_bonuses_are_logged_or_ignored()
    {
        foreach (var type in (string[])["CONTACT_LIST", "LEVEL_UP_THEMATIC", "PREMIUM_UPGRADE", "MAGIC"])
            Apply(type, []);
        // A theme and a building that do not exist must neither throw nor add to the "has no
        // bonus!" lines counted below.
        Apply("LEVEL_UP_THEMATIC", [2], "OPERA");
        Apply("PREMIUM_UPGRADE", [2], "F01_CASTLE");

        Assert.Equal(3, studio.Game.Log.Count(line => line.Contains("has no bonus!")));
        Assert.Single(studio.Game.Log, line => line.Contains("No correct type found named: MAGIC"));
        Assert.Null(studio.Game.Get<IBonusSystem>().Create("B_NOTHING", Substitute.For<IBonusLevelProvider>()));
    }

    void Apply(string type, float[] values, string externalId = "", int level = 1, int times = 1)
    {
        // Must be in place before Create looks it up. The type doubles as the id, so a second call
        // with the same type replaces the definition.
        studio.Game.Get<KinetraGameStaticModel>().bonuses[type] =
            new() { id = type, type = type, bonus = values, externalId = externalId, maxLevel = 5 };
        var levels = Substitute.For<IBonusLevelProvider>();
        levels.GetCurrentLevel().Returns(level);
        var bonus = studio.Game.Get<IBonusSystem>().Create(type, levels)!;
        // Repeats on one bonus object, whereas separate calls of this helper create a new one
        // each.
        for (; times > 0; times--)
            bonus.Apply();
    }
}
