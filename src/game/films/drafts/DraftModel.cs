using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Drafts;

/// <summary>The candidates who came to one casting and haven't been hired yet.</summary>
/// <param name="staticModel">None for the empty draft that stands for a casting which never took place.</param>
public sealed class DraftModel(DraftStaticModel? staticModel = null)
{
    public DraftStaticModel? staticModel { get; } = staticModel;

    public List<MovieWorkerController> candidates { get; } = [];

    public int generatedTimeStamp { get; private set; }

    public void SetTimestamp(int timestamp) => generatedTimeStamp = timestamp;

    /// <summary>A draft is known by its first candidate, so one without any offers nobody.</summary>
    internal bool Offers(eKinetraPeopleType type) => candidates is [var first, ..] && first.MovieWorkerModel.PeopleType == type;
}

/// <summary>How often the scouts come back with new faces.</summary>
public sealed class DraftSettings
{
    /// <summary>Seconds between two castings that come by themselves.</summary>
    public int cooldownDuration { get; init; }

    /// <summary>Free castings in between.</summary>
    public int refreshButtonTries { get; init; }

    /// <summary>Castings for a video in between.</summary>
    public int renewButtonTries { get; init; }
}
