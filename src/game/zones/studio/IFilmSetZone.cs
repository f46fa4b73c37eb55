using Orvanta.TimedJobs;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A film set as those see it who build it.</summary>
public interface IFilmSetZone
{
    /// <summary>The film that is made here; -1 for none.</summary>
    int CurrentFilmID { get; }

    /// <summary>Begins to build the scenery, unless somebody is at it already.</summary>
    void StartBuildingSet(float seconds, ITimedJobEventsListener listener);
}
