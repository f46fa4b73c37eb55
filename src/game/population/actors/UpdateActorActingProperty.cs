using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.ZoneUsage;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>Somebody of a film's cast.</summary>
public interface IActor
{
    /// <summary>Before the camera right now.</summary>
    bool IsActing { get; set; }

    int FilmID { get; }
}

/// <summary>Steps before the camera, or away from it; the film's set is in use while anybody acts there.</summary>
public sealed class UpdateActorActingProperty : PeopleControllerStateAction
{
    public bool acting { get; init; }

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IZoneUsageService ZoneUsage { get; set; } = null!;

    protected override void OnEnter()
    {
        if (PeopleController is IActor actor)
        {
            actor.IsActing = acting;
            if (Films.FilmsInProduction.TryGetValue(actor.FilmID, out var film))
                ZoneUsage.UpdateLocalUsage(film);
        }
        Finish();
    }
}
