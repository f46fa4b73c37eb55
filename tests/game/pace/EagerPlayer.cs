using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Pace;

/// <summary>
/// Plays the whole game by clicks, without gems or videos: makes one film after the other, and looks after the studio while each
/// is shot. A click that has no effect, or a menu that doesn't close, fails the test.
/// </summary>
sealed class EagerPlayer
{
    const float Frame = .5f;
    const int SecondsBetweenLooks = 2;

    /// <summary>Until a claimed goal's card shows the next one.</summary>
    const float SecondsOfFading = 1.5f;

    readonly OpenedStudio studio;
    readonly Playtester player;
    readonly EagerProducer producer;
    readonly EagerScout scout;
    readonly Func<string?>[] errands;

    /// <summary>Quests that were done before they were given.</summary>
    readonly HashSet<string> late = [];

    public EagerPlayer(OpenedStudio studio, bool isCurious = false)
    {
        this.studio = studio;
        studio.ClearTheStreets();
        player = new Playtester(studio) { LongestFrame = Frame };
        Diary = new Diary(studio, player);
        var goals = new Goals(studio, isCurious);
        producer = new EagerProducer(studio, player, goals);
        scout = new EagerScout(studio, player);
        var investor = new EagerInvestor(studio, player, goals);
        errands = [Advertise, ClaimQuests, investor.Research, Analyze, scout.Scout, investor.Invest];
    }

    public Diary Diary { get; }

    /// <summary>Goes on until the player has been at the window for so long; the last film is still released.</summary>
    public void PlayUntil(TimeSpan end)
    {
        while (player.TimePlayed < end)
        {
            if (!Do(producer.StartFilm))
            {
                Do(scout.Scout);
                player.Wait(SecondsBetweenLooks);
                continue;
            }
            LookAfterTheStudio(studio.Film);
            Diary.Note(producer.Release(studio.Film));
        }
    }

    /// <summary>Every errand has its turn, however short the film is.</summary>
    void LookAfterTheStudio(FilmController film)
    {
        var deadline = player.TimePlayed + 2 * TimeSpan.FromSeconds(film.ProductionTime) + TimeSpan.FromMinutes(3);
        do
        {
            Assert.True(player.TimePlayed < deadline, $"The film is stuck in {film.model.state}.");
            var done = errands.Count(Do);
            if (done == 0)
                player.Wait(SecondsBetweenLooks);
        }
        while (!film.HasFinishedProduction);
        player.ReturnToCity();
    }

    /// <param name="errand">Tells what it did; null if there was nothing to do.</param>
    bool Do(Func<string?> errand)
    {
        player.ReturnToCity();
        if (errand() is not { } deed)
            return false;
        Diary.Note(deed);
        return true;
    }

    /// <summary>Every campaign that is over in time for the premiere, as long as there are people left to tell.</summary>
    string? Advertise()
    {
        var (office, film) = (studio.Zone("F01_MARKETING"), studio.Film);
        var campaigns = film.Campaigns.FilmCampaigns;
        if (!office.IsBuilt || office.IsBuilding || campaigns.Any(campaign => campaign.IsLaunched))
            return null;
        var prospects = studio.EarningsOf(film);
        var (unaware, money) = (prospects.maxTicketsFromHype - prospects.ticketsFromHype, player.Money);
        List<CampaignController> chosen = [];
        foreach (var campaign in campaigns.Where(campaign => campaign.CanStart).OrderByDescending(campaign => campaign.TotalHype))
        {
            var gain = prospects.ticketPrice * Math.Min(unaware, campaign.TotalHype);
            if (campaign.TotalTime > film.RemainingRecordingTime || campaign.TotalCost > Math.Min(gain, money))
                continue;
            chosen.Add(campaign);
            (unaware, money) = (unaware - campaign.TotalHype, money - campaign.TotalCost);
        }
        if (chosen is [])
            return null;

        player.Visit(office);
        foreach (var campaign in chosen)
        {
            player.ScrollAndClick("Launch_" + campaign.ID, secondsAfter: .5f);
            Assert.True(campaign.IsLaunched, $"{campaign.ID} doesn't start.");
        }
        return $"{chosen.Count} campaigns";
    }

    string? ClaimQuests()
    {
        var quests = studio.Game.Get<IKinetraQuestSystem>();
        if (!quests.IsAnyQuestComplete())
            return null;
        player.Click("QuestsButton");
        var before = Diary.Claims.Count;
        while (quests.ActiveQuests.FirstOrDefault(quest => quest.Value.IsCompleted).Key is { } id)
        {
            var known = quests.ActiveQuests.Keys.ToList();
            player.Click("Claim_" + id, Frame);
            player.WaitWhileBusy();
            player.Wait(SecondsOfFading);
            Assert.DoesNotContain(id, quests.ActiveQuests.Keys);
            Diary.Claims.Add(new Claim(id, player.TimePlayed, late.Contains(id)));
            late.UnionWith(quests.ActiveQuests.Where(quest => quest.Value.IsCompleted).Select(quest => quest.Key).Except(known));
        }
        return string.Join(", ", Diary.Claims.Skip(before).Select(claim => claim.WasLate ? claim.Quest + " (late)" : claim.Quest));
    }

    /// <summary>Reads the last report, and hands in the newest film.</summary>
    string? Analyze()
    {
        var analyses = studio.Game.Get<IFilmAnalysisSystem>();
        var next = analyses.LastMovies.FirstOrDefault(film => film.CanStartAnalysis());
        if (next is null || analyses.IsAnalyzing || analyses.IsHQBuilding)
            return null;
        player.Click("ProductionButton");
        if (analyses.LastMovies.Any(film => film.Model.currentState == eAnalysisState.UNCOVERED))
        {
            player.ScrollAndClick("ResultButton");
            player.GoBack();
        }
        var card = player.Engine.Scenes.FindAll<FilmAnalysisWidget>().Single(card => card.FilmAnalysis == next);
        player.ScrollAndClick((UIObject)card.Object.Find("AnalyzeButton")!, secondsAfter: .5f);
        Assert.NotEqual(eAnalysisState.READY_TO_ANALIZE, next.Model.currentState);
        return "analysis";
    }
}
