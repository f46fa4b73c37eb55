namespace orvanta;

public static class TestUtil
{
    /// <summary>Whole seconds since 1970, truncated toward zero. The date's time zone is ignored.</summary>
    public static long UnixTimestampFromDateTime(DateTime date) => (date.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;
}
