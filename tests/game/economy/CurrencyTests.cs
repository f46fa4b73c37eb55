/*
 * Checks money, idea points, gems and a currency controller on its own by what they tell
 * listeners, count as statistics, report to analytics and write to a save. xUnit creates the class
 * anew for each test, so a test starts with a fresh EconomyFixture: no money, no idea points and
 * ten gems. Tests act through Money or through services taken from the fixture's studio. They then
 * compare the amounts, or the lines that the fixture's listener methods have put into Heard.
 */
using Autofac;
using Orvanta.Cities;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Currency;
using Orvanta.Kinetra.Modules.Cities;
using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Game.Tests.Economy;

public sealed class CurrencyTests : IDisposable
{
    readonly EconomyFixture economy = new();

    ICurrencyService Money => economy.Money;

    public void Dispose() => economy.Dispose();

    [Fact]
    public void Every_movement_is_told_counted_and_reported()
    {
        // The purse goes 12.5, then 10, then 3000000010. The last sum is beyond the range of an
        // int, so the amounts have to stay doubles on their whole way to listeners and statistics.
        Money.AddMoney(12.5, "Quests", eCurrencyConcept.UNKNOWN);
        Money.SpendMoney(2.5, "LevelUpZone", eCurrencyConcept.UPGRADE);
        Money.AddMoney(3e9, "Visit", eCurrencyConcept.VISIT);

        Assert.Equal(["Money +12.5 = 12.5", "Money spent 2.5 = 10 UPGRADE", "Money +3000000000 = 3000000010 VISIT"], economy.Heard);
        // The accumulated figure adds up gains only, 12.5 + 3e9, while the current and the highest
        // amount have the 2.5 spent taken off.
        Assert.Equal((3000000012.5, 3000000010, 3000000010),
            (Statistic("ACUMULATED_MONEY"), Statistic("CURRENT_MONEY"), Statistic("MAX_REACH_MONEY")));
        // Analytics gets whole numbers: 12.5 arrives as 12 and 2.5 as 2. The gain of 3e9 is
        // expected to leave no resource event.
        Assert.Equal(
            [
                new ResourceEvent(ResourceEvent.EType.Addition, "Quests", "Money", 12, "Money"),
                new ResourceEvent(ResourceEvent.EType.Substraction, "LevelUpZone", "Money", 2, "Money"),
            ],
            economy.Studio.Analytics.Events.OfType<ResourceEvent>());
    }

    [Fact]
    public void Nobody_spends_more_than_there_is()
    {
        Money.AddMoney(10, "", eCurrencyConcept.HACK);
        // Drops the line about the gain, so that the empty list below speaks of the refused
        // spending alone.
        economy.Heard.Clear();
        Money.SpendMoney(10.01, "", eCurrencyConcept.HIRE);
        Assert.Empty(economy.Heard);
        // The limit itself may be spent: 10 of 10 leaves 0, whereas 10.01 was refused without a
        // word to the listeners.
        Money.SpendMoney(10, "", eCurrencyConcept.HIRE);
        Assert.Equal(0, Money.MoneyAmount);
    }

    [Fact]
    public void Idea_points_stop_at_what_all_research_costs()
    {
        // The limit is 100, the price of research in the fixture. Of 99.9 points held the amount
        // shows 99, yet affording is judged by the points held, so 99.5 is within reach.
        Money.AddIdeaPoints(99.9, "", eCurrencyConcept.RESEARCH);
        Assert.Equal(99, Money.IdeaPointsAmount);
        Assert.True(Money.CanAffordIdeaPoints(99.5));
        Money.AddIdeaPoints(30, "", eCurrencyConcept.RESEARCH);
        // Loading may bring more than the limit. The next gain then sets the total to 100, and
        // listeners hear the difference: 100 - 120 = -20 in place of +5.
        Money.LoadPersistentData(new() { ["IdeaPoints"] = new IdeaPointsSaveModel { amount = 120 } });
        Money.AddIdeaPoints(5, "", eCurrencyConcept.RESEARCH);
        Assert.Equal(
            ["IdeaPoints +99.9 = 99.9 RESEARCH", "IdeaPoints +0.1 = 100 RESEARCH", "IdeaPoints -20 = 100 RESEARCH"], economy.Heard);
    }

    [Fact]
    public void The_purse_is_found_again_in_the_save()
    {
        Money.AddMoney(7, "", eCurrencyConcept.HACK);
        Money.SpendMoney(2, "", eCurrencyConcept.HACK);
        Money.AddIdeaPoints(3, "", eCurrencyConcept.HACK);
        var json = economy.Studio.Get<IJsonSystem>();
        var stored = json.SerializeObject(Money.GeneratePersistentData());
        // The dictionary is read back with the base type CurrencySaveModel as its value, so the
        // derived type survives only if its name is stored.
        Assert.Contains("\"$type\":\"Orvanta.Kinetra.Modules.Currency.IdeaPointsSaveModel", stored);

        // Empties the purse, so that the 5 and 3 found afterwards can only come from the text read
        // back.
        Money.Initialize();
        Assert.Equal(0, Money.MoneyAmount);
        var read = json.DeserializeObject<Dictionary<string, CurrencySaveModel>>(stored)!;
        Money.LoadPersistentData(read);
        Assert.Equal((5, 3), (Money.MoneyAmount, Money.IdeaPointsAmount));
        Assert.Equal((7, 7), (read["Money"].accumulatedAmount, read["Money"].lifetimeAmount));

        // A save that names idea points only changes these and leaves the money at 5. The base
        // model is accepted for them too.
        Money.LoadPersistentData(new() { ["IdeaPoints"] = new CurrencySaveModel { currencyType = "IdeaPoints", amount = 8 } });
        Assert.Equal((5, 8), (Money.MoneyAmount, Money.IdeaPointsAmount));
    }

    [Fact]
    public void A_currency_set_anew_counts_as_income()
    {
        var currency = economy.Studio.Get<Func<string, CurrencyController<CurrencySaveModel>>>()("Chips");
        currency.AddAmount(17, "", "", "");
        // The whole new amount counts as gained, not the difference from the old one: 17 + 3 = 20,
        // though only 3 are left. A reset clears the amount and the accumulated sum but keeps the
        // lifetime sum.
        currency.SetAmount(3, "");
        Assert.Equal((3, 20, 20), (currency.GetAmount(), currency.GetAccumulatedAmount(), currency.GetLifeTimeAmount()));
        currency.ResetCurrency();
        Assert.Equal((0, 0, 20), (currency.GetAmount(), currency.GetAccumulatedAmount(), currency.GetLifeTimeAmount()));
    }

    [Fact]
    public void A_game_without_rules_of_its_own_posts_its_movements_and_keeps_its_currency_among_the_preferences()
    {
        // The fixture runs this registration after its own, and Autofac resolves the last one
        // registered, so the core currency takes the place of the game's.
        using var plain = new EconomyFixture(builder => builder.RegisterModule<CurrencyCoreInstaller>());
        var currency = plain.Studio.Get<ICurrencyController>();
        plain.Studio.Bus.Subscribe<CurrencyAddEvent>(added =>
            plain.Heard.Add($"{added.DeltaAmount} {added.TotalAmount} {added.CurrencyType} {added.Tag}"));
        currency.AddAmount(5, "", "", "GIFT");
        currency.Save();
        // Comes after the save, so loading has to drop it: 6 goes back to 5. Loading itself posts
        // no event.
        currency.AddAmount(1, "", "", "LOST");
        currency.Load();
        Assert.Equal(["5 5 Currency GIFT", "1 6 Currency LOST"], plain.Heard);
        Assert.Equal(5, currency.GetAmount());
    }

    /// <summary>
    /// A row holds the server's reply and, split at the comma, the lines expected in Heard: the
    /// listener's line first, then that of the callback.
    /// </summary>
    [Theory]
    [InlineData("""{"result":1,"player":{"resources":{"gems":6}}}""", "gems spent 4 = 6,paid")]
    [InlineData("""{"result":2,"errorCode":3}""", "gems refused = 10,not paid")]
    public void Gems_change_only_when_the_server_says_so(string reply, string expected)
    {
        economy.Studio.Web.Reply(reply);
        economy.Studio.Play(() =>
        {
            Money.SpendGems(4, () => economy.Heard.Add("paid"), () => economy.Heard.Add("not paid"));
            // Asked before the reply is handled: the gems must not be taken in advance. Once Play
            // is over, the accepted payment leaves 6 and the refused one 10.
            Assert.Equal(10, Money.GemsAmount);
        });
        Assert.Equal(expected.Split(','), economy.Heard);
        Assert.True(Money.CanAffordGemsPrice(Money.GemsAmount));
        Assert.False(Money.CanAffordGemsPrice(Money.GemsAmount + 1));
    }

    [Fact]
    public void Waiting_has_its_price_in_gems()
    {
        var prices = economy.Studio.Get<TimeToPremiumCurrencyService>();
        // Without a loaded city a second costs one gem.
        Assert.Equal(120, prices.GetFinishTimeHardCurrencyPrice(120));

        economy.CurrentLoadedCity = new CityController(new KinetraCityModel(1,
            new KinetraCityStaticModel { secsPerHardCurrency = 600, hardCurrencyPerLengthMultiplier = [1, 1, 1.5f] }));
        // Started units count in full: at 600 seconds a gem, 1 and 600 seconds cost 1, and 601
        // cost 2.
        Assert.Equal([0, 1, 1, 2], new[] { 0, 1, 600, 601 }.Select(prices.GetFinishTimeHardCurrencyPrice));
        // 1800 seconds are 3 gems. Length 2 takes the multiplier 1.5, and 4.5 is rounded up to 5.
        // Lengths -1 and 3 lie outside the array and leave the price as it is.
        Assert.Equal([3, 5, 3], new[] { -1, 2, 3 }.Select(length => prices.GetFilmFinishHardCurrencyPrice(1800, length)));
    }

    double Statistic(string id) => economy.Statistics.GetDouble(id);
}
