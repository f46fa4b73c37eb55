namespace Orvanta.Kinetra.Modules.Vehicles;

/// <summary>Where the cars of a film's cast come in and leave.</summary>
public interface IParkingView
{
    IReadOnlyList<IParkingSpotView> Spots { get; }

    IRoadView EntryRoad { get; }

    IRoadView ExitRoad { get; }
}
