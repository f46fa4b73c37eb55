/*
 * Finds the figures that an upgrade should change, by planning, shooting, releasing or analysing
 * films in an opened studio and reading the result. Measure chooses between a series of films and
 * a single figure, which MeasureOne picks by the upgrade's system, subsystem and resource. A
 * caller measures the same upgrade at several levels and compares the sums, so films are planned
 * alike each time. Measuring leaves its marks on the studio, since releases, analyses and played
 * time remain. Money, ideas and fame that reach the player are therefore taken as differences
 * before and after.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Pace;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Game.Tests.Economy;

/// <summary>Measures what an improvement's card speaks of, in films of one length.</summary>
sealed class ImprovementMeter(OpenedStudio studio, eFilmLengthType length)
{
    /// <summary>
    /// Both the end of the series of scores and the score given to films that go into the archive.
    /// </summary>
    const int BestNotation = 10;

    /// <summary>A beginner's skill, and what a star asks.</summary>
    const int Skill = 200, Wage = 10_000;

    /// <summary>A release pays its ideas a little later.</summary>
    const float SecondsUntilPaid = 3;

    /// <summary>
    /// One offer serves for all measurements, so a level shows only if the reward is worked out
    /// when asked for, not when the offer is made.
    /// </summary>
    readonly VideoBoosterController offer = studio.Game.Get<IVideoBoosterSystem>().CreateVideoBooster("BOOSTER_MONEY")!;

    /// <summary>
    /// One figure, of which rounding may take one. Fame and ideas come in such small numbers that a level shows only over several films:
    /// one for each score, and one for each number of focus points.
    /// </summary>
    public IEnumerable<double> Measure(UpgradeStaticModel upgrade, KinetraZoneController workplace)
    {
        // A workplace that generates no resource has no department of its own, and its films put
        // their points into PHOTO.
        var department = (workplace as ResourceGeneratorZoneController)?.ResourceType ?? eFilmResourceType.PHOTO;
        var film = Plan(department);
        // The first two series are lazy: their films are planned only while the caller enumerates,
        // which has to happen before the level changes again. Ideas of a film with 9 points are
        // counted less 2 * 3 = 6, so a usual 9 comes out as 3.
        return (upgrade.systemType, upgrade.resourceType) switch
        {
            (eSystemType.FILM_EARNINGS, eResourceType.IDEA_POINTS) => Enumerable.Range(1, film.MaxFocusPointsAllowed).Select(GetIdeasFrom),
            (eSystemType.FILM_EARNINGS, eResourceType.REPUTATION) => Enumerable.Range(1, BestNotation).Select(GetFameFrom),
            _ => [MeasureOne(upgrade, film, film.Resources.FilmResources[department])],
        };
    }

    double MeasureOne(UpgradeStaticModel upgrade, FilmController film, FilmResourceController resource)
    {
        var campaign = film.Campaigns.FilmCampaigns[^1];
        // Gives the last campaign as many points as the film's resources got. This comes before
        // any figure is read, because the marketing figures are the campaign's own cost and hype.
        campaign.SetResourcePoints(film.Resources.TotalPointsAssigned);
        // The first matching arm wins, so narrow ones stand above wide ones: long-term film
        // earnings in money are measured as longTermEarnings and would otherwise fall to the
        // ticket price. Production time is multiplied by 1000, so that a hundredth of a second
        // shows as 10 and is not lost in the tolerance for rounding. An upgrade without an arm
        // stops the test until one is written for it.
        return (upgrade.systemType, upgrade.subSystemType, upgrade.resourceType) switch
        {
            (eSystemType.FILM_EARNINGS, eSubSystemType.LONG_TERM, _) => studio.EarningsOf(film).longTermEarnings,
            (eSystemType.FILM_EARNINGS, _, eResourceType.MONEY) => studio.EarningsOf(film).ticketPrice,
            (eSystemType.FILM_PRODUCTION, _, eResourceType.MONEY) => film.GetTotalProductionCost(),
            (eSystemType.FILM_PRODUCTION, eSubSystemType.FILM_DURATION, _) => film.TotalHype / Math.Floor(film.ProductionTime / 60),
            (eSystemType.FILM_PRODUCTION, _, eResourceType.HYPE) => film.TotalHype,
            (eSystemType.FILM_PRODUCTION or eSystemType.THEMATIC_SET, _, _) => studio.EarningsOf(film).studioQuality,
            (eSystemType.FILM_RESOURCES, _, eResourceType.FOCUS_POINTS) => film.GetBaseMaxFocusPoints(),
            (eSystemType.FILM_RESOURCES, _, eResourceType.RESOURCE) => 1000 * film.ProductionTime,
            (eSystemType.FILM_RESOURCES, _, eResourceType.HYPE) => film.TotalHype / Math.Floor(resource.Model.TotalGoalProductAmount / 5d),
            (eSystemType.FILM_RESOURCES, _, eResourceType.MONEY) => GetMoneyFrom(() => resource.FinishProduction(1)),
            (eSystemType.STATS, _, _) => film.Director!.Skill,
            (eSystemType.MOVIE_WORKERS, _, _) => film.Director!.Stats.GetTotalHiringCost(film.ProductionTime),
            (eSystemType.CURRENCY, _, eResourceType.IDEA_POINTS) => GetIdeasOnPayDay(),
            (eSystemType.CURRENCY, _, _) => studio.Game.Get<IEconomyBalanceService>().TotalStudioIncomePerTick,
            (eSystemType.MARKETING, _, eResourceType.MONEY) => campaign.TotalCost,
            (eSystemType.MARKETING, _, eResourceType.HYPE) => campaign.TotalHype,
            (eSystemType.MOVIE_ANALYSIS, _, eResourceType.TIME) => GetPagesOf(film),
            (eSystemType.MOVIE_ANALYSIS, _, eResourceType.MONEY) => GetCostAfterAnalysis(film),
            (eSystemType.BOOSTERS, _, _) => offer.GetRewardAmount(),
            var unknown => throw new NotSupportedException($"The test doesn't know yet what {unknown} does for a film."),
        };
    }

    /// <summary>With all points in one department, and a director without perks.</summary>
    FilmController Plan(eFilmResourceType department, int points = int.MaxValue)
    {
        var film = studio.PlanFilm((department, 1));
        // Comes before the points are invested, since the number allowed is read from the film
        // afterwards. The default of int.MaxValue thus means as many as the film allows.
        film.SetLength(length);
        film.InvestPointsInFilmResource(department, Math.Min(points, film.MaxFocusPointsAllowed));
        // Skill and wage are fixed, so that two films differ by the upgrade's level and not by
        // their director.
        film.Director!.Stats.SetStats([StudioPremieres.Skill(Skill)]);
        film.Director.MovieWorkerModel.SetHiringCost(Wage);
        return film;
    }

    /// <summary>Without two thirds of the usual, which the card calls 300 %.</summary>
    double GetIdeasFrom(int points) =>
        studio.EarningsOf(Plan(eFilmResourceType.PHOTO, points)).ideaPointsEarnings - 2 * Math.Sqrt(points);

    double GetFameFrom(int notation)
    {
        var reputation = studio.Game.Get<IReputationService>();
        // The film is shot up to the building of the set and then finished at once, without
        // playing the rest.
        var film = studio.ShootFilm(until: eFilmState.BUILDING_SET, Plan(eFilmResourceType.PHOTO));
        film.FinishFilm();
        var (before, earnings) = (reputation.Amount, studio.EarningsOf(film));
        // Only the score is exchanged. The other earnings stay those of the film, so the gain in
        // reputation shows what this score is worth.
        studio.Game.Get<IFilmReleaseService>().ReleaseFilm(earnings with { criticsNotation = notation });
        return reputation.Amount - before;
    }

    /// <summary>
    /// Gives what the action adds to the purse, which is negative if it costs money.
    /// </summary>
    double GetMoneyFrom(Action action)
    {
        var before = studio.Purse.MoneyAmount;
        action();
        return studio.Purse.MoneyAmount - before;
    }

    double GetIdeasOnPayDay()
    {
        // Lets ideas of films released earlier arrive first, or they would be counted as those of
        // the pay day.
        studio.Game.Play(SecondsUntilPaid);
        var before = studio.Purse.IdeaPointsAmount;
        // Half a second more than a wage period, so that a pay day falls into it.
        studio.Game.Play(studio.Game.Get<WagesSettings>().wagesTickTime + .5f);
        return studio.Purse.IdeaPointsAmount - before;
    }

    FilmAnalysisController Archive(FilmController film)
    {
        var analyses = studio.Game.Get<IFilmAnalysisSystem>();
        // The film has only been planned when it comes here, so its cost is written into the model
        // by hand before the archive takes it over.
        film.model.filmTotalProductionCost = film.GetTotalProductionCost();
        analyses.AddFilm(film, BestNotation, 0, 0, 0);
        // The archive has the latest film in front.
        return analyses.LastMovies[0];
    }

    /// <summary>
    /// Dividing by the time multiplier turns the duration back into the number of pages.
    /// </summary>
    double GetPagesOf(FilmController film) => Archive(film).GetAnalysisDuration() / studio.Game.Get<FilmAnalysisSettings>().TimeMultiplier;

    /// <summary>What is left of the film's cost when its analysis has paid some of it back.</summary>
    double GetCostAfterAnalysis(FilmController film)
    {
        var (analyses, analysis) = (studio.Game.Get<IFilmAnalysisSystem>(), Archive(film));
        // An analysis has to be started before it can be finished. Starting it lies outside the
        // measured action, so only what finishing pays counts: a film that cost 1000 and gets 200
        // back gives 800.
        analyses.StartFilmAnalysis(analysis);
        return film.GetTotalProductionCost() - GetMoneyFrom(() => analyses.FinishFilmAnalysis(analysis));
    }
}
