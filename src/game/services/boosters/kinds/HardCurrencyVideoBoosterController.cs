using System.Numerics;
using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Brings a few gems. The server promises them and pays each promise once, so a claim may be sent again safely.</summary>
public sealed class HardCurrencyVideoBoosterController(
    KinetraVideoBoosterModel model,
    CallFactory callFactory,
    IResourcesEffectsService effects,
    ILoadingPopupController loadingPopup,
    VideoBoosterPopupController boosterPopup,
    ErrorPopupController errorPopup,
    Localization texts) : VideoBoosterController(model)
{
    float gemsAmount;
    bool isPrizeMissing;

    public override string RewardIconName => "icon_gems";

    public override float GetRewardAmount()
    {
        if (isPrizeMissing)
            AskForPrize();
        return gemsAmount;
    }

    protected override void RestartInternal() => AskForPrize();

    protected override void ClaimInternal() =>
        loadingPopup.Show(texts.Get("UI_WAITING_SERVER_DESC"), () => callFactory.Create<CallVipGemsClaim>().Call(OnPaid, OnFailed));

    void AskForPrize()
    {
        isPrizeMissing = false;
        var call = callFactory.Create<CallCalculateVipGems>();
        call.Call(_ => gemsAmount = call.prizeGems, _ => (gemsAmount, isPrizeMissing) = (0, true));
    }

    void OnPaid(CallBase call)
    {
        effects.RefreshGemsAnimated(Vector2.Zero);
        ClosePopups(null);
    }

    void OnFailed(CallBase call) => ClosePopups(() => errorPopup.Show(texts.Get("UI_CONNECTION_ERROR")));

    /// <summary>A cheat claims a booster without its popup.</summary>
    void ClosePopups(Action? afterwards) => loadingPopup.Hide().OnComplete(() =>
    {
        if (boosterPopup.menu.IsVisible)
            boosterPopup.HideMenu().OnComplete(() => afterwards?.Invoke());
        else
            afterwards?.Invoke();
    });
}
