using System.Numerics;
using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Hands out what a workplace has earned by being improved. The server sees to it that nobody is paid twice.</summary>
public sealed class TierPrizesService(UIZonesAdapter adapter, IZonesSystem zones, CallFactory calls)
{
    [Inject]
    ILoadingPopupController LoadingPopup { get; set; } = null!;

    [Inject]
    IResourcesEffectsService Effects { get; set; } = null!;

    /// <summary>Gives the next prize, if one is due. A later one waits for the next improvement.</summary>
    public void ClaimNext(string zoneId)
    {
        if (!adapter.CheckClaimRewards(zoneId, out var tierIndex, out var prizeIndex, out var prizes))
            return;
        var upgrades = ((KinetraZoneController)zones.Find(zoneId)!).Upgrades;
        var call = calls.Create<CallOfficeRoomClaimPrize>();
        (call.OfficeZoneId, call.OfficeTierNumber, call.PrizeIndex) = (zoneId, tierIndex, prizeIndex);
        LoadingPopup.Show(null, () => call.Call(OnGranted, OnRefused));

        void OnGranted(CallBase reply) => LoadingPopup.Hide().OnComplete(() =>
        {
            Give(prizes.prizeResource[prizeIndex], prizes.prize[prizeIndex]);
            upgrades.SetLastPrizeGiven(prizeIndex);
        });

        // What was given on another day is forgotten here: only by being refused does the game get to the prize after it.
        void OnRefused(CallBase reply) => LoadingPopup.Hide().OnComplete(() =>
        {
            if (reply.errorCode != CallOfficeRoomClaimPrize.ERROR_CLAIM_NOT_POSSIBLE)
                return;
            upgrades.SetLastPrizeGiven(prizeIndex);
            ClaimNext(zoneId);
        });
    }

    /// <summary>Gems have been credited by the server already.</summary>
    void Give(string resource, int amount)
    {
        switch (resource)
        {
            case TierProgressRewardWidget.MONEY_RESOURCE_ID:
                Effects.ShowMoneyExplosion();
                Effects.AddMoneyAnimated(amount, Vector2.Zero, KinetraCurrencyConstants.LEVEL_UP_UPGRADE, eCurrencyConcept.UNKNOWN);
                break;
            case TierProgressRewardWidget.GEMS_RESOURCE_ID:
                Effects.ShowGemsExplosion();
                Effects.RefreshGemsAnimated(Vector2.Zero);
                break;
        }
    }
}
