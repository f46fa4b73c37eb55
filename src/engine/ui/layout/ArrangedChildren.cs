using System.Buffers;

namespace Orvanta.Engine;

/// <summary>The children that a layout places, in a pooled array: every tick of a countdown lays out its canvas anew.</summary>
public readonly ref struct ArrangedChildren
{
    readonly UIObject[] rented;

    internal ArrangedChildren(UIObject parent)
    {
        rented = ArrayPool<UIObject>.Shared.Rent(parent.Children.Count);
        var count = 0;
        for (var i = 0; i < parent.Children.Count; i++)
            if (parent.Children[i] is UIObject { IsActive: true } child && child.Get<LayoutElement>() is not { IsIgnored: true })
                rented[count++] = child;
        All = rented.AsSpan(0, count);
    }

    public ReadOnlySpan<UIObject> All { get; }

    /// <summary>Copies them into an array that may be kept, and disposes this.</summary>
    public UIObject[] Release()
    {
        var copy = All.ToArray();
        Dispose();
        return copy;
    }

    public void Dispose() => ArrayPool<UIObject>.Shared.Return(rented, clearArray: true);
}
