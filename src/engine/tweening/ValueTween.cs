/*
 * Reads its start value on the first move and keeps it through rewinds, so every round of a loop
 * sets out from the same value.
 */
namespace Orvanta.Engine;

/// <summary>One value on its way to another.</summary>
sealed class ValueTween<T>(Func<T> get, Action<T> set, T end, double duration, Ease ease) : Tween
{
    readonly Func<T, T, float, T> blend = Blend.Of<T>();

    T start = default!;
    bool hasBegun;

    public override double Duration => duration;

    internal override void MoveTo(double moment)
    {
        if (!hasBegun)
            (start, hasBegun) = (get(), true);

        // From duration on the progress is exactly 1, which also avoids dividing by a zero
        // duration.
        IsActive = moment < duration;
        set(blend(start, end, ease.At(IsActive ? (float)(moment / duration) : 1)));
    }

    internal override void Rewind()
    {
        base.Rewind();
        if (hasBegun)
            set(start);
    }
}
