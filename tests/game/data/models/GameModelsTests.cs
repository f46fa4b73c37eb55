/*
 * Feeds JSON to the dynamic model of a TestStudio, as news from the server would come, and looks
 * up and changes definitions in its static model. The studio and the model are made anew for each
 * test, so records, log lines and analytics events start from nothing. Receive reads onto the one
 * model that the test already holds, which is why a second call shows what is kept and what is
 * replaced.
 */
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.InApp;
using R3;

namespace Orvanta.Game.Tests.Data.Models;

public sealed class GameModelsTests : IDisposable
{
    readonly TestStudio studio = new();
    readonly IGameDynamicModel state;

    public GameModelsTests() => state = studio.Get<IGameDynamicModel>();

    public void Dispose() => studio.Dispose();

    void Receive(string dynamicData) => studio.Get<IJsonSystem>().PopulateObject(dynamicData, state);

    [Fact]
    public void News_of_a_known_record_are_read_onto_it()
    {
        Receive("""{"characters":{"a":{"id":"a","templateId":"star","level":2,"inventories":["x"]}},"sales":{"old":{}},"inbox":{"message_count":1}}""");
        var character = state.GetCharacter("a")!;
        var levels = new List<int>();
        using var watching = character.WatchedLevel.Subscribe(levels.Add);

        // Character "a" keeps its object and the templateId that is not mentioned, but its
        // inventories are replaced, not added to. The sale "old" is gone because it is missing
        // here, and the empty inbox brings message_count back to 0.
        Receive("""{"characters":{"a":{"level":3,"inventories":["y"]},"b":{}},"sales":{"new":{}},"inbox":{}}""");

        Assert.Same(character, state.GetCharacter("a"));
        Assert.Equal(("a", "star", "y"), (character.id, character.templateId, Assert.Single(character.inventories)));
        // Subscribing gives the present level 2 at once, then the 3 that was read onto the same
        // object.
        Assert.Equal([2, 3], levels);
        Assert.Equal(["a", "b"], state.Characters);
        Assert.Equal(["new"], state.Sales);
        Assert.Equal(0, state.GetInbox()!.message_count);
    }

    [Fact]
    public void The_main_character_stands_from_the_start_under_its_own_id()
    {
        var main = state.GetMainCharacter();
        Receive("""{"main_player":{"level":4},"inventories":{"bag":{"templateId":"t","slots":[{"position":2,"itemId":"hat"}]}}}""");

        Assert.Same(main, state.GetMainCharacter());
        Assert.Equal(4, main!.level);
        // The main character is reached by GetMainCharacter alone and is not listed among the
        // Characters.
        Assert.Empty(state.Characters);
        Assert.Equal("hat", state.GetInventoryByTemplateId("t")!.GetSlotByPosition(2).itemId);
        Assert.Equal(-1, state.GetProgressLevel("chapter"));

        state.Clear();
        Assert.Null(state.GetMainCharacter());
    }

    [Fact]
    public void What_the_design_data_lack_is_reported_at_each_look()
    {
        var data = studio.Get<IGameStaticModel>();

        Assert.Equal("", data.GetCrc("x"));
        Assert.Null(data.GetConfiguration());
        Assert.Null(data.GetItem(null!));

        Assert.Equal(
            [
                "Missing static of type Crc with id x", "Missing static of type Configuration with id config",
                "Missing static of type Item with id ",
            ],
            studio.Analytics.Events.OfType<ErrorEvent>().Where(each => each.Name == "MISSING_STATIC").Select(each => each.Message));
        // Each look that finds nothing leaves one log line besides its event.
        Assert.Equal(3, studio.Log.Count);
    }

    [Fact]
    public void Definitions_and_records_can_be_changed_and_written_down()
    {
        var data = studio.Get<IGameStaticModel>();
        data.SetInApp("studio", new KinetraInAppStaticModel { sku = "a" });
        // This one is not a KinetraInAppStaticModel, so "other" is stored as null. A key that
        // holds null is not reported as missing, which the empty log at the end confirms.
        data.SetInApp("other", new InAppStaticModel { sku = "b" });
        data.SetCrc("x", "1");
        state.SetProgress("chapter", new ProgressDynamicModel { id = "chapter", currentLevel = 2 });

        Assert.Equal(("a", null, "1"), (data.GetInApp("studio")!.sku, data.GetInApp("other"), data.GetCrc("x")));
        Assert.StartsWith("""{"studio":{"managers":[]""", data.GetSerializedInAppData());
        Assert.EndsWith(""","other":null}""", data.GetSerializedInAppData());
        Assert.Equal("""{"chapter":{"id":"chapter","currentLevel":2}}""", state.GetSerializedProgressData());
        // The character count is 1 although no character record has been received.
        Assert.Equal((1, 1, 0), (state.GetProgressCount(), state.GetCharacterCount(), state.GetSalesCount()));
        Assert.Empty(studio.Log);
    }
}
