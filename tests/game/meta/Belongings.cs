using Orvanta.Core;

namespace Orvanta.Game.Tests.Meta;

/// <summary>Gives the player of a <see cref="TestStudio"/> items and inventories, as a login would.</summary>
static class Belongings
{
    extension(TestStudio studio)
    {
        /// <summary>The kind of item of that id; it is designed at the first question.</summary>
        public ItemStaticModel Kind(string id)
        {
            var kinds = studio.Get<TestStaticModel>().items;
            kinds.TryAdd(id, new ItemStaticModel { id = id, type = "item" });
            return kinds[id]!;
        }

        public Item GiveItem(string id, string kind, int quantity = 1)
        {
            var data = new ItemDynamicModel { id = id, templateId = kind, quantity = quantity };
            var item = studio.Get<Item.Factory>()(studio.Kind(kind), data);
            studio.Get<IGameDynamicModel>().SetItem(id, data);
            studio.Get<IWarehouse<Item>>().Register(id, item);
            return item;
        }

        /// <summary>Four slots that take everything, the first ones filled with the given items.</summary>
        public Inventory GiveInventory(string id, params Item[] items)
        {
            var data = new InventoryDynamicModel { id = id, slots = [.. items.Select((item, position) => new Slot(position, item.Id))] };
            var inventory = studio.Get<Inventory.Factory>()(new InventoryStaticModel { id = id, size = [4], slot_groups = ["ALL"] }, data);
            studio.Get<IGameDynamicModel>().SetInventory(id, data);
            studio.Get<IWarehouse<Inventory>>().Register(id, inventory);
            return inventory;
        }
    }

    /// <summary>"0:sword×1 2:ore×5"</summary>
    public static string Describe(this Inventory inventory) => string.Join(' ', inventory.Data.slots.OrderBy(slot => slot.position)
        .Select(slot => $"{slot.position}:{slot.itemId}×{inventory.GetItemById(slot.itemId)!.Quantity}"));
}
