/*
 * Turns the save of a fully grown studio into one with two improvements in each workplace, reopens
 * it, and buys the third improvement through the interface. Old levels have to stay, the newcomer
 * has to start at the bottom of its tier, and completing the workplace must not bring gems again.
 * The order matters: the studio is closed before its save is read and changed, and reopened only
 * after the file is written.
 */
using Newtonsoft.Json.Linq;
using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.Economy;

public sealed class OlderStudioTests : IDisposable
{
    /// <summary>
    /// Both the id of the zone under test and the beginning of the ids of its prizes on the server.
    /// </summary>
    const string SetManager = "F01_LOCAL01_BOOTH_01";

    readonly OpenedStudio studio = new();

    public void Dispose() => studio.Dispose();

    /// <summary>Older games had two improvements in each workplace, and gave the prizes for them.</summary>
    [Fact]
    public void A_complete_studio_of_an_older_game_keeps_its_levels_and_gets_no_prize_twice()
    {
        studio.Grow();
        var levels = ReadLevels();
        // The server is told that both prizes of this workplace have been claimed, so completing
        // it once more should leave the gems unchanged.
        studio.Server.ChangeAccount(account => account.ClaimedPrizes.UnionWith([SetManager + "/4/0", SetManager + "/4/1"]));
        studio.Close();
        var save = JObject.Parse(studio.ReadSave());
        // Finds the upgrade lists of tiers at any depth and cuts them from the end, so the first
        // two improvements keep their place and level.
        foreach (var improvements in save.SelectTokens("$..tier.upgrades").Cast<JArray>())
            while (improvements.Count > 2)
                improvements.Last!.Remove();
        File.WriteAllText(studio.SavePath, save.ToString());

        studio.Reopen();

        var workplace = studio.Zone(SetManager);
        // Taken after reopening and before the first purchase, as the figures that the end is
        // compared with.
        var (newcomer, gems, money) = (workplace.Upgrades.Upgrades[2], studio.Server.Gems, studio.Purse.MoneyAmount);
        Assert.Equal(levels, ReadLevels());
        Assert.Equal((newcomer.GetCurrentTierMinimumLevel(), .75f), (newcomer.Level, workplace.Upgrades.Progress));

        var player = new Playtester(studio);
        player.Visit(studio.Zone("F01_LOCAL_1"));
        player.ScrollAndClick("ImproveButton0");
        Assert.Empty(player.SaveWideAndTall("three-improvements"));
        while (!newcomer.IsAtMaxLevel)
        {
            // The price is read before the click, because it belongs to the level about to be
            // bought.
            money -= newcomer.GetLevelUpCost();
            player.ScrollAndClick("BuyButton2", secondsAfter: 2);
            player.WaitWhileBusy();
        }
        Assert.Equal((1, gems), (workplace.Upgrades.Progress, studio.Server.Gems));
        // The purse may have earned up to 100000 while the test was playing, but must not have
        // paid more than the sum of the prices.
        Assert.InRange(studio.Purse.MoneyAmount, money, money + 100_000);
        Assert.Empty(studio.Game.Errors);
    }

    /// <summary>Of the first two improvements in each workplace.</summary>
    List<string> ReadLevels() =>
    [
        .. from zone in studio.Zones
           from upgrade in zone.Upgrades.Upgrades.Take(2)
           select $"{zone.ID} {zone.Level}: {upgrade.ID} {upgrade.Level}",
    ];
}
