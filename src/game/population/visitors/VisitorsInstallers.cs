/*
 * Registers the services of the tours with Autofac, in pairs of modules for the visitors, their
 * bus and the generator. The classes ask for interfaces in their constructors, and these modules
 * decide which class stands behind each.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Visitors;

public sealed class VisitorsModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IVisitorSpawnService, VisitorSpawnService>();
        // The controller receives these two through a Func that takes the visitor, which Autofac
        // matches by type to the constructor's parameter.
        builder.BindNew<VisitorRouteSubController>();
        builder.BindNew<VisitorPaymentSubController>();
        // Ties the VISITOR type to its model and controller; VisitorSpawnService.Spawn throws if
        // the result is no VisitorPeopleController.
        builder.BindPeople<VisitorModel, VisitorPeopleController>(eKinetraPeopleType.VISITOR);
    }
}

/// <param name="poolContainer">The container of pooled payment labels.</param>
public sealed class VisitorsGameInstaller(SceneObject poolContainer, Template labelTemplate) : Module
{
    /// <summary>
    /// A TypedParameter is matched by type and not by name, so the container goes to a SceneObject
    /// parameter and the template to a Template parameter.
    /// </summary>
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IVisitorPaymentViewPool, VisitorPaymentViewPool>()
        .WithParameters([TypedParameter.From(poolContainer), TypedParameter.From(labelTemplate)]);
}

public sealed class VisitorsVehicleModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IVisitorsVehicleService, VisitorsVehicleService>();
}

public sealed class VisitorsVehicleGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) =>
        builder.BindSingle<IPathsProviderService, VisitorsVehiclePathsProviderService>();
}

public sealed class VisitorsGeneratorModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IVisitorsGeneratorService, VisitorsGeneratorService>();
}

public sealed class VisitorsGeneratorGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) =>
        builder.BindSingle<IVisitorsAvailabilityService, VisitorsAvailabilityService>();
}
