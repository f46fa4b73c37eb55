namespace Orvanta.Kinetra.Look;

/// <summary>For parts that come in pairs: left and right, front and back.</summary>
static class Symmetry
{
    public static ReadOnlySpan<int> Sides => [-1, 1];

    /// <summary>Places <paramref name="count"/> things evenly over a span whose middle is 0.</summary>
    public static float Spread(int index, int count, float span) => count == 1 ? 0 : (index / (count - 1f) - .5f) * span;
}
