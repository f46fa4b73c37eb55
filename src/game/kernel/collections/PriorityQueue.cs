namespace Orvanta.Core;

/// <summary>Hands out its elements in their order, the first one first. Equal ones come in any order.</summary>
/// <param name="compareFunction">Below zero when the first of the two comes out before the second.</param>
public sealed class PriorityQueue<T>(Func<T, T, int> compareFunction, int size) : IDisposable
{
    /// <summary>A binary heap with its root at index 1, so that the children of i are at 2i and 2i + 1.</summary>
    T?[] queue = new T?[Math.Max(1, size)];

    public int length { get; private set; }

    public bool IsEmpty() => length == 0;

    public PriorityQueue<T> Enqueue(T value)
    {
        if (length + 1 == queue.Length)
            Array.Resize(ref queue, queue.Length * 2);

        var place = ++length;
        for (; place > 1 && compareFunction(value, queue[place / 2]!) < 0; place /= 2)
            queue[place] = queue[place / 2];
        queue[place] = value;
        return this;
    }

    public PriorityQueue<T> EnqueueArray(T[] values)
    {
        foreach (var value in values)
            Enqueue(value);
        return this;
    }

    /// <summary>Removes and returns the first element, or the default value when empty.</summary>
    public T? Dequeue()
    {
        if (IsEmpty())
            return default;
        var first = queue[1];
        var last = queue[length]!;
        queue[length--] = default;
        if (length > 0)
            SinkFromTop(last);
        return first;
    }

    public T? Peek() => IsEmpty() ? default : queue[1];

    public PriorityQueue<T> Clone() => new(compareFunction, 1) { queue = [.. queue], length = length };

    /// <summary>The elements in their order; the queue keeps them.</summary>
    public T[] ToArray()
    {
        var rest = Clone();
        var sorted = new T[length];
        for (var i = 0; i < sorted.Length; i++)
            sorted[i] = rest.Dequeue()!;
        return sorted;
    }

    public override string ToString() => $"[{string.Join(',', ToArray())}]";

    public void Clear()
    {
        Array.Clear(queue);
        length = 0;
    }

    /// <summary>The queue can't be used any more.</summary>
    public void Dispose() => (queue, length) = ([], 0);

    void SinkFromTop(T value)
    {
        var place = 1;
        while (place * 2 <= length)
        {
            var child = place * 2;
            if (child < length && compareFunction(queue[child + 1]!, queue[child]!) < 0)
                child++;
            if (compareFunction(queue[child]!, value) >= 0)
                break;
            queue[place] = queue[child];
            place = child;
        }
        queue[place] = value;
    }
}
