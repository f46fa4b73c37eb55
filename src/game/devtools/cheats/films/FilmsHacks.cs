using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Starts a whole film with one call. A tutorial's graph may ask for it too, so it stands in the scene of every build.</summary>
public sealed class FilmsHacks : Hacks
{
    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IMovieWorkersSystem MovieWorkers { get; set; } = null!;

    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    [Inject]
    IThematicSystem Thematics { get; set; } = null!;

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    /// <summary>An action film about werewolves on the first free set, free of charge.</summary>
    public void CreateSampleFilm()
    {
        var (director, actor) = (FindOrGenerate(eKinetraPeopleType.DIRECTOR), FindOrGenerate(eKinetraPeopleType.ACTOR));
        if (Zones.FindFirst<LocalZoneController>(local => local.IsBuilt && !local.Model.IsAssignedToFilm) is not { } set)
            return;
        Thematics.Thematics[eThematicType.WEREWOLF].Unlock();

        var film = Films.Create();
        // A studio's first film has no length yet, and without one it takes no points.
        if (film.LengthType == eFilmLengthType.UNKNOWN)
            film.SetLength(eFilmLengthType.CLIP);
        film.SetMainThematic(eThematicType.WEREWOLF);
        film.SetDirector(director);
        film.SetActor(actor, 0);
        film.GenerateRandomName();
        film.SetLocal(set);
        film.SetGenre(eGenreStat.ACTION);
        // A young studio has no effects department.
        foreach (var type in (eFilmResourceType[])[eFilmResourceType.FX, eFilmResourceType.PHOTO])
            if (film.Resources.FilmResources.ContainsKey(type))
                film.InvestPointsInFilmResource(type, 1);
        Films.StartFilmProduction(film);
    }

    MovieWorkerController? FindOrGenerate(eKinetraPeopleType type) =>
        ContactList.GetAllWorkersOfType(type).FirstOrDefault(worker => !worker.MovieWorkerModel.IsWorkingOnFilm)
        ?? MovieWorkers.GenerateRandomMovieWorker(eRarityStat.BEGINNER, type, GuaranteedStatsSettings.Default);
}
