namespace Orvanta.Core;

/// <summary>Shortens large amounts to at most three digits and a unit.</summary>
public static class ExtensionsUtil
{
    const double ShortestInUnits = 100_000_000;
    const double NextUnit = 999.99999999;

    static readonly string[] unitShortNames =
    [
        "M", "B", "T", "q", "Q", "s", "S", "o", "N", "d", "U", "D", "Td", "qd", "Qd", "sd", "Sd", "Od", "Nd", "V",
        "Uv", "Dv", "Tv", "qv", "Qv", "sv", "Sv", "Ov", "Nv", "Tg", "Ut", "Dt", "Tt", "qt", "Qt", "st", "St", "Ot", "Nt", "[X]",
    ];

    /// <summary>A whole number for a reader, and the letters of its unit; small amounts are written out and have none.</summary>
    public static string ToShortNeverDecimalsInUnit(double value, out string unit)
    {
        unit = "";
        if (value < ShortestInUnits)
            return value.ToString("N0", GameLanguage.Numbers);

        var reached = UNIT.MILLION;
        for (value /= 1_000_000; value >= NextUnit && reached < UNIT.A_LOT; value /= 1000)
            reached++;
        if (reached == UNIT.A_LOT)
            return reached.LongName;

        unit = unitShortNames[(int)reached];
        return ((float)value).ToString("N0", GameLanguage.Numbers);
    }
}
