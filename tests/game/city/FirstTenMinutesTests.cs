/*
 * Plays the opening of the game through taps and clicks, and checks the purse to the last coin.
 * The first test starts from nothing; the other two start from a save written as JSON, one left
 * ten minutes ago and one with improvements that the game no longer offers. The exact sums depend
 * on prices, incomes and waiting times together, so a change to any of these in the game data
 * shows up here.
 */
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Game;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.City;

/// <summary>A new player's first ten minutes, click by click, as they are played in the window.</summary>
public sealed class FirstTenMinutesTests
{
    [Fact]
    public void A_free_lot_becomes_a_busy_studio()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        Assert.Equal(2000, player.Money);

        // The lot in the middle of the picture is free: writers move in, and one of them sells books.
        player.Tap("F01_R_SCRIPT");
        player.Click("BuildButton");
        Assert.Equal(2000 - 400, player.Money);
        player.Wait(11);
        player.Click("HireButton0");
        player.Wait(5);
        player.Click("ImproveButton0");
        player.Click("BuyButton1");
        player.GoBack();
        player.GoBack();
        // 400 went on the building and 250 on what was bought inside it, while two incomes of 100
        // came in, which leaves 1550.
        Assert.Equal(2000 - 400 - 250 + 2 * 100, player.Money);

        // From now on the studio saves up for every step. A larger office frees the next lots.
        player.WaitForMoney(1900);
        // The amount waited for is the price of the step that follows: 1900, 3000 and 1300 are the
        // same numbers the final sum subtracts.
        player.Tap("F01_HEADQUARTERS");
        player.Click("UpgradeButton");
        player.GoBack();
        player.WaitForMoney(3000);
        player.Tap("F01_R_SOUND");
        player.Click("BuildButton");
        player.Wait(11);
        player.Click("HireButton0");
        player.GoBack();
        player.WaitForMoney(1300);
        player.Tap("F01_R_SCRIPT");
        player.Click("UpgradeButton");
        player.GoBack();

        player.WaitForMinute(10);
        Assert.Equal((2, 2, 1),
            (studio.Zone("F01_HEADQUARTERS").Level, studio.Zone("F01_R_SCRIPT").Level, studio.Zone("F01_R_SOUND").Level));
        // Spending comes to 6850. Two incomes of 100 and 58 of 107 make 60 in ten minutes, one
        // every ten seconds, and 2000 - 6850 + 200 + 6206 leaves 1556.
        Assert.Equal(2000 - 400 - 250 - 1900 - 3000 - 1300 + 2 * 100 + 58 * 107, player.Money);
        Assert.Empty(studio.Game.Errors);
    }

    [Fact]
    public void The_next_day_the_studio_has_gone_on()
    {
        // The save is 600 seconds old and its building has 5 of 8 seconds to go, so the building
        // must be finished on opening. In this kind of string only double braces insert a value;
        // single ones belong to the JSON.
        using var studio = new OpenedStudio($$"""
            {
              "version": 1, "timestamp": {{PlayedClock.FirstTimestamp - 600}}, "currentCityLevel": 1,
              "currencies": { "Money": { "amount": 7 } },
              "cities": { "1": { "zones": {
                "F01_HEADQUARTERS": { "id": "F01_HEADQUARTERS", "templateId": "F01_HEADQUARTERS", "level": 1 },
                "F01_R_SCRIPT": { "id": "F01_R_SCRIPT", "templateId": "F01_R_SCRIPT", "level": 0,
                  "buildJob": { "timeElapsed": 3, "duration": 8, "speedLevel": 0 } } } } }
            }
            """);
        var player = new Playtester(studio);
        Assert.Equal(1, studio.Zone("F01_R_SCRIPT").Level);
        Assert.Equal(7, player.Money);

        // What was earned still flies to the purse when the game is left; it must be in the save, and count once.
        player.Click("ContinueButton", secondsAfter: .5f);
        // Half a second after the click the purse still shows the old amount, while the save made
        // now must already hold all 6007: 60 incomes of 100 on top of 7.
        Assert.Equal(7, player.Money);
        studio.Game.Get<IKinetraSaveService>().Save();
        var saved = studio.Game.Get<IKinetraSaveService>().GetPersistentModel<GamePersistentModel>()!;
        Assert.Equal(7 + 60 * 100, saved.currencies["Money"].amount);
        player.Wait(1);
        // Still 6007 once the money has landed, so the arrival doesn't add it a second time.
        Assert.Equal(7 + 60 * 100, player.Money);
        player.Tap("F01_HEADQUARTERS");
        player.Click("UpgradeButton");
        Assert.True(studio.Zone("F01_HEADQUARTERS").IsBuilding);
        Assert.Empty(studio.Game.Errors);
    }

    /// <summary>The second set had other improvements then, and needed no research.</summary>
    [Fact]
    public void A_studio_from_before_the_films_keeps_its_buildings()
    {
        // The timestamp is the moment the game opens, so no income of an absence blurs the 90,000.
        // The set's id and its template id differ, and it is looked up by the first.
        using var studio = new OpenedStudio($$"""
            {
              "version": 1, "timestamp": {{PlayedClock.FirstTimestamp}}, "currentCityLevel": 1,
              "currencies": { "Money": { "amount": 90000 } },
              "cities": { "1": { "zones": {
                "F01_HEADQUARTERS": { "id": "F01_HEADQUARTERS", "templateId": "F01_HEADQUARTERS", "level": 4 },
                "F01_LOCAL_2": { "id": "F01_LOCAL_2", "templateId": "F01_LOCAL02", "level": 1 },
                "F01_LOCAL02_BOOTH_01": { "id": "F01_LOCAL02_BOOTH_01", "templateId": "F01_LOCAL02_BOOTH_01", "level": 2,
                  "tier": { "id": "LOCAL_TIER_2", "upgrades": [{ "id": "LOCAL_QUALITY", "level": 5 }] } } } } }
            }
            """);
        var player = new Playtester(studio);
        var manager = studio.Zone("F01_LOCAL02_BOOTH_01");

        Assert.Equal((1, 2, 90_000), (studio.Zone("F01_LOCAL_2").Level, manager.Level, player.Money));
        // The saved LOCAL_QUALITY at level 5 is dropped, and the current improvements take its
        // place at level 3, while the manager keeps level 2.
        Assert.Equal([("LOCAL_ACTOR", 3), ("LOCAL_FAME", 3)], manager.Upgrades.Upgrades.Select(upgrade => (upgrade.ID, upgrade.Level)));
        Assert.True(studio.Zone("F01_LOCAL_2").CanLevelUp());
        Assert.Empty(studio.Game.Errors);
    }
}
