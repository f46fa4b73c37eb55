/*
 * Shows one research as a tile and tells the listener when it is clicked. SetData binds the
 * research and writes its picture, name and currency, then Refresh derives rows, badge, veil and
 * prices from its state. Ticks move only the progress. A tile can be bound to another research
 * later, so whatever depends on the research has to be written in SetData or Refresh.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;

namespace Orvanta.Kinetra.UI;

/// <summary>One research on its tab: what it costs, whether it can begin now, and how far it is while it runs.</summary>
public sealed partial class ResearchButtonWidget : ComposedWidget
{
    readonly InvestigationIconWidget researchIcon = new();

    ButtonBase button = null!;
    TileFace face = null!;
    UIObject researchAvailableIcon = null!;
    UIObject researchFinishedIcon = null!;
    UIObject shadowMask = null!;
    UIObject timerParent = null!;
    UIObject prices = null!;
    UIObject ideaPoints = null!;
    Slider progressFill = null!;
    Image currencyIcon = null!;
    Label title = null!;
    Label timerLabel = null!;
    Label priceLabel = null!;
    Label ideaPointsLabel = null!;
    IInvestigationsMenuListener listener = null!;

    public KinetraInvestigationController Investigation { get; private set; } = null!;

    /// <summary>
    /// The lambda reads listener and Investigation at the click, so a tile that is bound anew
    /// reports its new research.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(button, () => listener.OnInvestigationSelected(Investigation))];

    [Inject]
    IInvestigationsService InvestigationsService { get; set; } = null!;

    [Inject]
    ICurrencyService Currency { get; set; } = null!;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public void SetData(KinetraInvestigationController investigation, IInvestigationsMenuListener menuListener)
    {
        (Investigation, listener) = (investigation, menuListener);
        Object.Name = "Button_" + investigation.Id;
        researchIcon.SetData(investigation);
        title.Text = investigation.Name;
        currencyIcon.Sprite = Assets.ProvideResourceByName<Sprite>(investigation.IsPremium ? "icon_gems" : "icon_money");
        Refresh();
    }

    public void Refresh()
    {
        // The lock is independent of the three rows below: a locked research that isn't running or
        // finished still shows its price, under the veil.
        var (model, isLocked) = (Investigation.Model, !Investigation.PreviousInvestigationResearched());
        researchFinishedIcon.IsActive = model.IsAtMaxLevel;
        timerParent.IsActive = model.IsLeveling;
        prices.IsActive = !model.IsAtMaxLevel && !model.IsLeveling;
        researchAvailableIcon.IsActive = CanStartInvestigation();
        shadowMask.IsActive = isLocked;
        face.State = isLocked ? TileState.Locked : TileState.Normal;
        RefreshPrices(marksWhatIsMissing: !isLocked);
        RefreshProgress();
    }

    /// <summary>
    /// Checks the predecessor itself before it asks the service. The tab uses the same answer for
    /// its own badge, so tile and tab agree.
    /// </summary>
    public bool CanStartInvestigation() =>
        Investigation.PreviousInvestigationResearched()
        && InvestigationsService.CanStartInvestigation(Investigation) == eInvestigationAvailableResult.AVAILABLE;

    /// <summary>
    /// Prices and badge stay as they are here, so a change in the player's money or ideas needs a
    /// Refresh.
    /// </summary>
    protected override void TickInternal(float deltaTime) => RefreshProgress();

    void RefreshPrices(bool marksWhatIsMissing)
    {
        // For a premium research this is a number of gems, hence the whole number and the other
        // check below.
        var price = Investigation.MoneyCost;
        Write(priceLabel, price, Investigation.IsPremium ? Currency.CanAffordGemsPrice((int)price) : Currency.CanAffordMoneyPrice(price));
        // A research that needs no ideas hides this part of the row, though its label is still
        // written.
        ideaPoints.IsActive = Investigation.IdeaPointsCost > 0;
        Write(ideaPointsLabel, Investigation.IdeaPointsCost, Currency.CanAffordIdeaPoints(Investigation.IdeaPointsCost));

        void Write(Label label, double amount, bool isAffordable)
        {
            label.Text = MoneyUtils.ToReadableMoney(amount);
            // Coral marks what the player lacks, but only on an unlocked research: at a price of
            // 500 with 300 in hand, an open one turns coral and a locked one keeps the usual ink.
            label.Color = isAffordable || !marksWhatIsMissing ? Palette.SecondInk : Palette.Coral;
        }
    }

    void RefreshProgress()
    {
        // Outside a run the bar and the timer keep their last values, and Refresh hides their row.
        if (!Investigation.Model.IsLeveling)
            return;
        progressFill.Value = Investigation.CurrentResearchProgress;
        timerLabel.Text = Investigation.RemainingResearchTime.ToShortReadableTime();
    }
}
