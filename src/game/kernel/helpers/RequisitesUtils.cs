using System.Globalization;
using System.Text.RegularExpressions;

namespace Orvanta.Core;

/// <summary>What one level asks for: statistics by name, and the least value of each.</summary>
public sealed record PrerequisitesSetup(string[] names, float[] values);

/// <summary>Reads requisites as designers write them, one group for each level: [a,b][c] or [[a,b],[c]].</summary>
public static partial class RequisitesUtils
{
    public const string REQUISITES_REGEX = @"(\[(?:\[??[^\[]*?\]))";

    public static string[][]? GetRequisitesFormatted(string? prerequisites) => string.IsNullOrEmpty(prerequisites)
        ? null
        : [.. Groups().Matches(prerequisites).Select(group => group.Value.Trim('[', ']').Split(','))];

    /// <summary>The same for numbers; what is none counts as 0.</summary>
    public static float[][]? GetRequisitesValuesFormated(string? values) => GetRequisitesFormatted(values)
        ?.Select(group => group.Select(ReadNumber).ToArray()).ToArray();

    static float ReadNumber(string text) =>
        float.TryParse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out var number) ? number : 0;

    [GeneratedRegex(REQUISITES_REGEX)]
    private static partial Regex Groups();
}
