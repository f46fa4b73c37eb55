/*
 * Buys an in-game item in a test studio whose web replies are prepared by the test, and checks the
 * requests, callbacks and analytics events. Purchases run inside studio.Play, which carries them
 * through to their answer.
 */
using Autofac;
using Orvanta.Core.Analytics;
using Orvanta.Core.InApp;

namespace Orvanta.Game.Tests.Services;

public sealed class InGameSystemTests : IDisposable
{
    static readonly InGameStaticModel Builder =
        new() { id = "BUILDER_2", resource = "gems", amount = 250, result_resource = "builder", amount_result = 1 };

    readonly TestStudio studio = new(services: builder => builder.RegisterModule<DIInAppInstaller>());
    readonly List<PURCHASE_RESULT> results = [];

    InGameSystem Shop => studio.Get<InGameSystem>();

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// The second click comes while the first purchase is still under way. It sends no request and
    /// gets no callback, so both lists hold one entry.
    /// </summary>
    [Fact]
    public void Two_clicks_buy_once_and_are_reported_once()
    {
        studio.Web.Accept();

        studio.Play(() =>
        {
            Buy();
            Buy();
        });

        Assert.Equal(["Buy/InGame"], studio.Web.Asked);
        Assert.Equal([PURCHASE_RESULT.SUCCESS], results);
        // Keeps only the events about this purchase: the design event first, then 250 gems spent
        // and 1 builder gained.
        var reported = studio.Analytics.Events.FindAll(each => each is ResourceEvent or DesignEvent { Name: "BUILDER_2" });
        Assert.Equal(["Shop", "InGame"], Assert.IsType<DesignEvent>(reported[0]).Categories!);
        Assert.Equal(
            [
                new ResourceEvent(ResourceEvent.EType.Substraction, "Shop", "BUILDER_2", 250, "gems"),
                new ResourceEvent(ResourceEvent.EType.Addition, "Shop", "BUILDER_2", 1, "builder"),
            ],
            reported[1..]);
    }

    /// <summary>
    /// A refusal passes on the server's result, 2, and a missing reply gives 0. Both end as ERROR.
    /// </summary>
    [Theory]
    [InlineData("""{"result":2,"errorCode":3}""", 2)]
    [InlineData(null, 0)]
    public void A_failed_purchase_is_not_counted_and_can_be_tried_again(string? reply, int expected)
    {
        if (reply is not null)
            studio.Web.Reply(reply);
        // Starts as null to tell a callback with 0 from no callback at all.
        int? answer = null;

        studio.Play(() => Shop.Purchase(Builder, "Shop", onPurchaseEnds: call => answer = call.result));

        Assert.Equal((expected, PURCHASE_RESULT.ERROR), (answer, Shop.LastPurchaseResult));
        Assert.Empty(studio.Analytics.Events.OfType<ResourceEvent>());
        studio.Web.Accept();
        // Succeeds only if the failed purchase no longer blocks the next one.
        studio.Play(Buy);
        Assert.Equal([PURCHASE_RESULT.SUCCESS], results);
    }

    void Buy() => Shop.Purchase(Builder, "Shop", results.Add);
}
