/*
 * Checks the item operations of ItemSystem: moving, throwing away, improving and crafting. An
 * operation changes the local inventories, sends a command to the server and compares the reply
 * with the result. Play runs one operation and returns its code, studio.Web decides how the server
 * answers, and heard collects callbacks and sync errors in the order they arrive. The constructor
 * sets up the state that AtFirst describes, and Owned renders the current state in the same form.
 */
using CsCheck;
using orvanta;
using Orvanta.Core;
using Orvanta.Core.Events;

namespace Orvanta.Game.Tests.Meta;

public sealed class ItemSystemTests : IDisposable
{
    /// <summary>
    /// Each part reads slot:id×quantity, for the bag, then for what is worn, then the gold. It must
    /// match what the constructor sets up, since AssertRefused compares with it. The dust shows
    /// that a stack of 0 can still occupy a slot.
    /// </summary>
    const string AtFirst = "0:ore×5 1:log×2 2:dust×0 | 0:sword×1 | 10 gold";

    /// <summary>
    /// The clock stands at 1000, which is why the expected commands carry that time.
    /// </summary>
    readonly TestStudio studio = MetaStudio.At(1000);
    readonly List<string> heard = [];
    readonly Inventory bag;
    readonly Inventory worn;

    public ItemSystemTests()
    {
        bag = studio.GiveInventory(
            "bag", studio.GiveItem("ore", "ORE", 5), studio.GiveItem("log", "LOG", 2), studio.GiveItem("dust", "DUST", 0));
        worn = studio.GiveInventory("worn", studio.GiveItem("sword", "SWORD"));
        (Recipe.crafting_materials, Recipe.crafting_amount) = (["ORE", "LOG"], [3, 2]);
        (Recipe.crafting_currency, Recipe.crafting_cost) = ("gold", 10);
        // Exactly the crafting cost, so raising the cost by 1 makes the recipe unaffordable.
        studio.User.resources["gold"] = new(10);
        studio.Bus.Subscribe<SyncErrorEvent>(error => heard.Add($"sync error {error.ErrorCode}"));
        studio.Web.Accept();
    }

    ItemSystem Items => studio.Get<ItemSystem>();

    /// <summary>
    /// The shared record of the kind, so a test that changes it changes the recipe for crafting and
    /// improving alike.
    /// </summary>
    ItemStaticModel Recipe => studio.Kind("SWORD");

    string Owned => $"{bag.Describe()} | {worn.Describe()} | {studio.User.resources["gold"].Value} gold";

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// A filled target slot gives its item in return, an empty one just receives. Between
    /// inventories the command is Move and names the target; within one it is Swap, even if the
    /// target slot is empty or is the source itself.
    /// </summary>
    [Theory]
    [InlineData("worn", 0, "0:sword×1 1:log×2 2:dust×0 | 0:ore×5", "Move", " targetInventoryId=worn")]
    [InlineData("worn", 3, "1:log×2 2:dust×0 | 0:sword×1 3:ore×5", "Move", " targetInventoryId=worn")]
    [InlineData("bag", 1, "0:log×2 1:ore×5 2:dust×0 | 0:sword×1", "Swap", "")]
    [InlineData("bag", 3, "1:log×2 2:dust×0 3:ore×5 | 0:sword×1", "Swap", "")]
    [InlineData("bag", 0, "0:ore×5 1:log×2 2:dust×0 | 0:sword×1", "Swap", "")]
    public void Two_slots_exchange_their_contents(string target, int slot, string owned, string command, string targetParameter)
    {
        Assert.Equal(ErrorCodes.ItemsNone, Play(() => Items.MoveOrSwap("bag", 0, target, slot)));

        Assert.StartsWith(owned, Owned);
        Assert.Equal(
            $"InventoryService/{command} dynamicInventoryId=bag sourceSlotId=0{targetParameter} targetSlotId={slot} time=1000",
            studio.LastCommand);
        Assert.Empty(heard);
    }

    /// <summary>
    /// Taking 2 of 5 leaves the stack, taking all 5 frees the slot and deletes the item's record.
    /// For the dust, 0 is the whole stack, so it goes as well.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "ore", "0:ore×3 1:log×2 2:dust×0")]
    [InlineData(0, 5, "ore", "1:log×2 2:dust×0")]
    [InlineData(2, 0, "dust", "0:ore×5 1:log×2")]
    public void A_stack_is_thrown_away_in_part_or_whole(int slot, int quantity, string id, string left)
    {
        Assert.Equal(ErrorCodes.ItemsNone, Play(() => Items.Remove("bag", slot, quantity)));

        Assert.Equal((left, bag.Contains(id)), (bag.Describe(), studio.Get<IGameDynamicModel>().GetItem(id) != null));
        Assert.Equal(
            $"InventoryService/Remove dynamicInventoryId=bag dynamicItemId={id} quantity={quantity} time=1000", studio.LastCommand);
        Assert.Empty(heard);
    }

    [Fact]
    public void A_request_that_cannot_be_carried_out_changes_and_sends_nothing()
    {
        // The refusals can share one test because each must leave the state as it was at first.
        // Slot 3 of the bag is empty, the dust has nothing to move, and 6 is more than the 5 ore.
        AssertRefused(ErrorCodes.InventoryInvalidInstanceId, () => Items.Move("bag", 0, "chest", 0));
        AssertRefused(ErrorCodes.InventoryInvalidInstanceId, () => Items.Remove("chest", 0, 1));
        AssertRefused(ErrorCodes.InventoryInvalidSlot, () => Items.Swap("bag", 3, 0));
        AssertRefused(ErrorCodes.InventoryInvalidSlot, () => Items.Remove("bag", 3, 1));
        AssertRefused(ErrorCodes.ItemsNoQuantity, () => Items.Move("bag", 2, "worn", 1));
        AssertRefused(ErrorCodes.ItemsNoQuantity, () => Items.Remove("bag", 0, 6));
        AssertRefused(ErrorCodes.ItemsNoQuantity, () => Items.Remove("bag", 0, -1));
        AssertRefused(ErrorCodes.ItemsInvalidInstanceId, () => Items.ImproveItem("axe", bag, Hear));
        AssertRefused(ErrorCodes.ItemsInvalidInstanceId, () => Items.CraftItem("AXE", bag, Hear, 1));
        Recipe.crafting_cost++;
        AssertRefused(ErrorCodes.ItemsCraftingNotEnoughResources, () => Items.CraftItem("SWORD", bag, Hear, 1));
    }

    /// <summary>
    /// Materials are checked in their listed order, with the amounts 3 and 2. The 5 ore suffice, so
    /// the missing GEM is reported; 2 logs fall short of 3, so the GEM after them is never reached.
    /// </summary>
    [Theory]
    [InlineData(new string[0], ErrorCodes.ItemsInvalidOperation)]
    [InlineData(new[] { "NONE" }, ErrorCodes.ItemsInvalidOperation)]
    [InlineData(new[] { "ORE", "GEM" }, ErrorCodes.ItemsSourceItemNotFound)]
    [InlineData(new[] { "LOG", "GEM" }, ErrorCodes.ItemsCraftingInsufficientItems)]
    public void The_first_material_that_is_lacking_refuses_a_recipe(string[] materials, int code)
    {
        Recipe.crafting_materials = materials;

        AssertRefused(code, () => Items.ImproveItem("sword", bag, Hear));
        AssertRefused(code, () => Items.CraftItem("SWORD", bag, Hear, 1));
    }

    [Fact]
    public void A_material_that_is_listed_twice_is_needed_twice()
    {
        (Recipe.crafting_materials, Recipe.crafting_amount) = (["ORE", "ORE"], [3, 3]);
        AssertRefused(ErrorCodes.ItemsCraftingInsufficientItems, () => Items.ImproveItem("sword", bag, Hear));
        AssertRefused(ErrorCodes.ItemsCraftingInsufficientItems, () => Items.CraftItem("SWORD", bag, Hear, 1));

        // 3 + 2 uses up the 5 ore exactly.
        Recipe.crafting_amount = [3, 2];
        Play(() => Items.ImproveItem("sword", bag, Hear));

        Assert.StartsWith("0:ore×0 ", Owned);
    }

    [Fact]
    public void Improving_costs_materials_and_leaves_empty_stacks_in_place()
    {
        Play(() => Items.ImproveItem("sword", bag, Hear));

        Assert.Equal("0:ore×2 1:log×0 2:dust×0 | 0:sword×1 | 10 gold", Owned);
        Assert.Equal("ItemService/ImproveItem Id=sword Time=1000", studio.LastCommand);
        Assert.Equal(["done"], heard);
        // The amounts that should remain, keyed by item id. The check wants the level reached and
        // an amount for each material, so it fails for level 3 as well as for a missing log.
        var left = new Dictionary<string, int> { ["ore"] = 2, ["log"] = 0 };
        Assert.True(Items.ValidateImproveItem("sword", newLevel: 2, left, bag));
        Assert.False(Items.ValidateImproveItem("sword", newLevel: 3, left, bag));
        left.Remove("log");
        Assert.False(Items.ValidateImproveItem("sword", newLevel: 2, left, bag));
    }

    [Fact]
    public void Crafting_makes_one_item_in_the_first_free_slot()
    {
        // Using up both logs frees slot 1, where the sword goes; improving would have left the
        // empty stack there. The quantity 3 is only sent to the server, while the local item
        // counts 1.
        Play(() => Items.CraftItem("SWORD", bag, Hear, quantity: 3));

        var made = bag.GetitemByTemplate("SWORD")!;
        Assert.Equal($"0:ore×2 1:{made.Id}×1 2:dust×0 | 0:sword×1 | 0 gold", Owned);
        Assert.Same(made.Data, studio.Get<IGameDynamicModel>().GetItem(made.Id));
        Assert.Equal($"Item/Craft Time=1000 craft_inventory=bag dynamic_id={made.Id} item=SWORD quantity=3", studio.LastCommand);
        Assert.Equal(["done"], heard);
    }

    [Fact]
    public void Crafting_more_of_a_stack_leaves_its_size_to_the_server()
    {
        // With a sword already in the bag, crafting finds a stack to add to and takes no new slot.
        // The local count stays 1 until the server says otherwise.
        Items.Move("worn", 0, "bag", 3);
        Recipe.crafting_amount = [1, 1];

        Play(() => Items.CraftItem("SWORD", bag, Hear, quantity: 1));

        Assert.Equal("0:ore×4 1:log×1 2:dust×0 3:sword×1 |  | 0 gold", Owned);
        // What the server should report after one ORE, one LOG and all the gold were spent.
        // Changing the gold or the log count must each make the check fail.
        var left = new Dictionary<string, int> { ["ore"] = 4, ["log"] = 1 };
        Assert.True(Items.ValidateCraftItem("SWORD", left, bag, newResourceAmount: 0, slotPosition: 3));
        Assert.False(Items.ValidateCraftItem("SWORD", left, bag, newResourceAmount: 1, slotPosition: 3));
        left["log"] = 2;
        Assert.False(Items.ValidateCraftItem("SWORD", left, bag, newResourceAmount: 0, slotPosition: 3));
        Assert.Equal("#ItemSystem#  item quantity not match -> LOG", studio.Log[^1]);
    }

    [Fact]
    public void An_item_that_is_crafted_further_comes_from_where_it_lay_to_its_materials()
    {
        // This overload takes an existing item: the sword leaves the worn inventory and takes slot
        // 1 of the bag, freed by the logs.
        Play(() => Items.CraftItem(worn.GetItems()[0], bag, Hear, quantity: 1));

        Assert.Equal("0:ore×2 1:sword×1 2:dust×0 |  | 0 gold", Owned);
    }

    [Fact]
    public void A_refusal_of_the_server_is_a_sync_error()
    {
        // Lower amounts, so that the materials last for improving and crafting alike and both
        // requests reach the server.
        Recipe.crafting_amount = [1, 1];
        studio.Refuse(310);

        Play(() => Items.ImproveItem("sword", bag, Hear));
        Play(() => Items.CraftItem("SWORD", bag, Hear, 1));
        Play(() => Items.Swap("bag", 0, 1));

        // Improving calls back before the sync error, crafting after it, and swapping has no
        // callback.
        Assert.Equal(["failed", "sync error 310", "sync error 310", "failed", "sync error 310"], heard);
    }

    /// <summary>
    /// The same reply answers both commands. After the first the ore counts 4 and lies in slot 0,
    /// after the second the sword lies in slot 1 of worn; a reply that says otherwise raises a
    /// single error, which carries its errorCode.
    /// </summary>
    [Theory]
    [InlineData("""{"items":{"ore":{"quantity":4}}}""", false)]
    [InlineData("""{"items":{"ore":{"quantity":3}}}""", true)]
    [InlineData("""{"inventories":{"bag":{"slots":[{"position":1,"itemId":"ore"}]}}}""", true)]
    [InlineData("""{"inventories":{"worn":{"slots":[{"position":0,"itemId":"sword"}]}}}""", true)]
    public void A_reply_that_contradicts_the_change_is_a_sync_error(string dynamicData, bool contradicts)
    {
        studio.Web.Reply($$"""{"result":1,"errorCode":500,"dynamicData":{{dynamicData}}}""");

        Play(() => Items.Remove("bag", 0, 1));
        Play(() => Items.Swap("worn", 0, 1));

        Assert.Equal(contradicts ? ["sync error 500"] : [], heard);
    }

    [Fact]
    public void However_items_are_moved_each_lies_in_exactly_one_slot()
    {
        var place = Gen.Select(Gen.OneOf("bag", "worn"), Gen.Int[0, 3]);
        // The samples share one studio and build on each other's moves, so they have to run on one
        // thread; CsCheck would otherwise run them in parallel.
        Gen.Select(place, place).Sample((from, to) =>
        {
            // The code is ignored because some draws are rightly refused, such as those from an
            // empty slot; the items must be complete either way.
            Play(() => Items.MoveOrSwap(from.Item1, from.Item2, to.Item1, to.Item2));

            Assert.Equal(["dust", "log", "ore", "sword"], bag.GetItems().Concat(worn.GetItems()).Select(item => item.Id).Order());
            Assert.Empty(heard);
        }, threads: 1);
    }

    void Hear(bool isDone) => heard.Add(isDone ? "done" : "failed");

    int Play(Func<int> operation)
    {
        // The operation hands back its code through the closure. By the time studio.Play returns,
        // the reply has been handled, so tests can read heard at once.
        var code = 0;
        studio.Play(() => code = operation());
        return code;
    }

    /// <summary>
    /// Holds only while the test has changed nothing, as it compares with the first state. A
    /// refusal is told by the code alone: nothing is sent and the callback stays silent.
    /// </summary>
    void AssertRefused(int code, Func<int> operation)
    {
        Assert.Equal(code, Play(operation));
        Assert.Equal((AtFirst, 4), (Owned, studio.Get<IGameDynamicModel>().GetItemCount()));
        Assert.Empty(studio.Web.Asked);
        Assert.Empty(heard);
    }
}
