using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Values that change evenly from pixel to pixel.</summary>
/// <param name="Start">Where the values are <paramref name="Value"/>.</param>
/// <param name="Across">Change from one column to the next.</param>
/// <param name="Down">Change from one row to the next.</param>
readonly record struct Slope(Vector2 Start, Vector4 Value, Vector4 Across, Vector4 Down)
{
    public Vector4 At(int column, int row) => Value + Across * (column - Start.X) + Down * (row - Start.Y);
}
