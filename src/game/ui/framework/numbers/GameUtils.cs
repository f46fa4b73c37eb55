namespace Orvanta.Core;

public static class GameUtils
{
    /// <summary>The multiple that lies nearest to a number; halfway up for an even one.</summary>
    public static int GetNearestMultiple(int multiple, float number) => multiple * (int)((multiple / 2 + number) / multiple);
}
