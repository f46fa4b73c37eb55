using System.Numerics;
using Orvanta.Core;
using Orvanta.Core.Server.Calls;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Shop;

/// <summary>
/// Settles what is left open in the <see cref="TransactionLedger"/>, in the background. A reward is claimed again. A gem payment is
/// refunded instead: the wait that it was to end may be long over.
/// </summary>
public sealed class TransactionRecovery(
    TransactionLedger ledger,
    CallFactory calls,
    TierPrizesService prizes,
    ICurrencyService currencies,
    IResourcesEffectsService effects,
    GameSystem game,
    KinetraUISystem ui,
    GameTime time) : ITickable
{
    const double RetrySeconds = 30;

    double nextTry;
    bool isWaiting;

    /// <summary>The welcome menu comes before gameplay, and has a use for gems.</summary>
    bool IsStudioOpen => game.IsGameplayRunning || (game.IsInitialized && ui.CurrentMenu is WelcomeMenu);

    public void Tick()
    {
        if (isWaiting || !IsStudioOpen || time.Now < nextTry || ledger.Resume() is not { } transaction)
            return;
        Settle(transaction);
        isWaiting = true;
    }

    /// <summary>The outcome comes in a later frame. One that can't even be begun holds up no other.</summary>
    void Settle(Transaction transaction)
    {
        Action settle = transaction.kind switch
        {
            eTransactionKind.GEM_PAYMENT => () => FetchGems(calls.Create<CallRefundPremium>(), transaction),
            eTransactionKind.VIDEO_GEMS => () => FetchGems(calls.Create<CallVipGemsClaim>(), transaction),
            eTransactionKind.TIER_PRIZE => () => prizes.Send(transaction, reply => OnTried(prizes.Settle(transaction, reply))),
        };
        settle();
    }

    void FetchGems(CallTransaction call, Transaction transaction)
    {
        var gems = currencies.GemsAmount;
        call.TransactionId = transaction.id;
        call.Call(
            _ =>
            {
                ledger.Close(transaction);
                if (currencies.GemsAmount > gems)
                    effects.RefreshGemsAnimated(Vector2.Zero);
                else
                    ui.Header.RefreshGems();
                OnTried(isSettled: true);
            },
            _ =>
            {
                ledger.Postpone(transaction);
                OnTried(isSettled: false);
            });
    }

    void OnTried(bool isSettled) => (isWaiting, nextTry) = (false, isSettled ? 0 : time.Now + RetrySeconds);
}
