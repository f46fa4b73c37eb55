/*
 * Turns a plan from FilmPlanner into clicks, and later releases the film and measures it.
 * StartFilm clicks through idea, focus points and cast, and asserts that the game's film matches
 * the plan. Release reads the earnings and compares rival casts while the film is still in
 * production, then holds the premiere and returns a Premiere with both. GetStarsLost borrows the
 * film's model for its comparison and puts the cast back.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Reputation;

namespace Orvanta.Game.Tests.Pace;

/// <summary>Clicks the <see cref="EagerPlayer"/>'s films together, and holds their premieres.</summary>
sealed class EagerProducer(OpenedStudio studio, Playtester player, Goals goals)
{
    /// <summary>Seconds that the player spends on the reviews and the box office, beyond the clicks.</summary>
    const int ReadingTime = 4;

    public string? StartFilm()
    {
        if (new FilmPlanner(studio, goals.Open).FindBest() is not { } plan)
            return null;
        player.ChooseIdea($"{plan.Length}", $"{plan.Genre}", $"{plan.Theme}");
        // One entry per point: shares of 3 and 2 become five names, the first department three
        // times.
        player.SpendFocusPoints([.. plan.Focus.SelectMany(share => Enumerable.Repeat($"{share.Department}", share.Points))]);
        player.Cast(plan.Crew);
        player.Click("NextButton");

        var film = studio.Film;
        Assert.Equal((plan.Length, plan.Genre, plan.Theme), (film.LengthType, film.Genre, film.MainThematic));
        Assert.Equal(plan.Focus.Sum(share => share.Points), film.Resources.TotalPointsAssigned);
        Assert.Equal(plan.Crew, film.Crew);
        return $"{plan.Length} {plan.Genre} {plan.Theme} {string.Join("+", plan.Focus.Select(share => share.Points))}";
    }

    public Premiere Release(FilmController film)
    {
        // Read before the premiere, after which no film is in production any more.
        var (earnings, recording) = (studio.EarningsOf(film), film.ProductionTime);
        var usual = GetStarsLost(film, worker => worker.Skill);
        var worst = GetStarsLost(film, worker => -worker.TalentFor(film.Genre));
        var (length, genre, theme) = (film.LengthType, film.Genre, film.MainThematic);
        player.Click("LocalButton", secondsAfter: .5f);
        player.HoldPremiere();
        player.Wait(ReadingTime);
        Assert.Empty(studio.Films.FilmsInProduction);
        var fame = studio.Game.Get<IReputationService>().Amount;
        return new Premiere(
            player.TimePlayed, length, genre, theme, earnings.criticsNotation, recording, earnings.instantEarnings, fame, usual, worst);
    }

    /// <summary>What another choice among the contacts would cost the film.</summary>
    float GetStarsLost(FilmController film, Func<MovieWorkerController, float> rank)
    {
        var (contacts, model, earnings) = (studio.Game.Get<IContactListService>(), film.model, studio.EarningsOf(film));
        var (director, actors) = (model.director, model.actors);
        // Just the cast changes between the two calls of EarningsOf, so the difference is due to
        // it. The number of actors is taken from the cast still in place.
        model.director = contacts.GetAllWorkersOfType(eKinetraPeopleType.DIRECTOR).MaxBy(rank);
        model.actors = [.. contacts.GetAllWorkersOfType(eKinetraPeopleType.ACTOR).OrderByDescending(rank).Take(film.Actors.Count())];
        var lost = earnings.movieWorkersQuality - studio.EarningsOf(film).movieWorkersQuality;
        (model.director, model.actors) = (director, actors);
        // In stars out of ten: 6 quality lost against an objective of 60 gives 1. Negative when
        // the other cast would do better.
        return 10f * lost / earnings.qualityObjective;
    }
}
