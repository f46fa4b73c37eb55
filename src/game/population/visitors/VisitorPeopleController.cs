/*
 * Extends a person with a route and a payment part, made by injected factories that take the
 * controller itself. Each lifecycle hook runs its base step first.
 */
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>Somebody on a studio tour, who pays at the gate and at every stop.</summary>
public sealed class VisitorPeopleController(VisitorModel model) : KinetraPeopleController(model)
{
    public VisitorModel VisitorModel { get; } = model;

    public VisitorRouteSubController Route { get; private set; } = null!;

    public VisitorPaymentSubController Payment { get; private set; } = null!;

    public VisitorPeopleView? VisitorView => View as VisitorPeopleView;

    [Inject]
    Func<VisitorPeopleController, VisitorRouteSubController> CreateRoute { get; set; } = null!;

    [Inject]
    Func<VisitorPeopleController, VisitorPaymentSubController> CreatePayment { get; set; } = null!;

    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        // Until this has run both parts are null, though their types do not say so.
        Route = CreateRoute(this);
        Payment = CreatePayment(this);
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        Route.Clear();
        Payment.ReturnLabels();
    }

    protected override void SpawnInWorldInternal()
    {
        base.SpawnInWorldInternal();
        // The calculation appends to the route, so it counts on an empty list, as after
        // construction or Clear.
        Route.CalculateVisitRoute();
        VisitorView?.SetListener(Payment);
    }
}
