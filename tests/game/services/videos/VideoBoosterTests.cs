/*
 * Plays the four kinds of video booster as a player does and checks the rewards in the game, on
 * the server and after a kill. DrawBooster yields a booster that still waits, and Offer goes on to
 * make one available, which shows as a tab if there is an occasion for it. The player then opens
 * the offer with BoosterButton and watches, leaves or closes it. Hype and resources need a film
 * that is being recorded, so those tests shoot one, often with a raised goal that keeps the
 * recording going.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.UI;
using static Orvanta.Kinetra.Modules.VideoBoosters.eVideoBoosterType;

namespace Orvanta.Game.Tests.Services;

/// <summary>The four offers, taken and turned down by clicks.</summary>
public sealed class VideoBoosterTests : IDisposable
{
    /// <summary>
    /// The request that fetches the promised gems; its replies are the ones that get lost.
    /// </summary>
    const string Claim = "User/DroneClaim";

    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public VideoBoosterTests() => player = new Playtester(studio);

    /// <summary>
    /// The amount the game shows. Tests compare it with studio.Server.Gems, because the two can
    /// differ while a reply is missing.
    /// </summary>
    int Gems => studio.Game.Get<ICurrencyService>().GemsAmount;

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData(SOFT_CURRENCY, "EN")]
    [InlineData(HARD_CURRENCY, "ES")]
    [InlineData(MORE_HYPE, "EN")]
    [InlineData(MORE_RESOURCES, "ES")]
    public void An_offer_names_its_reward_and_is_followed_by_another_kind(eVideoBoosterType type, string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        // A film with 200 takes to go gives the hype and resource offers their occasion; the
        // currencies do not need it.
        ShootLongFilm(200);
        var booster = studio.Offer(type);
        Assert.Empty(player.SaveWideAndTall($"booster-tab-{type}"));
        player.Click("BoosterButton");
        Assert.Contains(booster.FormatReward(booster.GetRewardAmount()), studio.TopMenuText);
        Assert.DoesNotContain("$", studio.TopMenuText);
        Assert.Empty(player.SaveWideAndTall($"booster-{type}"));

        player.WatchVideo();
        player.Wait(1);

        Assert.Null(studio.TopMenu);
        Assert.False(studio.HasBoosterTab);
        // Once claimed, the booster has to leave the system, and its one successor must be of
        // another kind.
        Assert.NotEqual(type, Assert.Single(studio.Game.Get<IVideoBoosterSystem>().VideoBoosterControllers).Type);
    }

    [Fact]
    public void Money_that_is_still_flying_is_there_once_after_a_kill()
    {
        var booster = (SoftCurrencyVideoBoosterController)studio.Offer(SOFT_CURRENCY);
        var (reward, perPayDay) = (booster.GetRewardAmount(), studio.Game.Get<IEconomyBalanceService>().TotalIncomePerTick);
        // One pay day for every full 10 of TimeAmount: 95, for example, would give 9 times the
        // income per tick.
        Assert.Equal(perPayDay * MathF.Floor(booster.TimeAmount / 10), reward);
        player.Click("BoosterButton");
        player.Click("WatchButton", 13);
        var before = player.Money;

        // Stops as soon as the booster is claimed, so the kill hits while the money is still on
        // its way to the counter.
        studio.PlayUntil(() => !booster.IsAvailable);
        studio.Kill();
        studio.Reopen();

        // Up to two ordinary pay days may fall between the two readings, so the gain cannot be
        // pinned to the reward alone.
        Assert.InRange(player.Money - before, reward, reward + 2 * perPayDay);
    }

    [Fact]
    public void Hype_goes_to_a_film_that_was_started_after_the_booster_and_survives_a_kill()
    {
        var booster = studio.Offer(MORE_HYPE);
        // No film can take the hype yet, so the available booster stays hidden until one is being
        // recorded.
        Assert.False(studio.HasBoosterTab);
        studio.ShootFilm(until: eFilmState.RECORDING);
        player.Wait(.5f);
        var expected = studio.Film.model.hype + (int)booster.GetRewardAmount();

        player.Click("BoosterButton");
        player.WatchVideo();
        studio.Kill();
        studio.Reopen();

        // Without these bounds a reward of zero would pass the comparison below.
        Assert.InRange(expected, 250, 4000);
        Assert.Equal(expected, studio.Film.model.hype);
    }

    [Fact]
    public void Hype_goes_to_the_next_film_when_the_first_has_had_its_premiere()
    {
        var first = studio.ShootFilm();
        // Drawn while the first film is still there, to show that the booster does not hold on to
        // that film.
        var booster = studio.DrawBooster(MORE_HYPE);
        first.UnbindFilmReferences();
        studio.Films.RemoveFilmFromProduction(first);
        var second = studio.ShootFilm(until: eFilmState.RECORDING);

        studio.Offer(booster);
        player.Click("BoosterButton");
        Assert.Contains(second.Name, studio.TopMenuText);
        player.WatchVideo();

        // The new film starts without hype, so its total is exactly the reward.
        Assert.Equal((int)booster.GetRewardAmount(), second.model.hype);
    }

    [Fact]
    public void Resources_are_offered_only_where_all_of_them_are_still_needed_after_the_video()
    {
        var booster = studio.DrawBooster(MORE_RESOURCES);
        var (promised, arrived) = ((int)booster.GetRewardAmount(), 0);
        // Only 4 more than promised: the recording goes on during the video and would use up that
        // margin, so part of the gift would be wasted and no offer appears. A margin of 12 is
        // enough below.
        var film = ShootLongFilm(promised + 4);
        studio.Offer(booster);
        Assert.False(studio.HasBoosterTab);

        var photography = SetGoal(film, eFilmResourceType.PHOTO, promised + 12);
        player.Wait(.5f);
        player.Click("BoosterButton");
        Assert.Contains(booster.FormatReward(promised), studio.TopMenuText);
        player.Click("WatchButton", 10);
        // Steps by .1 and notes the growth within each step. The loop ends once the booster is
        // claimed, so arrived keeps the growth of the step in which the gift came.
        for (var before = 0; booster.IsAvailable; arrived = photography.CurrentProductAmount - before)
        {
            before = photography.CurrentProductAmount;
            player.Wait(.1f);
        }

        // The recording itself may add one unit in that same step.
        Assert.InRange(arrived, promised, promised + 1);
    }

    [Fact]
    public void An_open_offer_of_resources_follows_the_recording_and_ends_with_it()
    {
        studio.Erect("F01_R_FX", "F01_R_FX_BOOTH_01");
        var film = ShootLongFilm(200);
        var booster = studio.Offer(MORE_RESOURCES);
        player.Click("BoosterButton");
        Assert.Contains("A second camera crew", studio.TopMenuText);

        SetGoal(film, eFilmResourceType.FX, 200);
        // Moves the need from photography to effects while the offer is open, and its text has to
        // change with it.
        SetGoal(film, eFilmResourceType.PHOTO, 1);
        player.Wait(1);
        Assert.Contains("Leftover fireworks", studio.TopMenuText);

        // The open popup is not closed under the player's hands; it says that the offer is gone
        // while a successor is already drawn.
        film.FinishFilm();
        player.Wait(1);
        Assert.Contains("This offer is gone", studio.TopMenuText);
        Assert.NotSame(booster, studio.Boosters.CurrentBooster);
    }

    [Fact]
    public void An_offer_of_resources_is_withdrawn_when_the_recording_ends()
    {
        var film = ShootLongFilm(200);
        var booster = studio.Offer(MORE_RESOURCES);
        Assert.True(studio.HasBoosterTab);

        film.FinishFilm();
        player.Wait(1);

        Assert.False(studio.HasBoosterTab);
        Assert.NotSame(booster, studio.Boosters.CurrentBooster);
    }

    /// <summary>
    /// Up to three lost replies are made up for unseen, while six bring up an error. The gems are
    /// on the server in each case, since only the replies are lost and not the claim.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(3, false)]
    [InlineData(6, true)]
    public void The_promised_gems_arrive_once_however_many_replies_are_lost(int lostReplies, bool showsError)
    {
        var expected = Gems + (int)studio.Offer(HARD_CURRENCY).GetRewardAmount();
        Assert.True(expected > Gems);
        studio.Server.LoseReply(Claim, lostReplies);

        player.Click("BoosterButton");
        player.WatchVideo();
        player.Wait(2);

        Assert.Equal(showsError ? typeof(ErrorPopup) : null, studio.TopMenu?.GetType());
        Assert.Equal(expected, studio.Server.Gems);
        studio.Kill();
        studio.Reopen();
        // The restarted game must agree with the server, so a repeated claim may not have added
        // the gems twice.
        Assert.Equal(expected, Gems);
    }

    [Fact]
    public void A_prize_that_could_not_be_fetched_is_asked_for_again_when_the_offer_is_made()
    {
        studio.DrawBooster(SOFT_CURRENCY);
        studio.Server.IsAway = true;
        // Drawn while the server is away, so the size of the prize cannot be fetched. The player
        // must not see an error for it.
        var booster = studio.DrawBooster(HARD_CURRENCY);
        player.Wait(2);
        studio.Server.IsAway = false;

        Assert.Null(studio.TopMenu);
        // Making the offer asks again, now with the server back, and only then is there an amount
        // to show.
        Assert.True(studio.Offer(booster).GetRewardAmount() > 0);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Turning_an_offer_down_costs_nothing_and_draws_one_successor(bool leavesVideo)
    {
        var gems = Gems;
        studio.Offer(HARD_CURRENCY);
        player.Click("BoosterButton");
        if (leavesVideo)
        {
            player.Click("WatchButton", 5);
            player.Click("LeaveButton");
            Assert.Contains("This offer is gone", studio.TopMenuText);
            // A click on the offer that is gone must start no video; CloseButton still has to work
            // right after it.
            player.Click("WatchButton");
        }
        player.Click("CloseButton");

        Assert.Null(studio.TopMenu);
        Assert.Equal((gems, gems), (Gems, studio.Server.Gems));
        Assert.NotEqual(HARD_CURRENCY, Assert.Single(studio.Game.Get<IVideoBoosterSystem>().VideoBoosterControllers).Type);
    }

    [Fact]
    public void An_offer_that_is_ignored_waits_and_interrupts_nothing()
    {
        var booster = studio.Offer(SOFT_CURRENCY);
        var (money, perPayDay) = (player.Money, studio.Game.Get<IEconomyBalanceService>().TotalIncomePerTick);

        // Passes a long time for the boosters alone, without game time. An offer that is already
        // available must not run out as a waiting one does.
        studio.Game.Get<IVideoBoosterSystem>().Tick(3600);
        player.Wait(30);

        Assert.True(booster.IsAvailable && studio.HasBoosterTab);
        Assert.Null(studio.TopMenu);
        // A pay day comes every 10, so 30 bring three, and the ignored offer has added or cost
        // nothing.
        Assert.Equal(money + 3 * perPayDay, player.Money);
    }

    [Fact]
    public void A_beginner_sees_an_offer_only_when_the_first_tutorials_are_over()
    {
        using var beginner = new OpenedStudio(isBeginner: true);
        beginner.Offer(SOFT_CURRENCY);
        // The booster has been offered, but the tutorials still hold its tab back.
        Assert.False(beginner.HasBoosterTab);

        beginner.Game.Get<ITutorialProgressService>().Complete(nameof(eKinetraTutorial.Tutorial03));
        beginner.Game.Get<ITutorialEventsListener>().OnTutorialFinished(nameof(eKinetraTutorial.Tutorial05));
        beginner.Game.Play(.5f);
        Assert.True(beginner.HasBoosterTab);
    }

    [Fact]
    public void A_booster_that_still_waits_is_neither_shown_nor_claimed()
    {
        var (booster, money) = (studio.DrawBooster(SOFT_CURRENCY), player.Money);

        // Goes past the normal way and calls the menu and the booster directly. Both have to
        // refuse while the booster only waits.
        studio.Game.Get<IKinetraMainMenu>().NotifyVideoBooster(booster);
        booster.Claim();
        player.Wait(3);

        Assert.False(studio.HasBoosterTab);
        Assert.Equal(money, player.Money);
    }

    /// <summary>
    /// Changes the goal of a running film and hands back the resource's model, from which a test
    /// can read how much has been produced.
    /// </summary>
    static FilmResourceModel SetGoal(FilmController film, eFilmResourceType type, int units)
    {
        var resource = film.Resources.FilmResources[type].Model;
        resource.SetGoalAmount(units);
        return resource;
    }

    /// <summary>
    /// Sets the goal once the film is in RECORDING. A large number of takes keeps the recording
    /// from ending by itself during the test.
    /// </summary>
    FilmController ShootLongFilm(int takes)
    {
        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        SetGoal(film, eFilmResourceType.PHOTO, takes);
        return film;
    }
}
