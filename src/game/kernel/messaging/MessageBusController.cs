/*
 * Sends ordinary subscriptions to the injected local bus and global ones to a private bus created
 * here. Events published through this class reach both, while those published directly on the
 * local bus miss the global handlers.
 */
namespace Orvanta.Messaging;

/// <summary>Joins the scene's bus with the global one, to which only the kernel subscribes.</summary>
public sealed class MessageBusController(MessageBus localBus) : IMessageBusGlobalSubscriber
{
    readonly MessageBus globalBus = new();

    public void Subscribe<T>(Action<T> handlerToAdd) where T : IMessageBusEvent => localBus.Subscribe(handlerToAdd);

    public void UnSubscribe<T>(Action<T> handlerToRemove) where T : IMessageBusEvent => localBus.UnSubscribe(handlerToRemove);

    public void SubscribeToGlobalBus<T>(Action<T> handlerToAdd) where T : IMessageBusEvent => globalBus.Subscribe(handlerToAdd);

    public void UnSubscribeFromGlobalBus<T>(Action<T> handlerToRemove) where T : IMessageBusEvent => globalBus.UnSubscribe(handlerToRemove);

    public void Notify<T>(T data) where T : IMessageBusEvent
    {
        globalBus.Notify(data);
        localBus.Notify(data);
    }

    /// <summary>
    /// Disposing a MessageBus only empties it, so the local bus takes new subscriptions afterwards
    /// and global ones stay.
    /// </summary>
    internal void ClearLocalBus() => localBus.Dispose();

    public void Dispose()
    {
        globalBus.Dispose();
        localBus.Dispose();
    }
}
