using Orvanta.Core;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>Starts a research: it costs idea points beside money or gems, and the studio has to be ready for it.</summary>
public sealed class BuyButtonInvestigations : BuyButton
{
    KinetraInvestigationController? investigation;

    public required Label investigationLabel { get; init; }

    /// <summary>Hidden where a research needs no ideas.</summary>
    public required UIObject investigationPrice { get; init; }

    /// <summary>The price in idea points.</summary>
    public double InvestigationPointsValue { get; private set; }

    [Inject]
    IInvestigationsService InvestigationsService { get; set; } = null!;

    public void SetInvestigation(KinetraInvestigationController offered) => investigation = offered;

    public void SetInvestigationPoints(double value)
    {
        InvestigationPointsValue = value;
        investigationPrice.IsActive = value > 0;
        investigationLabel.Text = MoneyUtils.ToReadableMoney(value);
        ShowWhetherPointsSuffice();
    }

    public override bool HasEnoughCurrency(double price) =>
        ShowWhetherPointsSuffice()
        && base.HasEnoughCurrency(price)
        && investigation is { Model.IsAtMaxLevel: false } next
        && next.MeetTheRequirements(next.Model.Level + 1)
        && !InvestigationsService.IsAnyInvestigationInProcess
        && next.PreviousInvestigationResearched();

    bool ShowWhetherPointsSuffice()
    {
        var isEnough = currencyService.CanAffordIdeaPoints(InvestigationPointsValue);
        investigationLabel.Color = ColorOfPrice(isEnough);
        return isEnough;
    }
}
