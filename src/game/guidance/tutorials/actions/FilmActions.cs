using Orvanta.Kinetra.Game.HackShortcuts;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Makes the film on a set ready for release at once.</summary>
public sealed class CompleteFilmPrematurely : StateAction
{
    public required Setting<string> LocalStaticId { get; init; }

    [Inject]
    StudioProgress Studio { get; set; } = null!;

    protected override void OnEnter()
    {
        if (Studio.FindUnfinishedFilm(LocalStaticId.Value) is { } film)
            film.FinishFilm();
        else
            Debug.LogError("Tutorial action: No film to finish was found");
        Finish();
    }
}

/// <summary>Lets the film on a set begin to record without waiting for its scenery.</summary>
public sealed class StartFilmPrematurely : StateAction
{
    public required Setting<string> LocalStaticId { get; init; }

    [Inject]
    StudioProgress Studio { get; set; } = null!;

    protected override void OnEnter()
    {
        Studio.FindUnfinishedFilm(LocalStaticId.Value)?.SetState(eFilmState.RECORDING);
        Finish();
    }
}

/// <summary>Starts the developers' sample film, free of charge.</summary>
public sealed class HackFilmStart : StateAction
{
    [Inject]
    Scenes Scenes { get; set; } = null!;

    protected override void OnEnter()
    {
        Scenes.Find<FilmsHacks>()?.CreateSampleFilm();
        Finish();
    }
}
