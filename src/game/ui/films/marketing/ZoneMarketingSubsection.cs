/*
 * Lets the player launch, finish and unlock campaigns for one film at a time. SetData accepts only
 * a marketing office and clears the film; Refresh then picks a film and hands it to Show, which
 * binds the cards and the heading. Those report clicks back through the listener interface, which
 * this class implements itself. The fields office and film steer everything: without an office
 * Refresh does nothing, and without a film no card is ticked.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The part of the marketing office's menu in which a film in production is advertised. Other buildings hide it.</summary>
public sealed partial class ZoneMarketingSubsection : ComposedWidget, ZoneMarketingSubsection.IZoneMarketingSubsectionListener
{
    readonly MarketingCurrentMovieWidget currentMovie = new();
    readonly PooledRows<MarketingCampaignWidget> cards = new(() => new MarketingCampaignWidget().Build());

    UIObject noFilmNotice = null!;
    UIObject buildingNotice = null!;
    UIObject filmPanel = null!;
    KinetraZoneController? office;
    FilmController? film;

    /// <summary>Carries out what the player decides on the cards.</summary>
    public interface IZoneMarketingSubsectionListener
    {
        void OnChangeFilmButtonClicked();

        void OnCampaignLaunchButtonClicked(CampaignController campaign);

        void OnCampaignCompleteButtonClicked(CampaignController campaign);

        void OnResearchButtonCliked(CampaignController campaign);
    }

    protected override IEnumerable<IWidget> Widgets => [currentMovie];

    [Inject]
    IFilmsSystem FilmsSystem { get; set; } = null!;

    [Inject]
    ICurrencyService Currency { get; set; } = null!;

    [Inject]
    GemPayments Gems { get; set; } = null!;

    [Inject]
    UIMarketingAdapter Adapter { get; set; } = null!;

    [Inject]
    InvestigationPopupController ResearchPopup { get; set; } = null!;

    /// <summary>
    /// Each read filters the films again into a new list, so callers keep it in a local for the
    /// length of one decision.
    /// </summary>
    List<FilmController> Films => [.. FilmsSystem.FilmsInProduction.Values.Where(each => each.CanStartMarketingCampaign)];

    public void SetData(KinetraZoneController zone)
    {
        office = zone.StaticModel.kinetraZoneType == eKinetraZoneType.MARKETING ? zone : null;
        Object.IsActive = office is not null;
        // Drops the film chosen for the previous zone, so that the next Refresh chooses afresh.
        Show(null);
    }

    /// <summary>Stays with its film for as long as that is in production; otherwise one that is being advertised comes first.</summary>
    public void Refresh()
    {
        if (office is null)
            return;
        var films = Films;
        if (film is null || !films.Contains(film))
            Show(films.Find(each => each.HasAnyActiveMarketingCampaign) ?? films.FirstOrDefault());
        // The notice also needs a film, so it never stands beside the one that says there is none.
        buildingNotice.IsActive = film is not null && office.IsBuilding;
        if (film is null)
            return;
        currentMovie.Refresh(canChange: films.Count > 1);
        foreach (var card in cards.Shown)
            card.Refresh();
    }

    public void OnChangeFilmButtonClicked()
    {
        var films = Films;
        // Steps to the next film and wraps around. With A, B, C and B shown, skipping leaves C,
        // which is taken; with C shown nothing is left, so the appended list starts again at A. An
        // empty list gives null, which Show accepts.
        Show(films.SkipWhile(each => each != film).Skip(1).Concat(films).FirstOrDefault());
        Refresh();
    }

    public void OnCampaignLaunchButtonClicked(CampaignController campaign)
    {
        // Checked at the click itself, because the campaign or the balance may have changed since
        // the card was drawn. Nothing is spent if either test fails.
        if (!campaign.CanStart || !Currency.CanAffordMoneyPrice(campaign.TotalCost))
            return;
        Currency.SpendMoney(campaign.TotalCost, KinetraCurrencyConstants.MARKETING_CAMPAIGN_TYPE, eCurrencyConcept.START_CAMPAIGN);
        Gems.NoteStart();
        campaign.StartCampaign();
    }

    public void OnCampaignCompleteButtonClicked(CampaignController campaign)
    {
        // The click is dropped while a start counts as recent, so no gems are asked for then.
        // InProgress is passed as a function because the campaign may end by itself after the
        // click.
        if (!Gems.HasJustStarted)
            Gems.Pay(Adapter.GetFinishCampaignGemsCost(campaign), () => campaign.InProgress, campaign.FinishCampaign);
    }

    public void OnResearchButtonCliked(CampaignController campaign)
    {
        // Without matching research the click has no effect.
        if (Adapter.GetRequiredInvestigation(campaign) is { } research)
            ResearchPopup.Show(research);
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        cards.Clear();
    }

    protected override void TickInternal(float deltaTime)
    {
        if (film is null)
            return;
        foreach (var card in cards.Shown)
            card.Tick(deltaTime);
    }

    void Show(FilmController? next)
    {
        film = next;
        (noFilmNotice.IsActive, filmPanel.IsActive) = (next is null, next is not null);
        // Without a film the list is empty and the callback doesn't run. That matters for office,
        // which is null when SetData hides the section; Refresh returns before choosing a film in
        // that case.
        cards.Renew(next?.Campaigns.FilmCampaigns ?? [], (card, campaign) => card.SetData(campaign, office!, this));
        if (next is not null)
            currentMovie.SetData(next, this);
    }
}
