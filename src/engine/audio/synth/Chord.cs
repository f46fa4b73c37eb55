namespace Orvanta.Engine.Synthesis;

/// <summary>A chord symbol such as "Fmaj7" or "Bbm6": a root and the steps that players choose from.</summary>
readonly record struct Chord(int Root, int Third, int Fifth, int Seventh, int Ninth)
{
    internal static Chord Parse(string symbol)
    {
        var keyLength = symbol.Length > 1 && symbol[1] is '#' or 'b' ? 2 : 1;
        var root = Pitch.ParseKey(symbol[..Math.Min(keyLength, symbol.Length)]);
        return symbol[keyLength..] switch
        {
            "" or "6" => new(root, 4, 7, 9, 2),
            "maj7" => new(root, 4, 7, 11, 2),
            "7" => new(root, 4, 7, 10, 2),
            "7b9" => new(root, 4, 7, 10, 1),
            "7sus" => new(root, 5, 7, 10, 2),
            "m" or "m6" => new(root, 3, 7, 9, 2),
            "m7" => new(root, 3, 7, 10, 2),
            "m7b5" => new(root, 3, 6, 10, 2),
            "dim" => new(root, 3, 6, 9, 2),
            _ => throw new FormatException($"\"{symbol}\" is no chord"),
        };
    }

    /// <summary>The chord's step with this name, in the octave that begins at the lowest note.</summary>
    internal int Step(char name, int lowest)
    {
        var interval = name switch
        {
            '1' => 0,
            '3' => Third,
            '5' => Fifth,
            '7' => Seventh,
            '9' => Ninth,
            _ => throw new FormatException($"\"{name}\" is no step of a chord"),
        };
        return lowest + (Root + interval - lowest % 12 + 24) % 12;
    }
}
