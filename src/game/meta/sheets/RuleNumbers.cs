using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace orvanta;

/// <summary>Reads the number at the start of a text that a designer has typed, and ignores whatever follows it.</summary>
public static partial class RuleNumbers
{
    [GeneratedRegex(@"^(?:0[xX](?<hex>[0-9a-fA-F]+)|(?<signs>[ \t\r\n+-]*)(?<decimal>[0-9]+))")]
    private static partial Regex WholeNumber { get; }

    [GeneratedRegex(@"^\s*[+-]?(?:[0-9]+\.?[0-9]*|\.[0-9]+)(?:[eE][+-]?[0-9]+)?")]
    private static partial Regex DecimalNumber { get; }

    /// <summary>Decimal, or hexadecimal after "0x"; clamped to 32 bits. Null for a text that begins with no number.</summary>
    public static int? ReadInteger(string? text)
    {
        if (WholeNumber.Match(text ?? "") is not { Success: true, Groups: var parts })
            return null;

        var size = parts["hex"].Success
            ? BigInteger.Parse("0" + parts["hex"].Value, NumberStyles.HexNumber, CultureInfo.InvariantCulture)
            : BigInteger.Parse(parts["decimal"].Value, CultureInfo.InvariantCulture);
        return int.CreateSaturating(parts["signs"].Value.Contains('-') ? -size : size);
    }

    /// <summary>With a point, whatever the player's language. NaN for a text that begins with no number.</summary>
    public static double ReadDouble(string? text) =>
        DecimalNumber.Match(text ?? "") is { Success: true } number ? double.Parse(number.Value, CultureInfo.InvariantCulture) : double.NaN;
}
