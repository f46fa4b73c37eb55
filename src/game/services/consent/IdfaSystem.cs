using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.Consent;

/// <summary>Decides whether the player is asked for consent to advertising tracking. This platform never asks.</summary>
public sealed class IdfaSystem(GameEngine engine)
{
    public bool AdvertisingTrackingEnabled => true;

    public bool AdvertisingTrackingPending => false;

    public bool ShouldShowMenu => false;

    /// <param name="showPrevious">Whether a platform that asks shows the player's previous answer.</param>
    /// <param name="callback">Has run when this returns, since there is nothing to wait for.</param>
    public void ShowMenu(bool showPrevious, Action callback) => callback();

    /// <summary>Goes on as the server has answered.</summary>
    public void Follow(CallAdvertisingTrackingRequest reply, Action next)
    {
        if (reply.isEnabled)
            ShowMenu(reply.showPrevious, next);
        else
            next();
    }

    public void OnMenuOk() => engine.Scenes.Find<IdfaConfirmationMenu>()?.Hide();
}
