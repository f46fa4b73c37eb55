using Orvanta.Cameras;
using Orvanta.Cities;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.Vehicles;
using Orvanta.Times;

namespace Orvanta.Kinetra.Modules.Cities;

/// <summary>The studio's city as a whole: where the player first looks, and the ways in and out.</summary>
public sealed class CityView : Component, ICityView
{
    const float FramingSeconds = .5f;

    public required SceneObject ZoomPoint { get; init; }

    public float Zoom { get; init; } = .5f;

    /// <summary>The lower left and the upper right end of what can be seen.</summary>
    public required (SceneObject Lower, SceneObject Upper) Limits { get; init; }

    public IReadOnlyList<KinetraTimeScheduled> timeScheduleElements { get; init; } = [];

    public required RoadView EntryRoad { get; init; }

    public required RoadView ExitRoad { get; init; }

    public required RoadView VisitorsEntryRoad { get; init; }

    public required RoadView VisitorsExitRoad { get; init; }

    public required CityTraffic Traffic { get; init; }

    /// <summary>Where visitors pay their entry fee.</summary>
    public required SceneObject StudioEntry { get; init; }

    /// <summary>Where the studio's managers stand.</summary>
    public required IManagersView ManagersView { get; init; }

    public ITimeScheduled?[] TimeScheduledElements => [.. timeScheduleElements];

    [Inject]
    ICameraService CameraService { get; set; } = null!;

    [Inject]
    ICityPathfindingSystem Pathfinding { get; set; } = null!;

    public void Initialize()
    {
        EntryRoad.Initialize();
        ExitRoad.Initialize();
        VisitorsEntryRoad.Initialize();
        VisitorsExitRoad.Initialize();
        ManagersView.Initialize();
    }

    public void SetupCameraBounds()
    {
        CameraService.SetLimits(Limits.Lower.Transform, Limits.Upper.Transform);
        CameraService.CenterOnPoint(ZoomPoint.Transform.Position, Zoom, FramingSeconds);
    }

    public void RefreshPathfinding() => Pathfinding.Rebuild();
}
