namespace Orvanta.Kinetra.Modules.MovieWorkers;

/// <summary>How long actors play before they rest, in seconds.</summary>
public sealed class RecordingSimulationSettings
{
    public float minActorPlayTime { get; init; }

    public float maxActorPlayTime { get; init; }
}
