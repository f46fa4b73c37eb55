using System.Numerics;

namespace Orvanta.Core;

public static class RandomExtensions
{
    public static T Pick<T>(this Random random, IReadOnlyList<T> items) => items[random.Next(items.Count)];

    /// <summary>A number between the range's X and its Y.</summary>
    public static float Within(this Random random, Vector2 range) => float.Lerp(range.X, range.Y, random.NextSingle());
}
