/*
 * Holds the design data in content/data to the game's own types: the name of each JSON file picks
 * the public field of KinetraGameStaticModel whose type the text is then deserialized into.
 */
using Newtonsoft.Json;
using Orvanta.Kinetra.Game;

namespace Orvanta.Game.Tests.Data.Models;

public class GameDataTests
{
    const string ReadByTheServer = "sceneId";

    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content", "data");

    public static TheoryData<string> Kinds =>
        [.. Directory.EnumerateFiles(Folder, "*.json").Select(path => Path.GetFileNameWithoutExtension(path))];

    /// <summary>A misspelt field would be left out in silence, and the game would reckon with 0.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void Every_field_that_designers_write_is_one_that_the_game_reads(string kind)
    {
        var map = typeof(KinetraGameStaticModel).GetField(kind)!.FieldType;
        // An error not marked as handled is thrown and fails the test, so a field unknown to the
        // model is let through only if it is called sceneId.
        var strict = new JsonSerializerSettings
        {
            MissingMemberHandling = MissingMemberHandling.Error,
            Error = (_, fault) => fault.ErrorContext.Handled = fault.ErrorContext.Member is ReadByTheServer,
        };

        Assert.NotNull(JsonConvert.DeserializeObject(File.ReadAllText(Path.Combine(Folder, kind + ".json")), map, strict));
    }
}
