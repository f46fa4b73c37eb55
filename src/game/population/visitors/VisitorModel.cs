/*
 * Adds to a person the id of a bus, 0 until set, by which that bus is looked up later.
 */
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Visitors;

public sealed class VisitorModel(int id, KinetraPeopleStaticModel template) : KinetraPeopleModel(id, template)
{
    /// <summary>The bus that brought the visitor.</summary>
    public int VehicleAssignedID { get; private set; }

    public void SetVehicleAssigned(int vehicleId) => VehicleAssignedID = vehicleId;
}
