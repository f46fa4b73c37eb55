namespace Orvanta.Engine.Synthesis;

/// <summary>Writes out a song for the orchestra, note by note and with the small liberties that players take.</summary>
sealed class Arranger
{
    /// <summary>Seconds in which the last notes ring out.</summary>
    const double Ending = 3;

    /// <summary>Seconds by which a player may be early or late, and the share by which a note may be stronger or softer.</summary>
    const float Looseness = 0.006f;
    const float Liveliness = 0.12f;

    readonly SongRecipe song;
    readonly IReadOnlyDictionary<string, Instrument> instruments;
    readonly List<Note> notes = [];
    readonly float volume;

    int bars;
    Noise chance = new(1);

    internal Arranger(SongRecipe song, IReadOnlyDictionary<string, Instrument> instruments)
    {
        if (song.Tempo <= 0 || song.Beats <= 0)
            throw new RecipeException("tempo", "a song needs a tempo and beats above 0");

        this.song = song;
        this.instruments = instruments;
        volume = MathF.Pow(10, song.Level / 20);
        foreach (var name in song.Form.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            Write(Find(song.Sections, name, "form"), $"sections.{name}");
    }

    internal Note[] Notes => [.. notes.OrderBy(note => note.Start)];

    /// <summary>Length of the song in seconds.</summary>
    internal double Length => TimeOf(bars) + Ending;

    void Write(SongSection section, string field)
    {
        var chords = ReadChords(section, $"{field}.chords", out var length);
        var groove = section.Groove is null ? [] : Find(song.Grooves, section.Groove, $"{field}.groove");
        foreach (var (instrument, line) in groove.Where(part => !section.Parts.ContainsKey(part.Key)))
            Write(instrument, line, $"grooves.{section.Groove}", chords, length);

        foreach (var (instrument, line) in section.Parts)
            Write(instrument, line, $"{field}.parts", chords, length);

        bars += length;
    }

    void Write(string instrument, string line, string field, ChordChart chords, int length)
    {
        var musician = Musician.Find(instruments, instrument, field);
        var cells = Staff.Read(song.Lines.GetValueOrDefault(line, line), out var lineLength);
        if (length % lineLength != 0)
            throw new RecipeException($"{field}.{instrument}", $"{lineLength} bars do not fit into the {length} of the section");

        for (var from = 0; from < length; from += lineLength)
        {
            foreach (var cell in cells)
            {
                var (chord, next) = chords.At(from + cell.Start);
                var start = TimeOf(bars + from + cell.Start);
                var end = TimeOf(bars + from + cell.Start + cell.Length);
                notes.AddRange(musician.Play(cell.Text, chord, next, start, end - start).Select(Loosen));
            }
        }
    }

    static T Find<T>(Dictionary<string, T> all, string name, string field) =>
        all.TryGetValue(name, out var found) ? found : throw new RecipeException(field, $"there is no \"{name}\"");

    ChordChart ReadChords(SongSection section, string field, out int length)
    {
        var cells = Staff.Read(song.Lines.GetValueOrDefault(section.Chords, section.Chords), out length);
        return cells.Count > 0
            ? new(RecipeException.Read(field, () => cells.ConvertAll(cell => (cell.Start, Chord.Parse(cell.Text)))))
            : throw new RecipeException(field, "a section needs a chord");
    }

    Note Loosen(Note note) => note with
    {
        Start = Math.Max(0, note.Start + Looseness * chance.Next()),
        Strength = volume * note.Strength * (1 + Liveliness * chance.Next()),
    };

    /// <summary>Seconds from the start of the song to a place in it; in a swinging song the second half of each beat is late.</summary>
    double TimeOf(double bar)
    {
        var beat = Math.Floor(bar * song.Beats + 0.001);
        var within = bar * song.Beats - beat;
        var swung = within < 0.5 ? within * 2 * song.Swing : song.Swing + (within - 0.5) * 2 * (1 - song.Swing);
        return (beat + swung) * 60 / song.Tempo;
    }
}

/// <summary>The chords of a section, each from its place in bars on.</summary>
readonly record struct ChordChart(List<(double Start, Chord Chord)> Chords)
{
    /// <summary>The chord at a place, and the one that follows it; after the last the section begins again.</summary>
    internal (Chord Now, Chord Next) At(double bar)
    {
        var index = Math.Max(0, Chords.FindLastIndex(chord => chord.Start <= bar + 0.001));
        return (Chords[index].Chord, Chords[(index + 1) % Chords.Count].Chord);
    }
}
