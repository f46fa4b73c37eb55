/*
 * Checks opening chests and launching spins, from the local conditions through the server command
 * to the callback. The constructor prepares a store and a default server reply, and GiveChest or
 * OfferSpin then set up the case. Run and Spin start an operation inside the studio's Play, and
 * Win and Fail write its outcome to the shared list heard. Tests compare that list with the
 * commands sent and the player's remaining belongings. Times are given in seconds relative to Now.
 */
using orvanta;
using orvanta.buildings;
using orvanta.resources;
using Orvanta.Core;
using Orvanta.Core.Gachas;

namespace Orvanta.Game.Tests.Meta;

public sealed class ChestsAndSpinsTests : IDisposable
{
    /// <summary>
    /// Appears as time=1000 in the chest commands, and is the zero point for In.
    /// </summary>
    const int Now = 1000;

    readonly TestStudio studio = MetaStudio.At(Now);
    /// <summary>
    /// Collects outcomes in the order of the callbacks, so a missing or repeated callback also
    /// shows.
    /// </summary>
    readonly List<string> heard = [];

    public ChestsAndSpinsTests()
    {
        // Sixty gems and a conversion of one second to one gem: a wait of 60 seconds is just
        // affordable and one of 61 is not.
        Store.InitWithArray(
        [
            new() { id = "gems", premium = true, initial = 60 },
            new() { id = "time", interpolate_conversion = true, premium_conversion_range = [0, 1], premium_conversion_value = [0, 1] },
        ]);
        // The default answer brings one prize. Tests that need another one replace it.
        studio.Web.Reply("""{"result":1,"prizes":[{"json":"gold"}]}""");
    }

    ResourcesWarehouse Store => studio.Get<BuildingsController>().resources;

    ChestSystem Chests => studio.Get<ChestSystem>();

    IGameDynamicModel Owned => studio.Get<IGameDynamicModel>();

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// The cases sit on the limits: a wait that ends exactly now counts as over, and a price of 60
    /// takes the last gem.
    /// </summary>
    [Theory]
    [InlineData("OpenInstantly", false, 0, 60)]
    [InlineData("FinishOpen", true, -60, 0)]
    [InlineData("FinishOpenInstantly", true, 0, 60)]
    public void An_opened_chest_brings_its_prizes_and_is_gone(string operation, bool isOpening, int start, int finish)
    {
        GiveChest(isOpening, start, finish);

        Run(operation);

        Assert.Equal($"ChestsService/{operation} id=box time=1000", studio.LastCommand);
        Assert.Equal(["won gold"], heard);
        // An opened chest must leave both the player's data and the warehouse, the two places
        // where GiveChest put it.
        Assert.Empty(Owned.playerChests);
        Assert.Empty(studio.Get<IWarehouse<ChestModel>>());
    }

    [Fact]
    public void A_free_chest_is_preferred_to_a_players_chest_of_the_same_id()
    {
        // Both chests answer to "box", so only the command and the remaining counts reveal which
        // one was opened.
        GiveChest(isOpening: false, 0, 0);
        Owned.SetFreeChest("box", new ChestDynamicModel { id = "box", isOpening = true });

        Run("FinishOpenFree");

        Assert.Equal("FreeChestsService/FinishOpen id=box time=1000", studio.LastCommand);
        Assert.Equal((0, 1), (Owned.freeChests.Count, Owned.playerChests.Count));
    }

    /// <summary>
    /// Each row breaks a condition, several by a single second. A wait can be bought off only while
    /// it runs: a start at 1 is too early and a finish at 0 is too late. FinishOpenFree is tried
    /// here with a player's chest, which it falls back to.
    /// </summary>
    [Theory]
    [InlineData("StartOpen", true, 0, 60, ErrorCodes.ChestsInvalidState)]
    [InlineData("OpenInstantly", true, 0, 61, ErrorCodes.ChestsInvalidState)]
    [InlineData("OpenInstantly", false, 0, 61, ErrorCodes.ChestsNotEnoughResources)]
    [InlineData("FinishOpen", false, 0, 1, ErrorCodes.ChestsInvalidState)]
    [InlineData("FinishOpen", true, 0, 1, ErrorCodes.ChestsInvalidTime)]
    [InlineData("FinishOpenFree", true, 0, 1, ErrorCodes.ChestsInvalidTime)]
    [InlineData("FinishOpenInstantly", false, 0, 60, ErrorCodes.ChestsInvalidState)]
    [InlineData("FinishOpenInstantly", true, 1, 61, ErrorCodes.ChestsInvalidTime)]
    [InlineData("FinishOpenInstantly", true, -60, 0, ErrorCodes.ChestsInvalidTime)]
    [InlineData("FinishOpenInstantly", true, 0, 61, ErrorCodes.ChestsNotEnoughResources)]
    public void A_chest_is_checked_before_the_server_is_asked(string operation, bool isOpening, int start, int finish, int code)
    {
        // Runs once before the chest exists, which gives the first of the two expected errors.
        Run(operation);
        GiveChest(isOpening, start, finish);
        Run(operation);

        Assert.Equal([$"error {ErrorCodes.ChestsInvalidInstanceId}", $"error {code}"], heard);
        Assert.Empty(studio.Web.Asked);
    }

    [Fact]
    public void The_wait_and_its_price_start_to_fall_with_the_servers_reply()
    {
        var chest = GiveChest(isOpening: false, 0, 0);
        // A closed chest costs its full time_to_open of 300 seconds, whatever its start and finish
        // say.
        Assert.Equal((300, "gems"), (Chests.GetOpenInstantlyPriceQuantity(chest, out _), Chests.GetOpenInstantlyPriceResource()));
        // The reply moves the finish to 1200, which is 200 seconds after Now. The chest obtained
        // earlier must show this without being fetched again.
        studio.Web.Reply("""{"result":1,"dynamicData":{"playerChests":{"slot":{"isOpening":true,"finishOpenTime":1200}}}}""");

        Run("StartOpen");

        Assert.Equal(("started", "ChestsService/StartOpen id=box time=1000"), (Assert.Single(heard), studio.LastCommand));
        Assert.Equal((200, 200), (Chests.GetOpenInstantlyPriceQuantity(chest, out var left), left.TotalSeconds));
        chest.data.finishOpenTime = In(59.9);
        // Part of a second is dropped, so 59.9 costs 59. A wait that is over costs 0 and not a
        // negative amount.
        Assert.Equal(59, Chests.GetOpenInstantlyPriceQuantity(chest, out _));
        chest.data.finishOpenTime = In(-5);
        Assert.Equal(0, Chests.GetOpenInstantlyPriceQuantity(chest, out _));
    }

    [Fact]
    public void Any_refusal_of_the_server_is_a_call_error_and_takes_nothing()
    {
        GiveChest(isOpening: false, 0, 0);
        OfferSpin(active: true, 0, 1, price: 5);
        // The callers hear error 2 and not this code.
        studio.Refuse(1811);

        Run("StartOpen");
        Run("OpenInstantly");
        Spin("wheel");

        Assert.Equal(["error 2", "error 2", "error 2"], heard);
        Assert.Equal((1, 5), (Owned.playerChests.Count, studio.User.resources["gold"].Value));
    }

    /// <summary>
    /// The rows also fix the order of the checks: the inactive offer fails as 705 although its time
    /// and price are wrong too, and the early one as 706 although 6 exceeds the 5 gold. The start
    /// counts as part of the offer, the end does not.
    /// </summary>
    [Theory]
    [InlineData("other", true, 0, 1, 5, "error 703")]
    [InlineData("wheel", false, 1, 2, 6, "error 705")]
    [InlineData("wheel", true, 1, 2, 6, "error 706")]
    [InlineData("wheel", true, -1, 0, 5, "error 706")]
    [InlineData("wheel", true, 0, 1, 6, "error 704")]
    [InlineData("wheel", true, 0, 1, 5, "won gold")]
    public void A_spin_must_be_on_offer_and_affordable(string id, bool active, int start, int end, int price, string outcome)
    {
        OfferSpin(active, start, end, price);

        Spin(id);

        Assert.Equal([outcome], heard);
        // LastCommand is read only if something was asked, and a refused spin must have asked
        // nothing.
        Assert.Equal(outcome == "won gold" ? "Spin/Launch spin=wheel" : null, studio.Web.Asked.Count > 0 ? studio.LastCommand : null);
    }

    static DateTime In(double seconds) => DateTime.UnixEpoch.AddSeconds(Now + seconds);

    ChestModel GiveChest(bool isOpening, int start, int finish)
    {
        var chest = studio.Get<ChestFactory>()();
        // The chest's own id is "box" while its slot is "slot"; operations that take both need
        // them in that order. The 300 seconds are independent of the start and finish given.
        chest.Init(new() { id = "box", isOpening = isOpening, startOpenTime = In(start), finishOpenTime = In(finish) },
            new() { time_to_open = 300 });
        Owned.SetPlayerChest("slot", chest.data);
        studio.Get<IWarehouse<ChestModel>>().Register("box", chest);
        return chest;
    }

    void OfferSpin(bool active, int start, int end, int price)
    {
        // Resets the player to 5 gold, the limit that the prices of 5 and 6 are tried against.
        studio.User.resources["gold"] = new(5);
        studio.Get<IGameStaticModel>().SetGachaSpin(
            "wheel", new() { active = active, start_date = In(start), end_date = In(end), resource = "gold", amount = price });
    }

    void Spin(string id) => studio.Play(() => studio.Get<GachaSpinSystem>().LaunchSpin(id, Win, Fail));

    void Run(string operation) => studio.Play(operation switch
    {
        "StartOpen" => () => Chests.StartOpen("box", () => heard.Add("started"), Fail),
        "OpenInstantly" => () => Chests.OpenInstantly("box", "slot", Win, Fail),
        "FinishOpen" => () => Chests.FinishOpen("box", "slot", Win, Fail),
        "FinishOpenFree" => () => Chests.FinishOpenFree("box", Win, Fail),
        _ => () => Chests.FinishOpenInstantly("box", "slot", Win, Fail),
    });

    /// <summary>
    /// Single makes a reply with no prize or several fail the test.
    /// </summary>
    void Win(GachaPrizesModel[] prizes) => heard.Add("won " + prizes.Single().json);

    void Fail(int code) => heard.Add($"error {code}");
}
