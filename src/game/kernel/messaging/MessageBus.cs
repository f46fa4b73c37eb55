namespace Orvanta.Messaging;

/// <summary>Keeps handlers by event type, in the order of subscription.</summary>
public sealed class MessageBus : IMessageBus
{
    readonly Dictionary<Type, List<Delegate>> handlers = [];

    public void Subscribe<T>(Action<T> handlerToAdd) where T : IMessageBusEvent
    {
        if (!handlers.TryGetValue(typeof(T), out var subscribed))
            handlers[typeof(T)] = subscribed = [];

        subscribed.Add(handlerToAdd);
    }

    public void UnSubscribe<T>(Action<T> handlerToRemove) where T : IMessageBusEvent
    {
        if (!handlers.TryGetValue(typeof(T), out var subscribed))
            return;

        var newest = subscribed.LastIndexOf(handlerToRemove);
        if (newest >= 0)
            subscribed.RemoveAt(newest);
        if (subscribed.Count == 0)
            handlers.Remove(typeof(T));
    }

    /// <summary>Calls the current subscribers. A handler that throws is unsubscribed; the others still get the event.</summary>
    public void Notify<T>(T data) where T : IMessageBusEvent
    {
        if (!handlers.TryGetValue(typeof(T), out var subscribed))
            return;

        foreach (var handler in subscribed.ToArray().Cast<Action<T>>())
        {
            try
            {
                handler(data);
            }
            catch (Exception)
            {
                UnSubscribe(handler);
            }
        }
    }

    public bool Contains<T>() where T : IMessageBusEvent => handlers.ContainsKey(typeof(T));

    /// <summary>The number of event types with subscribers.</summary>
    public int Count() => handlers.Count;

    public void Clear() => handlers.Clear();

    public void Dispose() => Clear();
}
