using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A film set as its builders see it.</summary>
public interface IFilmSetZone
{
    /// <summary>The film that is made here; -1 for none.</summary>
    int CurrentFilmID { get; }

    /// <summary>Begins to build the scenery, unless somebody is at it already.</summary>
    void StartBuildingSet(float seconds, ITimedJobEventsListener listener);
}
