/*
 * Breaks the exchange between game and server at a chosen moment, and checks that gems and prizes
 * are neither lost nor doubled. A test starts a payment or a claim and hands its command to
 * Suffer, which brings about the trouble, ends it and lets the game recover. AssertGems then
 * compares both sides with the balance noted before. The troubles that end the game lead to a
 * reopening, which has to settle from the save what was left open; in the others the same game
 * plays on.
 */
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.City;

/// <summary>Whatever comes between the game and its server, a reward arrives once, and a payment brings the thing or comes back.</summary>
public sealed class InterruptedTransactionTests : IDisposable
{
    const string Payment = "User/UsePremium";
    const string PrizeClaim = "OfficeRoom/ClaimPrize";
    const string VideoClaim = "User/DroneClaim";

    readonly OpenedStudio studio = new();
    readonly Playtester player;
    readonly int gems;

    public InterruptedTransactionTests() => (player, gems) = (new Playtester(studio), studio.Gems);

    public enum Trouble
    {
        KilledBeforeSending, KilledBeforeReply, KilledOnSlowDisk, KilledOnFullDisk, KilledAfterReply, ClosedBeforeReply, Minimized,
        RepliesLost, ServerAway,
    }

    public static TheoryData<Trouble> Troubles => [.. Enum.GetValues<Trouble>()];

    /// <summary>
    /// Looked up anew at each use, so that after a reopening it is a zone of the running game and
    /// not of the one before.
    /// </summary>
    KinetraZoneController Workplace => studio.Zones.First(zone => zone.IsBuilt && zone.Upgrades.HasTier);

    public void Dispose() => studio.Dispose();

    [Theory]
    [MemberData(nameof(Troubles))]
    public void A_film_is_finished_or_its_gems_come_back(Trouble trouble)
    {
        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        var price = studio.Game.Get<UIFilmsAdapter>().GetFinishMovieGemsCost(film);

        studio.Game.Get<FinishFilmPopupController>().OnFinishFilmButtonClicked(film);
        Suffer(trouble, Payment);

        Assert.True(price > 0);
        // Only in these two cases does the game learn that the payment went through, so only then
        // may the gems stay spent and must the film be finished. In all others the full balance
        // has to be back.
        var wasHeard = trouble is Trouble.KilledAfterReply or Trouble.ClosedBeforeReply;
        AssertGems(wasHeard ? gems - price : gems);
        Assert.True(!wasHeard || studio.Film.HasFinishedProduction);
    }

    [Fact]
    public void Gems_come_back_once_and_a_second_payment_stays_paid()
    {
        var purse = studio.Game.Get<ICurrencyService>();
        // Six covers all tries of the first payment, so the game can't know whether the 10 were
        // taken, and its first requests for a refund go unanswered too. From 100 gems the right
        // end is 100 - 10 - 7 + 10 = 93; a refund given twice would make it 103.
        studio.Server.LoseReply(Payment, times: 6);
        studio.Server.LoseReply("User/RefundPremium", times: 6);
        foreach (var price in new[] { 10, 7 })
        {
            studio.Game.Get<LoadingPopupController>().Show("", () => purse.SpendGems(price));
            player.Wait(3);
        }

        player.Wait(35);
        AssertGems(gems - 7);
        // A refund that was still noted as open in the save would be asked for again at this
        // start.
        studio.Reopen();
        player.Wait(2);
        AssertGems(gems - 7);
    }

    [Fact]
    public void What_a_newer_version_has_begun_is_kept_and_holds_up_no_refund()
    {
        const string Unknown = "\"kind\":99,\"contract\":{\"years\":[2,3]}";
        studio.Game.Get<ICurrencyService>().SpendGems(10);
        studio.PlayUntil(() => studio.Server.Received.Contains(Payment));
        studio.Kill();
        var save = studio.ReadSave();
        // Makes sure that the text to be replaced is there; otherwise the next line would change
        // nothing and the test would prove nothing.
        Assert.Contains("\"open\":[{", save);
        // The unknown entry goes in front of the real payment, so a game that stopped reading at
        // it would never refund the 10 gems behind it.
        File.WriteAllText(studio.SavePath, save.Replace("\"open\":[{", $"\"open\":[{{\"id\":\"newer\",{Unknown}}},{{"));

        // The second start reads what the first one has written, and so shows whether the unknown
        // entry outlives a save by this version.
        for (var start = 0; start < 2; start++)
        {
            studio.Reopen();
            player.Wait(3);
            AssertGems(gems);
            Assert.Empty(studio.Game.Complaints);
            Assert.Empty(studio.OpenMenus);
        }
        studio.Close();
        // The game may write an empty prize field into the entry; it is taken out so that the rest
        // can be compared as one piece of text.
        Assert.Contains(Unknown, studio.ReadSave().Replace("\"prize\":null,", ""));
    }

    [Theory]
    [MemberData(nameof(Troubles))]
    public void The_prizes_of_a_tier_arrive_once(Trouble trouble)
    {
        // Far more than the money from other sources, so that dividing by it counts the prizes:
        // 100,250,000 gives 1, a second prize would give 2, and none 0.
        const int Prize = 100_000_000;
        var design = Workplace.Upgrades.Tier!.model.staticModel;
        // The prizes are read by index below, so their order must be known.
        Assert.Equal(["money", "gems"], design.prizeResource);
        (design.prize[0], var gemPrize) = (Prize, design.prize[1]);

        BuyLastImprovement();
        Suffer(trouble, PrizeClaim);
        AssertPaid();

        // The game has forgotten the prizes by now, and asks for them again.
        studio.Reopen();
        studio.Game.Get<TierPrizesService>().ClaimNext(Workplace.model.id);
        player.Wait(4);
        AssertPaid();

        void AssertPaid()
        {
            Assert.Equal(1, (int)(player.Money / Prize));
            AssertGems(gems + gemPrize);
        }
    }

    [Fact]
    public void The_prizes_of_a_tier_wait_until_there_is_room_on_the_disk()
    {
        studio.IsDiskFull = true;
        BuyLastImprovement();
        player.Wait(3);
        // The claim may not leave before it is saved: a game killed in between would no longer
        // know that it had asked.
        Assert.DoesNotContain(PrizeClaim, studio.Server.Received);

        studio.IsDiskFull = false;
        player.GoBack();
        player.Wait(35);
        Assert.True(studio.Gems > gems);
        Assert.Empty(studio.OpenMenus);
    }

    [Fact]
    public void No_save_holds_the_last_improvement_without_the_claims_of_its_prizes()
    {
        // Forgets the earlier saves, so that exactly one line means that the improvement and its
        // claims went to the disk together.
        studio.Game.Log.Clear();

        BuyLastImprovement();
        studio.Game.Engine.Files.Finish();

        Assert.Single(studio.Game.Log, line => line.Contains("Saved save data to local file"));
        Assert.Contains("prizeIndex", studio.ReadSave());
    }

    [Theory]
    [MemberData(nameof(Troubles))]
    public void The_gems_for_a_video_arrive_once(Trouble trouble)
    {
        var booster = studio.Offer(eVideoBoosterType.HARD_CURRENCY);
        var promised = (int)booster.GetRewardAmount();

        booster.Claim();
        Suffer(trouble, VideoClaim);

        Assert.True(promised > 0);
        AssertGems(gems + promised);
    }

    void BuyLastImprovement()
    {
        var upgrades = Workplace.Upgrades.Upgrades;
        var last = upgrades[0];
        // Every upgrade is put at the maximum of its tier, except the first, which stays one level
        // short: with a maximum of 5 that is 4. Buying that one level then completes the tier.
        foreach (var upgrade in upgrades)
            upgrade.SetLevel(upgrade.GetCurrentTierMaximumLevel() - (upgrade == last ? 1 : 0));
        studio.Game.Get<ICurrencyService>().AddMoney(last.GetLevelUpCost(), "", eCurrencyConcept.HACK);
        studio.Game.Get<ImprovementTierMenuController>().OnLevelUpUpgrade(last);
    }

    /// <summary>The command is about to be sent. Afterwards all is well again, and the game has had time to recover.</summary>
    void Suffer(Trouble trouble, string command)
    {
        // Cases that break go on to the reopening below; those that return have kept the same game
        // running. The command must not have arrived earlier in the test, because IsReceived looks
        // through everything received so far.
        switch (trouble)
        {
            case Trouble.KilledBeforeSending:
                studio.Kill();
                break;
            case Trouble.KilledBeforeReply or Trouble.KilledAfterReply:
                PlayUntilReceived();
                // An answer comes a frame after its request, so a tenth more is enough for the
                // game to hear it.
                player.Wait(trouble == Trouble.KilledAfterReply ? .1f : 0);
                studio.Kill();
                break;
            case Trouble.KilledOnSlowDisk:
                studio.KillWithStaleSave(IsReceived);
                break;
            case Trouble.KilledOnFullDisk:
                PlayUntilReceived();
                // The disk fills up only after the command has arrived, so what the game learns
                // from the answer can't be saved. There is room again before the reopening, which
                // has to save.
                studio.IsDiskFull = true;
                player.Wait(1);
                studio.Kill();
                studio.IsDiskFull = false;
                break;
            case Trouble.ClosedBeforeReply:
                PlayUntilReceived();
                break;
            case Trouble.Minimized:
                // Three lost replies are all the tries of a claim, but only half of those of a
                // payment.
                studio.Server.LoseReply(command);
                PlayUntilReceived();
                studio.Minimize(TimeSpan.FromMinutes(2));
                player.Click("ContinueButton", secondsAfter: 5);
                return;
            case Trouble.RepliesLost:
                studio.Server.LoseReply(command, times: 6);
                player.Wait(6);
                return;
            case Trouble.ServerAway:
                // Unlike with lost replies, the server never sees these tries and carries nothing
                // out.
                studio.Server.IsAway = true;
                player.Wait(6);
                studio.Server.IsAway = false;
                player.Wait(35);
                return;
        }
        studio.Reopen();
        player.Wait(4);

        bool IsReceived() => studio.Server.Received.Contains(command);

        void PlayUntilReceived()
        {
            // Gives up after 20 waits of a tenth, so a command that is never sent fails with its
            // name instead of hanging the test.
            for (var patience = 20; !IsReceived(); patience--)
            {
                Assert.True(patience > 0, $"{command} isn't sent.");
                player.Wait(.1f);
            }
        }
    }

    void AssertGems(int expected) => Assert.Equal((expected, expected), (studio.Gems, studio.Server.Gems));
}
