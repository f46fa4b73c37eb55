/*
 * Gathers the registrations for vehicles, visitors and their bus into one Autofac module, so that
 * a single installer brings in the whole feature.
 */
using Autofac;
using Autofac.Core;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Vehicles;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>Installs cars, the tour bus and its visitors.</summary>
/// <param name="poolContainer">The container of pooled vehicles and payment labels.</param>
public sealed class StudioToursInstaller(SceneObject poolContainer) : Module
{
    /// <summary>
    /// Each read builds new modules; Load reads it once. The vehicles and the payment labels are
    /// given the same container object.
    /// </summary>
    IModule[] Features =>
    [
        new VehiclesModuleInstaller(),
        new VehiclesGameInstaller(poolContainer),
        new MovieWorkersVehiclesModuleInstaller(),
        new MovieWorkersVehiclesGameInstaller(),
        new VisitorsModuleInstaller(),
        new VisitorsGameInstaller(poolContainer, VisitorPaymentView.Template),
        new VisitorsVehicleModuleInstaller(),
        new VisitorsVehicleGameInstaller(),
        new VisitorsGeneratorModuleInstaller(),
        new VisitorsGeneratorGameInstaller(),
    ];

    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<StudioTours>();
        foreach (var feature in Features)
            builder.RegisterModule(feature);
    }
}
