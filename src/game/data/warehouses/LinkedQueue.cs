namespace Orvanta.Core;

/// <summary>First in, first out; but whoever waits may also leave from the middle.</summary>
public sealed class LinkedQueue<T>
{
    readonly LinkedList<T> elements = [];

    public int Count => elements.Count;

    public void Enqueue(T element) => elements.AddLast(element);

    public T Dequeue()
    {
        var first = Peek();
        elements.RemoveFirst();
        return first;
    }

    public T Peek() => elements.First is { } first ? first.Value : throw new InvalidOperationException("Nobody waits.");

    /// <summary>Takes its first occurrence out; false when there is none.</summary>
    public bool Remove(T element) => elements.Remove(element);

    public void Clear() => elements.Clear();
}
