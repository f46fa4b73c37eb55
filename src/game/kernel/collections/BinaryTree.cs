/*
 * Stores elements in a binary search tree, smaller ones to the left and larger ones to the right.
 * FindPlace and PlaceOfMin return references to the field that holds a node, either root or a
 * parent's left or right. Insert and RemoveAt change the tree by assigning to that field, with no
 * parent pointers and no special case for the root. NodeCount changes together with the links.
 */
namespace Orvanta.Core;

/// <summary>Keeps its elements sorted, each of them once. It isn't balanced: give it its elements in no particular order.</summary>
public sealed class BinaryTree<T> where T : IComparable<T>
{
    BinaryNode? root;

    public int NodeCount { get; private set; }

    public bool IsEmpty => root is null;

    public int Count() => NodeCount;

    public void Insert(T data)
    {
        ref var place = ref FindPlace(data);
        if (place is not null)
            throw new DuplicateItemException("Duplicated item " + data);
        place = new BinaryNode(data);
        NodeCount++;
    }

    public void Remove(T data)
    {
        ref var place = ref FindPlace(data);
        if (place is null)
            throw new ItemNotFoundException("Not found" + data);
        RemoveAt(ref place);
    }

    /// <summary>The element that compares equal, or the default value.</summary>
    public T? Find(T data) => ElementAt(FindPlace(data));

    public T? FindMin() => ElementAt(PlaceOfMin(ref root));

    public T? FindMax()
    {
        var node = root;
        while (node?.right is not null)
            node = node.right;
        return ElementAt(node);
    }

    public void RemoveMin()
    {
        if (root is not null)
            RemoveAt(ref PlaceOfMin(ref root));
    }

    public void Clear()
    {
        root = null;
        NodeCount = 0;
    }

    static T? ElementAt(BinaryNode? node) => node is null ? default : node.data;

    /// <summary>Where an element is, or where it would be.</summary>
    ref BinaryNode? FindPlace(T data)
    {
        ref var place = ref root;
        // Rebinding the ref moves on to another field without writing to the tree. The loop ends
        // at an equal element or at the empty field where it would belong.
        while (place is not null && data.CompareTo(place.data) is var order and not 0)
            place = ref order < 0 ? ref place.left : ref place.right;
        return ref place;
    }

    static ref BinaryNode? PlaceOfMin(ref BinaryNode? from)
    {
        ref var place = ref from;
        while (place?.left is not null)
            place = ref place.left;
        return ref place;
    }

    void RemoveAt(ref BinaryNode? place)
    {
        if (place is { left: not null, right: not null })
        {
            // With 5 above 3 and 8, and 8 above 6, removing 5 copies 6 into its node and empties
            // the left field of 8. The successor has no left child, so its right one can take its
            // place.
            ref var successor = ref PlaceOfMin(ref place.right);
            place.data = successor!.data;
            successor = successor.right;
        }
        else
        {
            place = place!.left ?? place.right;
        }
        NodeCount--;
    }

    sealed class BinaryNode(T data)
    {
        public BinaryNode? left;
        public BinaryNode? right;
        public T data = data;
    }
}
