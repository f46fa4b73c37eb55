namespace Orvanta.Core;

public static class ArrayExtensions
{
    /// <summary>What a list per level says of a level. Beyond either end the nearest entry counts; an empty list says 0.</summary>
    public static T AtOrNearest<T>(this T[] perLevel, int level) where T : struct =>
        perLevel.Length == 0 ? default : perLevel[Math.Clamp(level, 0, perLevel.Length - 1)];
}
