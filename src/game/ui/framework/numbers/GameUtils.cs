namespace Orvanta.Core;

public static class GameUtils
{
    /// <summary>The multiple nearest to a number. Halfway between two it is the higher one, if these are even.</summary>
    public static int GetNearestMultiple(int multiple, float number) => multiple * (int)((multiple / 2 + number) / multiple);
}
