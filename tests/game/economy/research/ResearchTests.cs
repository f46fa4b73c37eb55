/*
 * Checks research in an opened studio: time and payment across a kill, grants after each start,
 * and how a level finds its price and duration. The tests act through the StudioResearch helpers
 * or the clicks of a Playtester, then read the services again. OpenWith replaces the game's
 * designs with a few invented ones where exact numbers matter. Each test opens and disposes of its
 * own studio, so none depends on another.
 */
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Times;
using static Orvanta.Game.Tests.Economy.StudioResearch;
using static Orvanta.Kinetra.Modules.Investigations.eInvestigationAvailableResult;

namespace Orvanta.Game.Tests.Economy;

public sealed class ResearchTests
{
    [Fact]
    public void A_research_goes_on_while_the_game_is_killed_and_is_paid_once()
    {
        using var studio = new OpenedStudio();
        studio.Erect("F01_R_SCRIPT", "F01_RESEARCH_1");
        studio.Own(20_000, ideaPoints: 40);
        // Starting takes 15,000 in money and 39 idea points, so the reopened purse must hold
        // exactly 5000 and 1, neither charged again nor refunded.
        studio.Laboratory.StartInvestigation(studio.Research("I_UNLOCK_FX"));

        studio.Kill();
        studio.Reopen(after: TimeSpan.FromSeconds(5));
        Assert.InRange(studio.Laboratory.CurrentInvestigation!.RemainingResearchTime, 55, 63);
        Assert.Equal((5000, 1), (studio.Purse.MoneyAmount, studio.Purse.IdeaPointsAmount));
        Assert.Single(studio.Game.Engine.Scenes.FindAll<InProcessWidget>());
        Assert.False(studio.Zone("F01_R_FX").IsBuildable);

        studio.Kill();
        studio.Reopen(after: TimeSpan.FromMinutes(2));
        new Playtester(studio).Click("ContinueButton", secondsAfter: 3);
        Assert.False(studio.Laboratory.IsAnyInvestigationInProcess);
        Assert.True(studio.Zone("F01_R_FX").IsBuildable);
        Assert.Equal(1, studio.Game.Get<IStatisticsSystem>().GetInt("TOTAL_INVESTIGATIONS_RESEARCHED_AMOUNT"));
    }

    [Fact]
    public void What_research_has_granted_is_the_same_after_every_start()
    {
        using var studio = new OpenedStudio();
        studio.Discover(
            Ghosts, "I_UNLOCK_GHOST_LVL_2", "I_FOCUS_POINTS_LVL_1", "I_FOCUS_POINTS_LVL_3", "I_TICKET_PRICE_LVL_2", "I_ROYALTIES_LVL_1",
            "I_BLOCKBUSTERS_LVL_1", "I_CONTACTS_LVL_1", "I_UNLOCK_CAMPAIGN_RADIO");

        // The first round sees the grants as they were made, the later two as a reopened game
        // restored them. A bonus counted twice at loading would show here, with 6 focus points
        // instead of 3.
        for (var start = 0; start < 3; start++)
        {
            var granted = studio.Game.Get<BonusRuntimeModel>();
            AccumulatedBonus[] sums =
            [
                granted.FocusPoints, granted.TicketPrice, granted.LongTermEarnings, granted.BlockBustersCapacity, granted.ContactListSpots,
            ];
            Assert.Equal([3, 2, .25f, 1, 2], sums.Select(sum => sum.AdditiveBonusFloat));
            Assert.Equal(["CAMPAIGN_RADIO"], granted.UnlockedCampaignIDs);
            Assert.Equal(2, studio.Game.Get<IThematicSystem>().Thematics[eThematicType.GHOST].Level);
            studio.Kill();
            studio.Reopen();
        }
    }

    [Fact]
    public void Each_level_has_its_prices_its_time_and_its_statistics()
    {
        // Money goes by the level to be reached and idea points by the current one: level 1 costs
        // 100 and 3, level 2 costs 250 and 4. LevelUpTime has no entry for level 2, which takes
        // the last one, 5.
        using var studio = OpenWith(
            new KinetraInvestigationStaticModel
            {
                Id = "STEPS", LevelUpCost = [0, 100, 250], LevelUpTime = [0, 5], ideaPointsCost = [3, 4],
                prerequisitesRaw = "[[],[A]]", prerequisitesGoalsRaw = [[0], [2.5f]],
            },
            new KinetraInvestigationStaticModel { Id = "INSTANT", LevelUpCost = [0, 50], LevelUpTime = [0, 0], ideaPointsCost = [0] });
        var (laboratory, steps, instant) = (studio.Laboratory, studio.Research("STEPS"), studio.Research("INSTANT"));
        // The total is that of the money costs, 100 + 250 + 50; the idea points come to 7.
        Assert.Equal(400, laboratory.GetAllInvestigationsIdeaPointsPrice());

        Assert.Equal(NOT_AVAILABLE, AskWith(money: 100, ideaPoints: 3));
        // A statistic of 2 is enough for the goal of 2.5, so from here only money and idea points
        // can stand in the way.
        studio.Game.Get<IStatisticsSystem>().SetInt("A", 2);
        Assert.Equal([NOT_AVAILABLE, NOT_AVAILABLE, AVAILABLE], [AskWith(99, 3), AskWith(100, 2), AskWith(100, 3)]);

        laboratory.StartInvestigation(steps);
        studio.Own(1000, ideaPoints: 10);
        // With STEPS in process this start must be refused without payment, and finishing what
        // never started must not raise its level.
        laboratory.StartInvestigation(instant);
        laboratory.FinishInvestigation(instant);
        Assert.Equal((0, 1000), (instant.Model.Level, studio.Purse.MoneyAmount));

        studio.PlayUntil(() => steps.Model.Level == 1);
        Assert.Equal(steps.Model.TimeFinishLevelUp + 1, studio.Game.Get<ITimeService>().RealTime);
        Assert.Equal((250, 4, 5), (steps.MoneyCost, steps.IdeaPointsCost, steps.RemainingResearchTime));

        // A duration of 0 completes the level within the call, and with two cost entries there is
        // no level after it.
        laboratory.StartInvestigation(instant);
        Assert.Equal((1, false), (instant.Model.Level, laboratory.IsAnyInvestigationInProcess));
        Assert.Equal(NOT_AVAILABLE, laboratory.CanStartInvestigation(instant));

        eInvestigationAvailableResult AskWith(double money, int ideaPoints)
        {
            studio.Own(money, ideaPoints);
            return laboratory.CanStartInvestigation(steps);
        }
    }

    [Fact]
    public void A_premium_research_costs_gems_alone_and_finishing_it_does_not_start_it_over()
    {
        using var studio = OpenWith(new KinetraInvestigationStaticModel
        {
            Id = Adventure, currencyType = eCurrencyType.GEMS, LevelUpCost = [0, 7.5f], LevelUpTime = [0, 30], ideaPointsCost = [2],
        });
        var (player, gems) = (new Playtester(studio), studio.Server.Gems);
        studio.Own(100, ideaPoints: 2);
        studio.Game.Get<InvestigationPopupController>().Show(studio.Research(Adventure));
        player.Wait(1);

        player.Click("InvestigateButton", secondsAfter: 2);
        // The price of 7.5 is charged as 7 gems, and the 2 idea points of the design are not
        // taken.
        Assert.Equal((gems - 7, 100, 2), (studio.Server.Gems, player.Money, studio.Purse.IdeaPointsAmount));

        player.Click("CompleteButton", secondsAfter: 2);
        Assert.True(studio.Research(Adventure).Model is { Level: 1, IsLeveling: false });
    }

    [Fact]
    public void A_save_with_a_forgotten_research_keeps_the_others()
    {
        // The unknown id is logged and skipped, while the saved level of 7 is read as the highest,
        // with nothing left to pay or wait for.
        using var studio = new OpenedStudio($$"""
            { "version": 1, "timestamp": {{PlayedClock.FirstTimestamp}}, "currentCityLevel": 1,
              "investigations": { "InvestigationSaveModels": [
                { "Id": "I_ALCHEMY", "Level": 1 }, { "Id": "I_UNLOCK_GHOST_LVL_1", "Level": 7 } ] } }
            """);

        Assert.Contains(studio.Game.Log, line => line.Contains("not present in the statics. IdI_ALCHEMY"));
        Assert.True(studio.Research(Ghosts) is { Model.IsAtMaxLevel: true, MoneyCost: 0, RemainingResearchTime: 0 });
    }

    static OpenedStudio OpenWith(params InvestigationStaticModel[] designs)
    {
        var design = Substitute.For<IInvestigationStaticModelsService>();
        design.GetStaticModels().Returns(designs);
        // The instance is registered under the interface, the declared type of the variable, so
        // the game finds only the designs given here.
        return new OpenedStudio(overrides: builder => builder.RegisterInstance(design));
    }
}
