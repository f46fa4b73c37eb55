using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.Actors;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Times;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.Films;

/// <summary>Makes films in an opened studio without going through its menus, and without paying.</summary>
static class StudioFilms
{
    public const string Title = "Dust & Dynamite";

    /// <summary>For tests in which a film only has to exist.</summary>
    public static FilmController Blank(int id) => new(
        new FilmModel(id), new FilmSettings(), Substitute.For<IFilmsNameService>(), Substitute.For<IFilmsEventsListener>(),
        Substitute.For<IThematicSystem>(), Substitute.For<IFilmsBonusService>(), Substitute.For<ITimeService>());

    /// <summary>Stands in for the films system where the test says which films are in production.</summary>
    public static IFilmsSystem SystemWith(Dictionary<int, FilmController> films)
    {
        var system = Substitute.For<IFilmsSystem>();
        system.FilmsInProduction.Returns(films);
        return system;
    }

    extension(OpenedStudio studio)
    {
        public IFilmsSystem Films => studio.Game.Get<IFilmsSystem>();

        /// <summary>The one film in production.</summary>
        public FilmController Film => Assert.Single(studio.Films.FilmsInProduction.Values);

        public LocalZoneController FilmSet => (LocalZoneController)studio.Zone("F01_LOCAL_1");

        /// <summary>A western clip with the first director and actor, and three points in photography unless others are given.</summary>
        public FilmController PlanFilm(params (eFilmResourceType Type, int Points)[] focus)
        {
            var contacts = studio.Game.Get<IContactListService>();
            var film = studio.Films.Create();
            film.SetName(Title);
            film.SetLocal(studio.FilmSet);
            film.SetLength(eFilmLengthType.CLIP);
            film.SetGenre(eGenreStat.ACTION);
            film.SetMainThematic(eThematicType.WESTERN);
            film.SetDirector(contacts.GetAllWorkersOfType(eKinetraPeopleType.DIRECTOR).First());
            film.SetActor(contacts.Find<ActorController>(_ => true)[0], 0);
            foreach (var (type, points) in focus is [] ? [(eFilmResourceType.PHOTO, 3)] : focus)
                film.InvestPointsInFilmResource(type, points);
            return film;
        }

        /// <summary>Starts a film, a planned one unless given, and plays until it has come so far.</summary>
        public FilmController ShootFilm(eFilmState until = eFilmState.RELEASE_READY, FilmController? film = null)
        {
            film ??= studio.PlanFilm();
            studio.Films.StartFilmProduction(film);
            studio.PlayUntil(() => film.model.state >= until);
            return film;
        }

        public void PlayUntil(Func<bool> isDone, float patience = 300)
        {
            for (; !isDone(); patience -= .1f)
            {
                Assert.True(patience > 0, "It doesn't happen.\n" + string.Join("\n", studio.Game.Log));
                studio.Game.Play(.1f);
            }
        }

        /// <summary>Puts a building or workplace there at once, as if its builders had just finished.</summary>
        public void Erect(params string[] ids)
        {
            foreach (var zone in ids.Select(studio.Zone))
            {
                zone.model.level = 1;
                zone.ShowViewCurrentLevel();
                studio.Game.Get<IZonesEventsListenerProxy>().OnZoneBuildFinished(zone);
            }
        }
    }
}
