namespace Orvanta.Core;

public static class ArrayExtensions
{
    /// <summary>The entry for a level, clamped to the ends of the list; 0 for an empty list.</summary>
    public static T AtOrNearest<T>(this T[] perLevel, int level) where T : struct =>
        perLevel.Length == 0 ? default : perLevel[Math.Clamp(level, 0, perLevel.Length - 1)];
}
