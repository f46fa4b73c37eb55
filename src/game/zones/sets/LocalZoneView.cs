using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A film set as it stands in the city, with room for scenery and the places where things arrive.</summary>
public sealed class LocalZoneView(ZoneLayout layout) : KinetraZoneView(layout), IParkingView
{
    public required SceneObject ThematicSetParent { get; init; }

    /// <summary>Which of the backdrops stands there between films, from 1.</summary>
    public int Backdrop { get; init; } = 1;

    /// <summary>Where the gauge hangs while scenery is built.</summary>
    public required Transform TimedJobView { get; init; }

    public required Transform MovieWorkersSpawnPoint { get; init; }

    public required IRoadView EntryRoad { get; init; }

    public required IRoadView ExitRoad { get; init; }

    public required IReadOnlyList<IParkingSpotView> Spots { get; init; }

    public required Transform LocalReadyWidgetParent { get; init; }

    public required Transform FilmInProcessWidgetParent { get; init; }

    /// <summary>Where the departments' tokens land.</summary>
    public required IReadOnlyList<Transform> ResourceTokenSpawnPoints { get; init; }

    public override void Initialize()
    {
        base.Initialize();
        EntryRoad.Initialize();
        ExitRoad.Initialize();
    }

    protected override void RegisterSlotsFromVisualInstance()
    {
        base.RegisterSlotsFromVisualInstance();
        var scenery = ThematicSetParent.Children.FirstOrDefault(child => child.Name.Contains("_lvl_", StringComparison.Ordinal));
        RegisterSlotsFromInstance(scenery);
    }
}
