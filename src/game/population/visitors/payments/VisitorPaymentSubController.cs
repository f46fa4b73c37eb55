using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>A visitor's purse: the more famous the studio, the more comes out of it. Payments are shown one after the other.</summary>
public sealed class VisitorPaymentSubController(
    VisitorPeopleController visitor,
    ICurrencyService currency,
    IReputationService reputation,
    VisitorSettings settings,
    IVisitorPaymentViewPool pool,
    IKinetraSaveService saveService) : IVisitorPaymentViewListener, IVisitorColliderListener
{
    /// <summary>The first one is being shown; the others wait for their turn.</summary>
    readonly List<IVisitorPaymentView> labels = [];

    bool isEntryFeePaid;

    public float GetVisitMoneyAmount() => (long)settings.baseMoney * reputation.Amount;

    public void OnZoneVisited()
    {
        var amount = GetVisitMoneyAmount();
        currency.AddMoney(amount, KinetraCurrencyConstants.VISIT_TYPE, eCurrencyConcept.VISIT);
        saveService.Save();
        ShowLabel(amount);
    }

    public void OnStudioEntryEntered()
    {
        if (isEntryFeePaid)
            return;
        isEntryFeePaid = true;
        OnZoneVisited();
    }

    public void OnViewHide(IVisitorPaymentView view)
    {
        pool.Despawn(view);
        labels.Remove(view);
        labels.FirstOrDefault()?.Show();
    }

    public void ReturnLabels()
    {
        labels.ForEach(pool.Despawn);
        labels.Clear();
    }

    void ShowLabel(float amount)
    {
        if (visitor.View is not { } figure)
            return;
        var label = pool.Spawn();
        label.Initialize(this, amount, figure.Transform);
        labels.Add(label);
        if (labels.Count == 1)
            label.Show();
    }
}
