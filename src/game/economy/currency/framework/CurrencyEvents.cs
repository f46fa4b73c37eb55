/*
 * Carries currency movements from a controller to the message bus. CurrencyEventToMessageBus is
 * the controller's listener: it fills one of its two stored events with the figures of the
 * movement and posts it. The event's class tells subscribers whether currency came in or went out.
 */
using Orvanta.Messaging;

namespace Orvanta.Currency;

/// <summary>A movement of a currency, as the message bus tells it.</summary>
public abstract class CurrencyEvent(double deltaAmount, double totalAmount, string currencyType, string tag) : IMessageBusEvent
{
    public double DeltaAmount { get; private set; } = deltaAmount;

    public double TotalAmount { get; private set; } = totalAmount;

    public string CurrencyType { get; private set; } = currencyType;

    /// <summary>What the movement was for.</summary>
    public string Tag { get; private set; } = tag;

    /// <summary>
    /// Overwrites all four values together, so nothing of the previous movement remains in a reused
    /// event.
    /// </summary>
    public void Set(double delta, double total, string currencyType, string tag) =>
        (DeltaAmount, TotalAmount, CurrencyType, Tag) = (delta, total, currencyType, tag);
}

/// <summary>
/// The constructor leaves the tag empty; Set supplies it before the event is posted.
/// </summary>
public sealed class CurrencyAddEvent(double deltaAmount, double totalAmount, string currencyType)
    : CurrencyEvent(deltaAmount, totalAmount, currencyType, "");

public sealed class CurrencySpendEvent(double deltaAmount, double totalAmount, string currencyType)
    : CurrencyEvent(deltaAmount, totalAmount, currencyType, "");

public sealed class CurrencySpendErrorEvent(double deltaAmount, double totalAmount, string currencyType)
    : CurrencyEvent(deltaAmount, totalAmount, currencyType, "");

/// <summary>Posts every movement on the message bus. The events are used again and again: read them, don't keep them.</summary>
public sealed class CurrencyEventToMessageBus(IMessageBus? messageBus = null) : ICurrencyEventListener
{
    /// <summary>
    /// One object per direction serves all movements, which saves an allocation each time. A
    /// subscriber that needs the figures later has to copy them.
    /// </summary>
    readonly CurrencyAddEvent added = new(0, 0, "");
    readonly CurrencySpendEvent spent = new(0, 0, "");

    public void OnAmountAdded(double delta, double total, string currencyType, string tag)
    {
        added.Set(delta, total, currencyType, tag);
        // Without a bus the movement goes unannounced, but the controller carries on.
        messageBus?.Notify(added);
    }

    public void OnAmountSpent(double delta, double total, string currencyType, string tag)
    {
        spent.Set(delta, total, currencyType, tag);
        messageBus?.Notify(spent);
    }
}
