using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Lets the films that are in production already use a campaign that has just been researched.</summary>
public sealed class KinetraBonusEventsListener(IFilmsSystem films) : IBonusEventsListener
{
    public void OnBonusApplied(BonusController bonus)
    {
        if (bonus.Model.Template.type != nameof(eBonusType.UNLOCK_CAMPAIGN))
            return;
        foreach (var campaign in films.FilmsInProduction.Values.SelectMany(film => film.Campaigns.FilmCampaigns))
            if (campaign.ID == bonus.Model.ExternalId)
                campaign.UnlockCampaign();
    }
}
