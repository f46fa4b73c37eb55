using Newtonsoft.Json;

namespace Orvanta.Engine.Synthesis;

/// <summary>A short sound, written as a bar of music for the studio's instruments.</summary>
sealed record EffectRecipe
{
    /// <summary>Length of the clip in seconds. The sound fades out at its end.</summary>
    [JsonRequired]
    public required float Length { get; init; }

    /// <summary>How loud the finished clip is, in decibels below full scale.</summary>
    public float Level { get; init; } = -20;

    /// <summary>Seconds that a bar lasts.</summary>
    public float Bar { get; init; } = 1;

    /// <summary>How many slightly different ones take turns, so that what is heard often doesn't wear out.</summary>
    public int Takes { get; init; } = 1;

    /// <summary>Whether the end of the clip joins its start.</summary>
    public bool Loop { get; init; }

    /// <summary>A line of music for each instrument, by its name.</summary>
    [JsonRequired]
    public required Dictionary<string, string> Parts { get; init; }

    internal Note[] Write(IReadOnlyDictionary<string, Instrument> instruments)
    {
        if (Length <= 0)
            throw new RecipeException("length", "a sound needs a length above 0");

        if (Takes < 1 || Takes > EffectClip.MostTakes)
            throw new RecipeException("takes", $"a sound has 1 to {EffectClip.MostTakes} takes");

        List<Note> notes = [];
        foreach (var (name, line) in Parts)
        {
            var musician = Musician.Find(instruments, name, "parts");
            foreach (var cell in Staff.Read(line, out _))
                notes.AddRange(musician.Play(cell.Text, null, null, cell.Start * Bar, cell.Length * Bar));
        }

        return [.. notes.OrderBy(note => note.Start)];
    }
}
