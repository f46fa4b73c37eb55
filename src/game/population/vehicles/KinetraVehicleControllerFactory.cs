/*
 * Builds the controller that fits a vehicle's type and injects it before returning it, because its
 * Initialize already needs the injected navigation factory.
 */
using Orvanta.Kinetra.Modules.Visitors;

namespace Orvanta.Kinetra.Modules.Vehicles;

public sealed class KinetraVehicleControllerFactory(IInjector injector) : IVehicleControllerFactory
{
    public VehicleController Create(VehicleModel model)
    {
        var vehicle = model.type == eVehicleType.VISITOR_VEHICLE ? new VisitorsVehicleController(model) : new VehicleController(model);
        injector.Inject(vehicle);
        return vehicle;
    }
}
