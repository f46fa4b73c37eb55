/*
 * Checks the analysis of released films: its price, its duration, the clues and idea points it
 * brings, and the cards that show it. Most tests put films straight into the list with AddFilm,
 * start an analysis by a click or through the system, and let time pass or pay gems. An analyzed
 * film goes from ready to analyzing, then uncovered, and becomes analyzed once its result has been
 * opened. A second class checks the formulas on a bare controller, without a studio.
 */
using NSubstitute;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Times;

namespace Orvanta.Game.Tests.Films;

public sealed class FilmAnalysisTests : IDisposable
{
    readonly OpenedStudio studio = new();

    IFilmAnalysisSystem Analyses => studio.Game.Get<IFilmAnalysisSystem>();

    ICurrencyService Purse => studio.Game.Get<ICurrencyService>();

    GameEngine Engine => studio.Game.Engine;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_released_film_is_analyzed_for_money_and_tells_what_its_genre_or_theme_wants()
    {
        var player = new Playtester(studio);
        player.Click("ProductionButton");
        Assert.Empty(player.SaveWideAndTall("analysis-empty"));
        player.GoBack();
        studio.ReleaseFilm();
        player.Wait(3);
        var (analysis, money, ideas) = (Analyses.LastMovies[0], player.Money, Purse.IdeaPointsAmount);

        player.Click("ProductionButton");
        player.Click("AnalyzeButton", secondsAfter: .2f);
        // The purse may gain a little while the click plays, so up to 200 less than the cost is
        // accepted, but never more than the cost.
        Assert.InRange(money - player.Money, analysis.GetAnalysisCost() - 200, analysis.GetAnalysisCost());
        player.Wait(analysis.GetAnalysisDuration() + 1);
        Assert.Equal(ideas + analysis.GetAnalysisIdeaPoints(), Purse.IdeaPointsAmount);
        player.Click("ResultButton");

        var clue = Assert.Single(analysis.Model.discoveredClues);
        Assert.Equal((eFilmResourceType.PHOTO, 2), (clue.GetRelationResourceType(), clue.value));
        // The clue must also be known to the relations system, with the same value as on the card.
        Assert.Equal(2, studio.Game.Get<IRelationsSystem>().FindUnlocked(clue.relationType, clue.firstImplied, clue.secondImplied).value);
        Assert.Single(Engine.Scenes.FindAll<AnalyzedCluePopupWidget>());
        player.GoBack();
        player.Click("Clue");
        Assert.Single(Engine.Scenes.FindAll<AnalyzedCluePopupWidget>());
        // Opening the result is what moved the film on from UNCOVERED; showing the clue again
        // changes nothing.
        Assert.Equal(eAnalysisState.ANALYZED, analysis.Model.currentState);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Gems_finish_an_analysis_at_once_and_both_sides_pay_once(bool isReplyLost)
    {
        var player = new Playtester(studio);
        var analysis = AddFilm("Epic", units: 100);
        Purse.AddMoney(analysis.GetAnalysisCost(), "Test", eCurrencyConcept.UNKNOWN);
        var gems = studio.Server.Gems;
        player.Click("ProductionButton");
        player.Click("AnalyzeButton");
        // The server has taken the gems but the game does not hear of it. The end must be the same
        // as in the other case: 3 gems paid once and the analysis finished.
        if (isReplyLost)
            studio.Server.LoseReply("User/UsePremium");

        player.Click("CompleteButton", secondsAfter: 3);

        Assert.Equal((gems - 3, 15), (studio.Server.Gems, Purse.IdeaPointsAmount));
        Assert.IsType<AnalysisMenu>(studio.Game.Get<KinetraUISystem>().CurrentMenu);
        Engine.PixelOf("ResultButton");
        // Finishing a second time must not bring the 15 idea points again.
        Analyses.FinishFilmAnalysis(analysis);
        Assert.Equal(15, Purse.IdeaPointsAmount);
    }

    [Fact]
    public void A_double_click_starts_an_analysis_but_spends_no_gems()
    {
        var player = new Playtester(studio);
        var analysis = AddFilm("Epic", units: 100);
        Purse.AddMoney(analysis.GetAnalysisCost(), "Test", eCurrencyConcept.UNKNOWN);
        var gems = studio.Server.Gems;
        player.Click("ProductionButton");

        player.Click("AnalyzeButton", secondsAfter: .1f);
        // This comes a tenth of a second after the start, as the second half of a double click,
        // and must not be taken for a wish to pay.
        player.Click("CompleteButton", secondsAfter: 3);

        Assert.Equal((gems, eAnalysisState.ANALYZING), (studio.Server.Gems, analysis.Model.currentState));
    }

    [Fact]
    public void None_starts_unpaid_beside_another_or_while_the_headquarters_is_rebuilt()
    {
        var (dear, cheap, other) = (AddFilm("Dear", units: 10_000), AddFilm("Cheap", units: 2), AddFilm("Other", units: 2));

        // With 10,000 units it costs more than the purse holds; the start is refused without an
        // exception.
        Analyses.StartFilmAnalysis(dear);
        Assert.False(Analyses.IsAnalyzing);

        Analyses.StartFilmAnalysis(cheap);
        Analyses.StartFilmAnalysis(other);
        Assert.Same(cheap, Analyses.CurrentAnalysis);
        Assert.False(Analyses.CanStartAnyAnalysis());

        Analyses.FinishFilmAnalysis(cheap);
        var headquarters = studio.Zones.First(zone => zone.StaticModel.kinetraZoneType == eKinetraZoneType.HEADQUARTERS);
        // Pays for the rebuilding and leaves plenty over, so that the refusal below cannot come
        // from a lack of money.
        Purse.AddMoney(1_000_000, "Test", eCurrencyConcept.UNKNOWN);
        studio.Game.Get<ZoneLevelUpService>().TryStartLevelUp(headquarters);
        Assert.True(headquarters.IsBuilding);
        Analyses.StartFilmAnalysis(other);
        Assert.False(Analyses.IsAnalyzing);
    }

    [Fact]
    public void A_full_list_drops_its_oldest_film_but_never_the_one_being_analyzed()
    {
        Analyses.StartFilmAnalysis(AddFilm("A", units: 20));
        // The list holds five films with the newest in front. When F arrives as the sixth, A is
        // the oldest but is being analyzed, so B has to go.
        foreach (var name in (string[])["B", "C", "D", "E", "F"])
            AddFilm(name, units: 1);

        Assert.Equal(["F", "E", "D", "C", "A"], Analyses.LastMovies.Select(film => film.Model.name));
    }

    [Fact]
    public void An_analysis_runs_on_while_the_game_is_closed_and_pays_once()
    {
        Analyses.StartFilmAnalysis(AddFilm("Epic", units: 36));
        studio.Kill();

        studio.Reopen(after: TimeSpan.FromSeconds(10));
        Assert.InRange(Analyses.CurrentAnalysis!.ProgressNormalized, .15f, .5f);
        studio.Reopen(after: TimeSpan.FromHours(1));
        new Playtester(studio).Click("ContinueButton");
        // One more kill and start shows whether the reward is saved as paid: 9 idea points must
        // not become 18, nor the statistic 2.
        studio.Kill();
        studio.Reopen();
        studio.Game.Play(1);

        var film = Assert.Single(Analyses.LastMovies).Model;
        Assert.Equal(eAnalysisState.UNCOVERED, film.currentState);
        Assert.Equal((2, 1), (Assert.Single(film.discoveredClues).value, film.possibleClues.Count));
        Assert.Equal((9, 1), (Purse.IdeaPointsAmount, studio.Game.Get<IStatisticsSystem>().GetInt("FILM_ANALYZE_AMOUNT")));
    }

    [Fact]
    public void A_card_promises_clues_only_while_there_are_new_ones()
    {
        Engine.Texts.SetLanguage("ES");
        var player = new Playtester(studio);
        AddFilm("Brains for Two", units: 40);
        player.Click("ProductionButton");
        Assert.Contains(studio.ShownTexts, text => text.StartsWith("Da pistas"));

        // One unlocking for each possible clue, so that afterwards none of them is new.
        foreach (var _ in Analyses.LastMovies[0].Model.possibleClues)
            studio.Game.Get<IRelationsSystem>().UnlockRandomRelation(Analyses.LastMovies[0].Model.possibleClues);
        player.Wait(.1f);

        Assert.Contains(studio.ShownTexts, text => text.StartsWith("Sin pistas"));
        Assert.Empty(player.SaveWideAndTall("analysis-nothing-new"));
    }

    [Fact]
    public void A_film_that_has_cost_nothing_shows_no_loss()
    {
        var player = new Playtester(studio);
        // Replaces the 8400 from AddFilm before the menu builds its card. The text looked for
        // below has the 0 between markup signs, without a minus.
        AddFilm("Brains for Two", units: 40).Model.movieCost = 0;
        player.Click("ProductionButton");

        Assert.Contains(studio.ShownTexts, text => text.StartsWith("Cost: ") && text.Contains(">0<"));
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Every_state_of_a_card_and_the_report_can_be_read(string language)
    {
        Engine.Texts.SetLanguage(language);
        var player = new Playtester(studio);
        var relations = studio.Game.Get<IRelationsSystem>().AllRelations.Values.SelectMany(kind => kind).ToList();
        (string Name, eThematicType Theme, eGenreStat Genre, int Score, eAnalysisState State, float[] Clues)[] films =
        [
            ("A Quiet Tuesday", eThematicType.CITY, eGenreStat.DRAMA, 3, eAnalysisState.ANALYZED, [1]),
            ("The Last Moonbeam", eThematicType.SPACE, eGenreStat.ADVENTURE, 10, eAnalysisState.ANALYZED, [2.5f, 1, 2, 1.5f]),
            ("Brains for Two", eThematicType.ZOMBIES, eGenreStat.ROMANCE, 8, eAnalysisState.UNCOVERED, [2]),
            ("Dust & Dynamite", eThematicType.WESTERN, eGenreStat.ACTION, 6, eAnalysisState.READY_TO_ANALIZE, []),
            ("Sheets at Midnight", eThematicType.GHOST, eGenreStat.COMEDY, 9, eAnalysisState.READY_TO_ANALIZE, []),
        ];
        foreach (var (name, theme, genre, score, state, clues) in films)
        {
            var film = AddFilm(name, units: 40).Model;
            (film.mainThematic, film.genre, film.criticsScore, film.currentState) = (theme, genre, score, state);
            // Each number picks the first relation of that value; First throws if the game has
            // none.
            film.discoveredClues = [.. clues.Select(value => relations.First(relation => relation.value == value))];
        }

        // The newest film is in front, so index 1 is the fourth of the five, Dust & Dynamite,
        // which is ready to be analyzed.
        Analyses.StartFilmAnalysis(Analyses.LastMovies[1]);
        player.Wait(20);
        player.Click("ProductionButton");
        Assert.Empty(player.SaveWideAndTall($"analysis-cards-{language}"));
        Assert.Equal(3, Engine.Scenes.FindAll<AnalyzedClueWidget>().Count);
        // The last film is ready too, but its button is blocked while another analysis is running.
        Assert.False(Engine.FindOnScreen("AnalyzeButton").Get<ButtonBase>()!.Interactable);

        player.Click("Clue");
        Assert.Empty(player.SaveWideAndTall($"analysis-report-{language}"));
        // Four clues belong to The Last Moonbeam alone, so it is that film's report which has
        // opened.
        Assert.Equal(4, Engine.Scenes.FindAll<AnalyzedCluePopupWidget>().Count);
    }

    /// <summary>
    /// Puts a finished film into the list without shooting or releasing it. The units are set
    /// afterwards, on the entry itself, so the test alone decides the size on which price, duration
    /// and idea points depend: 36 units bring 9 idea points, 100 bring 15. The entry is at index 0
    /// because new films go in front.
    /// </summary>
    FilmAnalysisController AddFilm(string name, int units)
    {
        var film = studio.PlanFilm();
        film.SetName(name);
        film.model.filmTotalProductionCost = 8400;
        Analyses.AddFilm(film, criticsNotation: 6, quality: 2000, movieIncome: 128_400, ticketsSold: 7470);
        Analyses.LastMovies[0].Model.totalResourcePoints = units;
        return Analyses.LastMovies[0];
    }
}

public sealed class FilmAnalysisFormulaTests
{
    /// <summary>
    /// 100 points times a multiplier of 2 give 200 seconds; a bonus of 30 takes off 30 percent and
    /// leaves 140, and one of 130 stops at 0. At time 70 the progress is 70 / 200 = .35 or 70 / 140
    /// = .5, and with no duration it is 1 instead of a division by zero. A regular film has 2
    /// clues, and the bonus makes it 3.
    /// </summary>
    [Theory]
    [InlineData(eFilmLengthType.CLIP, 0, 0, 1, 200, .35f)]
    [InlineData(eFilmLengthType.REGULAR, 1, 30, 3, 140, .5f)]
    [InlineData(eFilmLengthType.AAA, 0, 130, 3, 0, 1)]
    [InlineData((eFilmLengthType)6, 1, 0, 1, 200, .35f)]
    public void Length_and_improvements_decide_clues_and_duration(
        eFilmLengthType length, int clueBonus, int timeBonus, int clues, int seconds, float progress)
    {
        var (bonuses, time) = (Substitute.For<IBonusService>(), Substitute.For<ITimeService>());
        bonuses.GetFilmAnalysisCluesRawBonus().Returns(clueBonus);
        bonuses.GetFilmAnalysisTimeRawBonus().Returns(timeBonus);
        time.RealTime.Returns(70);

        // The model has no start time, so the analysis counts from 0. The last four services are
        // null because these formulas do not use them.
        var analysis = new FilmAnalysisController(
            new() { length = length, totalResourcePoints = 100 }, new() { TimeMultiplier = 2 }, bonuses, time, null!, null!, null!, null!);

        Assert.Equal((clues, seconds), (analysis.MaxUnlockedClues(), analysis.GetAnalysisDuration()));
        Assert.Equal(progress, analysis.ProgressNormalized);
    }
}
