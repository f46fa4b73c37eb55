using System.Globalization;

namespace Orvanta.Engine.Synthesis;

/// <summary>Names of notes, as musicians write them: "C4" is the middle of the piano, "Bb3" and "F#5" are black keys.</summary>
static class Pitch
{
    const string Keys = "C D EF G A B";

    /// <summary>The note's semitones, 69 for the A of the tuning fork.</summary>
    internal static int Parse(string name)
    {
        var digits = name.AsSpan().IndexOfAnyInRange('0', '9');
        if (digits < 1 || !int.TryParse(name.AsSpan(digits), NumberStyles.None, CultureInfo.InvariantCulture, out var octave))
            throw new FormatException($"\"{name}\" is no note");

        return 12 * (octave + 1) + ParseKey(name[..digits]);
    }

    /// <summary>Semitones above C of a name without an octave.</summary>
    internal static int ParseKey(string name)
    {
        var key = name.Length == 0 || name[0] == ' ' ? -1 : Keys.IndexOf(name[0]);
        return (key, name.Length > 1 ? name[1..] : "") switch
        {
            ( >= 0, "") => key,
            ( >= 0, "#") => key + 1,
            ( >= 0, "b") => key - 1,
            _ => throw new FormatException($"\"{name}\" is no note"),
        };
    }
}
