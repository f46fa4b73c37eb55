using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>Tells the player that a film is finished, and offers to release it.</summary>
public sealed partial class ReleasePopup : KinetraMenu
{
    ButtonBase releaseButton = null!;
    Label titleLabel = null!;
    PosterImage posterImage = null!;
    UIObject campaignNote = null!;
    Label campaignLabel = null!;

    public FilmController? Film { get; set; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(releaseButton, Listener.OnReleaseButtonClicked)];

    [Inject]
    IReleasePopupEventsListener Listener { get; set; } = null!;

    public void Refresh()
    {
        titleLabel.Text = string.Format(Engine.Texts.Get("UI_RELEASE_TITLE_FORMAT"), Film!.Name);
        posterImage.Poster = Film.CreatePoster();
        RefreshCampaigns();
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        RefreshCampaigns();
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        Film = null;
    }

    /// <summary>What still runs at the premiere brings the film nothing any more.</summary>
    void RefreshCampaigns()
    {
        campaignNote.IsActive = Film!.HasAnyActiveMarketingCampaign;
        if (!campaignNote.IsActive)
            return;
        var seconds = Film.Campaigns.FilmCampaigns.Where(campaign => campaign.InProgress).Max(campaign => campaign.RemainingTime);
        campaignLabel.Text = string.Format(Engine.Texts.Get("UI_RELEASE_CAMPAIGN_RUNS"), seconds.ToShortReadableTime());
    }
}

/// <summary>Carries out what the player decides in the <see cref="ReleasePopup"/>.</summary>
public interface IReleasePopupEventsListener
{
    void OnReleaseButtonClicked();
}
