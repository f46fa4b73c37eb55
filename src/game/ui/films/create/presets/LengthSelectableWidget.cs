/*
 * Shows what a film length costs and allows, and opens or locks its card by whether the base
 * budget can be paid. SetData looks up the length and writes the texts that don't depend on money;
 * Refresh sets what does. Each tick compares the two, so a change of money reaches the card
 * without an event.
 */
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>The card of a length. Nothing but its budget locks it.</summary>
public sealed class LengthSelectableWidget() : PresetSelectableWidget<eFilmLengthType>(pictureInTall: 380, pictureInWide: 700)
{
    const string GREEN_COLOR_KEY = "money_available";
    const string RED_COLOR_KEY = "money_unavailable";

    readonly LengthFacts facts = new();

    UIObject infoPanel = null!;
    UIObject padlockTab = null!;
    Label maxTicketPrice = null!;

    /// <summary>
    /// An empty model stands here until SetData replaces it, so that IsSelectable has a budget to
    /// read.
    /// </summary>
    FilmLengthModel length = new();

    protected override bool IsSelectable => currencyService.CanAffordMoneyPrice(length.BaseBudget);

    [Inject]
    IColorLibrary colorLibrary { get; set; } = null!;

    [Inject]
    ICurrencyService currencyService { get; set; } = null!;

    [Inject]
    IFilmLengthService filmLengthService { get; set; } = null!;

    public void SetData(eFilmLengthType lengthType, Sprite? illustration)
    {
        length = filmLengthService.GetLength(lengthType);
        Present(lengthType, Engine.Texts.NameOf(lengthType), illustration);
        facts.Show(length, Engine.Texts);
        // A missing static model yields null, which the format turns into empty text instead of
        // failing.
        maxTicketPrice.Text = string.Format(Engine.Texts.Get("UI_CREATEAFILM_MAX_TICKET"), length.StaticModel?.maxTicketPrice);
    }

    public override void Refresh()
    {
        (infoPanel.IsActive, padlockTab.IsActive) = (IsSelectable, !IsSelectable);
        facts.BudgetLabel.Color = colorLibrary.GetAssociatedColor(IsSelectable ? GREEN_COLOR_KEY : RED_COLOR_KEY);
        base.Refresh();
    }

    protected override UIObject BuildDetails() => new Column(4, align: StackAlign.Center)
    {
        facts.Build(),
        new Fact("ticket").As(out maxTicketPrice).Keep(out infoPanel),
        Text.Small("UI_CREATEAFILM_OVER_BUDGET", Palette.Coral).High(44).Keep(out padlockTab),
    };

    /// <summary>A pay day may open the card while the player looks at it.</summary>
    protected override void TickInternal(float deltaTime)
    {
        // The panel's state remembers what the last Refresh found, so the card is redrawn only
        // when affordability flips, in either direction.
        if (infoPanel.IsActive != IsSelectable)
            Refresh();
    }
}
