/*
 * Gives the audio library broken or missing recipes and checks that it reports each fault once,
 * says where it is and carries on without the broken part. Read fills a temporary folder with one
 * instrument, one effects file and one song, loads it and gathers the log in messages; a test
 * passes in just the text it wants broken. Each test has its own folder, which Dispose deletes.
 */
namespace Orvanta.Engine.Tests.Audio;

public sealed class RecipeFaultTests : IDisposable
{
    const string Song = """{ "tempo": 120, "form": "A", "sections": { "A": { "chords": "C | F", "parts": { "bell": "C4" } } } }""";

    readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;
    readonly List<string> messages = [];

    public void Dispose() => Directory.Delete(folder, recursive: true);

    AudioLibrary Read(string effects = "{}", string song = Song)
    {
        Write("instruments.json", """{ "bell": { "layers": [{ "wave": "sine" }] } }""");
        Write("effects/ui.json", effects);
        Write("songs/tune.json", song);
        var log = new EngineLog();
        // Listening starts before the library is made, because its constructor already reads the
        // files and reports their faults.
        log.Written += entry => messages.Add(entry.Message);
        return new(folder, log);
    }

    void Write(string file, string text)
    {
        var path = Path.Combine(folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    [Theory]
    [InlineData("""{ "length": 1, "parts": { "bell": "H4" } }""", "ding: parts.bell", "\"H\" is no note")]
    [InlineData("""{ "length": 1, "parts": { "bell": "!" } }""", "ding: parts.bell", "\"!\" is no note")]
    [InlineData("""{ "length": 1, "parts": { "gong": "C4" } }""", "ding: parts.gong", "no instrument")]
    [InlineData("""{ "length": 0, "parts": { "bell": "C4" } }""", "ding: length", "above 0")]
    [InlineData("""{ "length": 1, "takes": 4, "parts": { "bell": "C4" } }""", "ding: takes", "1 to 3")]
    [InlineData("""{ "length": 1, "lvel": 3, "parts": {} }""", "ding", "lvel")]
    [InlineData("""{ "length": 1 }""", "ding", "parts")]
    [InlineData("null", "ding", "Nothing is written")]
    [InlineData("""{ "length": 1, "parts": { "bell": null } }""", "ding", "")]
    public void A_broken_effect_is_named_and_the_others_still_play(string recipe, string field, string problem)
    {
        // With two dollar signs only the doubled braces are filled in, and single ones stay JSON.
        // The recipe of dong is sound, so it must be the one effect left.
        var library = Read($$"""{ "ding": {{recipe}}, "dong": { "length": 1, "parts": { "bell": "C4" } } }""");
        var message = Assert.Single(messages);
        Assert.All(["ui.json", field, problem], part => Assert.Contains(part, message, StringComparison.OrdinalIgnoreCase));
        Assert.Equal("dong", Assert.Single(library.Effects).Name);
    }

    [Theory]
    [InlineData("\"A\"", "\"A B\"", "form")]
    [InlineData("C | F", "C | Q", "sections.A.chords")]
    [InlineData("C | F", ".", "sections.A.chords")]
    [InlineData("\"C4\"", "\"C4 | C4 | C4\"", "sections.A.parts.bell")]
    [InlineData("\"parts\"", "\"groove\": \"swing\", \"parts\"", "sections.A.groove")]
    [InlineData("120", "0", "tempo")]
    [InlineData("{ \"tempo\"", "\"tempo\"", "tune.json")]
    public void A_broken_song_is_named(string good, string bad, string field)
    {
        // Replace changes every match: the first row turns both the form and the section's key
        // into "A B", so the form no longer finds its sections. The last row drops the opening
        // brace, which leaves no valid JSON, so only the file is named.
        Assert.Empty(Read(song: Song.Replace(good, bad, StringComparison.Ordinal)).Songs);
        var message = Assert.Single(messages);
        Assert.Contains("tune.json", message, StringComparison.Ordinal);
        Assert.Contains(field, message, StringComparison.Ordinal);
    }

    [Fact]
    public void A_missing_clip_is_silent_and_told_once()
    {
        var library = Read();
        Assert.Equal(0, library.Get("boo").Length);
        // Asking again must not add a second message, or Assert.Single fails.
        library.Get("boo");
        Assert.Contains("\"boo\"", Assert.Single(messages), StringComparison.Ordinal);
    }

    [Fact]
    public void A_missing_folder_leaves_the_studio_silent()
    {
        var log = new EngineLog();
        log.Written += entry => messages.Add(entry.Message);
        // The folder "away" is never created, and the constructor has to report that rather than
        // throw.
        var library = new AudioLibrary(Path.Combine(folder, "away"), log);
        Assert.Empty(library.Effects);
        Assert.Contains("instruments.json", Assert.Single(messages), StringComparison.Ordinal);
    }
}
