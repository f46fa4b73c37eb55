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

    /// <summary>Puts together what each level asks for. A level that isn't listed asks for nothing.</summary>
    public static Dictionary<int, PrerequisitesSetup> GetPrerequisitesByLevel(int[]? levels, string? prerequisites, string? values) =>
        levels is not null && GetRequisitesFormatted(prerequisites) is { } names && GetRequisitesValuesFormated(values) is { } numbers
            ? levels.Zip(names, numbers).ToDictionary(level => level.First, level => new PrerequisitesSetup(level.Second, level.Third))
            : [];

    static float ReadNumber(string text) =>
        float.TryParse(text, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out var number) ? number : 0;

    [GeneratedRegex(REQUISITES_REGEX)]
    private static partial Regex Groups();
}
