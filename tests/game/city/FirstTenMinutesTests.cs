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
        Assert.Equal(5000, player.Money);

        // The lot in the middle of the picture is free: writers move in, and one of them sells books.
        player.Tap("F01_R_SCRIPT");
        player.Click("BuildButton");
        Assert.Equal(5000 - 400, player.Money);
        player.Wait(9);
        player.Click("HireButton0");
        player.Wait(5);
        player.Click("ImproveButton0");
        player.Click("BuyButton1");
        player.GoBack();
        player.GoBack();
        Assert.Equal(5000 - 400 - 180, player.Money);

        // A larger office frees the next lots.
        player.Tap("F01_HEADQUARTERS");
        player.Click("UpgradeButton");
        player.GoBack();
        player.Wait(20);
        player.Tap("F01_R_SOUND");
        player.Click("BuildButton");
        player.Wait(31);
        player.Click("HireButton0");
        player.GoBack();
        Assert.Equal(5000 - 400 - 180 - 1200 - 2500 + 969, player.Money);

        // From now on the studio saves up for every step.
        player.WaitForMoney(2600);
        player.Tap("F01_HEADQUARTERS");
        player.Click("UpgradeButton");
        player.Wait(61);
        player.Click("HireButton1");
        player.Wait(5);
        player.GoBack();
        player.WaitForMoney(920);
        player.Tap("F01_R_SCRIPT");
        player.Click("UpgradeButton");
        player.GoBack();

        player.WaitForMinute(10);
        Assert.Equal((3, 2, 1), (studio.Zone("F01_HEADQUARTERS").Level, studio.Zone("F01_R_SCRIPT").Level, studio.Zone("F01_R_SOUND").Level));
        Assert.Equal(5000 - 400 - 180 - 1200 - 2500 - 2600 - 920 + 10 * 969, player.Money);
        Assert.Empty(studio.Game.Errors);
    }

    [Fact]
    public void The_next_day_the_studio_has_gone_on()
    {
        using var studio = new OpenedStudio($$"""
            {
              "version": 1, "timestamp": {{PlayedClock.FirstTimestamp - 600}}, "currentCityLevel": 1, "currencies": { "Money": { "amount": 7 } },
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
        Assert.Equal(7, player.Money);
        studio.Game.Get<IKinetraSaveService>().Save();
        Assert.Equal(7 + 10 * 900, studio.Game.Get<IKinetraSaveService>().GetPersistentModel<GamePersistentModel>()!.currencies["Money"].amount);
        player.Wait(1);
        Assert.Equal(7 + 10 * 900, player.Money);
        player.Tap("F01_HEADQUARTERS");
        player.Click("UpgradeButton");
        Assert.True(studio.Zone("F01_HEADQUARTERS").IsBuilding);
        Assert.Empty(studio.Game.Errors);
    }
}
