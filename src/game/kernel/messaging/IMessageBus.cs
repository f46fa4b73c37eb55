namespace Orvanta.Messaging;

/// <summary>Something that happened in the studio and that others may want to hear of.</summary>
public interface IMessageBusEvent;

/// <summary>Tells whoever cares that something happened, at once and on the caller's thread.</summary>
/// <remarks>The key is the event type that the caller names, exactly: a base type hears nothing of its heirs.</remarks>
public interface IMessageBus : IDisposable
{
    void Subscribe<T>(Action<T> handlerToAdd) where T : IMessageBusEvent;

    /// <summary>Handlers are equal when object and method are, so a fresh delegate removes an earlier one.</summary>
    void UnSubscribe<T>(Action<T> handlerToRemove) where T : IMessageBusEvent;

    void Notify<T>(T data) where T : IMessageBusEvent;
}

/// <summary>The bus as seen by those who speak to the whole program: what they post is heard globally first, then in the scene.</summary>
public interface IMessageBusGlobalSubscriber : IMessageBus
{
    void SubscribeToGlobalBus<T>(Action<T> handlerToAdd) where T : IMessageBusEvent;

    void UnSubscribeFromGlobalBus<T>(Action<T> handlerToRemove) where T : IMessageBusEvent;
}
