/*
 * Plays the special events that interrupt a shoot, from their arrival to their outcome, in a
 * studio whose film is already recording. Tests get an event in two ways: they create one and hand
 * it to Announce, then click through its popup, or they arrange the conditions with SettleIn,
 * SetGoal and the clock and let Tick ask the spawner. Several tests change the design data in
 * place, which has to happen before the event is created or ticked. After Kill and Reopen the film
 * field still belongs to the earlier game, so those tests read studio.Film.
 */
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Game.SpecialEvents;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Visitors;
using Orvanta.Kinetra.UI;
using static Orvanta.Kinetra.Modules.SpecialEvents.eRewardType;

namespace Orvanta.Game.Tests.Films;

public sealed class SpecialEventTests : IDisposable
{
    /// <summary>It has no income, so that all changes of money come from events.</summary>
    readonly OpenedStudio studio = new(overrides: builder =>
    {
        builder.RegisterInstance(Substitute.For<IEconomyBalanceService>());
        builder.RegisterInstance(Substitute.For<IVisitorsAvailabilityService>());
    });

    readonly Playtester player;
    readonly FilmController film;

    public SpecialEventTests()
    {
        player = new Playtester(studio);
        film = studio.ShootFilm(until: eFilmState.RECORDING);
        // More than the tests' departments ever finish.
        Photography.SetGoalAmount(250);
    }

    GameEngine Engine => studio.Game.Engine;

    /// <summary>
    /// Reached through the film field, so it too shows the earlier game's film after a Reopen.
    /// </summary>
    FilmResourceModel Photography => film.Resources.FilmResources[eFilmResourceType.PHOTO].Model;

    KinetraGameStaticModel Design => studio.Game.Get<KinetraGameStaticModel>();

    SpecialEventsSpawnService Spawner => studio.Game.Get<SpecialEventsSpawnService>();

    UISpecialEventsAdapter Adapter => studio.Game.Get<UISpecialEventsAdapter>();

    KinetraUISystem Menus => studio.Game.Get<KinetraUISystem>();

    bool IsTabInSight => Engine.Scenes.FindObject("SpecialEventButton") is not null;

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void An_event_is_announced_answered_paid_for_and_over(string language)
    {
        Engine.Texts.SetLanguage(language);
        // CreateSpecialEvent is called below without an event's name, so TRAILER has to be the one
        // choice left.
        KeepOnly("TRAILER");
        var (money, hype) = (player.Money, film.model.hype);

        var trailer = Announce(studio.Game.Get<ISpecialEventsService>().CreateSpecialEvent(film.ID));
        Assert.Empty(player.SaveWideAndTall($"special-event-alert-{language}"));
        player.Click("SpecialEventButton");
        // One single text must name the whole crew.
        Assert.Contains(TextsOnScreen(), text => film.Crew.All(worker => text.Contains(worker.CompleteName)));
        Assert.Empty(player.SaveWideAndTall($"special-event-{language}"));

        Assert.Contains(Engine.Texts.Get("UI_SPECIAL_EVENT_LOCKED"), TextsOnScreen());
        // A click on the locked answer must select nothing; the event stays open for the next one.
        player.Click("TRAILER_AWARDS");
        Assert.Null(trailer.Model.SelectedOptionId);
        var produced = Photography.CurrentProductAmount;
        // Looks a tenth of a second after the click, so that the shoot's own progress hardly mixes
        // with the units that the answer brings.
        player.Click("TRAILER_BIGGER", secondsAfter: .1f);
        Assert.InRange(Photography.CurrentProductAmount - produced, 35, 36);
        player.Wait(2);
        Assert.Equal(film.model.filmTotalProductionCost * .25f, money - player.Money, tolerance: .01);
        Assert.Equal(hype + 300, film.model.hype);
        Assert.Equal(3, Menus.CurrentMenu!.Object.GetAllInChildren<SpecialEventRewardWidget>().Count);
        Assert.Empty(player.SaveWideAndTall($"special-event-outcome-{language}"));

        // Choosing an answer applies it, but the event is done and its tab gone just when the
        // outcome is closed.
        Assert.False(trailer.Model.Done);
        player.Click("OutcomeButton");
        Assert.True(trailer.Model.Done);
        Assert.True(Menus.IsOnMainMenu);
        Assert.False(IsTabInSight);
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Every_answer_to_every_event_can_be_given_and_read(string language)
    {
        Engine.Texts.SetLanguage(language);
        // With 40 films TRAILER_AWARDS is open too, so that answer can be clicked like the others.
        studio.Game.Get<IStatisticsSystem>().SetInt(KinetraStatisticsService.TotalFilmsCountId, 40);
        Photography.SetGoalAmount(100_000);

        var answers = Design.specialEvents.Values.SelectMany(each => each.options, (each, option) => (each.id, option));
        foreach (var (eventId, optionId) in answers)
        {
            // Starts each round from zero, so that the units gained from many answers don't add up
            // and finish the department.
            Photography.SetCurrentAmount(0);
            var happening = Announce(Spawner.CreateSpecialEvent(film.ID, eventId));
            // Opens the event, then gives the answer, and examines the texts after both clicks. A
            // brace on the screen would be a tag that nothing was filled into.
            foreach (var button in (string[])["SpecialEventButton", optionId])
            {
                player.Click(button, secondsAfter: 1.5f);
                Assert.DoesNotContain(TextsOnScreen(), text => text.Contains('{'));
                Assert.Empty(Engine.FindCrampedTexts());
            }
            var shown = Menus.CurrentMenu!.Object.GetAllInChildren<SpecialEventRewardWidget>();
            Assert.Equal(Design.specialEventOptions[optionId].rewards.Length, shown.Count);
            // Once an answer has been given, going back ends the event just as the outcome's
            // button does; without that the next round would begin with this one unfinished.
            player.GoBack();
            Assert.True(happening.Model.Done);
        }
    }

    /// <summary>Reckoned with a full house at the length's top price: a share of the shoot is worth that share of the profit.</summary>
    [Fact]
    public void Every_event_has_an_answer_that_pays_whatever_the_length()
    {
        // Collects the pairs of event and length whose best answer is worth nothing or less, so a
        // failure names them.
        Assert.Empty(
            from happening in Design.specialEvents.Values
            from length in Design.filmLengths.Values
            where happening.options.Max(option => Design.specialEventOptions[option].rewards.Sum(id => WorthOf(id, length))) <= 0
            select (happening.id, length.id));

        // Puts rewards into money to make them comparable. For the types not listed by name the
        // sign turns: a percentValue of -.1 shortens the shoot and counts as a tenth of the profit
        // gained, where profit is market size times ticket price, less the budget.
        float WorthOf(string rewardId, FilmLengthStaticModel length)
        {
            var reward = Design.specialEventRewards[rewardId];
            return reward.rewardType switch
            {
                HYPE => reward.flatValue * length.maxTicketPrice,
                MONEY => reward.percentValue * length.baseBudget,
                _ => -reward.percentValue * (length.baseMarketSize * length.maxTicketPrice - length.baseBudget),
            };
        }
    }

    [Fact]
    public void No_answer_saves_more_than_a_fifth_of_a_shoot_whoever_is_in_the_cast()
    {
        // The largest cast that any theme allows, because each further actor can add to the
        // effect.
        var (people, roles) = (studio.Game.Get<StatsSettings>(), Design.thematics.Values.Max(theme => theme.actorsCapacity.Max()));
        // The highest value an actor can be generated with: the fourth root of the fame limit
        // times the largest multipliers. It is doubled below to leave room for training.
        var best = MathF.Pow(ReputationService.MAX_AMOUNT, .25f) * people.formulaMultiplier * people.maxRandomMultiplier
            * people.raritySettings.Max(rarity => rarity.valueGenerationMultiplier);
        film.model.actors.Clear();
        // What the studio teaches its actors comes on top, but never doubles it.
        for (; roles > 0; roles--)
            studio.AddActor(film, new ActorStatModel(eStatType.ACTOR, eActorPerkStat.PAPARAZZIED, (int)(2 * best)));

        var rewards = studio.Game.Get<ISpecialEventRewardsService>();
        // GetRewardValue is asked for this film, so its extreme cast is counted in. An option may
        // have several rewards of this type, hence the sum.
        Assert.All(Design.specialEventOptions.Values, option => Assert.InRange(
            option.rewards.Where(id => Design.specialEventRewards[id].rewardType == RESOURCE_POINTS)
                .Sum(id => rewards.GetApplicator(id).GetRewardValue(film.ID)),
            -.2f, .2f));
    }

    [Fact]
    public void An_answer_counts_once_and_outlasts_a_crash()
    {
        // Enough hype for the full 600 to be taken; with less, the loss would stop at zero and the
        // expected value would be wrong.
        film.AddHype(1000);
        var sponsor = Announce(Spawner.CreateSpecialEvent(film.ID, "SPONSOR"));
        var expected = (Money: player.Money + film.model.filmTotalProductionCost * .2f, Hype: film.model.hype - 600);
        player.Click("SpecialEventButton");

        player.Click("SPONSOR_TAKE", secondsAfter: .1f);
        // Gives the same answer again straight to the listener, past the popup, so that refusing
        // it can't depend on a button having disappeared.
        studio.Game.Get<ISpecialEventsPopupListener>().OnOptionSelected(sponsor, "SPONSOR_TAKE");
        // The outcome hasn't been closed yet, so money and hype must have been stored with the
        // answer itself.
        studio.Kill();
        studio.Reopen();

        Assert.Equal(expected.Money, player.Money, tolerance: .01);
        Assert.Equal(expected.Hype, studio.Film.model.hype);
    }

    [Fact]
    public void A_film_loses_no_more_hype_than_it_has()
    {
        film.AddHype(359);
        Announce(Spawner.CreateSpecialEvent(film.ID, "SPONSOR"));
        player.Click("SpecialEventButton");

        player.Click("SPONSOR_TAKE", secondsAfter: 2);

        // SPONSOR_TAKE costs 600, but the popup must state what was really lost.
        Assert.Contains("-359", TextsOnScreen());
        // Shows that no debt is kept: a hype of 359 - 600 = -241 would give -141 here, not 100.
        film.AddHype(100);
        Assert.Equal(100, film.TotalHype);
    }

    [Fact]
    public void An_answer_that_costs_too_much_is_refused_until_the_money_is_there_and_the_event_waits()
    {
        studio.Game.Get<ICurrencyService>().AddMoney(-player.Money, "Test", eCurrencyConcept.UNKNOWN);
        var goat = Announce(Spawner.CreateSpecialEvent(film.ID, "GOAT"));

        player.Click("SpecialEventButton");
        player.Click("GOAT_REWRITE");
        Assert.Contains("The studio can't afford this.", TextsOnScreen());
        Assert.Null(goat.Model.SelectedOptionId);
        // The popup stays open while the money arrives and must withdraw its warning by itself.
        studio.Own(1000);
        player.Wait(.5f);
        Assert.DoesNotContain("The studio can't afford this.", TextsOnScreen());

        // Leaving without an answer only puts the event off, so its tab has to be there again.
        player.GoBack();
        Assert.True(IsTabInSight);
    }

    /// <summary>
    /// The green rows are those that get the extra half: 10 hype becomes 15. For a single resource
    /// a positive percent is green, for ALL a negative one. Units move against the sign: -.1 of the
    /// goal of 250 adds 25, while +.1 reads as 37 but takes just the 10 that are there. The film
    /// has no SOUND, which gives 0.
    /// </summary>
    [Theory]
    [InlineData(HYPE, 10, 0, "", "+15", 15, 0, true)]
    [InlineData(HYPE, -10, 0, "", "-10", -10, 0, false)]
    [InlineData(RESOURCE_POINTS, 0, .1f, "PHOTO", "+37", 0, -10, true)]
    [InlineData(RESOURCE_POINTS, 0, -.1f, "PHOTO", "-25", 0, 25, false)]
    [InlineData(RESOURCE_POINTS, 0, -.1f, "SOUND", "0", 0, 0, false)]
    [InlineData(RESOURCE_POINTS, 0, -.2f, "ALL", "-30.00%", 0, 75, true)]
    [InlineData(RESOURCE_POINTS, 0, .02f, "all", "+2.00%", 0, -5, false)]
    [InlineData(QUALITY, 0, .1f, "", "+15.00%", 0, 0, true)]
    [InlineData(PERFORMANCE, 0, -.1f, "Skill", "-10.00%", 0, 0, false)]
    public void Paparazzi_add_half_to_good_luck_only(
        eRewardType type, int flat, float percent, string subject, string reads, int hype, int units, bool isGreen)
    {
        film.Actors.First().Stats.SetStats([new ActorStatModel(eStatType.ACTOR, eActorPerkStat.PAPARAZZIED, 2500)]);
        studio.AddActor(film, new ActorStatModel(eStatType.ACTOR, eActorPerkStat.PAPARAZZIED, 5625));
        Photography.SetCurrentAmount(10);
        film.AddHype(100);
        var hypeBefore = film.model.hype;
        // Entered in the design under its own id, because GetApplicator looks rewards up by id; no
        // event is needed to apply it.
        var reward = Design.specialEventRewards["TEST"] =
            new() { id = "TEST", rewardType = type, flatValue = flat, percentValue = percent, externalId = subject };

        studio.Game.Get<ISpecialEventRewardsService>().GetApplicator("TEST").ApplyInstantly(film.ID);

        Assert.Equal(reads, Adapter.GetValueTextForReward(film.ID, reward));
        Assert.Equal((hype, units), (film.model.hype - hypeBefore, Photography.CurrentProductAmount - 10));
        var color = Adapter.GetTextColorForReward(reward);
        Assert.Equal(isGreen, color.Green > color.Red);
        Assert.NotNull(Adapter.GetIconForRewardType(reward));
    }

    [Fact]
    public void An_option_needs_its_statistics_and_its_rewards_and_a_tag_without_a_reward_stays()
    {
        var (events, statistics) = (studio.Game.Get<ISpecialEventsService>(), studio.Game.Get<IStatisticsSystem>());

        statistics.SetInt(KinetraStatisticsService.TotalFilmsCountId, 39);
        Assert.False(events.IsOptionAvailable("TRAILER_AWARDS"));
        statistics.SetInt(KinetraStatisticsService.TotalFilmsCountId, 40);
        Assert.True(events.IsOptionAvailable("TRAILER_AWARDS"));

        // GOAT_CAST refers to this reward. Without it the option is closed, and its description
        // keeps the raw tag instead of failing.
        Design.specialEventRewards.Remove("RETAKES");
        Assert.False(events.IsOptionAvailable("GOAT_CAST"));
        Assert.Contains("{resource_1}", Adapter.GetOutcomeFormattedDescription(film.ID, "GOAT_CAST"));
    }

    /// <summary>
    /// Takes the conditions away one at a time and restores each before the next, so that every
    /// null has a single cause: too little playing time, lessons not learnt, a tutorial running, a
    /// shoot that is nearly over.
    /// </summary>
    [Fact]
    public void Something_happens_when_the_player_has_settled_in_knows_the_trade_and_has_a_shoot_that_goes_on()
    {
        var (tutorials, lessons) = (studio.Game.Get<ITutorialsService>(), studio.Game.Get<ITutorialProgressService>());
        Assert.Null(Tick(1));
        SettleIn();

        var known = lessons.GeneratePersistentData();
        lessons.LoadPersistentData(new TutorialsPersistentData());
        Assert.Null(Tick(1));
        lessons.LoadPersistentData(known);

        tutorials.StartTutorial(nameof(eKinetraTutorial.Tutorial04));
        Assert.Null(Tick(1));
        tutorials.FinishTutorial(nameof(eKinetraTutorial.Tutorial04));

        SetGoal(5);
        // Makes sure that the shoot is still going on, so the refusal comes from the short time
        // left and not from a finished film.
        Assert.InRange(film.RemainingRecordingTime, 1, 44);
        Assert.Null(Tick(1));
        SetGoal(250);

        // No Tick here: the running game has to call the spawner itself and show the tab.
        player.Wait(2);
        Assert.Equal(film.ID, Spawner.CurrentEvent?.Model.FilmId);
        Assert.True(IsTabInSight);
    }

    [Fact]
    public void No_event_returns_before_all_have_come_and_each_keeps_its_distance_from_the_last()
    {
        // A goal this high keeps the film recording through all the events to come.
        SetGoal(100_000);
        SettleIn();
        var (delay, all) = (Design.cities["CITY_01"].specialEventDelay, Design.specialEvents.Keys.Order().ToList());
        var came = new List<string> { Tick(1)!.Model.StaticModel.id };
        while (came.Count < 5 * all.Count)
        {
            // The current event must end first, or Tick would return it again. One second before
            // the delay is over nothing may come; at the full delay the next one must.
            Spawner.CurrentEvent!.EndEvent();
            studio.Clock.Skip(TimeSpan.FromSeconds(delay - 1));
            Assert.Null(Tick(1));
            studio.Clock.Skip(TimeSpan.FromSeconds(1));
            came.Add(Tick(1)!.Model.StaticModel.id);
            Assert.NotEqual(came[^2], came[^1]);
        }
        // Cut into packs as long as the list of events, each pack must hold every event once. The
        // check inside the loop covers the seam, where the last of one pack could equal the first
        // of the next.
        Assert.All(came.Chunk(all.Count), pack => Assert.Equal(all, pack.Order()));
    }

    [Fact]
    public void An_event_comes_while_one_of_its_answers_is_closed()
    {
        KeepOnly("TRAILER");
        SetGoal(250);
        SettleIn();
        // False while TRAILER_AWARDS is closed, although TRAILER_BIGGER can be chosen; the spawner
        // has to bring the event all the same.
        Assert.False(Spawner.IsAnyEventOptionAvailable("TRAILER"));
        Assert.NotNull(Tick(1));
    }

    [Fact]
    public void A_clock_that_is_set_back_keeps_the_next_event_waiting_no_longer_than_usual()
    {
        SetGoal(100_000);
        SettleIn();
        Tick(1)!.EndEvent();
        Assert.Null(Tick(1));

        // Measured simply from the last event, the wait would now last five hours longer; one
        // ordinary delay from the new time must be enough.
        studio.Clock.Skip(TimeSpan.FromHours(-5));
        Assert.Null(Tick(1));
        studio.Clock.Skip(TimeSpan.FromSeconds(Design.cities["CITY_01"].specialEventDelay));
        Assert.NotNull(Tick(1));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_restart_brings_the_next_event_no_sooner_even_while_the_outcome_is_shown(bool isOutcomeRead)
    {
        KeepOnly("SPONSOR");
        SetGoal(100_000);
        SettleIn();
        Assert.NotNull(Tick(1));
        player.Wait(.5f);
        player.Click("SpecialEventButton");
        player.Click("SPONSOR_TAKE", secondsAfter: 2);
        if (isOutcomeRead)
            player.Click("OutcomeButton");

        studio.Kill();
        studio.Reopen();
        // Design now comes from the reopened game, so the playing time is waived there as well;
        // the null that follows is then due to the delay alone.
        SettleIn();
        Assert.Null(Tick(1));
        studio.Clock.Skip(TimeSpan.FromSeconds(Design.cities["CITY_01"].specialEventDelay));
        Assert.NotNull(Tick(1));
    }

    [Fact]
    public void An_open_event_is_forgotten_while_the_player_is_away_and_the_next_may_come_at_once()
    {
        SetGoal(100_000);
        // Plays the required time for real instead of waiving it, in coarse frames to keep the
        // test quick.
        studio.Game.Play(Design.cities["CITY_01"].specialEventMinPlayTime, frame: .5f);
        var forgotten = Spawner.CurrentEvent;
        Assert.NotNull(forgotten);

        studio.Minimize(TimeSpan.FromHours(1));
        player.Wait(5);
        Assert.NotNull(Spawner.CurrentEvent);
        // Compares the objects, since the new event may well be of the same kind as the forgotten
        // one.
        Assert.NotSame(forgotten, Spawner.CurrentEvent);
    }

    [Fact]
    public void An_event_that_was_put_off_ends_with_the_shoot_and_one_that_is_being_read_can_still_be_answered()
    {
        var (goat, money) = (Announce(Spawner.CreateSpecialEvent(film.ID, "GOAT")), player.Money);
        player.Click("SpecialEventButton");
        film.FinishFilm();
        player.Wait(1);
        Assert.Contains("Too late: that was the last scene.", TextsOnScreen());
        player.Click("GOAT_REWRITE");
        Assert.Null(goat.Model.SelectedOptionId);
        Assert.False(goat.Model.Done);

        // While the shoot went on, going back would have kept the event waiting; now that it is
        // over, the same step ends it, without any effect on money or hype.
        player.GoBack();
        Assert.True(goat.Model.Done);
        Assert.Equal((money, 0), (player.Money, film.model.hype));
        Assert.False(IsTabInSight);
    }

    void KeepOnly(string eventId)
    {
        // The ids are copied to a list first, so that the loop doesn't walk the dictionary it is
        // removing from.
        foreach (var other in Design.specialEvents.Keys.Except([eventId]).ToList())
            Design.specialEvents.Remove(other);
    }

    /// <summary>As if the program had been running for long enough.</summary>
    void SettleIn() => Design.cities["CITY_01"].specialEventMinPlayTime = 0;

    /// <summary>
    /// Calls the spawner alone, without playing the game, so the film and the clock stand still.
    /// The result is whatever event is current, which may be one from before this call.
    /// </summary>
    SpecialEventController? Tick(float seconds)
    {
        Spawner.Tick(seconds);
        return Spawner.CurrentEvent;
    }

    /// <summary>
    /// The production time is worked out again after the change, so that the remaining recording
    /// time fits the new goal.
    /// </summary>
    void SetGoal(int units)
    {
        Photography.SetGoalAmount(units);
        film.Resources.UpdateProductionTime();
    }

    /// <summary>
    /// Hands an event that the test created to the interface, then waits half a second for the tab
    /// that the tests click next.
    /// </summary>
    SpecialEventController Announce(SpecialEventController happening)
    {
        studio.Game.Get<ISpecialEventsSpawnEventListener>().OnSpecialEventReady(happening);
        player.Wait(.5f);
        return happening;
    }

    /// <summary>
    /// Reads the menu on top, not those beneath it, so a menu has to be open.
    /// </summary>
    List<string> TextsOnScreen() => Menus.CurrentMenu!.Object.GetAllInChildren<Label>().ConvertAll(label => label.Text);
}
