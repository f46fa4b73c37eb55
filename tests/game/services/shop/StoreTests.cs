/*
 * Runs purchases and sales in an opened studio and checks the callbacks, the stored results, the
 * server's account and the analytics lines. The constructor puts a fake analytics provider into
 * the studio and then empties its log, so Reported shows only what a test has caused. A test
 * usually scripts the payment screen with AnswerCheckouts first, then starts the purchase, then
 * plays some time so that the outcome can arrive. Sale tests call OfferSale before Sales.Purchase,
 * which finds the sale by its id.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.InApp;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Shop;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Services;

/// <summary>The store layer, in-app purchases and sales, seen by their callers and by analytics.</summary>
public sealed class StoreTests : IDisposable
{
    /// <summary>
    /// The answer the sample menu test scripts for Sales/Purchase. That test ends in a completed
    /// purchase, so the filled errorCode does not turn a result of 1 into a failure.
    /// </summary>
    const string SaleReply = """{"result":1,"errorCode":99,"noSales":true}""";

    readonly FakeAnalytics analytics = new();
    readonly OpenedStudio studio;

    public StoreTests()
    {
        studio = new OpenedStudio(overrides: builder => builder.RegisterInstance<IAnalyticsProvider>(analytics));
        // Must come after the studio has opened: events sent while it starts would otherwise stand
        // in front of the lists that tests compare from the first line.
        analytics.Events.Clear();
    }

    SalesSystem Sales => studio.Game.Get<SalesSystem>();

    /// <summary>One line for each event, but for those of the call engine.</summary>
    string[] Reported =>
    [
        .. analytics.Events.Select(reported => reported switch
        {
            DesignEvent design => $"{string.Join('/', design.Categories!)}{design.Parameters?.GetValueOrDefault("tries")}",
            ErrorEvent error => $"{error.Name} {error.Severity}",
            ResourceEvent resource => $"{resource.ItemType} +{resource.ResourceAmount} {resource.ResourceType}",
            BusinessEvent business => $"{business.Screen} {business.PriceString} {business.Currency}",
            _ => reported.GetType().Name,
        }).Where(line => !line.StartsWith("Server/")),
    ];

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// The ending lists what follows the three common lines. A cancellation is final after Try1,
    /// while an unavailable product is tried twice: the script gives the same answer again, so the
    /// error is reported once per try, before Try2 and before Failed.
    /// </summary>
    [Theory]
    [InlineData(null, 1, PURCHASE_RESULT.SUCCESS, "InApps/Client/Success", "Shop/InApp", "Shop $4.99 USD", "Shop +220 gems")]
    [InlineData(StorePurchaseFailure.UserCancelled, -1, PURCHASE_RESULT.CANCEL, "PURCHASE_CANCELED Debug", "InApps/Client/Canceled")]
    [InlineData(StorePurchaseFailure.ProductUnavailable, 2, PURCHASE_RESULT.ERROR,
        "Purchase failed Error", "InApps/Client/Try2", "Purchase failed Error", "InApps/Client/Failed")]
    public void A_purchase_reports_each_step_and_gives_the_restart_checks_back(
        StorePurchaseFailure? answer, int callResult, PURCHASE_RESULT result, params string[] ending)
    {
        var (inApps, restart, results) = (studio.Game.Get<InAppSystem>(), studio.Game.Get<RestartManager>(), new List<int>());
        var pouch = studio.Game.Get<IGameStaticModel>().GetInApp("GEMS_POUCH")!;
        studio.AnswerCheckouts(answer);

        inApps.Purchase(pouch, "Shop", onPurchaseEnds: call => results.Add(call.result));
        // Checked before any time is played: the minimize check must already be off when Purchase
        // returns, since the payment screen may take the player out of the game.
        Assert.True(restart.isMinimizedCheckDisabled);
        studio.Game.Play(1);

        Assert.Equal([callResult], results);
        Assert.Equal(result, inApps.LastPurchaseResult);
        Assert.Equal([nameof(CheckoutInitiatedEvent), "InApps/Client/Start", "InApps/Client/Try1", .. ending], Reported);
        Assert.False(restart.isMinimizedCheckDisabled || restart.isInactivityCheckDisabled);
    }

    [Fact]
    public void A_purchase_fails_while_the_store_is_at_another_checkout_and_can_be_repeated_afterwards()
    {
        var (store, inApps, results) = (studio.Game.Get<INativeInAppSystem>(), studio.Game.Get<InAppSystem>(), new List<int>());
        var pouch = studio.Game.Get<IGameStaticModel>().GetInApp("GEMS_POUCH")!;
        // Goes to the store directly and with no scripted checkout, so this payment stays open and
        // keeps the store busy for the purchase below.
        store.Purchase("kinetra.gems_chest", _ => { });
        studio.Game.Play(1);

        inApps.Purchase(pouch, "Shop", onPurchaseEnds: call => results.Add(call.result));
        // No time has been played since the call, so the refusal has to arrive within Purchase
        // itself.
        Assert.Equal([PurchaseCallResult.Failed], results);

        // Leaves the open payment screen. Until then the store would refuse the repeated purchase
        // as well.
        new Playtester(studio).GoBack();
        studio.AnswerCheckouts(answer: null);
        inApps.Purchase(pouch, "Shop", onPurchaseEnds: call => results.Add(call.result));
        studio.Game.Play(1);
        Assert.Equal([PurchaseCallResult.Failed, PurchaseCallResult.Success], results);
    }

    [Fact]
    public void Without_a_catalog_the_shop_opens_and_sells_nothing()
    {
        var store = Substitute.For<IStore>();
        // The callback runs whenever Initialize is called, so the store reports its failure while
        // the studio is still starting. It has to be set up before the studio opens.
        store.Initialize(Arg.Do<IStoreListener>(listener => listener.OnInitializeFailed(StoreInitializationFailure.AppNotKnown)));
        using var offline = new OpenedStudio(overrides: builder =>
        {
            builder.RegisterInstance(store);
            builder.RegisterInstance<IAnalyticsProvider>(analytics);
        });
        var player = new Playtester(offline);

        player.Click("Gems");
        player.Click("Buy_GEMS_POUCH", 2);

        Assert.Equal(["ErrorPopup", "ShopMenu"], offline.OpenMenus);
        var error = Assert.Single(analytics.Events.OfType<ErrorEvent>(), sent => sent.Name == "INAPP_SYSTEM_INIT_FAILED");
        Assert.EndsWith("\nReason: AppNotKnown", error.Message);
        // The argument is ignored here; a purchase call with whatever product would fail the test.
        store.DidNotReceiveWithAnyArgs().Purchase("");
    }

    /// <summary>
    /// Three ids, three sources: the store's own product id gives the store's price, the game's id
    /// GEMS_CHEST gives the price from the design data, and an id known to neither gives a dash.
    /// </summary>
    [Fact]
    public void A_price_comes_from_the_store_or_else_from_the_design_data() => Assert.Equal(
        ["$19.99", "20$", "-"],
        new[] { "kinetra.gems_chest", "GEMS_CHEST", "NOTHING" }.Select(studio.Game.Get<PurchasesService>().GetInAppPrice));

    [Fact]
    public void A_sale_is_reported_once_and_ends_when_the_server_has_none()
    {
        var isRefreshed = false;
        OfferSale();
        // OfferSale has refreshed the warehouses once already. This second refresh shows that a
        // sale which is still there is not reported again.
        Sales.RefreshWarehouses();
        Assert.Equal(["Sales/Assigned"], Reported);
        Assert.Equal(5, Assert.Single(studio.Game.Get<IWarehouse<ISale>>()).Price);

        // Unlike RefreshWarehouses, this brings in the server's view. The sale was only set in the
        // local model, so it is gone afterwards.
        Sales.Refresh(() => isRefreshed = true, () => { });
        studio.Game.Play(1);

        Assert.True(isRefreshed);
        Assert.Empty(studio.Game.Get<IWarehouse<ISale>>());
    }

    /// <summary>
    /// A cancellation adds the campaign line only with funnel 1, not with -1. A native error ends
    /// with its own line even though the funnel is 1.
    /// </summary>
    [Theory]
    [InlineData(StorePurchaseFailure.UserCancelled, -1, SalesSystem.EError.NATIVE_CANCELED, "Sales/Canceled")]
    [InlineData(StorePurchaseFailure.UserCancelled, 1, SalesSystem.EError.NATIVE_CANCELED, "Sales/Canceled", "Sales/Campaign/Canceled")]
    [InlineData(StorePurchaseFailure.ProductUnavailable, 1, SalesSystem.EError.NATIVE_ERROR, "SALE_ERROR_NATIVE_ERROR Info")]
    public void A_sale_that_the_store_fails_never_reaches_the_server(
        StorePurchaseFailure answer, int funnel, SalesSystem.EError error, params string[] ending)
    {
        var failures = 0;
        OfferSale();
        studio.AnswerCheckouts(answer);
        studio.Game.Get<UserModel>().funnel = funnel;

        Sales.Purchase("SPRING", _ => { }, () => failures++);
        studio.Game.Play(1);

        Assert.Equal((1, error), (failures, Sales.LastOperationError));
        // Compares only the tail, because OfferSale has put its own lines in front. With two
        // expected lines this is the last two of Reported, so nothing may be sent after them.
        Assert.Equal(ending, Reported[^ending.Length..]);
        Assert.DoesNotContain("Sales/Purchase", studio.Server.Received);
    }

    [Fact]
    public void A_sale_fails_at_once_while_the_store_is_busy()
    {
        var failures = 0;
        OfferSale();
        // Occupies the store with a payment that nobody answers.
        studio.Game.Get<INativeInAppSystem>().Purchase("kinetra.gems_chest", _ => { });

        Sales.Purchase("SPRING", _ => { }, () => failures++);

        Assert.Equal(1, failures);
        // A refused sale must not leave the inactivity check switched off, as no later outcome
        // would come to switch it on again.
        Assert.False(studio.Game.Get<RestartManager>().isInactivityCheckDisabled);
    }

    /// <summary>
    /// The payment succeeds but no reply is scripted for Sales/Purchase, so the server answers with
    /// error 1302. The player has paid, and therefore gets the 220 gems of GEMS_POUCH, the product
    /// behind the sale.
    /// </summary>
    [Fact]
    public void A_paid_sale_that_the_server_refuses_is_credited_as_its_plain_product()
    {
        var gems = studio.Gems;
        OfferSale();
        studio.AnswerCheckouts(null);

        Sales.Purchase("SPRING", _ => { }, () => { });
        studio.Game.Play(2);

        Assert.Equal((SalesSystem.EError.SERVER_ERROR, 1302), (Sales.LastOperationError, Sales.LastServerErrorCode));
        Assert.Equal(gems + 220, studio.Server.Gems);
    }

    [Fact]
    public void The_sample_menu_buys_a_sale()
    {
        var (player, ui, menu) = (new Playtester(studio), studio.Game.Get<KinetraUISystem>(), new ExampleSalesMenu());
        ui.menusContainer.Add(menu.Build());
        menu.Initialize();
        // The sale, the payment answer and the server's reply are all in place before the menu is
        // shown and clicked.
        OfferSale();
        studio.AnswerCheckouts(null);
        studio.Server.ChangeReply("Sales/Purchase", _ => SaleReply);
        ui.ShowMenu(menu);
        player.Wait(1);

        player.Click("SaleButton");

        Assert.Equal(["SALE $4.99 USD", "Sales//Purchased", "GEMS +220 gems"], Reported[^3..]);
        Assert.True(studio.Shows("check"));
        Assert.Empty(studio.Game.Get<IWarehouse<ISale>>());
        Assert.False(studio.Game.Get<PurchasesService>().HasPendingPurchase);
    }

    /// <summary>
    /// Puts a sale for GEMS_POUCH into the dynamic model and lets the sales system build its
    /// warehouse from it. Without the refresh the sale would exist in the model only. The first
    /// refresh also sends Sales/Assigned.
    /// </summary>
    void OfferSale()
    {
        studio.Game.Get<IGameDynamicModel>().SetSale("SPRING", new SaleDynamicModel { id = "SPRING", in_app = "GEMS_POUCH" });
        Sales.RefreshWarehouses();
    }
}
