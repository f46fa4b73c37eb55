using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.InApp;

/// <summary>Hears the server's answer to a purchase that is paid with a resource of the game.</summary>
public delegate void OnInGamePurchaseEnds(CallInGame call);

/// <summary>One purchase that is paid with a resource of the game. The server charges each id once.</summary>
public sealed record InGameOrder(string Id, string ProductId);

/// <summary>Buys products with a resource of the game, one at a time. The server takes the price and grants the product.</summary>
public interface IInGameSystem
{
    /// <summary>The product of the current or the latest purchase.</summary>
    InGameStaticModel? InGame { get; }

    PURCHASE_RESULT LastPurchaseResult { get; }

    /// <summary>Ignored, and never answered, while another purchase is in process.</summary>
    /// <param name="inGame">The product.</param>
    /// <param name="context">Where it was offered.</param>
    /// <param name="purchaseFinishedAction">Hears how it ends.</param>
    void Purchase(InGameStaticModel inGame, string context, OnPurchase purchaseFinishedAction);
}

/// <inheritdoc cref="IInGameSystem"/>
public sealed class InGameSystem(CallFactory calls, IAnalyticsProvider analytics, IPreferences preferences) : IInGameSystem
{
    readonly StoredList<InGameOrder> pending = new(preferences, "PendingInGameOrders");

    /// <summary>Orders that the server hasn't answered, and may have charged. Buying the same product again repeats its order.</summary>
    public IReadOnlyList<InGameOrder> Pending => pending;

    public InGameStaticModel? InGame { get; private set; }

    public PURCHASE_RESULT LastPurchaseResult { get; private set; }

    public void Initialize() => LastPurchaseResult = PURCHASE_RESULT.SUCCESS;

    public void Purchase(InGameStaticModel inGame, string context, OnPurchase purchaseFinishedAction) =>
        Purchase(inGame, context, onPurchaseEnds: _ => purchaseFinishedAction(LastPurchaseResult));

    /// <summary>The same, for callers who need the server's answer itself.</summary>
    public void Purchase(InGameStaticModel inGame, string context, OnInGamePurchaseEnds onPurchaseEnds)
    {
        if (LastPurchaseResult == PURCHASE_RESULT.IN_PROCESS)
            return;

        InGame = inGame;
        LastPurchaseResult = PURCHASE_RESULT.IN_PROCESS;
        var order = pending.FirstOrDefault(each => each.ProductId == inGame.id) ?? PlaceOrder(inGame);
        var call = calls.Create<CallInGame>();
        call.InGame = inGame.id;
        call.TransactionId = order.Id;
        call.CallAsPayment(
            onPaid: () =>
            {
                pending.Remove(order);
                Report(inGame, context);
                Finish(PURCHASE_RESULT.SUCCESS);
            },
            onRefused: () =>
            {
                pending.Remove(order);
                Finish(PURCHASE_RESULT.ERROR);
            },
            onUnknown: () => Finish(PURCHASE_RESULT.ERROR));

        void Finish(PURCHASE_RESULT result)
        {
            LastPurchaseResult = result;
            onPurchaseEnds(call);
        }
    }

    InGameOrder PlaceOrder(InGameStaticModel inGame)
    {
        var order = new InGameOrder(Guid.NewGuid().ToString("N"), inGame.id);
        pending.AddRange(order);
        return order;
    }

    void Report(InGameStaticModel bought, string context)
    {
        analytics.SendEvent(new DesignEvent(bought.id, Categories: [context, "InGame"]));
        analytics.SendEvent(new ResourceEvent(ResourceEvent.EType.Substraction, context, bought.id, bought.amount, bought.resource));
        analytics.SendEvent(
            new ResourceEvent(ResourceEvent.EType.Addition, context, bought.id, bought.amount_result, bought.result_resource));
    }
}
