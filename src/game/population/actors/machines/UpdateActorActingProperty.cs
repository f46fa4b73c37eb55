using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.ZoneUsage;

namespace Orvanta.Kinetra.Modules.Actors;

/// <summary>Steps before the camera, or away from it; the film's set is in use while anybody acts there.</summary>
public sealed class UpdateActorActingProperty : ActorControllerAction
{
    public bool acting { get; init; }

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IZoneUsageService ZoneUsage { get; set; } = null!;

    protected override void OnEnter()
    {
        PeopleController.IsActing = acting;
        if (Films.FilmsInProduction.TryGetValue(PeopleController.actorModel.CurrentFilmID, out var film))
            ZoneUsage.UpdateLocalUsage(film);
        Finish();
    }
}
