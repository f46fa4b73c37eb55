/*
 * Turns the progress marks reached in a zone's improvement tier into one ledger transaction per
 * prize, and claims them one after another behind the loading popup. ClaimNext opens the
 * transactions, Send puts one of them on a server call, and Settle reads the reply and closes the
 * transaction, with or without a payout, or postpones it. Send and Settle need nothing but the
 * transaction and the call, so a claim can also go through them without the popup.
 */
using System.Numerics;
using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Hands out what a workplace has earned by being improved. The server sees to it that nobody is paid twice.</summary>
public sealed class TierPrizesService(UIZonesAdapter adapter, IZonesSystem zones, CallFactory calls, TransactionLedger ledger)
{
    [Inject]
    ILoadingPopupController LoadingPopup { get; set; } = null!;

    [Inject]
    IResourcesEffectsService Effects { get; set; } = null!;

    /// <summary>Gives the prizes that are due. Those of another day are forgotten here: they are asked for again, and refused.</summary>
    public void ClaimNext(string zoneId)
    {
        if (!adapter.CheckClaimRewards(zoneId, out var tierIndex, out var first, out var prizes))
            return;
        var progress = FindZone(zoneId)!.Upgrades.Progress;
        var claims = new Queue<Transaction>();
        // Stops at the first mark above the progress, so the marks have to ascend. With marks 10,
        // 20 and 30, first = 1 and progress 25, just index 1 is queued.
        for (var index = first; index < prizes.progressPrizes.Length && progress >= prizes.progressPrizes[index]; index++)
        {
            // The claim carries zone, tier, index and amount itself, because Send and Settle read
            // them from here and not from the zone's present state.
            claims.Enqueue(ledger.Open(eTransactionKind.TIER_PRIZE, new TierPrize
            {
                zoneId = zoneId, tierIndex = tierIndex, prizeIndex = index,
                resource = prizes.prizeResource[index], amount = prizes.prize[index],
            }));
        }
        ClaimBehindPopup(claims);
    }

    /// <param name="onEnded">Gets the call, whatever its outcome, for <see cref="Settle"/>.</param>
    public void Send(Transaction claim, Action<CallBase> onEnded)
    {
        var call = calls.Create<CallOfficeRoomClaimPrize>();
        (call.OfficeZoneId, call.OfficeTierNumber, call.PrizeIndex) = (claim.prize!.zoneId, claim.prize.tierIndex, claim.prize.prizeIndex);
        call.TransactionId = claim.id;
        // The three outcomes share one callback; Settle tells them apart by the call's result and
        // error code.
        ledger.Send(call, onPaid: End, onRefused: End, onUnknown: End);

        void End() => onEnded(call);
    }

    /// <returns>False when the server has decided nothing, and the claim is postponed.</returns>
    public bool Settle(Transaction claim, CallBase reply)
    {
        var prize = claim.prize!;
        if (reply.result == (int)CallBase.eResult.RESULT_OK)
        {
            MarkGiven(prize);
            ledger.Close(claim, () => Give(prize.resource, prize.amount));
            return true;
        }
        // Any other error doesn't say whether the prize is due, so nothing is marked or paid and
        // the claim stays open.
        if (reply.errorCode is not (CallOfficeRoomClaimPrize.ERROR_CLAIM_NOT_POSSIBLE or CallOfficeRoomClaimPrize.ERROR_PRIZE_NOT_FOUND))
        {
            ledger.Postpone(claim);
            return false;
        }
        // Here the prize counts as given although nothing is paid now. A prize that wasn't found
        // leaves the mark where it is.
        if (reply.errorCode == CallOfficeRoomClaimPrize.ERROR_CLAIM_NOT_POSSIBLE)
            MarkGiven(prize);
        ledger.Close(claim);
        return true;
    }

    void ClaimBehindPopup(Queue<Transaction> claims)
    {
        if (!claims.TryDequeue(out var claim))
            return;
        // The next claim starts only once the popup is hidden and this one is settled, so one call
        // runs at a time. A postponed claim doesn't hold up those behind it.
        LoadingPopup.Show(null, () => Send(claim, reply => LoadingPopup.Hide().OnComplete(() =>
        {
            Settle(claim, reply);
            ClaimBehindPopup(claims);
        })));
    }

    KinetraZoneController? FindZone(string zoneId) => zones.Find(zoneId) as KinetraZoneController;

    void MarkGiven(TierPrize prize)
    {
        // The index counts within one tier, so nothing is written once the zone has moved to
        // another. Math.Max keeps the mark from going back: with 3 given last, settling index 1
        // leaves 3.
        if (FindZone(prize.zoneId)?.Upgrades is { Tier.model: var tier } upgrades && tier.CurrentTierIndex == prize.tierIndex)
            upgrades.SetLastPrizeGiven(Math.Max(tier.LastGivenPrize, prize.prizeIndex));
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
