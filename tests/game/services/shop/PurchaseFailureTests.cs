/*
 * Breaks purchases at the checkout, at the store, on the way to the server and by killing the
 * game, and then compares what the player has with what was paid. The constructor notes gems and
 * contacts before anything is bought, and the expectations are built on these two numbers. Break
 * spoils the server's replies, BuyAndKill stops the game some frames after the confirmation, and
 * FinishWhatIsOpen closes whatever a restart brings up. Tests end in AssertSettled, which must
 * come after the menus and late replies have been dealt with.
 */
using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Shop;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Services;

/// <summary>Whatever goes wrong, the goods are there once or aren't paid for, and no loading popup stays.</summary>
public sealed class PurchaseFailureTests : IDisposable
{
    /// <summary>
    /// Stands for the sign-in page of a network, which answers in place of the server with
    /// something that can't be read as a reply.
    /// </summary>
    const string Html = "<html><body>Please sign in to this network</body></html>";
    const int PackGems = 500;

    readonly OpenedStudio studio = new();
    readonly Playtester player;
    readonly int gems;
    readonly int contacts;

    public PurchaseFailureTests() => (player, gems, contacts) = (new Playtester(studio), studio.Gems, studio.ContactCount);

    PurchasesService Purchases => studio.Game.Get<PurchasesService>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Cancelling_at_the_checkout_buys_nothing()
    {
        player.Click("Gems");

        player.Click("Buy_GEMS_POUCH");
        player.Click("CancelButton", 2);
        // The topmost menu comes first in the list, so the error lies over the shop.
        Assert.Equal(["ErrorPopup", "ShopMenu"], studio.OpenMenus);
        player.GoBack();
        player.Click("Buy_GEMS_POUCH");
        // Here the back key leaves the checkout and has to end in the same way as the cancel
        // button.
        player.GoBack();

        Assert.Equal(["ErrorPopup", "ShopMenu"], studio.OpenMenus);
        AssertSettled(gems, contacts);
    }

    /// <summary>
    /// A declined payment is final after one try, whereas an unavailable store is asked a second
    /// time before the error appears.
    /// </summary>
    [Theory]
    [InlineData(StorePurchaseFailure.PaymentDeclined, 1)]
    [InlineData(StorePurchaseFailure.PurchasingUnavailable, 2)]
    public void A_store_that_fails_is_tried_once_more_unless_it_has_declined(StorePurchaseFailure failure, int tries)
    {
        var checkout = studio.AnswerCheckouts(failure);
        player.Click("Gems");

        player.Click("Buy_GEMS_POUCH", 2);

        Assert.Equal(tries, checkout.TimesAsked);
        Assert.Equal(["ErrorPopup", "ShopMenu"], studio.OpenMenus);
        AssertSettled(gems, contacts);
    }

    [Fact]
    public void A_second_purchase_during_the_first_is_ignored()
    {
        var answers = new List<string>();
        // With null for the failure, the checkout succeeds.
        studio.AnswerCheckouts(null);

        // The second request comes at once and the third a little later, while the first is still
        // under way. Neither is queued: one callback runs and 220 gems arrive once.
        Ask("first");
        Ask("second");
        player.Wait(.3f);
        Ask("third");
        player.Wait(3);

        Assert.Equal(["first"], answers);
        Assert.Empty(studio.OpenMenus);
        AssertSettled(gems + 220, contacts);

        void Ask(string name) => Purchases.PurchaseInApp(new PurchaseData("GEMS_POUCH", "Shop", null), () => answers.Add(name), null, null);
    }

    [Fact]
    public void An_unknown_product_fails_and_blocks_no_other()
    {
        var failures = 0;
        studio.AnswerCheckouts(null);
        // The pack stays known to the game, but its sku no longer matches anything in the store.
        // It thus fails at a later point than NO_SUCH_THING, which the game itself doesn't know.
        studio.Game.Get<IGameStaticModel>().GetInApp("GEMS_CASE")!.sku = "withdrawn";

        foreach (var id in new[] { "NO_SUCH_THING", "GEMS_CASE", "GEMS_POUCH" })
        {
            Purchases.PurchaseInApp(new PurchaseData(id, "Shop", null), null, () => failures++, null);
            player.Wait(2);
        }

        // The two bad ids fail, and the pouch that follows still brings its 220 gems. A purchase
        // left marked as busy would have blocked it.
        Assert.Equal(2, failures);
        Assert.Empty(studio.OpenMenus);
        AssertSettled(gems + 220, contacts);
    }

    [Theory]
    [InlineData("away")]
    [InlineData("lost")]
    [InlineData("html")]
    public void A_purchase_without_a_readable_reply_arrives_later_and_is_not_charged_again(string trouble)
    {
        var checkout = studio.AnswerCheckouts(null);
        player.Click("ShopButton");
        // The first round pays at the store and gets no usable reply. The second click must take
        // up that same purchase, which is why the store is asked once in total.
        for (var attempt = 0; attempt < 2; attempt++)
        {
            Break("Buy/InApp", trouble);
            player.Click("Buy_PACK_RISING_STUDIO", 4);
            Assert.Equal(["ShopMenu"], studio.OpenMenus);
            Assert.Contains("A purchase is on its way to the studio", studio.ShownTexts);
        }

        // Matters to the "away" case; in the other two the server was never switched off.
        studio.Server.IsAway = false;
        player.Click("CloseButton", 2);
        Assert.Contains("Sorry for the wait. Your purchase has arrived: Rising studio.", studio.ShownTexts);
        player.GoBack();
        // The pack holds two boxes, and each has to be opened by hand.
        player.TakeStar();
        player.TakeStar();

        Assert.Equal(1, checkout.TimesAsked);
        Assert.Empty(studio.OpenMenus);
        AssertSettled(gems + PackGems, contacts + 2);
    }

    [Theory]
    [InlineData("away")]
    [InlineData("lost")]
    [InlineData("html")]
    public void A_box_whose_reply_never_came_is_opened_at_the_next_start_for_one_price(string trouble)
    {
        player.OpenShopAt("Gachas");
        Break("Buy/InGame", trouble);
        player.Click("Buy_GACHA_BASIC_ACTOR", 4);
        Assert.Equal(["ShopMenu"], studio.OpenMenus);

        studio.Kill();
        // The server must be back before the game reopens, since it is this start that has to
        // settle the box.
        studio.Server.IsAway = false;
        studio.Reopen();
        FinishWhatIsOpen();

        // One box and one price of 40, whether or not the server had heard of the purchase before
        // the kill.
        AssertSettled(gems - 40, contacts + 1);
    }

    /// <summary>The frames reach from the store's answer, over the server's, to the first of the pack's two boxes.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(15)]
    public void A_pack_arrives_once_whenever_the_game_is_killed(int frames)
    {
        BuyAndKill("Packs", "PACK_RISING_STUDIO", frames);

        AssertSettled(gems + PackGems, contacts + 2);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(6)]
    public void A_manager_arrives_whenever_the_game_is_killed(int frames)
    {
        BuyAndKill("Managers", "MANAGER_AFK_1", frames);

        Assert.True(studio.Game.Get<IManagerService>().HasManager("MANAGER_AFK_1"));
        AssertSettled(gems, contacts);
    }

    [Theory]
    [InlineData("MANAGER_AFK_1", "credited", true)]
    [InlineData("MANAGER_AFK_1", "credited", false)]
    [InlineData("PACK_RISING_STUDIO", "credited", true)]
    [InlineData("PACK_RISING_STUDIO", "credited", false)]
    [InlineData("PACK_RISING_STUDIO", "opened", true)]
    [InlineData("PACK_RISING_STUDIO", "opened", false)]
    public void A_kill_between_the_writes_of_save_and_preferences_neither_loses_nor_repeats(string product, string moment, bool isSaveStale)
    {
        var isManager = product.StartsWith("MANAGER");
        // Leaves a save from before the purchase.
        studio.Game.Get<IKinetraSaveService>().Save();
        player.OpenShopAt(isManager ? "Managers" : "Packs");
        player.Click("Buy_" + product);
        // No time passes after the click, so the kill below can watch for its moment from the
        // start.
        player.Click("ConfirmButton", 0);
        // "opened" is the moment when the first star has joined the contacts. "credited" comes
        // earlier: the server has received the purchase and the game no longer holds it as
        // pending, but a pack's boxes may still be closed.
        Func<bool> hasHappened = moment == "opened"
            ? () => studio.ContactCount > contacts
            : () => studio.Server.Received.Contains("Buy/InApp") && !Purchases.HasPendingPurchase;

        // Save and preferences are two stores written one after the other. Each branch leaves one
        // of them behind the other, so the next start has to make sense of a pair that disagrees.
        if (isSaveStale)
            studio.KillWithStaleSave(hasHappened);
        else
            studio.KillWithStalePreferences(hasHappened);
        studio.Reopen();
        FinishWhatIsOpen();

        // Compared with isManager instead of true, so a pack that hired a manager would fail as
        // well.
        Assert.Equal(isManager, studio.Game.Get<IManagerService>().HasManager("MANAGER_AFK_1"));
        AssertSettled(isManager ? gems : gems + PackGems, isManager ? contacts : contacts + 2);
    }

    [Fact]
    public void Boxes_that_an_earlier_version_owed_are_opened_once()
    {
        studio.StoredPreferences.SetString("OwedDrafts", """["PREMIUM_BASIC_ACTOR"]""");
        // The first start opens the owed box. The second expects the same count, contacts + 1, and
        // so proves that the debt was struck off.
        for (var start = 0; start < 2; start++)
        {
            studio.Reopen();
            FinishWhatIsOpen();
            AssertSettled(gems, contacts + 1);
        }
    }

    [Fact]
    public void A_restart_between_store_and_server_loses_nothing_and_blocks_nothing()
    {
        player.Click("Gems");
        player.Click("Buy_GEMS_POUCH");
        // With the replies lost, the short wait after the confirmation ends while the purchase is
        // still open.
        studio.Server.LoseReply("Buy/InApp", times: 2);
        player.Click("ConfirmButton", .45f);

        studio.Minimize(TimeSpan.FromMinutes(2));
        FinishWhatIsOpen();
        player.Click("Gems");
        player.Buy("GEMS_HANDFUL");

        // 220 gems are from the interrupted pouch and 80 from the handful bought afterwards, which
        // shows that new purchases aren't held up.
        AssertSettled(gems + 220 + 80, contacts);
    }

    [Fact]
    public void A_long_look_at_the_checkout_does_not_restart_the_game()
    {
        player.Click("Gems");
        player.Click("Buy_GEMS_POUCH");

        // The same absence as in the test before, but with the checkout open: its button must
        // still be there to be clicked.
        studio.Minimize(TimeSpan.FromMinutes(2));
        player.Click("ConfirmButton", 3);

        AssertSettled(gems + 220, contacts);
    }

    void Break(string command, string trouble)
    {
        // Set for every kind of trouble, so "lost" and "html" also bring back a server that was
        // away. Those two spoil a limited number of replies to one command, while "away" lasts
        // until a test ends it.
        studio.Server.IsAway = trouble == "away";
        if (trouble == "lost")
            studio.Server.LoseReply(command, times: 6);
        if (trouble == "html")
            studio.Server.ChangeReply(command, _ => Html, times: 2);
    }

    void BuyAndKill(string section, string product, int frames)
    {
        player.OpenShopAt(section);
        player.Click("Buy_" + product);
        player.Click("ConfirmButton", 0);
        // Frames are played one by one at .05 each, so 3 of them put the kill at .15 after the
        // confirmation and 15 at .75.
        for (var frame = 0; frame < frames; frame++)
            player.Wait(.05f);

        studio.Kill();
        studio.Reopen();
        FinishWhatIsOpen();
    }

    void FinishWhatIsOpen()
    {
        player.Wait(2);
        // Closes the topmost menu until none is left. Up to six turns are allowed; on the seventh,
        // patience is 0 and the assertion names the menu that won't go.
        for (var patience = 6; studio.OpenMenus is [var top, ..]; patience--)
        {
            Assert.True(patience > 0, $"{top} stays open.");
            // The back key doesn't get past a box, so a star has to be taken; going back would
            // just use up the patience.
            if (top == "GachaOpeningMenu")
                player.TakeStar();
            else if (top == "WelcomeMenu")
                player.Click("ContinueButton", 3);
            else
                player.GoBack();
        }
    }

    void AssertSettled(int expectedGems, int expectedContacts)
    {
        // Game and server are held to the same number of gems, so goods credited on one side alone
        // fail too.
        Assert.Equal((expectedGems, expectedGems, expectedContacts), (studio.Gems, studio.Server.Gems, studio.ContactCount));
        Assert.False(Purchases.HasPendingPurchase || Purchases.IsBusy);
        Assert.DoesNotContain("LoadingPopup", studio.OpenMenus);
    }
}
