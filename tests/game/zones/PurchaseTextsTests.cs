/*
 * Checks what a player reads when buying: the gains of a building's next level, the totals and
 * prizes of an improvement tier, and how a prize is written. The first two tests set levels on the
 * models and ask UIZonesAdapter for its text directly. The other two erect a building with a
 * booth, open its menu through ZoneMenusService and click buttons by name through a Playtester, so
 * there the text comes from labels on the screen.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Zones;

/// <summary>Every purchase says what it brings.</summary>
public sealed class PurchaseTextsTests : IDisposable
{
    readonly OpenedStudio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_building_tells_what_its_next_level_opens()
    {
        (string Building, int Level, string Gains)[] cases =
        [
            ("F01_HEADQUARTERS", 1, "Level 2: new buildings (Sound studio, Prop warehouse), workplaces can level up."),
            ("F01_HEADQUARTERS", 2, "Level 3: a new workplace (Think tank), a new building (Publicity office), a new look."),
            ("F01_R_SCRIPT", 1, "Level 2: workplaces can level up."),
            ("F01_R_SCRIPT", 2, "Level 3: a new look. Level 4: workplaces can level up."),
            ("F01_R_SCRIPT", 4, "Level 5: a new workplace (Dialogue writer), a new look."),
            ("F01_R_SCRIPT", 7, "Level 8: workplaces can level up."),
            ("F01_MARKETING", 8, "Level 9: a step on the way. Level 10: a new look."),
        ];

        foreach (var (building, level, gains) in cases)
        {
            // The level is written straight into the model, so no case has to pay or wait, and
            // F01_R_SCRIPT can serve four cases in one studio.
            studio.Zone(building).model.level = level;
            Assert.Equal(gains, studio.Game.Get<UIZonesAdapter>().GetNextLevelGains(studio.Zone(building)));
        }
    }

    /// <summary>In older saves workplaces could rise sooner.</summary>
    [Fact]
    public void A_level_is_not_praised_for_what_is_there_already()
    {
        var building = studio.Zone("F01_R_SCRIPT");
        building.model.level = 7;
        // Level 5 makes the difference. With the building at 7 the test above expects "workplaces
        // can level up" for level 8; here they have risen that far already, so level 8 is a plain
        // step and the text goes on to level 10.
        foreach (var workplace in building.Hierarchy.Find(_ => true))
            workplace.model.level = 5;

        Assert.Equal("Level 8: a step on the way. Level 10: a new look.", studio.Game.Get<UIZonesAdapter>().GetNextLevelGains(building));
    }

    [Fact]
    public void A_tier_tells_totals_pays_its_two_prizes_and_names_the_level_it_waits_for()
    {
        studio.Erect("F01_R_SCRIPT", "F01_R_SCRIPT_BOOTH_01");
        var (player, gems) = (new Playtester(studio), studio.Server.Gems);
        studio.Own(100_000);
        studio.Game.Get<ZoneMenusService>().Open(studio.Zone("F01_R_SCRIPT"));
        player.Wait(1);
        player.Click("ImproveButton0");

        // Contains compares whole labels here, so the non-breaking spaces must match too.
        Assert.Contains("Income each pay day: now\u00a00, next\u00a07", Texts());
        player.Click("BuyButton1");
        Assert.Contains("Income each pay day: now\u00a07, next\u00a013", Texts());
        // Two more of the second improvement take its income from 7 over 13 to 20; three of the
        // first follow.
        foreach (var button in (string[])["BuyButton1", "BuyButton1", "BuyButton0", "BuyButton0", "BuyButton0"])
            player.Click(button, secondsAfter: 2);

        Assert.Contains("Income each pay day: 20", Texts());
        Assert.Contains("Raise the building to level 2 first", Texts());
        // Prizes count from 0, so 1 is the second of the two. The gem is compared with the count
        // taken before the first purchase.
        Assert.Equal((1, gems + 1), (studio.Zone("F01_R_SCRIPT_BOOTH_01").Upgrades.Tier!.model.LastGivenPrize, studio.Server.Gems));

        IEnumerable<string> Texts() =>
            studio.Game.Engine.FindOnScreen("ImprovementTierMenu").GetAllInChildren<Label>().Select(label => label.Text);
    }

    [Fact]
    public void A_prize_is_written_like_a_price()
    {
        studio.Erect("F01_R_SOUND", "F01_R_SOUND_BOOTH_01");
        studio.Game.Get<ZoneMenusService>().Open(studio.Zone("F01_R_SOUND"));
        var player = new Playtester(studio);
        player.Wait(1);
        player.Click("ImproveButton0");

        var prizes = studio.Game.Engine.Scenes.FindAll<TierProgressRewardWidget>();
        Assert.Equal(["1,000", "1"], prizes.Select(prize => ((UIObject)prize.Object).GetInChildren<Label>()!.Text));
    }
}
