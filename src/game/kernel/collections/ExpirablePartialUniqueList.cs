/*
 * Keeps distinct elements in a list for their order and, in a dictionary with the element as key,
 * the time of its last update and whether it is complete. Insertion and removal change both, so
 * that they hold the same elements. Expiry is worked out on demand from the time provider; an
 * expired element stays until someone removes it. The methods for expiry and completeness throw
 * ItemNotFoundException for an element that isn't held.
 */
using System.Collections;
using orvanta.coreserver.controllers;

namespace Orvanta.Core;

/// <summary>A cache of data fetched from the server, which tracks for each element whether it is complete and when it expires.</summary>
/// <param name="expirationDuration">Seconds until an element expires.</param>
public sealed class ExpirablePartialUniqueList<T>(ITimeProvider timeProvider, int expirationDuration)
    : IList<T>, IExpirableCollection<T>, IPartialDataCollection<T> where T : notnull
{
    readonly List<T> list = [];
    readonly Dictionary<T, InfoNode> info = [];

    public int Count => list.Count;

    public bool IsReadOnly => false;

    /// <summary>What is put in the place of another counts as new.</summary>
    public T this[int index]
    {
        get => list[index];
        set
        {
            // Insert goes first, so that a duplicate throws while the old element is still in
            // place. It pushes that element to index + 1, where it is then removed.
            Insert(index, value);
            RemoveAt(index + 1);
        }
    }

    /// <summary>A new element counts as fetched now, and in part.</summary>
    public void Add(T item) => Insert(Count, item);

    public void Insert(int index, T item)
    {
        if (Contains(item))
            throw new DuplicateItemException($"Element {item} is already present in list.");
        // An index out of range throws here, before info gets an entry without an element in the
        // list.
        list.Insert(index, item);
        info[item] = new InfoNode { LastUpdateTime = timeProvider.Time };
    }

    public bool Remove(T item) => info.Remove(item) && list.Remove(item);

    public void RemoveAt(int index) => Remove(list[index]);

    public void Clear()
    {
        list.Clear();
        info.Clear();
    }

    public bool Contains(T item) => info.ContainsKey(item);

    public int IndexOf(T item) => list.IndexOf(item);

    public void CopyTo(T[] array, int arrayIndex) => list.CopyTo(array, arrayIndex);

    /// <summary>
    /// With a duration of 60, an update at 100 leaves 30 at time 130 and 0 at 160, when IsExpired
    /// turns true.
    /// </summary>
    public int CalculateTimeToExpire(T element) => expirationDuration + InfoOf(element).LastUpdateTime - timeProvider.Time;

    public bool IsExpired(T element) => CalculateTimeToExpire(element) < 1;

    public float LastUpdateTime(T element) => InfoOf(element).LastUpdateTime;

    public void SetAsUpdated(T element) => InfoOf(element).LastUpdateTime = timeProvider.Time;

    public bool IsComplete(T element) => InfoOf(element).IsComplete;

    public bool IsPartial(T element) => !IsComplete(element);

    public void SetAsPartial(T element) => InfoOf(element).IsComplete = false;

    public void SetAsComplete(T element) => InfoOf(element).IsComplete = true;

    public IEnumerator<T> GetEnumerator() => list.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    InfoNode InfoOf(T element) => info.TryGetValue(element, out var found)
        ? found
        : throw new ItemNotFoundException($"Element {element} is not present in collection.");

    sealed class InfoNode
    {
        public bool IsComplete;
        public int LastUpdateTime;
    }
}
