using Newtonsoft.Json;

namespace Orvanta.Engine.Synthesis;

/// <summary>A piece of music: sections over chords, played in the order of its form.</summary>
sealed record SongRecipe
{
    /// <summary>Beats a minute.</summary>
    [JsonRequired]
    public required float Tempo { get; init; }

    /// <summary>Beats in a bar.</summary>
    public int Beats { get; init; } = 4;

    /// <summary>Share of a beat that its first half takes: 0.5 is straight, 0.62 swings.</summary>
    public float Swing { get; init; } = 0.5f;

    /// <summary>Loudness of the whole piece, in decibels.</summary>
    public float Level { get; init; }

    /// <summary>The sections in the order in which they are played.</summary>
    [JsonRequired]
    public required string Form { get; init; }

    /// <summary>Lines of music and of chords that are used more than once; their name stands for them in the sections.</summary>
    public Dictionary<string, string> Lines { get; init; } = [];

    /// <summary>Accompaniments that sections share: a line for each instrument, repeated as long as the section lasts.</summary>
    public Dictionary<string, Dictionary<string, string>> Grooves { get; init; } = [];

    [JsonRequired]
    public required Dictionary<string, SongSection> Sections { get; init; }
}

/// <summary>A stretch of a song: its chords, the groove it borrows, and the lines that are its own.</summary>
sealed record SongSection
{
    [JsonRequired]
    public required string Chords { get; init; }

    public string? Groove { get; init; }

    /// <summary>A line for each instrument, by its name. It takes the place of the groove's.</summary>
    public Dictionary<string, string> Parts { get; init; } = [];
}
