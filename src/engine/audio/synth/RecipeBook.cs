using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Engine.Synthesis;

/// <summary>
/// Reads the folder of recipes: "instruments.json", the effects by name in the files of "effects", and a song in each file of
/// "songs". What cannot be played is logged and left out; the rest of the studio goes on sounding.
/// </summary>
sealed class RecipeBook
{
    static readonly JsonSerializer Serializer = JsonSerializer.Create(new() { MissingMemberHandling = MissingMemberHandling.Error });

    readonly string folder;
    readonly EngineLog log;
    readonly Dictionary<string, Instrument> instruments;

    internal RecipeBook(string folder, EngineLog log)
    {
        this.folder = folder;
        this.log = log;
        instruments = ReadEach<Instrument, (string, Instrument)>(Path.Combine(folder, "instruments.json"), Tune).ToDictionary();
    }

    internal IEnumerable<AudioClip> ReadEffects() => Files("effects").SelectMany(file => ReadEach<EffectRecipe, AudioClip>(
        file, (name, recipe) => new EffectClip(name, recipe, recipe.Write(instruments))));

    internal IEnumerable<AudioClip> ReadSongs() => Files("songs").SelectMany(file => Try(file, null, () =>
    {
        var song = new Arranger(Read<SongRecipe>(Parse(file)), instruments);
        return new SongClip(Path.GetFileNameWithoutExtension(file), (float)song.Length, song.Notes);
    }));

    static (string, Instrument) Tune(string name, Instrument instrument)
    {
        RecipeException.Read("from", () => Pitch.Parse(instrument.From));
        return (name, instrument);
    }

    IEnumerable<string> Files(string kind)
    {
        var place = Path.Combine(folder, kind);
        return Directory.Exists(place) ? Directory.EnumerateFiles(place, "*.json").Order(StringComparer.Ordinal) : [];
    }

    /// <summary>Reads a file that holds a recipe under each name.</summary>
    List<TResult> ReadEach<TRecipe, TResult>(string file, Func<string, TRecipe, TResult> make) =>
    [
        .. Try(file, null, () => Parse(file))
            .SelectMany(recipes => recipes.Properties())
            .SelectMany(recipe => Try(file, recipe.Name, () => make(recipe.Name, Read<TRecipe>(recipe.Value)))),
    ];

    static JObject Parse(string file) => JObject.Parse(File.ReadAllText(file));

    static T Read<T>(JToken recipe) =>
        recipe.ToObject<T>(Serializer) ?? throw new JsonSerializationException($"Nothing is written. Path '{recipe.Path}'.");

    /// <summary>The result, or nothing but a line in the log that leads the designer to the fault.</summary>
    TResult[] Try<TResult>(string file, string? name, Func<TResult> read)
    {
        try
        {
            return [read()];
        }
        catch (Exception error)
        {
            log.Error($"#Audio# {file}{(name is null ? "" : $", {name}")}: {error.Message}");
            return [];
        }
    }
}
