namespace Orvanta.Engine.Synthesis;

/// <summary>Turns what is written into notes of their instrument.</summary>
sealed class Musician(Instrument instrument, string field)
{
    readonly int lowest = Pitch.Parse(instrument.From);

    int last;

    internal static Musician Find(IReadOnlyDictionary<string, Instrument> instruments, string name, string field) =>
        instruments.TryGetValue(name, out var instrument)
            ? new(instrument, $"{field}.{name}")
            : throw new RecipeException($"{field}.{name}", "no instrument has this name");

    /// <summary>
    /// Reads "C4", "C4+E4", "x" for the instrument's own pitch and, over chords, "1", "3", "5", "7" and "9" for their steps,
    /// several at once as "379", and ">" for the way that leads into the next chord.
    /// </summary>
    internal IEnumerable<Note> Play(string text, Chord? chord, Chord? nextChord, double start, double length)
    {
        (text, var strength) = Staff.ReadStrength(text);
        var pitches = RecipeException.Read(field, () => PitchesOf(text, chord, nextChord));
        last = pitches[0];
        return pitches.Select(pitch => new Note(start, length, pitch, strength, instrument));
    }

    int[] PitchesOf(string text, Chord? chord, Chord? nextChord) => text switch
    {
        "x" => [lowest],
        ">" when nextChord is { } next => [LeadInto(next.Step('1', lowest))],
        _ when chord is { } now && char.IsAsciiDigit(text[0]) => [.. text.Select(step => now.Step(step, lowest))],
        _ => [.. text.Split('+').Select(Pitch.Parse)],
    };

    int LeadInto(int target) => last <= target ? target - 1 : target + 1;
}
