namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>Keeps the tours coming: one bus at a time, and the next a while after that one has gone.</summary>
public interface IVisitorsGeneratorService
{
    /// <summary>The bus that waits for its visitors, if any.</summary>
    VisitorsVehicleController? CurrentVisitorVehicle { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>The bus with that id; when it is gone, the one that waits.</summary>
    VisitorsVehicleController? FindVechile(int vehicleAssignedID);
}
