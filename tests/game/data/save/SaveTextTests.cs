/*
 * Checks the text of a save on its way to the disk and back: locked by AESDataEncoder, packed by
 * ZipWrapper and turned into a GamePersistentModel by the serializer. Each of the three is tested
 * alone, without a studio or files. The serializer tests hold the format still for saves of older
 * and newer games, and draw the line between a null that a record allows and one that makes the
 * save unreadable.
 */
using System.Text;
using Orvanta.Core;
using Orvanta.Currency;
using Orvanta.Frameworks.Clans;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Data.Save;

public class SaveTextTests
{
    readonly GameSaveSerializerService<GamePersistentModel> serializer =
        new(new JsonSystem(new ClanMemberJsonCreationConverter(() => new ClanMember())), new EngineLog());

    /// <summary>
    /// The padding always adds at least one byte: 3 bytes fill one block of 16, while a text of
    /// exactly 16 needs a second block and takes 32. The empty text becomes one block of padding.
    /// </summary>
    [Theory]
    [InlineData("abc", 16)]
    [InlineData("sixteen letters!", 32)]
    [InlineData("", 16)]
    public void A_locked_save_can_be_opened_with_its_password_alone(string text, int size)
    {
        var locked = new AESDataEncoder("password").EncodeData(text);

        Assert.Equal(size, locked.Length);
        // A new encoder with the same password gives the same bytes, so nothing besides the
        // password has to be stored for opening the save.
        Assert.Equal(locked, new AESDataEncoder("password").EncodeData(text));
        Assert.Equal(text, new AESDataEncoder("password").DecodeData(locked));
        Assert.NotEqual(Encoding.UTF8.GetBytes(text), locked);
    }

    /// <summary>About one in 256 of these ends in what looks like a valid padding.</summary>
    [Fact]
    public void A_plain_save_is_never_taken_for_a_locked_one()
    {
        var encoder = new AESDataEncoder("password");

        for (var time = 0; time < 2000; time++)
        {
            // The six-digit timestamp keeps each text at 32 bytes, a multiple of the block size,
            // so the length cannot give it away. Of 2000 texts about 8 get past the padding, and
            // the decoder has to refuse these too.
            var plain = Encoding.UTF8.GetBytes($$"""{"version":1,"timestamp":{{100_000 + time}}}""");
            Assert.ThrowsAny<Exception>(() => encoder.DecodeData(plain));
        }
    }

    [Theory]
    [InlineData("")]
    [InlineData("Señor Fellini")]
    public void A_packed_text_comes_back_and_a_plain_one_stays(string text)
    {
        Assert.Equal(text, ZipWrapper.DecompressToString(ZipWrapper.CompressString(text)));
        // A text that was never packed is handed back as it is, so callers need not know which
        // kind they have.
        Assert.Equal("""{"a":1}""", ZipWrapper.DecompressToString("""{"a":1}"""));
    }

    [Fact]
    public void What_a_newer_game_has_saved_survives_an_older_one()
    {
        // The model has no place for "drones", yet its content must come back letter for letter:
        // $type is not resolved to a class, and the date stays a text and is not rewritten as a
        // time.
        const string newer = """{"timestamp":7,"version":1,"drones":{"$type":"Orvanta.Drone, Orvanta","height":1.5,"seen":["2026-01-01"]}}""";

        var text = serializer.Serialize(serializer.Deserialize(newer)!);

        Assert.Contains("""
            "drones":{"$type":"Orvanta.Drone, Orvanta","height":1.5,"seen":["2026-01-01"]}
            """, text);
    }

    /// <summary>Enumerations are saved by number: a new member comes last.</summary>
    [Fact]
    public void What_an_older_game_has_saved_keeps_its_meaning()
    {
        const string older = """{"films":[{"state":3,"genre":7,"mainThematic":22,"filmResources":[{"type":4}]}]}""";

        var film = serializer.Deserialize(older)!.films[0];

        Assert.Equal((eFilmState.RELEASE_READY, eGenreStat.HORROR), (film.state, film.genre));
        Assert.Equal((eThematicType.HOSPITAL, eFilmResourceType.FX), (film.mainThematic, film.filmResources[0].type));
    }

    [Fact]
    public void Currencies_and_cities_come_back_as_what_they_were()
    {
        var saved = new GamePersistentModel
        {
            cities = { [2] = new(500) },
            currencies = { ["Money"] = new CurrencySaveModel { amount = 12.5 }, ["IdeaPoints"] = new IdeaPointsSaveModel { amount = 3 } },
        };

        var text = serializer.Serialize(saved);
        var read = serializer.Deserialize(text)!;

        Assert.Contains("\"cities\":{\"2\":{", text);
        // The class and assembly names are part of the saved text. Renaming or moving
        // IdeaPointsSaveModel would break the way back from existing saves.
        Assert.Contains("\"Orvanta.Kinetra.Modules.Currency.IdeaPointsSaveModel, Orvanta.Kinetra.Currency.Runtime\"", text);
        Assert.Equal(500, read.cities[2].currency.amount);
        var ideas = Assert.IsType<IdeaPointsSaveModel>(read.currencies["IdeaPoints"]);
        Assert.Equal((12.5, 3), (read.currencies["Money"].amount, ideas.amount));
        // Values that were not set come back with the defaults of a new model.
        Assert.Equal((1200, 1, 0), (read.gameTime, read.currentCityLevel, read.version));
    }

    /// <summary>
    /// The 3 is the mark of the last block (1) plus the type for fixed codes (1, shifted by one bit
    /// to 2). The seven zero bits that end the block run over into the second byte.
    /// </summary>
    [Fact]
    public void The_empty_text_packs_to_an_empty_deflate_stream() =>
        Assert.Equal([3, 0], Convert.FromBase64String(ZipWrapper.CompressString("")));

    /// <summary>
    /// One null or one number that is not finite, however deep, makes the whole save unreadable.
    /// The serializer answers with null instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("""{"currencies":null}""")]
    [InlineData("""{"currencies":{"Money":null}}""")]
    [InlineData("""{"currencies":{"Money":{"amount":"NaN"}}}""")]
    [InlineData("""{"cities":null}""")]
    [InlineData("""{"cities":{"1":null}}""")]
    [InlineData("""{"cities":{"1":{"zones":null}}}""")]
    [InlineData("""{"cities":{"1":{"zones":{"A":null}}}}""")]
    [InlineData("""{"cities":{"1":{"zones":{"A":{"buildJob":{"timeElapsed":"Infinity"}}}}}}""")]
    [InlineData("""{"statistics":{"intValues":null}}""")]
    [InlineData("""{"statistics":{"floatValues":{"A":"NaN"}}}""")]
    [InlineData("""{"films":[null]}""")]
    [InlineData("""{"tutorial":null}""")]
    public void A_save_that_parses_but_cannot_be_played_is_unreadable(string text) => Assert.Null(serializer.Deserialize(text));

    /// <summary>
    /// A zone may lack its buildJob although the zone itself may not be null, so the rule belongs
    /// to each field and not to a level of the save.
    /// </summary>
    [Theory]
    [InlineData("""{"cities":{"1":{"zones":{"A":{"buildJob":null}}}},"drones":null}""")]
    [InlineData("""{"thematic":{"thematics":null},"genres":{"genres":null},"trends":{"trends":null}}""")]
    [InlineData("""{"draft":{"drafts":null}}""")]
    [InlineData("""{"contactList":{"Contacts":null}}""")]
    public void Null_is_read_where_a_record_allows_it(string text) => Assert.NotNull(serializer.Deserialize(text));

    [Fact]
    public void What_could_not_be_read_back_is_never_written() =>
        Assert.Empty(serializer.Serialize(new GamePersistentModel { currencies = { ["Money"] = new() { amount = double.NaN } } }));
}
