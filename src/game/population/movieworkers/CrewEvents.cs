namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>What a film tells the state machines of its director and actors.</summary>
public static class CrewEvents
{
    public const string RecordingStarted = "RECORDING_STARTED", RecordingEnded = "RECORDING_ENDED", FilmReleased = "FILM_RELEASED";

    /// <summary>After loading: the crew is at work already, without changing clothes first.</summary>
    public const string ForceActing = "FORCE_ACTING";
}
