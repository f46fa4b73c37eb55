using Newtonsoft.Json;

namespace Orvanta.Engine.Synthesis;

/// <summary>A piece of music: sections over chords, played in the order of its form.</summary>
sealed record SongRecipe
{
    /// <summary>Time in which the last notes ring out.</summary>
    const double Ending = 3;

    /// <summary>Beats a minute.</summary>
    [JsonRequired]
    public required float Tempo { get; init; }

    public int Beats { get; init; } = 4;

    /// <summary>Share of a beat that its first half takes: 0.5 is straight, 0.62 swings.</summary>
    public float Swing { get; init; } = 0.5f;

    /// <summary>Loudness of the whole piece, in decibels.</summary>
    public float Level { get; init; }

    /// <summary>The sections in the order in which they are played.</summary>
    [JsonRequired]
    public required string Form { get; init; }

    /// <summary>Short accompaniments that sections share: a line for each instrument, repeated as long as the section lasts.</summary>
    public Dictionary<string, Dictionary<string, string>> Grooves { get; init; } = [];

    [JsonRequired]
    public required Dictionary<string, SongSection> Sections { get; init; }

    internal double Length => StartOf(Order().Sum(section => section.Bars)) + Ending;

    internal Note[] Write(IReadOnlyDictionary<string, Instrument> instruments)
    {
        List<Note> notes = [];
        var firstBar = 0;
        foreach (var (name, section, bars) in Order())
        {
            notes.AddRange(WriteSection(name, section, bars, firstBar, instruments));
            firstBar += bars;
        }

        return [.. notes.OrderBy(note => note.Start)];
    }

    IEnumerable<(string Name, SongSection Section, int Bars)> Order()
    {
        foreach (var name in Form.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var section = Sections.GetValueOrDefault(name) ?? throw new RecipeException("form", $"there is no section \"{name}\"");
            Staff.Read(section.Chords, out var bars);
            yield return (name, section, bars);
        }
    }

    IEnumerable<Note> WriteSection(
        string name, SongSection section, int bars, int firstBar, IReadOnlyDictionary<string, Instrument> instruments)
    {
        var field = $"sections.{name}";
        var chords = ReadChords(section, field);
        foreach (var (lines, place) in Accompaniment(section, field).Append((section.Parts, $"{field}.parts")))
        {
            foreach (var (instrument, line) in lines)
            {
                var player = Player.Find(instruments, instrument, place);
                var cells = Staff.Read(line, out var lineBars);
                if (bars % lineBars != 0)
                    throw new RecipeException($"{place}.{instrument}", $"{lineBars} bars do not fit into the {bars} of the section");

                for (var from = 0; from < bars; from += lineBars)
                {
                    foreach (var cell in cells)
                    {
                        var at = from + cell.Start;
                        var chord = chords.FindLastIndex(chord => chord.Start <= at + 0.001);
                        var start = StartOf(firstBar + at);
                        var length = StartOf(firstBar + at + cell.Length) - start;
                        var next = chords[(chord + 1) % chords.Count].Chord;
                        foreach (var note in player.Play(cell, chords[chord].Chord, next, start, length))
                            yield return note;
                    }
                }
            }
        }
    }

    IEnumerable<(Dictionary<string, string> Lines, string Field)> Accompaniment(SongSection section, string field)
    {
        if (section.Groove is null)
            yield break;

        var groove = Grooves.GetValueOrDefault(section.Groove)
            ?? throw new RecipeException($"{field}.groove", $"there is no groove \"{section.Groove}\"");
        yield return (groove, $"grooves.{section.Groove}");
    }

    static List<(double Start, Chord Chord)> ReadChords(SongSection section, string field)
    {
        try
        {
            return [.. Staff.Read(section.Chords, out _).Select(cell => (cell.Start, Chord.Parse(cell.Text)))];
        }
        catch (FormatException error)
        {
            throw new RecipeException($"{field}.chords", error.Message);
        }
    }

    /// <summary>Seconds from the start of the piece to a place in it; the second half of each beat comes late when it swings.</summary>
    double StartOf(double bar)
    {
        var beat = Math.Floor(bar * Beats + 0.001);
        var within = bar * Beats - beat;
        var swung = within < 0.5 ? within * 2 * Swing : Swing + (within - 0.5) * 2 * (1 - Swing);
        return (beat + swung) * 60 / Tempo;
    }
}

/// <summary>A stretch of a song: its chords, the accompaniment it borrows and what is played over it.</summary>
sealed record SongSection
{
    [JsonRequired]
    public required string Chords { get; init; }

    public string? Groove { get; init; }

    public Dictionary<string, string> Parts { get; init; } = [];
}
