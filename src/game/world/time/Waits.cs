namespace Orvanta.Times;

/// <summary>
/// What begins and ends by the server's clock. When that is set back, a wait seems to begin in the future: it begins anew then, so that it
/// never takes longer than its whole time.
/// </summary>
public static class Waits
{
    public static int Start(ref int start, int now) => start = Math.Min(start, now);

    public static int End(ref int end, int now, int duration) => end = Math.Min(end, now + duration);
}
