/*
 * Checks that time away, a clock set back, and saving and loading treat every kind of timed work
 * properly. The constructor starts the work and plays some seconds; xUnit creates a new instance
 * for each case, so each begins from the same state. SecondsLeft, AssertAllDone and Save then
 * describe the studio before and after it is reopened. The properties look up their controllers at
 * each use, so they follow the studio into the game that is running then.
 */
using Newtonsoft.Json.Linq;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.City;

/// <summary>A studio in which a film, a research, an analysis, a campaign and a build are under way, each for some minutes.</summary>
public sealed class BusyStudioTests : IDisposable
{
    const string Television = "CAMPAIGN_TELEVISION";
    /// <summary>
    /// Also the allowance in the clock test: work may fall back by the seconds played here, but not
    /// by more than one second beyond them.
    /// </summary>
    const int SecondsPlayed = 12;

    readonly OpenedStudio studio = new();
    /// <summary>
    /// The id is kept and not the controller, so that the research can be looked up again after the
    /// studio is reopened.
    /// </summary>
    readonly string researchId;

    public BusyStudioTests()
    {
        studio.Erect("F01_MARKETING", "F01_R_SCRIPT", "F01_RESEARCH_1", "F01_LOCAL01_BOOTH_01");
        studio.Game.Get<IManagerService>().HireManager("MANAGER_AFK_1");
        studio.Discover(StudioResearch.Ghosts);
        // Has to come before the analysis, which needs a released film as the first of LastMovies.
        studio.ReleaseFilm();
        studio.Game.Play(3);
        studio.Own(1_000_000, ideaPoints: 20);

        // Improvements add to a film's hype, and must do so only once.
        studio.Zone("F01_LOCAL01_BOOTH_01").Upgrades.Tier!.GetUpgrade("LOCAL_HYPE")!.LevelUp();
        studio.ShootFilm(until: eFilmState.RECORDING);
        // The first test needs more than 70 seconds left of each job. This high goal, the resource
        // points of the analysis, the choice of a long research and the high level of the site
        // stretch the work accordingly.
        Photography.Model.SetGoalAmount(100);
        Campaign.UnlockCampaign();
        Campaign.StartCampaign();

        Analyses.LastMovies[0].Model.totalResourcePoints = 200;
        Analyses.StartFilmAnalysis(Analyses.LastMovies[0]);

        // Chosen by duration and not by name: the first research whose last level takes more than
        // 200 seconds.
        var research = studio.Game.Get<IInvestigationSystem>().FindFirst(each => each.Model.StaticModel.LevelUpTime[^1] > 200)!;
        research.StartLevelUp();
        researchId = research.Id;

        Scouts.GenerateRegularDraft(eKinetraPeopleType.ACTOR, restartCooldown: true);

        // Sets the level directly, so that the build leads from 5 to 6, the level that
        // AssertAllDone expects.
        Site.model.level = 5;
        Site.Build.LevelUp();
        studio.Game.Play(SecondsPlayed);
    }

    IFilmAnalysisSystem Analyses => studio.Game.Get<IFilmAnalysisSystem>();

    FilmResourceController Photography => studio.Film.Resources.FilmResources[eFilmResourceType.PHOTO];

    CampaignController Campaign => studio.Film.Campaigns.FilmCampaigns.Single(campaign => campaign.ID == Television);

    IDraftSystem Scouts => studio.Game.Get<IDraftSystem>();

    KinetraZoneController Site => studio.Zone("F01_R_SCRIPT");

    public void Dispose() => studio.Dispose();

    [Fact]
    public void After_a_minute_everything_is_a_minute_further()
    {
        var before = SecondsLeft();
        // Work with less than this left could end within the minute, and the difference below
        // would then come out too small.
        Assert.All(before, work => Assert.True(work.Value > 70, work.Key));

        studio.Reopen(after: TimeSpan.FromMinutes(1));

        // The film goes by whole units, and the start itself takes some seconds.
        Assert.All(SecondsLeft(), work => Assert.InRange(before[work.Key] - work.Value, 55, 68));
    }

    /// <summary>Two operating systems on one computer often disagree about the time.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_clock_that_is_set_back_makes_nothing_take_longer(bool isClosedMeanwhile)
    {
        var before = SecondsLeft();

        if (isClosedMeanwhile)
            studio.Reopen(after: TimeSpan.FromHours(-5));
        else
            studio.Clock.Sleep(TimeSpan.FromHours(-5));
        var whole = SecondsLeft();
        // Five hours backwards must not be added to any job: one with 100 seconds left may show at
        // most 100 + 12 + 1 = 113.
        Assert.All(whole, work => Assert.InRange(work.Value, 0, before[work.Key] + SecondsPlayed + 1));

        // Shows that work goes on under the earlier clock and does not stand still until the old
        // time is reached again: 40 seconds of play must take off more than 20.
        studio.Game.Play(40);
        Assert.All(SecondsLeft(), work => Assert.True(work.Value < whole[work.Key] - 20, work.Key));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(24)]
    public void After_hours_everything_is_done_and_stays_so(int hours)
    {
        var hype = studio.Film.model.hype;

        studio.Reopen(after: TimeSpan.FromHours(hours));
        AssertAllDone();
        Assert.True(studio.Film.model.hype > hype);
        // Taken after the first return, when the work has paid out. If a second return paid again,
        // the hype or the idea points would differ.
        var gains = (studio.Film.model.hype, studio.Purse.IdeaPointsAmount);

        studio.Kill();
        studio.Reopen();
        AssertAllDone();
        Assert.Equal(gains, (studio.Film.model.hype, studio.Purse.IdeaPointsAmount));
    }

    /// <summary>Holds for every block of the save, also for those that are added later.</summary>
    [Fact]
    public void What_is_saved_loaded_and_saved_again_is_the_same_text()
    {
        // Quests are measured only when somebody looks, as every start does.
        studio.Game.Get<IKinetraQuestSystem>().RefreshActiveQuestGroup();
        var first = Save();

        studio.Start();
        // The clock stands still while the game opens, so that the time spent on opening does not
        // show up as a difference in the second save.
        studio.Clock.Stop();
        while (!KinetraGame.IsOpen(studio.Game.Engine))
            studio.Game.Play(.1f);

        Assert.Equal(first, Save());
    }

    /// <summary>
    /// Can be used only while an analysis is running, because it takes CurrentAnalysis as present.
    /// The keys let two results be compared job by job.
    /// </summary>
    Dictionary<string, float> SecondsLeft() => new()
    {
        ["film"] = studio.Film.RemainingRecordingTime,
        ["campaign"] = Campaign.RemainingTime,
        ["analysis"] = Analyses.CurrentAnalysis!.RemainingTime,
        ["research"] = studio.Research(researchId).RemainingResearchTime,
        ["scouts"] = Scouts.LastRefreshTime + Scouts.Settings.cooldownDuration - studio.Clock.Timestamp,
        ["build"] = Site.Build.RemainingTime,
    };

    void AssertAllDone()
    {
        Assert.Equal((eFilmState.RELEASE_READY, 1), (studio.Film.model.state, studio.Film.ProductionProgress));
        Assert.True(Campaign.IsFinished);
        Assert.False(Analyses.IsAnalyzing);
        Assert.NotEmpty(Analyses.LastMovies[0].Model.discoveredClues);
        Assert.True(studio.Research(researchId).Model.IsAtMaxLevel);
        Assert.Equal((6, false), (Site.Level, Site.IsBuilding));
    }

    /// <summary>One member a line, so that a failure names the one that differs.</summary>
    string[] Save()
    {
        studio.Game.Get<IKinetraSaveService>().Save();
        // Lets the file work finish before the save is read back.
        studio.Game.Engine.Files.Finish();
        // Keeps the leaves of the tree. Properties are skipped because their values follow as
        // tokens of their own; empty objects and arrays count as leaves, so losing one shows up
        // too.
        var values = JObject.Parse(studio.ReadSave()).Descendants().Where(token => token is not JProperty && !token.HasValues);
        return [.. values.Select(value => $"{value.Path} = {value}")];
    }
}
