using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.FilmRelease;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Game.Tests.Films;

/// <summary>Judges and releases films in an opened studio without going through its menus.</summary>
static class StudioPremieres
{
    public static StatModel Skill(int value) => new BaseStatModel(eStatType.BASE, eBaseStat.SKILL, value);

    public static StatModel Fame(int value) => new BaseStatModel(eStatType.BASE, eBaseStat.FAME, value);

    public static StatModel Talent(eGenreStat genre, int value) => new GenreStatModel(eStatType.GENRE, genre, value);

    public static StatModel Perk(eActorPerkStat perk, int value) => new ActorStatModel(eStatType.ACTOR, perk, value);

    public static StatModel Perk(eDirectorPerkStat perk, int value) => new DirectorStatModel(eStatType.DIRECTOR, perk, value);

    extension(OpenedStudio studio)
    {
        public FilmEarningsData EarningsOf(FilmController film) => studio.Game.Get<IFilmEarningsSystem>().GetFilmEarningsData(film);

        /// <summary>Starts and finishes a film at once, a planned one unless given.</summary>
        public FilmController FinishFilm(FilmController? film = null)
        {
            film = studio.ShootFilm(until: eFilmState.RECORDING, film);
            film.FinishFilm();
            return film;
        }

        /// <summary>Finishes and releases a film; its payments are still to come.</summary>
        public FilmEarningsData ReleaseFilm(FilmController? film = null)
        {
            var earnings = studio.EarningsOf(studio.FinishFilm(film));
            studio.Game.Get<IFilmReleaseService>().ReleaseFilm(earnings);
            return earnings;
        }

        /// <summary>Adds a stranger with just these stats to the cast, however many roles the theme has.</summary>
        public void AddActor(FilmController film, params StatModel[] stats)
        {
            var actor = (ActorController)studio.Game.Get<IMovieWorkersSystem>()
                .GenerateRandomMovieWorker(eRarityStat.BEGINNER, eKinetraPeopleType.ACTOR, new GuaranteedStatsSettings())!;
            actor.Stats.SetStats(stats);
            film.model.actors.RemoveAll(role => role is null);
            film.model.actors.Add(actor);
        }
    }
}
