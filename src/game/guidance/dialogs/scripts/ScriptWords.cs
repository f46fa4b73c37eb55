using System.Globalization;
using System.Numerics;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>A line of a script, cut at every single space. What is missing or malformed throws a <see cref="FormatException"/>.</summary>
public readonly struct ScriptWords(string[] words)
{
    /// <summary>Seconds and factors are written with a decimal comma, whatever the player's language.</summary>
    static readonly NumberFormatInfo decimalComma = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "." };

    public static ScriptWords OfCommand(string line) => new(line.Replace("{", "").Replace("}", "").Split(' '));

    public static ScriptWords OfCharacter(string line) => new(line.Replace("[", "").Replace("]", "").Split(' '));

    /// <summary>All words after the first; at least one.</summary>
    public string[] Arguments => [Required(1), .. From(2)];

    public string[] From(int index) => words[index..];

    public string? Optional(int index) => words.ElementAtOrDefault(index);

    public string Required(int index) => Optional(index) ?? throw new FormatException($"Word {index} is missing.");

    /// <summary>0 for a word that is missing or no number.</summary>
    public float Decimal(int index) => ToDecimal(Optional(index));

    /// <summary>0 for a word that is no number.</summary>
    public float RequiredDecimal(int index) => ToDecimal(Required(index));

    /// <summary>Written as (1.5,0,2); zero when the word is missing.</summary>
    public Vector3 Vector(int index)
    {
        if (Optional(index) is not { } word)
            return Vector3.Zero;
        return word.Replace("(", "").Replace(")", "").Split(',') is [var x, var y, var z, ..]
            ? new Vector3(Coordinate(x), Coordinate(y), Coordinate(z))
            : throw new FormatException($"{word} is no vector.");

        static float Coordinate(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);
    }

    static float ToDecimal(string? word) => float.TryParse(word, NumberStyles.Float, decimalComma, out var number) ? number : 0;
}
