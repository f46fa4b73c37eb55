using orvanta.coreserver.controllers;
using Orvanta.Core.Events;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>
/// Moves, removes, improves and crafts the player's items. Each operation checks the request, changes the local state at once, tells
/// the server and returns <see cref="ErrorCodes.ItemsNone"/>; a refused one returns another code and changes nothing.
/// </summary>
/// <remarks>Nothing is rolled back: when the server disagrees, a sync error restarts the game.</remarks>
public partial class ItemSystem(
    IGameStaticModel gameStaticModel,
    IGameDynamicModel gameDynamicModel,
    IWarehouse<Item> itemWarehouse,
    IWarehouse<Inventory> inventoryWarehouse,
    IMessageBusGlobalSubscriber messageBus,
    ServerTimeController serverTime,
    CallFactory callFactory,
    Item.Factory itemFactory,
    UserController userController,
    EngineLog log)
{
    public int MoveOrSwap(string sourceInventoryId, int sourceSlotId, string targetInventoryId, int targetSlotId) =>
        sourceInventoryId == targetInventoryId
            ? Swap(sourceInventoryId, sourceSlotId, targetSlotId)
            : Move(sourceInventoryId, sourceSlotId, targetInventoryId, targetSlotId);

    /// <summary>Exchanges the contents of two slots. The caller sees to it that they fit.</summary>
    public int Move(string sourceInventoryId, int sourceSlotId, string targetInventoryId, int targetSlotId)
    {
        var call = callFactory.Create<CallMove>();
        (call.SoruceSlotID, call.TargetInventoryId, call.TargetSlotID) = (sourceSlotId, targetInventoryId, targetSlotId);
        return Exchange(sourceInventoryId, sourceSlotId, targetInventoryId, targetSlotId, call);
    }

    /// <summary>Exchanges the contents of two slots of one inventory.</summary>
    public int Swap(string inventoryId, int sourceSlotId, int targetSlotId)
    {
        var call = callFactory.Create<CallSwap>();
        (call.SoruceSlotID, call.TargetSlotID) = (sourceSlotId, targetSlotId);
        return Exchange(inventoryId, sourceSlotId, inventoryId, targetSlotId, call);
    }

    /// <summary>Throws away part of a stack; with its last unit the item ceases to exist.</summary>
    public int Remove(string inventoryId, int slotId, int quantity)
    {
        if (inventoryWarehouse.Find(inventoryId) is not { } inventory)
            return ErrorCodes.InventoryInvalidInstanceId;
        if (inventory.GetItemBySlotPosition(slotId) is not { } item)
            return ErrorCodes.InventoryInvalidSlot;
        if (quantity < 0 || quantity > item.Quantity)
            return ErrorCodes.ItemsNoQuantity;

        var quantityLeft = item.Quantity - quantity;
        if (quantityLeft == 0)
            inventory.RemoveSlot(slotId);
        else
            item.Quantity = quantityLeft;

        var call = callFactory.Create<CallRemove>();
        (call.ItemId, call.Quantity) = (item.Id, quantity);
        Send(call, inventoryId, () => ValidateRemove(inventoryId, slotId, item.Id, quantityLeft));
        return ErrorCodes.ItemsNone;
    }

    /// <summary>Whether the player's data show the two items in each other's slots; no id stands for an empty slot.</summary>
    public bool ValidateMove(
        string sourceInventoryId, int sourceSlotId, string targetInventoryId, int targetSlotId,
        string? sourceItemId, string? targetItemId) =>
        SlotHolds(sourceInventoryId, sourceSlotId, targetItemId) && SlotHolds(targetInventoryId, targetSlotId, sourceItemId);

    public bool ValidateSwap(string inventoryId, int sourceSlotId, int targetSlotId, string? sourceItemId, string? targetItemId) =>
        ValidateMove(inventoryId, sourceSlotId, inventoryId, targetSlotId, sourceItemId, targetItemId);

    public bool ValidateRemove(string inventoryId, int slotId, string itemId, int quantityLeft) => quantityLeft switch
    {
        < 0 => gameDynamicModel.GetInventory(inventoryId) != null,
        0 => SlotHolds(inventoryId, slotId, itemId: null),
        _ => SlotHolds(inventoryId, slotId, itemId) && gameDynamicModel.GetItem(itemId)?.quantity == quantityLeft,
    };

    public void SendSyncErrorEvent(int errorCode) => messageBus.Notify(new SyncErrorEvent(errorCode));

    int Exchange(string sourceInventoryId, int sourceSlotId, string targetInventoryId, int targetSlotId, InventoryCall call)
    {
        if (inventoryWarehouse.Find(sourceInventoryId) is not { } source || inventoryWarehouse.Find(targetInventoryId) is not { } target)
            return ErrorCodes.InventoryInvalidInstanceId;
        if (source.GetItemBySlotPosition(sourceSlotId) is not { } item)
            return ErrorCodes.InventoryInvalidSlot;
        if (item.Quantity < 1)
            return ErrorCodes.ItemsNoQuantity;

        var otherId = target.GetItemBySlotPosition(targetSlotId)?.Id;
        source.SetOrRemoveSlot(sourceSlotId, otherId);
        target.SetOrRemoveSlot(targetSlotId, item.Id);

        Send(call, sourceInventoryId,
            () => ValidateMove(sourceInventoryId, sourceSlotId, targetInventoryId, targetSlotId, item.Id, otherId));
        return ErrorCodes.ItemsNone;
    }

    /// <param name="isAsExpected">Asked once the reply has been read onto the player's data.</param>
    void Send(InventoryCall call, string inventoryId, Func<bool> isAsExpected)
    {
        (call.Time, call.SourceInventoryId) = (serverTime.GetServerTimestamp(), inventoryId);
        call.Call(
            onOk: _ =>
            {
                if (!isAsExpected())
                    SendSyncErrorEvent(call.errorCode);
            },
            onFail: _ => SendSyncErrorEvent(call.errorCode));
    }

    bool SlotHolds(string inventoryId, int slotId, string? itemId) =>
        gameDynamicModel.GetInventory(inventoryId)?.GetSlotByPosition(slotId) is { } slot
        && (string.IsNullOrEmpty(itemId) ? slot == Slot.NullSlot : slot.itemId == itemId);
}
