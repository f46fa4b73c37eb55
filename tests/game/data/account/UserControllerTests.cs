/*
 * Checks the amounts a UserController holds as the server sends news, as premium is converted and
 * as resources are spent. The constructor starts each test with 10 gems and 1 gold through
 * Receive, which reads a text onto the live studio.User.
 */
using Orvanta.Core;
using Orvanta.Core.Events;

namespace Orvanta.Game.Tests.Data.Account;

public sealed class UserControllerTests : IDisposable
{
    sealed class Prices : IPremiumPrices
    {
        /// <summary>
        /// Each unit costs one premium, so an amount is also its price.
        /// </summary>
        public int GetPremiumForResource(string resourceName, int amount) => amount;
    }

    readonly TestStudio studio = new(services: builder => builder.BindSingle<Prices>());
    readonly UserController user;

    public UserControllerTests()
    {
        user = studio.Get<UserController>();
        Receive("""{"resources":{"gems":10,"gold":1}}""");
    }

    public void Dispose() => studio.Dispose();

    void Receive(string player) => studio.Get<IJsonSystem>().PopulateObject(player, studio.User);

    [Fact]
    public void Whoever_watches_an_amount_hears_the_servers_news()
    {
        var seen = new List<int>();
        // Subscribing tells the current 10 at once and the news brings 12. The same 12 again is
        // not told, nor is the gem added after unsubscribing.
        user.SubscribeLocal("gems", seen.Add);

        Receive("""{"resources":{"gems":12,"wood":3},"nick":"Ada"}""");
        Receive("""{"resources":{"gems":12}}""");
        user.UnSubscribeLocalAll();
        user.AddResourceAmount("gems", 1);

        Assert.Equal([10, 12], seen);
        // Gold was not in the news and keeps its 1, wood is new, and an unknown resource counts as
        // 0.
        Assert.Equal((1, 3, 0), (user.GetResourceAmount("gold"), user.GetResourceAmount("wood"), user.GetResourceAmount("none")));
        Assert.Equal("Ada", user.GetNick());
        Assert.Null(user.SubscribeLocal("none", seen.Add));
    }

    /// <summary>
    /// All 10 gems cannot be spent: a price of 10 is refused, while 9 leaves 1 gem and makes 1 + 9
    /// = 10 gold.
    /// </summary>
    [Theory]
    [InlineData(10, false, 10, 1)]
    [InlineData(9, true, 1, 10)]
    public void A_conversion_needs_more_premium_than_it_costs(int amount, bool isDone, int gems, int gold)
    {
        var errors = 0;
        studio.Bus.SubscribeToGlobalBus<SyncErrorEvent>(_ => errors++);
        // The server refuses, which raises the event but does not take the conversion back.
        studio.Web.Reply("""{"result":2,"errorCode":802}""");

        studio.Play(() => Assert.Equal(isDone, user.ConvertResourcesFromPremium("gems", "gold", amount)));

        Assert.Equal((gems, gold), (user.GetResourceAmount("gems"), user.GetResourceAmount("gold")));
        Assert.Equal(isDone ? 1 : 0, errors);
    }

    [Fact]
    public void Spending_has_no_lower_bound_and_unknown_resources_stay_unknown()
    {
        Assert.Equal(-5, user.SpendResource("gems", 15));
        Assert.Equal(0, user.AddResourceAmount("none", 5));
        Assert.Equal(-1, user.GetUserCurrentLevel());
    }
}
