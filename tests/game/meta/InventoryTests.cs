/*
 * Checks items, inventories and characters that TestStudio creates. A kind is the shared record of
 * a template, while Data is the record of one item; the tests change these records and then look
 * at what the objects made of them. The studio also provides the warehouse, the dynamic model and
 * the log, which show the effects outside the object under test.
 */
using Orvanta.Core;
using Orvanta.RPG.Stats;

namespace Orvanta.Game.Tests.Meta;

public sealed class InventoryTests : IDisposable
{
    readonly TestStudio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void An_item_takes_its_modifiers_from_its_own_record()
    {
        var kind = studio.Kind("HELMET");
        (kind.stats_modified, kind.stats_modified_values, kind.crafting_materials) = (["HP"], ["9"], ["ORE"]);
        var helmet = studio.GiveItem("helmet", "HELMET");
        Assert.Empty(helmet.Modifiers);

        (helmet.Data.stats_modified, helmet.Data.stats_modified_values) = (["", "none", "max_hp"], ["1", "2", "3"]);
        // Modifiers follow Data only after a Refresh. The blank and "none" entries are skipped
        // with their values, and "max_hp" matches whatever its case.
        helmet.Refresh();
        // The write must not reach the kind, whose list would be shared by other helmets.
        helmet.CraftingMaterials[0] = "GOLD";

        var modifier = Assert.Single(helmet.Modifiers);
        Assert.Equal((StatType.MAX_HP, 3, EStatValueType.Equipped), (modifier.type, modifier.value, modifier.valueType));
        Assert.Equal((ItemType.ITEM, "ORE"), (helmet.Type, kind.crafting_materials[0]));
    }

    [Fact]
    public void A_slot_takes_its_category_and_only_one_kind()
    {
        studio.Kind("SWORD").categories = ["WEAPON", "ONE_HAND"];
        var bag = studio.GiveInventory("bag");
        // The sword fits only slot 1: slot 0 wants HEAD, and 2 and 3 end up holding other kinds.
        // Slot 3 lies beyond the listed groups and still takes the gem. The log is refused because
        // no place is left for it.
        bag.Init(new InventoryStaticModel { size = [2, 4], slot_groups = ["HEAD", "WEAPON", "ALL"] }, bag.Data);
        var sword = studio.GiveItem("sword", "SWORD");

        Assert.False(bag.AddItemAtSlot(0, sword));
        Assert.All([sword, studio.GiveItem("ore", "ORE"), studio.GiveItem("gem", "GEM")], item => Assert.True(bag.AddItem(item)));
        Assert.False(bag.AddItem(studio.GiveItem("log", "LOG")));

        Assert.Equal((2, "1:sword×1 2:ore×1 3:gem×1"), (bag.Size, bag.Describe()));
        Assert.Equal([1], Enumerable.Range(-1, 7).Where(position => bag.IsValidSlot(position, sword)));
    }

    [Fact]
    public void Items_of_one_kind_join_the_first_stack_that_is_not_used_up()
    {
        var (empty, ore) = (studio.GiveItem("empty", "ORE", 0), studio.GiveItem("ore", "ORE", 3));
        var bag = studio.GiveInventory("bag", empty, ore);

        Assert.True(bag.AddItem(studio.GiveItem("more", "ORE", 4)));
        Assert.True(bag.AddItem(studio.GiveItem("crumb", "ORE", 0)));
        Assert.False(bag.AddItem(ore));

        // The ore ends at 8: 3 + 4, plus 1 for the crumb although its quantity is 0. The used-up
        // stack in slot 0 is passed over, and an item that was merged has no slot of its own.
        Assert.Equal(("0:empty×0 1:ore×8", 1, -1), (bag.Describe(), bag.GetSlotPostion(empty), bag.GetSlotPostion("more")));
        ore.Quantity = 0;
        Assert.Same(ore, bag.GetitemByTemplate("ORE"));
    }

    [Fact]
    public void Removing_a_slot_destroys_its_item_and_removing_an_item_only_frees_the_slot()
    {
        var gem = studio.GiveItem("gem", "GEM");
        var bag = studio.GiveInventory("bag", studio.GiveItem("ore", "ORE"), gem);

        bag.RemoveSlot(0);
        // Slot 3 is empty, so this must do nothing.
        bag.RemoveSlot(3);
        bag.Remove(gem);

        Assert.Empty(bag.GetItems());
        Assert.Equal([gem], studio.Get<IWarehouse<Item>>());
        Assert.Equal(["gem"], studio.Get<IGameDynamicModel>().Items);
    }

    [Theory]
    [InlineData(0, 100)]
    [InlineData(3, 200)]
    [InlineData(5, 300)]
    [InlineData(9, 500)]
    [InlineData(99, 500)]
    public void A_character_has_the_hit_points_of_its_level(int level, float expected)
    {
        // Level 99 exceeds max_level and gets the same as level 9. HP starts out full, equal to
        // MAX_HP.
        var hero = studio.NewCharacter(new() { level = level }, new() { max_level = 10 });

        Assert.Equal((expected, expected), (hero.GetStatValue(StatType.MAX_HP), hero.GetStatValue(StatType.HP)));
    }

    /// <summary>
    /// 10.5 becomes 11, but .1f is slightly more than 0.1, so 100 times it lies just above 10 and a
    /// bare ceiling would give 11.
    /// </summary>
    [Theory]
    [InlineData(10, 11, .5f, 11)]
    [InlineData(0, 100, .1f, 10)]
    public void Hit_points_are_rounded_up_but_not_for_rounding_noise(int low, int high, float share, float expected) =>
        Assert.Equal(expected, studio.NewCharacter(new(), new()).CalculateStatValue([low, high], [share]));

    [Fact]
    public void A_character_wears_what_lies_in_the_inventories_that_affect_it()
    {
        var (helmet, spare) = (GiveArmor("helmet", "*0.5"), GiveArmor("spare", "7"));
        // Has to be set before the character is made, because it puts on the items of such
        // inventories at creation.
        studio.GiveInventory("worn", helmet).Template.affect_owner = true;
        var bag = studio.GiveInventory("bag", spare);

        var hero = studio.NewCharacter(new() { id = "ada", inventories = ["worn", "bag", "lost"] }, new() { id = "HERO" });
        hero.EquipItem(spare);
        // "*0.5" adds half of the base 100 and "7" adds 7, giving 157. HP stays at 100, as a
        // higher maximum doesn't heal. The unknown inventory "lost" is passed over.
        Assert.Equal((157, 100), (hero.MAX_HP.GetCurrentValue(), hero.HP.GetCurrentValue()));
        // Starts afresh from the inventories that affect the owner, which drops the spare; taking
        // it off afterwards is therefore only logged.
        hero.EquipAllItems();
        hero.UnEquipitem(spare);

        Assert.Equal((150, bag, "ada[HERO]"), (hero.MAX_HP.GetCurrentValue(), hero.GetInventoryByTemplate("bag"), hero.ToString()));
        Assert.Equal(["#Item# trying to delete unequiped item"], studio.Log);
    }

    Item GiveArmor(string id, string modifier)
    {
        var armor = studio.GiveItem(id, id);
        (armor.Data.stats_modified, armor.Data.stats_modified_values) = (["MAX_HP"], [modifier]);
        armor.Refresh();
        return armor;
    }
}
