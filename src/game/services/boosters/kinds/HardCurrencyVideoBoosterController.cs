/*
 * Offers gems whose number comes from the server, and claims them through a ledger transaction.
 * The prize is fetched when the booster restarts, and FindReward asks again if that failed. A
 * claim sends the transaction's id behind the loading popup; success closes the transaction and
 * refreshes the gems, anything else postpones it and shows an error.
 */
using System.Numerics;
using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Brings a few gems. The server promises them; a claim that it doesn't confirm is sent again later.</summary>
public sealed class HardCurrencyVideoBoosterController(
    KinetraVideoBoosterModel model,
    CallFactory callFactory,
    TransactionLedger ledger,
    IResourcesEffectsService effects,
    ILoadingPopupController loadingPopup,
    VideoBoosterPopupController boosterPopup,
    ErrorPopupController errorPopup,
    Localization texts) : VideoBoosterController(model)
{
    float gemsAmount;
    bool isPrizeMissing;

    public override string RewardIconName => "icon_gems";

    public override float GetRewardAmount() => gemsAmount;

    protected override void FindReward()
    {
        if (isPrizeMissing)
            AskForPrize();
    }

    protected override void RestartInternal() => AskForPrize();

    protected override void ClaimInternal()
    {
        // The transaction is opened first because the call carries its id.
        var claim = ledger.Open(eTransactionKind.VIDEO_GEMS);
        var call = callFactory.Create<CallVipGemsClaim>();
        call.TransactionId = claim.id;
        // Nothing in the save depends on these gems, so a full disk needn't hold them up.
        loadingPopup.Show(texts.Get("UI_WAITING_SERVER_DESC"), () => call.CallAsPayment(() => OnPaid(claim), Postpone, Postpone));

        void Postpone()
        {
            ledger.Postpone(claim);
            ClosePopups(() => errorPopup.Show(texts.Get("UI_CONNECTION_ERROR")));
        }
    }

    void AskForPrize()
    {
        // Cleared before the call, so FindReward doesn't ask again while an answer is pending; a
        // failure sets it again.
        isPrizeMissing = false;
        var call = callFactory.Create<CallCalculateVipGems>();
        call.Call(_ => gemsAmount = call.prizeGems, _ => (gemsAmount, isPrizeMissing) = (0, true));
    }

    void OnPaid(Transaction claim)
    {
        ledger.Close(claim);
        effects.RefreshGemsAnimated(Vector2.Zero);
        ClosePopups(null);
    }

    /// <summary>A cheat claims a booster without its popup.</summary>
    void ClosePopups(Action? afterwards) => loadingPopup.Hide().OnComplete(() =>
    {
        // The steps follow one another: the loading popup goes, then the booster popup if it is
        // open, and only then does an error appear.
        if (boosterPopup.menu.IsVisible)
            boosterPopup.HideMenu().OnComplete(() => afterwards?.Invoke());
        else
            afterwards?.Invoke();
    });
}
