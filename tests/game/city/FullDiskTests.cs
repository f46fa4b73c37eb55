/*
 * Covers purchases and saves when the disk is full or slow. One group of tests fills the disk
 * before a purchase and expects a refusal that leaves the gems alone, here and on the server.
 * Another lets the disk fail or stall in the middle of a purchase, then restarts the game and
 * checks that the player has either the goods and the bill or neither. The tests switch the disk
 * through the studio, or block its file queue with an event that they set later.
 */
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.City;

/// <summary>What can't be saved is not sold, and the player hears why.</summary>
public sealed class FullDiskTests : IDisposable
{
    const string Payment = "User/UsePremium";
    const string Explanation = "it hasn't cost you anything. Your studio can't be saved on this computer.";

    readonly OpenedStudio studio = new();
    readonly Playtester player;
    readonly int gems;

    /// <summary>
    /// The gems are counted before anything happens, as the amount that each refusal must leave
    /// untouched.
    /// </summary>
    public FullDiskTests() => (player, gems) = (new Playtester(studio), studio.Gems);

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_film_is_not_finished_for_gems_until_there_is_room()
    {
        player.StartFilm();
        player.Wait(6);
        studio.IsDiskFull = true;

        player.FinishFilmForGems();

        AssertRefused();
        Assert.False(studio.Film.HasFinishedProduction);
        Assert.Empty(player.SaveWideAndTall("refused-payment"));
        // Closing the message and trying again must be refused in the same way, and the first
        // refusal must not block the button for good.
        player.GoBack();
        player.Click("FinishFilmButton", secondsAfter: 2);
        AssertRefused();

        studio.IsDiskFull = false;
        player.GoBack();
        player.Click("FinishFilmButton", secondsAfter: 2);
        Assert.True(studio.Film.HasFinishedProduction);
        Assert.True(studio.Server.Gems < gems);
        // Killing the game directly after the payment shows that the finished film was already on
        // the disk.
        studio.Kill();
        studio.Reopen();
        Assert.True(studio.Film.HasFinishedProduction);
    }

    [Fact]
    public void A_minute_away_costs_nothing_that_could_not_be_saved()
    {
        studio.IsDiskFull = true;
        studio.Own(1_000_000);

        studio.Minimize(TimeSpan.FromMinutes(2));

        // The upper bound leaves room for income earned during the two minutes; falling below a
        // million would mean that the game went back to an older save.
        Assert.InRange(player.Money, 1_000_000, 1_100_000);
        // Complaints are expected here, but only about saving; any other one fails the test.
        Assert.All(studio.Game.Complaints, complaint => Assert.StartsWith("Failed to save game", complaint));
        studio.IsDiskFull = false;
    }

    /// <summary>The server keeps the accounts on the same disk, and lets nobody in.</summary>
    [Fact]
    public void Whoever_comes_back_to_a_closed_gate_hears_why_and_has_lost_nothing_once_there_is_room()
    {
        studio.IsDiskFull = true;
        studio.Own(1_000_000);
        studio.Server.IsAway = true;

        studio.StayMinimized(TimeSpan.FromMinutes(2));
        studio.Game.Play(20);
        var gate = studio.Game.Engine.FindOnScreen("LoginErrorPopup");
        Assert.Contains(gate.GetAllInChildren<Label>(), label => label.Text.Contains("Make room on its disk"));

        // Both obstacles go before the game is opened again. The million was never saved while the
        // disk was full, so it has to survive from the running game.
        studio.IsDiskFull = studio.Server.IsAway = false;
        studio.Reopen();
        Assert.InRange(player.Money, 1_000_000, 1_100_000);
    }

    [Fact]
    public void The_warning_waits_until_the_click_under_way_has_reached_its_menu()
    {
        player.Click("QuestsButton");
        var closeButton = player.Engine.PixelOf("CloseButton");
        // The button is held down while the save fails and let go half a second later. If the
        // warning opened in between, it would cover the button and the quests menu would stay open
        // beneath it.
        player.Engine.Input.PointerDown(closeButton);
        studio.IsDiskFull = true;
        studio.Game.Get<IKinetraSaveService>().Save();
        player.Wait(.5f);
        player.Engine.Input.PointerUp(closeButton);
        player.Wait(2);

        // The warning is the only menu left, so the click did close the quests.
        Assert.Equal(["ErrorPopup"], studio.OpenMenus);
        studio.IsDiskFull = false;
    }

    [Fact]
    public void The_income_of_an_absence_is_not_tripled_for_gems_either()
    {
        // An hour away yields the income that the button offers to triple. It is opened while
        // there is still room, so only the tripling meets the full disk.
        studio.Reopen(after: TimeSpan.FromHours(1));
        player.Wait(2);
        studio.IsDiskFull = true;

        player.Click("TripleButton", secondsAfter: 3);

        AssertRefused();
        studio.IsDiskFull = false;
    }

    [Theory]
    [InlineData("Managers", "MANAGER_AFK_1")]
    [InlineData("Packs", "PACK_RISING_STUDIO")]
    [InlineData("Gachas", "GACHA_BASIC_ACTOR")]
    public void The_shop_sells_nothing(string section, string product)
    {
        var checkout = studio.AnswerCheckouts(null);
        player.OpenShopAt(section);
        studio.IsDiskFull = true;

        player.Click("Buy_" + product, secondsAfter: 3);

        AssertRefused();
        // The refusal has to come before the checkout is shown and before the server hears of the
        // purchase, not as a refund afterwards.
        Assert.Equal(0, checkout.TimesAsked);
        Assert.DoesNotContain(studio.Server.Received, command => command.StartsWith("Buy/"));
        studio.IsDiskFull = false;
    }

    /// <summary>The disk fills up once the server has been asked.</summary>
    [Theory]
    [InlineData("Managers", "MANAGER_AFK_1", false)]
    [InlineData("Managers", "MANAGER_AFK_1", true)]
    [InlineData("Gachas", "GACHA_BASIC_ACTOR", false)]
    [InlineData("Gachas", "GACHA_BASIC_ACTOR", true)]
    public void What_was_bought_before_is_there_after_a_crash(string section, string product, bool isFreed)
    {
        var (isManager, contacts) = (section == "Managers", studio.ContactCount);
        studio.AnswerCheckouts(null);
        player.OpenShopAt(section);
        // No waiting after the click, so that the disk fills up in the first moment after the
        // server has received the purchase.
        player.Click("Buy_" + product, secondsAfter: 0);
        studio.PlayUntil(() => studio.Server.Received.Exists(command => command.StartsWith("Buy/")));
        studio.IsDiskFull = true;
        player.Wait(1);
        // Freed now, the running game can still write before it is killed; otherwise the game dies
        // with the disk full and only the next start finds room.
        if (isFreed)
            studio.IsDiskFull = false;

        studio.Kill();
        if (!isFreed)
            studio.IsDiskFull = false;
        // The second start proves that the goods are handed over once. A box shows its star on the
        // first start only, and the contacts stay at one more than before.
        for (var start = 0; start < 2; start++)
        {
            studio.Reopen();
            player.Wait(2);
            if (!isManager && start == 0)
                player.TakeStar();
            Assert.Empty(studio.OpenMenus);
            Assert.Equal(isManager, studio.Game.Get<IManagerService>().HasManager("MANAGER_AFK_1"));
            Assert.Equal(isManager ? contacts : contacts + 1, studio.ContactCount);
        }
        // The manager is paid for through the checkout and costs no gems; the box costs 40, and
        // they must be taken just once over both starts.
        Assert.Equal(isManager ? gems : gems - 40, studio.Server.Gems);
    }

    [Fact]
    public void The_game_plays_on_while_a_slow_disk_takes_the_note_of_a_payment()
    {
        using var disk = new ManualResetEventSlim();
        studio.Game.Engine.Files.Finish();
        KeepDiskBusy(disk);

        studio.Game.Get<ICurrencyService>().SpendGems(10);
        // The frames go on although the queue is blocked, and the server must not hear of the
        // payment before the note of it is written.
        PlayWithoutDisk();
        Assert.False(disk.IsSet);
        Assert.DoesNotContain(Payment, studio.Server.Received);

        disk.Set();
        player.Wait(1);
        Assert.Contains(Payment, studio.Server.Received);
    }

    [Fact]
    public void Whoever_leaves_while_the_disk_is_slow_gets_what_they_have_paid_for()
    {
        using var disk = new ManualResetEventSlim();
        player.StartFilm();
        player.Wait(6);
        KeepDiskBusy(disk);
        studio.Game.Get<FinishFilmPopupController>().OnFinishFilmButtonClicked(studio.Film);
        PlayWithoutDisk();

        // The disk is let go from another thread after 200 milliseconds, because this one is busy
        // in Reopen by then and couldn't set the event itself.
        using var release = new Timer(_ => disk.Set(), null, dueTime: 200, Timeout.Infinite);
        studio.Reopen();

        Assert.True(studio.Film.HasFinishedProduction);
        Assert.True(studio.Server.Gems < gems);
        // The film counts as delivered, so the payment must stand and not be given back.
        Assert.DoesNotContain("User/RefundPremium", studio.Server.Received);
    }

    [Fact]
    public void A_restart_while_the_disk_is_slow_sells_no_box_that_nobody_would_get()
    {
        using var disk = new ManualResetEventSlim();
        player.OpenShopAt("Gachas");
        player.Click("Buy_GACHA_BASIC_ACTOR", secondsAfter: 0);
        // Blocked only after the click, so the purchase is already under way when the disk stalls.
        KeepDiskBusy(disk);
        PlayWithoutDisk();

        studio.StayMinimized(TimeSpan.FromMinutes(2));
        disk.Set();
        player.Wait(1);
        studio.WaitUntilOpen();
        player.Click("ContinueButton", secondsAfter: 5);

        Assert.Empty(studio.OpenMenus);
        // No box arrived, so the gems must be complete in the game and on the server alike.
        Assert.Equal((gems, gems), (studio.Gems, studio.Server.Gems));
    }

    /// <summary>
    /// Occupies the queue with a job for the save's path that waits for the event. The limit of 30
    /// seconds keeps a failing test from hanging for ever.
    /// </summary>
    void KeepDiskBusy(ManualResetEventSlim isFree) =>
        studio.Game.Engine.Files.Enqueue(studio.SavePath, () => isFree.Wait(TimeSpan.FromSeconds(30)));

    void PlayWithoutDisk()
    {
        for (var frame = 0; frame < 20; frame++)
            studio.Game.Engine.Step(PlayedGame.ShortFrame);
    }

    void AssertRefused()
    {
        Assert.Equal("ErrorPopup", studio.OpenMenus[0]);
        // Exactly one warning, and on top: several failed writes must not pile up messages.
        Assert.Single(studio.OpenMenus, menu => menu == "ErrorPopup");
        Assert.Contains(studio.ShownTexts, text => text.Contains(Explanation));
        Assert.Equal((gems, gems), (studio.Gems, studio.Server.Gems));
    }
}
