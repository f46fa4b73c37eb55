/*
 * Fills the popup for one research and keeps it up to date while it is open. SetData stores the
 * research and writes what stays the same, Refresh picks the blocks that fit its state, and
 * RefreshWhatChanges rewrites on every tick what time and the player's purse move. Clicks change
 * nothing here: they go to the listener with the research and, where gems are due, the price.
 * SetData has to come before Refresh or a tick, because both read the stored research.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>Says what one research brings, and offers to start it or to finish it at once.</summary>
public sealed partial class InvestigationPopup : KinetraMenu
{
    readonly InvestigationIconWidget investigationIcon = new();

    Label investigationName = null!;
    Label investigationDescription = null!;
    Label investigationDuration = null!;
    Label investigatingDuration = null!;
    Label alertMessage = null!;
    UIObject offer = null!;
    UIObject alertParent = null!;
    UIObject investigatingParent = null!;
    UIObject maxLevelParent = null!;
    Slider investigatingSlider = null!;
    BuyButtonInvestigations buyButton = null!;
    BuyButton completeButton = null!;
    KinetraInvestigationController investigation = null!;

    public override bool ShowHeader => true;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(buyButton, OnInvestigateClicked), (completeButton, OnCompleteClicked)];

    [Inject]
    UIInvestigationsAdapter Adapter { get; set; } = null!;

    [Inject]
    IInvestigationPopupEventsListener Listener { get; set; } = null!;

    [Inject]
    IInvestigationsService InvestigationsService { get; set; } = null!;

    [Inject]
    ICurrencyService Currency { get; set; } = null!;

    /// <summary>
    /// Neither finished nor running. Whether the player may start it, or can pay, is left to
    /// FindObstacle.
    /// </summary>
    bool IsOnOffer => investigation.Model is { IsAtMaxLevel: false, IsLeveling: false };

    public void SetData(KinetraInvestigationController research)
    {
        // Stored first, because Refresh and all that it calls read this field.
        investigation = research;
        investigationName.Text = research.Name;
        investigationIcon.SetData(research);
        investigationDescription.Text = Adapter.GetFormattedDescription(research);
        buyButton.SetCurrency(research.KinetraInvestigationStaticModel.currencyType);
        buyButton.SetInvestigation(research);
        Refresh();
    }

    /// <summary>
    /// Has to be called when a research begins or ends: the ticks don't switch the blocks or
    /// rewrite the price.
    /// </summary>
    public void Refresh()
    {
        maxLevelParent.IsActive = investigation.Model.IsAtMaxLevel;
        // The button for finishing at once stands outside the block of the running research, so it
        // has to be switched along with it.
        investigatingParent.IsActive = completeButton.Object.IsActive = investigation.Model.IsLeveling;
        offer.IsActive = IsOnOffer;
        investigationDuration.Text = investigation.RemainingResearchTime.ToShortReadableTime();
        buyButton.SetValue(investigation.MoneyCost);
        buyButton.SetInvestigationPoints(investigation.IdeaPointsCost);
        RefreshWhatChanges();
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        RefreshWhatChanges();
    }

    void RefreshWhatChanges()
    {
        RefreshInvestigating();
        RefreshAlert();
        buyButton.Refresh();
        completeButton.Refresh();
    }

    void RefreshInvestigating()
    {
        // Bar, time and gem price only mean something during a run. The gem price follows the
        // remaining time, so it is asked for anew on each tick.
        if (!investigation.Model.IsLeveling)
            return;
        investigatingSlider.Value = investigation.CurrentResearchProgress;
        investigatingDuration.Text = investigation.RemainingResearchTime.ToShortReadableTime();
        completeButton.SetValue(Adapter.GetGemsFinishCost(investigation));
    }

    void RefreshAlert()
    {
        // A running or finished research has no obstacle to name, so the null hides the alert.
        var obstacle = IsOnOffer ? FindObstacle() : null;
        alertParent.IsActive = obstacle is not null;
        alertMessage.Text = obstacle ?? "";
    }

    /// <summary>
    /// Gives the first obstacle only, or null if there is none. The order matters: a missing
    /// predecessor or another running research comes before the costs, as gathering ideas or money
    /// wouldn't help yet.
    /// </summary>
    string? FindObstacle()
    {
        var texts = Engine.Texts;
        if (!investigation.PreviousInvestigationResearched())
            return texts.Get("UI_REQUIREMENTS") + ": " + investigation.PreviousInvestigation!.Name;
        if (InvestigationsService.IsAnyInvestigationInProcess)
            return texts.Get("UI_ZONE_REQUIREMENTS_RESEARCH_INVESTIGATION_IN_PROCESS");
        // The pattern keeps the difference only if something is missing: at a cost of 30 with 12
        // in hand, ideas is 18; with 30 in hand it is 0 and the check passes on.
        if (investigation.IdeaPointsCost - Currency.IdeaPointsAmount is > 0 and var ideas)
            return string.Format(texts.Get("UI_RESEARCH_NEEDS_IDEAS"), ideas);
        // A premium research is left out because its MoneyCost is a price in gems. What is missing
        // is rounded up before it is formatted, so 500.2 becomes 501 and not 500.
        if (!investigation.IsPremium && investigation.MoneyCost - Currency.MoneyAmount is > 0 and var money)
            return string.Format(texts.Get("UI_RESEARCH_NEEDS_MONEY"), MoneyUtils.ToReadableMoney(Math.Ceiling(money)));
        return null;
    }

    void OnInvestigateClicked()
    {
        // Only the premium way passes a price along: the one that the button holds, cut to whole
        // gems.
        if (investigation.IsPremium)
            Listener.OnPremiumButtonClicked(investigation, (int)buyButton.Value);
        else
            Listener.OnInvestigateButtonClicked(investigation);
    }

    void OnCompleteClicked() => Listener.OnCompleteButtonClicked(investigation, (int)completeButton.Value);
}

/// <summary>Carries out what the player decides in the <see cref="InvestigationPopup"/>.</summary>
public interface IInvestigationPopupEventsListener
{
    void OnInvestigateButtonClicked(KinetraInvestigationController investigation);

    /// <summary>A premium research is started for gems alone.</summary>
    void OnPremiumButtonClicked(KinetraInvestigationController investigation, int gemsCost);

    /// <summary>
    /// The price is the one that the button held at the click, and it is 0 for the research that is
    /// free to finish.
    /// </summary>
    void OnCompleteButtonClicked(KinetraInvestigationController investigation, int gemsCost);
}
