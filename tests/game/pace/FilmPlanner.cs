/*
 * Searches for the next film by trying out candidates on a throwaway film, the sketch. FindBest
 * ranks pairs of genre and theme with a cheap Promise, then has Sketch set up the best few in
 * full, with one plan per way to split the focus points. Weigh turns the sketch as it stands into
 * profit per second, raised for open goals, and the highest worth wins. The steps share the one
 * sketch and the queries run lazily, so a plan must be weighed before the next is set up. FindBest
 * disposes the sketch, so a planner serves for one search.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Relations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Pace;

/// <summary>
/// Thinks up the next film: the one that promises most profit by the minute, or serves a quest. Of the relations it knows only what
/// analyses have told.
/// </summary>
sealed class FilmPlanner(OpenedStudio studio, Dictionary<string, double> goals)
{
    const int HandlingSeconds = 50, LengthsWeighed = 2, IdeasWeighed = 3;
    const float QuestAppeal = 1.5f;

    /// <summary>A little above the mean: the player is curious about what hasn't been tried.</summary>
    const float UnknownRelation = 2;

    readonly FilmController sketch = studio.Films.Create();
    readonly IRelationsSystem relations = studio.Game.Get<IRelationsSystem>();

    /// <returns>Null while the studio can't pay for any film, or has nobody to cast.</returns>
    public Plan? FindBest()
    {
        sketch.SetLocal(studio.FilmSet);
        var choices = studio.Game.Get<UIStatsAdapter>();
        // Promise takes the square root of the best department's fit, so a fit of 9 counts 1.5
        // times as much as one of 4, not 2.25 times.
        var ideas = (from theme in choices.GetAllThematics().Where(theme => theme.IsUnlocked)
                     from genre in choices.GetAllGenres().Where(genre => genre.IsUnlocked)
                     orderby Promise(genre.Type, theme) descending
                     select (Genre: genre.Type, Theme: theme.Type)).Take(IdeasWeighed).ToList();
        // The last two affordable lengths in the adapter's order. The base budget is a first
        // sieve; Sketch checks the full cost.
        var lengths = choices.GetAllLengths().Where(length => studio.Purse.CanAffordMoneyPrice(length.baseBudget)).TakeLast(LengthsWeighed);
        var plans = lengths.SelectMany(length => ideas.SelectMany(idea => Sketch(length.id, idea.Genre, idea.Theme)));
        // The search runs here, as MaxBy pulls the plans one by one; without any it gives null.
        var best = plans.MaxBy(plan => plan.Worth);
        // Clears the preselected mark on the contacts, so that none is left when the real film is
        // cast.
        foreach (var worker in studio.Game.Get<IContactListService>().Contacts)
            worker.MovieWorkerModel.SetPreselected(false);
        sketch.Dispose();
        return best;
    }

    /// <summary>A first guess, to weigh only a few of all genres and themes.</summary>
    float Promise(eGenreStat genre, ThematicController theme) =>
        theme.Model.GetMarketSizeMultiplier(genre) / theme.Model.GetGenreQualityMultiplier(genre)
        * MathF.Sqrt(sketch.Resources.FilmResources.Keys.Max(department => Fit(department, genre, theme.Type)))
        * Appeal(genre, theme.Type, theme.ActorsCapacity);

    /// <summary>With all points in the department that seems best, shared between the best two, and so on.</summary>
    IEnumerable<Plan> Sketch(eFilmLengthType length, eGenreStat genre, eThematicType theme)
    {
        sketch.SetLength(length);
        sketch.SetGenre(genre);
        sketch.SetMainThematic(theme);
        // Comes after the genre and theme, since Cast reads the genre and the actors' capacity
        // from the sketch.
        Cast();
        if (sketch.Director is null || !sketch.Actors.Any())
            yield break;
        var departments = sketch.Resources.FilmResources.Keys.OrderByDescending(department => Fit(department, genre, theme)).ToList();
        var points = sketch.MaxFocusPointsAllowed;
        // Stops at the number of points, so that no department gets zero.
        for (var count = 1; count <= Math.Min(departments.Count, points); count++)
        {
            // The departments that fit best get the remainder: 7 points among 3 give 9/3, 8/3 and
            // 7/3, rounded down to 3, 2 and 2.
            Share[] focus = [.. departments.Take(count).Select((each, rank) => new Share(each, (points + count - 1 - rank) / count))];
            // Otherwise the points of the previous split would still be invested.
            sketch.ResetFilmResources();
            foreach (var (department, share) in focus)
                sketch.InvestPointsInFilmResource(department, share);
            if (studio.Purse.CanAffordMoneyPrice(sketch.GetTotalProductionCost()))
                yield return new Plan(length, genre, theme, focus, [.. sketch.Crew], Weigh(focus));
        }
    }

    void Cast()
    {
        var contacts = studio.Game.Get<IContactListService>();
        sketch.model.director = contacts.GetAllWorkersOfType(eKinetraPeopleType.DIRECTOR).MaxBy(worker => worker.TalentFor(sketch.Genre));
        var actors = contacts.GetAllWorkersOfType(eKinetraPeopleType.ACTOR).OrderByDescending(worker => worker.TalentFor(sketch.Genre));
        sketch.model.actors = [.. actors.Take(sketch.ActorsCapacity)];
    }

    float Weigh(Share[] focus)
    {
        var known = studio.EarningsOf(sketch);
        var pointValue = studio.Game.Get<FilmReleaseSettings>().filmResourceBasePointValue;
        // Reckoned from the believed relations rather than read from the earnings, so that the
        // plan rests on what the player knows.
        var focusQuality = focus.Sum(share => pointValue * share.Points * Fit(share.Department, sketch.Genre, sketch.MainThematic));
        var quality = known.studioQuality + known.movieWorkersQuality + Math.Min(focusQuality, known.maxFocusQuality);
        var score = quality / known.qualityObjective;
        // A price of 2, a score of .5, 1000 tickets at most and 100 from hype take 2 * 600 = 1200.
        // With costs of 200 and 50 seconds of production, the worth is 1000 / 100 = 10.
        var takings = known.ticketPrice * (score * known.maxTicketsFromStudioQuality + known.ticketsFromHype);
        var worth = (takings - sketch.GetTotalProductionCost()) / (HandlingSeconds + sketch.ProductionTime);
        // A missing goal defaults to double.MaxValue, which no film reaches, so its factor stays
        // 1.
        return worth * Appeal(sketch.Genre, sketch.MainThematic, sketch.Actors.Count())
            * Appeal(focus.Length >= goals.GetValueOrDefault("FILM_DEPARTAMENT_AMOUNT", double.MaxValue))
            * Appeal(10 * score >= goals.GetValueOrDefault("FILM_RELEASE_NOTE_AMOUNT", double.MaxValue));
    }

    float Appeal(eGenreStat genre, eThematicType theme, int actors) =>
        Appeal(goals.ContainsKey($"TOTAL_{genre}_FILMS_COUNT"))
        * Appeal(goals.ContainsKey($"TOTAL_{theme}_FILMS_COUNT"))
        * Appeal(goals.ContainsKey($"FILM_{actors}_ACTORS_COUNT"));

    static float Appeal(bool servesQuest) => servesQuest ? QuestAppeal : 1;

    float Fit(eFilmResourceType department, eGenreStat genre, eThematicType theme) =>
        Believed(eRelationType.RESOURCE_GENRE, department, (int)genre) + Believed(eRelationType.RESOURCE_THEME, department, (int)theme);

    /// <summary>
    /// A relation without an unlocked value above zero counts as 2, so a department of which
    /// nothing is known has a fit of 4.
    /// </summary>
    float Believed(eRelationType type, eFilmResourceType department, int partner) =>
        relations.FindUnlocked(type, (int)department, partner).value is > 0 and var known ? known : UnknownRelation;

    public sealed record Share(eFilmResourceType Department, int Points);

    /// <param name="Crew">The director, then the actors.</param>
    public sealed record Plan(
        eFilmLengthType Length, eGenreStat Genre, eThematicType Theme, Share[] Focus, MovieWorkerController[] Crew, float Worth);
}
