namespace Orvanta.Messaging;

/// <summary>An event on the message bus.</summary>
public interface IMessageBusEvent;

/// <summary>Publishes events synchronously, on the caller's thread.</summary>
/// <remarks>The key is exactly the event type that the caller names: subscribers of a base type don't get derived events.</remarks>
public interface IMessageBus : IDisposable
{
    void Subscribe<T>(Action<T> handlerToAdd) where T : IMessageBusEvent;

    /// <summary>Handlers are equal when object and method are, so a fresh delegate removes an earlier one.</summary>
    void UnSubscribe<T>(Action<T> handlerToRemove) where T : IMessageBusEvent;

    void Notify<T>(T data) where T : IMessageBusEvent;
}

/// <summary>Publishes to the global bus first, then to the scene's.</summary>
public interface IMessageBusGlobalSubscriber : IMessageBus
{
    void SubscribeToGlobalBus<T>(Action<T> handlerToAdd) where T : IMessageBusEvent;

    void UnSubscribeFromGlobalBus<T>(Action<T> handlerToRemove) where T : IMessageBusEvent;
}
