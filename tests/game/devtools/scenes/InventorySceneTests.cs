/*
 * Drags items between the slots of the inventory scene and checks that widgets, inventory and
 * server calls agree. Shown is the core: it returns the item id of each slot and, on the way,
 * asserts that each widget holds the inventory's own item and lies in the middle of its slot. A
 * test typically takes Shown before and after a Drag and compares Sent, the calls to the inventory
 * service. Places are indexes into Slots, with negative numbers for targets that are no slot.
 */
using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Game.Tests.DevTools;

public sealed class InventorySceneTests() : PlayedScene("inventory")
{
    /// <summary>
    /// Indexes 0 to 11 are the base inventory, so the first equipment slot is 12. They hold only as
    /// long as FindAll returns the base slots first.
    /// </summary>
    const int Sword = 0, Helmet = 1, Potions = 2, MorePotions = 3, Nails = 4, Empty = 9;
    const int WeaponSlot = 12, HeadSlot = 13;
    const int Bin = -1, Nowhere = -2;

    /// <summary>The twelve of the base inventory, then those of the equipment.</summary>
    List<InventorySlotWidget> Slots => Engine.Scenes.FindAll<InventorySlotWidget>();

    IEnumerable<string> Sent => Studio.Server.Received.Where(path => path.StartsWith("InventoryService/"));

    [Theory]
    [InlineData(Sword, Empty, "Swap")]
    [InlineData(Sword, WeaponSlot, "Move")]
    [InlineData(Potions, MorePotions, "Swap")]
    public void A_drop_on_a_slot_that_takes_the_item_exchanges_the_two(int from, int to, string command)
    {
        // The expected picture is the one before the drag with two entries exchanged, so a change
        // in any other slot fails as well.
        var expected = Shown();
        (expected[from], expected[to]) = (expected[to], expected[from]);

        Drag(from, to);

        Assert.Equal(expected, Shown());
        Assert.Equal(["InventoryService/" + command], Sent);
    }

    [Theory]
    [InlineData(Sword, Sword)]
    [InlineData(Sword, Helmet)]
    [InlineData(Sword, HeadSlot)]
    [InlineData(Sword, Nowhere)]
    public void Any_other_drop_puts_the_item_back(int from, int to)
    {
        var before = Shown();

        Drag(from, to);

        Assert.Equal(before, Shown());
        Assert.Empty(Sent);
    }

    [Fact]
    public void The_bin_takes_the_whole_stack_unless_the_removal_is_refused()
    {
        Drag(Nails, Bin);
        Assert.Null(Shown()[Nails]);
        Assert.Null(Studio.Game.Get<IGameDynamicModel>().GetItem("nails-1"));

        // Without its registration the inventory can no longer be changed, so this removal fails.
        // The potion must return to its slot, and Sent still holds only the call made for the
        // nails.
        Studio.Game.Get<IWarehouse<Inventory>>().Unregister("base");
        Drag(Potions, Bin);
        Assert.Equal("potion-1", Shown()[Potions]);
        Assert.Equal(["InventoryService/Remove"], Sent);
    }

    [Fact]
    public void A_dragged_item_stays_under_the_point_by_which_it_was_taken()
    {
        // The item is taken 20 pixels right of and 15 off its centre. Moving the pointer by (300,
        // 200) has to move the centre by just as much; an item that jumped to the pointer would be
        // off by the grip, 25 pixels.
        var item = (UIObject)Slots[Sword].itemWidget!.Object;
        var (grip, way) = (new Vector2(20, -15), new Vector2(300, 200));
        var start = Engine.PixelOf(item);

        Engine.Input.PointerDown(start + grip);
        Engine.Input.PointerMove(start + grip + way);
        Player.Wait(.1f);

        Assert.Equal(0, Vector2.Distance(start + way, Engine.PixelOf(item)), tolerance: .1f);
    }

    [Fact]
    public void A_quick_click_tells_about_an_item_until_the_next_press()
    {
        ClickAt(PixelOf(Sword));
        Player.Wait(.5f);

        var info = Engine.Scenes.Find<ItemInfoWidget>()!;
        Assert.Equal(
            ["sword-1", "ITEM", "WEAPON, ONE_HAND, EQUIPPABLE", "SWORD_DESC"],
            info.Object.GetAllInChildren<Label>().Select(label => label.Text));
        Assert.Empty(Player.SaveWideAndTall("scene-inventory"));

        // A press in the corner, away from the item, is enough to close the info; no release is
        // needed.
        Engine.Input.PointerDown(Vector2.One);
        Player.Wait(.1f);
        Assert.False(info.Object.IsActive);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(14)]
    public void A_panel_follows_the_size_of_its_inventory_when_it_opens_again(int size)
    {
        var (menu, panel) = (Engine.Scenes.Find<InventoryMenu>()!, Slots[0].inventoryWidget!);
        // The size is changed while the menu is hidden. With 3 the panel has to drop slots, with
        // 14 it has to add some to its twelve, and the ids must run from 0 without a gap.
        menu.Object.IsActive = false;
        panel.inventory!.Template.size = [size];

        menu.Object.IsActive = true;
        menu.Initialize();
        Player.Wait(.1f);

        Assert.Equal(Enumerable.Range(0, size), panel.slotsContainer.Select(slot => slot.Get<InventorySlotWidget>()!.slotId));
        Assert.Equal(["sword-1", "helmet-1", "potion-1"], Shown()[..3]);
    }

    /// <summary>The item in each slot; it has to be the inventory's, and to lie in the slot's middle.</summary>
    string?[] Shown()
    {
        foreach (var slot in Slots)
        {
            Assert.Same(slot.inventoryWidget!.inventory!.GetItemBySlotPosition(slot.slotId), slot.itemWidget?.item);
            if (slot.itemWidget?.Object is UIObject item)
                Assert.Equal(0, Vector2.Distance(Engine.PixelOf((UIObject)slot.Object), Engine.PixelOf(item)), tolerance: .1f);
        }
        // One item widget for each filled slot: a widget left over from a drag or a removal would
        // make the second count larger.
        Assert.Equal(Slots.Count(slot => slot.itemWidget is not null), Engine.Scenes.FindAll<InventoryItemWidget>().Count);
        return [.. Slots.Select(slot => slot.itemWidget?.item?.Id)];
    }

    Vector2 PixelOf(int place) => place switch
    {
        Nowhere => new Vector2(-10),
        Bin => Engine.PixelOf((UIObject)Engine.Scenes.Find<RemoveItemSlotWidget>()!.Object),
        _ => Engine.PixelOf((UIObject)Slots[place].Object),
    };

    void Drag(int from, int to)
    {
        Engine.Input.PointerDown(PixelOf(from));
        // A move of 30 pixels and a frame come before the release, so that the gesture is a drag
        // and not the quick click that opens the item's info.
        Engine.Input.PointerMove(PixelOf(from) + new Vector2(30));
        Player.Wait(.1f);
        Engine.Input.PointerUp(PixelOf(to));
        // Gives the item time to settle, since Shown measures its distance from the middle of the
        // slot.
        Player.Wait(1);
    }
}
