using System.Diagnostics.CodeAnalysis;

namespace Orvanta.Core;

/// <summary>Numbered slots that the player owns: it decides which slot takes which item, and stacks items of one kind.</summary>
/// <remarks>A slot only names its item; the items themselves are in their warehouse.</remarks>
public class Inventory : IModel
{
    const int NoPosition = -1;

    readonly IWarehouse<Item> itemsWarehouse;
    readonly IGameDynamicModel gameDynamicModel;

    public delegate Inventory Factory(InventoryStaticModel template, InventoryDynamicModel data);

    public Inventory(
        InventoryStaticModel template, InventoryDynamicModel data, IWarehouse<Item> itemsWarehouse, IGameDynamicModel gameDynamicModel)
    {
        (this.itemsWarehouse, this.gameDynamicModel) = (itemsWarehouse, gameDynamicModel);
        Init(template, data);
    }

    public InventoryStaticModel Template { get; set; }

    public InventoryDynamicModel Data { get; set; }

    /// <summary>The category of each position, up to the size of the highest level.</summary>
    public ItemCategory[] CategoriesAllowed { get; set; }

    public string Id
    {
        get => Data.id;
        set => Data.id = value;
    }

    public string TemplateId => Template.id;

    public bool IsOwnerAffected => Template.affect_owner;

    public int Level => Data.level;

    public int Size => Template.size[Level];

    public int UpgradeCost => Template.upgrade_cost[Level];

    [MemberNotNull(nameof(Template), nameof(Data), nameof(CategoriesAllowed))]
    public virtual void Init(InventoryStaticModel template, InventoryDynamicModel data)
    {
        (Template, Data) = (template, data);
        var groups = EnumBaseType.Parse<ItemCategory>(template.slot_groups);
        CategoriesAllowed = [.. Enumerable.Range(0, template.size[^1]).Select(position => groups[Math.Min(position, groups.Length - 1)])];
    }

    public Item? GetItemBySlotPosition(int position) => ItemIn(Data.GetSlotByPosition(position));

    public Item? GetItemById(string itemId) => ItemIn(Data.GetSlotByItemId(itemId));

    public List<Item> GetItems() => [.. Data.slots.Select(ItemIn).OfType<Item>()];

    /// <summary>The first stack of that kind that isn't used up, or else the last one that is.</summary>
    public Item? GetitemByTemplate(string templateId)
    {
        var stacks = GetItems().FindAll(item => item.TemplateId == templateId);
        return stacks.Find(stack => stack.Quantity >= 1) ?? stacks.LastOrDefault();
    }

    public bool Contains(string itemId) => Data.GetSlotByItemId(itemId) != Slot.NullSlot;

    /// <summary>Where the stack of the item's kind lies, or -1.</summary>
    public int GetSlotPostion(Item item) => GetitemByTemplate(item.TemplateId) is { } stack ? GetSlotPostion(stack.Id) : NoPosition;

    /// <summary>Where that very item lies, or -1.</summary>
    public int GetSlotPostion(string itemId) => Data.GetSlotByItemId(itemId).position;

    /// <summary>The slot takes the item's category, and is empty or holds the same kind.</summary>
    public bool IsValidSlot(int position, Item item) =>
        CategoriesAllowed.ElementAtOrDefault(position) is { } category
        && (category == ItemCategory.ALL || item.Categories.Contains(category))
        && (GetItemBySlotPosition(position) is not { } held || held.TemplateId == item.TemplateId);

    /// <summary>The first valid position, or -1. It may lie beyond the <see cref="Size"/> of the current level.</summary>
    public int FindFreeValidSlotForItem(Item item) =>
        Enumerable.Range(0, CategoriesAllowed.Length).FirstOrDefault(position => IsValidSlot(position, item), NoPosition);

    public bool CanStoreItem(Item item) => FindFreeValidSlotForItem(item) != NoPosition;

    public bool AddItem(Item item) => AddItemAtSlot(FindFreeValidSlotForItem(item), item);

    public bool AddItemAtSlot(int position, Item item) => IsValidSlot(position, item) && DoAddItemAtSlot(position, item);

    /// <summary>Adds to the stack of the item's kind wherever that lies, and only without one takes the slot.</summary>
    public bool DoAddItemAtSlot(int position, Item item)
    {
        if (Contains(item.Id))
            return false;

        if (GetitemByTemplate(item.TemplateId) is { } stack)
            stack.Quantity += Math.Max(item.Quantity, 1);
        else
            Data.SetSlot(position, item.Id);
        return true;
    }

    public void SetOrRemoveSlot(int position, string? itemId) => Data.SetOrRemoveSlot(position, itemId);

    /// <summary>Frees the slot and destroys the item in it.</summary>
    public void RemoveSlot(int position)
    {
        var slot = Data.GetSlotByPosition(position);
        if (slot == Slot.NullSlot)
            return;
        Remove(slot);
        itemsWarehouse.Unregister(slot.itemId);
        gameDynamicModel.RemoveItem(slot.itemId);
    }

    /// <summary>Frees the item's slot; the player keeps the item.</summary>
    public void Remove(Item item) => Remove(Data.GetSlotByItemId(item.Id));

    /// <summary>Frees the slot; the player keeps the item.</summary>
    public void Remove(Slot slot) => Data.RemoveSlot(slot);

    Item? ItemIn(Slot slot) => slot == Slot.NullSlot ? null : itemsWarehouse.Find(slot.itemId);
}
