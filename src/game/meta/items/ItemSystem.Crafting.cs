using Orvanta.Core.Server.Calls;

namespace Orvanta.Core;

public partial class ItemSystem
{
    /// <summary>Raises an item by one level for the materials of its recipe. Stacks that are used up stay in their slots.</summary>
    /// <param name="callback">Hears whether the server has agreed.</param>
    public int ImproveItem(string itemId, Inventory resourcesInventory, Action<bool>? callback)
    {
        if (itemWarehouse.Find(itemId) is not { } item)
            return ErrorCodes.ItemsInvalidInstanceId;
        if (CheckMaterials(item.Template, resourcesInventory, out var materials) is { } refusal)
            return refusal;

        foreach (var (stack, amount) in materials)
            stack.Quantity -= amount;
        item.LevelUp();

        var call = callFactory.Create<CallImproveItem>();
        (call.Time, call.DynamicItemId) = (serverTime.GetServerTimestamp(), itemId);
        call.Call(
            onOk: _ => callback?.Invoke(true),
            onFail: _ =>
            {
                callback?.Invoke(false);
                SendSyncErrorEvent(call.errorCode);
            });
        return ErrorCodes.ItemsNone;
    }

    public int CraftItem(Item item, Inventory resourcesInventory, Action<bool>? onFinish, int quantity) =>
        doCraftItem(item.Id, item.TemplateId, resourcesInventory, onFinish, quantity);

    /// <summary>Crafts into the inventory's stack of that kind, or into a new item when it has none.</summary>
    public int CraftItem(string templateId, Inventory resourcesInventory, Action<bool>? onFinish, int quantity) =>
        doCraftItem(resourcesInventory.GetitemByTemplate(templateId)?.Id, templateId, resourcesInventory, onFinish, quantity);

    /// <summary>Pays the currency and the materials of the recipe. Stacks that are used up leave their slots.</summary>
    /// <param name="quantity">Goes to the server only; its reply brings the new size of the stack.</param>
    public virtual int doCraftItem(string? itemId, string templateId, Inventory resourcesInventory, Action<bool>? onFinish, int quantity)
    {
        if ((itemWarehouse.Find(itemId)?.Template ?? gameStaticModel.GetItem(templateId)) is not { } template)
            return ErrorCodes.ItemsInvalidInstanceId;
        if (userController.GetResourceAmount(template.crafting_currency) < template.crafting_cost)
            return ErrorCodes.ItemsCraftingNotEnoughResources;
        if (CheckMaterials(template, resourcesInventory, out var materials) is { } refusal)
            return refusal;

        var item = FinItemValidInstance(itemId, templateId, item: null);
        userController.AddResourceAmount(template.crafting_currency, -template.crafting_cost);
        foreach (var (stack, amount) in materials)
        {
            stack.Quantity -= amount;
            if (stack.Quantity == 0)
                resourcesInventory.Remove(stack);
        }
        Store(item, resourcesInventory);

        SendCraft(item, resourcesInventory, onFinish, quantity);
        return ErrorCodes.ItemsNone;
    }

    /// <summary>One unit under an unused id, not yet registered anywhere.</summary>
    /// <exception cref="ArgumentException">The design data has no such item.</exception>
    public Item CreateNewItem(string templateId)
    {
        var template = gameStaticModel.GetItem(templateId) ?? throw new ArgumentException($"No item {templateId}.", nameof(templateId));
        return itemFactory(template, new ItemDynamicModel
        {
            id = DrawUnusedId(), templateId = templateId, quantity = 1, stats_modified = [], stats_modified_values = [],
        });
    }

    /// <summary>The item of that id, or without an id the given item. Failing that, a new one joins the player's items.</summary>
    public Item FinItemValidInstance(string? itemId, string templateId, Item? item)
    {
        if ((itemId == null ? item : itemWarehouse.Find(itemId)) is { } found)
            return found;

        var made = CreateNewItem(templateId);
        gameDynamicModel.SetItem(made.Id, made.Data);
        itemWarehouse.Register(made.Id, made);
        return made;
    }

    /// <param name="usedMaterials">What should be left of each material's stack, by item id.</param>
    public bool ValidateImproveItem(
        string itemId, int newLevel, IReadOnlyDictionary<string, int> usedMaterials, Inventory resourcesInventory) =>
        itemWarehouse.Find(itemId) is { } item
        && item.Level == newLevel
        && item.CraftingMaterials.All(material =>
            resourcesInventory.GetitemByTemplate(material) is { } stack && IsLeft(stack, usedMaterials));

    /// <param name="usedMaterials">What should be left of each material's stack, by item id.</param>
    /// <param name="slotPosition">Not checked: the item may lie anywhere.</param>
    public bool ValidateCraftItem(
        string templateId, IReadOnlyDictionary<string, int> usedMaterials, Inventory resourcesInventory,
        int newResourceAmount, int slotPosition)
    {
        if (resourcesInventory.GetitemByTemplate(templateId) is not { } item)
            return Mismatch("null item " + templateId);
        if (userController.GetResourceAmount(item.GetCraftingCurrency()) != newResourceAmount)
            return Mismatch("resource amount not match -->" + item.GetCraftingCurrency());

        foreach (var material in item.CraftingMaterials)
        {
            if (resourcesInventory.GetitemByTemplate(material) is not { } stack)
                return false;
            if (!IsLeft(stack, usedMaterials))
                return Mismatch("item quantity not match -> " + material);
        }
        return true;
    }

    /// <summary>The code that refuses the recipe, or null when the inventory holds all of its materials.</summary>
    /// <param name="materials">What the recipe takes of each stack; a material that is listed twice adds up.</param>
    static int? CheckMaterials(ItemStaticModel template, Inventory inventory, out Dictionary<Item, int> materials)
    {
        materials = [];
        if (template.CraftingMaterials is not [var first, ..] || first.Contains("none", StringComparison.OrdinalIgnoreCase))
            return ErrorCodes.ItemsInvalidOperation;

        foreach (var (position, material) in template.CraftingMaterials.Index())
        {
            if (inventory.GetitemByTemplate(material) is not { } stack)
                return ErrorCodes.ItemsSourceItemNotFound;
            materials[stack] = materials.GetValueOrDefault(stack) + template.crafting_amount[position];
            if (stack.Quantity < materials[stack])
                return ErrorCodes.ItemsCraftingInsufficientItems;
        }
        return null;
    }

    /// <summary>An item that lay elsewhere leaves that place, unless there is no room for it here.</summary>
    void Store(Item item, Inventory inventory)
    {
        if (!inventory.AddItem(item))
            return;
        foreach (var other in inventoryWarehouse.Find(other => other != inventory && other.Contains(item.Id)))
            other.Remove(item);
    }

    static bool IsLeft(Item stack, IReadOnlyDictionary<string, int> expected) =>
        expected.TryGetValue(stack.Id, out var quantity) && quantity == stack.Quantity;

    void SendCraft(Item item, Inventory inventory, Action<bool>? onFinish, int quantity)
    {
        var call = callFactory.Create<CallCraftItem>();
        call.Time = serverTime.GetServerTimestamp();
        (call.StaticItemId, call.DynamicItemId, call.TargetInventory, call.Quantity) = (item.TemplateId, item.Id, inventory.Id, quantity);
        call.Call(
            onOk: _ => onFinish?.Invoke(true),
            onFail: _ =>
            {
                SendSyncErrorEvent(call.errorCode);
                onFinish?.Invoke(false);
            });
    }

    string DrawUnusedId()
    {
        string id;
        do
            id = RandomIdGenerator.GenerateNewId();
        while (gameDynamicModel.GetItem(id) != null);
        return id;
    }

    bool Mismatch(string reason)
    {
        log.Info("#ItemSystem#  " + reason);
        return false;
    }
}
