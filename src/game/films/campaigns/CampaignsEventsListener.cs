/*
 * Carries out what the start and end of a campaign mean for the rest of the studio: sound, hype,
 * statistics, the marketing zone's usage, the save and the menus. CampaignController calls it
 * after it has changed its own state, so the saves made here hold the new state.
 */
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Campaigns;

/// <summary>Keeps the marketing office busy while a campaign runs, and gives the film its hype at the end.</summary>
public sealed class CampaignsEventsListener(
    KinetraUISystem ui,
    MarketingPopupController popup,
    IKinetraSaveService saveService,
    IFilmsSystem films,
    KinetraStatisticsService statistics,
    IZoneUsageService zoneUsage,
    ISoundService sounds,
    Random random) : ICampaignsEventsListener
{
    public void OnCampaignStarted(CampaignController campaign)
    {
        sounds.PlaySound(SoundOf(campaign.Model.StaticModel.type));
        saveService.Save();
        zoneUsage.UpdateZoneUsage(eKinetraZoneType.MARKETING, true);
        ui.RefreshZoneMenu();
    }

    public void OnCampaignFinished(CampaignController campaign)
    {
        // Random.Next leaves out its upper bound: 9 and 15 give 9 to 14. Equal bounds give that
        // number.
        var hype = random.Next(campaign.MinHype, campaign.MaxHype);
        var filmID = campaign.Model.AssignedFilmID;
        if (films.FilmsInProduction.TryGetValue(filmID, out var film))
            film.AddHype(hype);
        else
            Debug.LogWarning($"Campaign {campaign.ID} linked to movie {filmID} ended but the movie could not be found");
        statistics.SetMarketingCampaignStatistics(hype);
        // Saved after AddHype, so that the film's hype and the completed state go into the same
        // save.
        saveService.Save();
        zoneUsage.UpdateZoneUsage(eKinetraZoneType.MARKETING, false);
        ui.RefreshZoneMenu();
        if (ui.CurrentMenu == popup.menu)
            popup.Refresh();
    }

    /// <summary>
    /// There is no default arm, so a value outside these throws. A new campaign type needs its own
    /// sound here.
    /// </summary>
    static string SoundOf(eCampaignType type) => type switch
    {
        eCampaignType.RADIO => Sounds.MarketingRadio,
        eCampaignType.TELEVISION => Sounds.MarketingTV,
        eCampaignType.UNKNOWN or eCampaignType.MAGAZINE or eCampaignType.NEWSPAPER => Sounds.MarketingPaper,
    };
}
