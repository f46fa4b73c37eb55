/*
 * Runs one film after the other for the player: scout for people, choose and start a film, wait
 * for the production, release it and record the premiere. Act is called once a second and takes at
 * most one path, depending on whether a film is in production. The waiting times stand for the
 * clicks a human would need, and busyUntil carries them from one phase to the next. The premieres
 * also set the reserve that limits what the player may spend elsewhere.
 */
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Drafts;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.City;

/// <summary>The <see cref="EagerPlayer"/>'s films: always the one that earns most by the minute, with the best people at hand.</summary>
sealed class EagerProducer(OpenedStudio studio)
{
    const int SecondsToCompose = 20, SecondsToRelease = 15, SecondsToBuildTheSet = 10;

    /// <summary>
    /// The second before which the producer does nothing to a film. It starts at the composing
    /// time, so the first film can't begin before second 20.
    /// </summary>
    int busyUntil = SecondsToCompose;
    /// <summary>
    /// Starts at 0, so the first call of Act already scouts, well before the first film needs a
    /// director.
    /// </summary>
    int nextCasting;

    public List<Premiere> Premieres { get; } = [];

    /// <summary>The money that is kept for the next film: half of what the last one brought.</summary>
    public double Reserve => Premieres is [.., var last] ? last.Earnings / 2 : 600;

    /// <returns>What there is to tell.</returns>
    public string? Act(int second)
    {
        if (studio.Films.FilmsInProduction.Values.FirstOrDefault() is { } film)
        {
            // Pushed ahead for as long as the film is unfinished. If it was last seen unfinished
            // at second 100, the release comes at 115 and the next film at 135 at the earliest.
            if (!film.HasFinishedProduction)
                busyUntil = second + SecondsToRelease;
            return second >= busyUntil ? Release(film, second) : null;
        }
        // Reached only between films, so nobody is removed from the contacts while a film is in
        // production.
        if (second >= nextCasting)
            Scout(second);
        if (second >= busyUntil)
            TryStart();
        return null;
    }

    T Get<T>() where T : notnull => studio.Game.Get<T>();

    string Release(FilmController film, int second)
    {
        var earnings = Get<IFilmEarningsSystem>().GetFilmEarningsData(film);
        Get<IFilmReleaseService>().ReleaseFilm(earnings);
        Premieres.Add(new Premiere(second, film.LengthType, earnings.criticsNotation, earnings.instantEarnings));
        busyUntil = second + SecondsToCompose;
        return $"«{film.LengthType} {film.Genre} {film.MainThematic}: {earnings.criticsNotation} stars, {earnings.instantEarnings}»";
    }

    /// <summary>Keeps the best director and the three best actors of the contacts and the new candidates.</summary>
    void Scout(int second)
    {
        var (contacts, drafts) = (Get<IContactListService>(), Get<IDraftSystem>());
        nextCasting = second + drafts.Settings.cooldownDuration;
        foreach (var (type, count) in new[] { (eKinetraPeopleType.DIRECTOR, 1), (eKinetraPeopleType.ACTOR, 3) })
        {
            var known = contacts.GetAllWorkersOfType(type).ToList();
            // The sort is stable and the known workers come first, so a candidate with merely
            // equal skill doesn't replace a contact.
            var best = known.Concat(drafts.GenerateRegularDraft(type).candidates).OrderByDescending(Skill).Take(count).ToList();
            foreach (var worker in known.Except(best))
                contacts.RemoveFromContacts(worker);
            foreach (var worker in best.Except(known))
                contacts.AddToContacts(worker, eDraftType.REGULAR);
        }
    }

    void TryStart()
    {
        // All plans below work on this one film. Each is an action that overwrites the length,
        // genre, theme, cast and focus set by the one before.
        var (film, purse, choices) = (studio.Films.Create(), Get<ICurrencyService>(), Get<UIStatsAdapter>());
        film.SetLocal(studio.FilmSet);
        film.SetDirector(Get<IContactListService>().GetAllWorkersOfType(eKinetraPeopleType.DIRECTOR).First());
        // UNKNOWN is added to the film's own resources as the choice of spreading the points
        // evenly instead of favouring one department.
        var plans = from length in choices.GetAllLengths().Where(length => purse.CanAffordMoneyPrice(length.baseBudget))
                    from theme in choices.GetAllThematics().Where(theme => theme.IsUnlocked)
                    from genre in choices.GetAllGenres().Where(genre => genre.IsUnlocked)
                    from focus in film.Resources.FilmResources.Keys.Append(eFilmResourceType.UNKNOWN)
                    select (Action)(() =>
                    {
                        film.SetLength(length.id);
                        film.SetGenre(genre.Type);
                        film.SetMainThematic(theme.Type);
                        CastAndFocus(film, focus);
                    });
        // MaxBy carries out every plan to rate it and leaves the film as the last one made it, so
        // the best must be carried out once more. With no plan at all, nothing is invoked.
        plans.MaxBy(ProfitBySecond)?.Invoke();
        // Still needed after the choice: if no plan is affordable, all rate float.MinValue and
        // MaxBy returns one of them nonetheless.
        if (!studio.Films.CanStartFilmProduction(film) || !purse.CanAffordMoneyPrice(film.GetTotalProductionCost()))
            return;
        purse.SpendMoney(film.GetTotalProductionCost(), "", eCurrencyConcept.FILM_CREATION);
        studio.Films.StartFilmProduction(film);

        float ProfitBySecond(Action plan)
        {
            plan();
            var cost = film.GetTotalProductionCost();
            // The whole cycle counts, not just the shooting. With a production time of 60 it is 20
            // + 10 + 60 + 15 = 105 seconds, so a profit of 1050 rates 10; this keeps short films
            // from looking better than they are.
            var seconds = SecondsToCompose + SecondsToBuildTheSet + film.ProductionTime + SecondsToRelease;
            return purse.CanAffordMoneyPrice(cost)
                ? (Get<IFilmEarningsSystem>().GetFilmEarningsData(film).instantEarnings - cost) / seconds
                : float.MinValue;
        }
    }

    /// <param name="focus">The department that gets all points; none spreads them.</param>
    void CastAndFocus(FilmController film, eFilmResourceType focus)
    {
        var actors = Get<IContactListService>().GetAllWorkersOfType(eKinetraPeopleType.ACTOR).OrderByDescending(Skill);
        // Actors already cast by an earlier plan are left out. The list is made before the loop
        // because SetActor changes the cast that the query reads.
        foreach (var actor in actors.Take(film.ActorsCapacity).Except(film.Actors).ToList())
            film.SetActor(actor, film.Actors.Count());
        // Clears the points of the plan before, which would otherwise count towards this one.
        film.ResetFilmResources();
        if (focus == eFilmResourceType.UNKNOWN)
            film.SpreadFocusPoints();
        else
            film.InvestPointsInFilmResource(focus, film.MaxFocusPointsAllowed);
    }

    static float Skill(MovieWorkerController worker) => worker.Stats.GetBaseStatValue(eBaseStat.SKILL);

    public sealed record Premiere(int Second, eFilmLengthType Length, int Score, int Earnings);
}
