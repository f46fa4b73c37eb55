/*
 * Keeps a list of slot widgets in step with one inventory. SetInventory just stores it; Enable
 * adopts slots already in the container and calls Refresh, which fits the slot count to the
 * inventory's size and fills every position. Slots and cards come from the templates, and existing
 * ones are reused.
 */
namespace Orvanta.Core;

/// <summary>Shows one inventory as slots with their items.</summary>
public sealed class InventoryWidget : Component
{
    bool hasFoundSlots;

    /// <summary>Holds an item while it is dragged.</summary>
    public required UIObject draggingItemTransform { get; init; }

    public required SceneObject slotsContainer { get; init; }

    public required Template slotTemplate { get; init; }

    public required Template itemTemplate { get; init; }

    public required ItemInfoWidget itemInfoWidget { get; init; }

    /// <summary>By position.</summary>
    public List<InventorySlotWidget> slotWidgets { get; } = [];

    /// <summary>Null shows no slots.</summary>
    public Inventory? inventory { get; private set; }

    [Inject]
    public ItemSystem itemSystem { get; private set; } = null!;

    public void SetInventory(Inventory? shown) => inventory = shown;

    public void Enable()
    {
        Object.IsActive = true;
        // Adopted once only; a second pass would append the same slots again.
        if (!hasFoundSlots)
            foreach (var slot in slotsContainer.GetAllInChildren<InventorySlotWidget>(includeInactive: true))
                Append(slot);
        hasFoundSlots = true;
        itemInfoWidget.Disable();
        Refresh();
    }

    public void Disable() => Object.IsActive = false;

    public void Refresh()
    {
        FitSlots(inventory?.Size ?? 0);
        foreach (var slot in slotWidgets)
        {
            Show(inventory?.GetItemBySlotPosition(slot.slotId), slot);
            slot.Enable();
        }
    }

    void FitSlots(int size)
    {
        while (slotWidgets.Count > size)
        {
            // The card is freed before Disable, which clears the slot's reference to it.
            var last = slotWidgets[^1];
            last.itemWidget?.Free();
            last.Disable();
            last.Object.Destroy();
            slotWidgets.Remove(last);
        }
        while (slotWidgets.Count < size)
            Append(slotTemplate.Create(slotsContainer).Get<InventorySlotWidget>()!);
    }

    void Append(InventorySlotWidget slot)
    {
        // The count before adding is the new slot's index, so ids match list positions: the third
        // slot gets 2. Removing from the end keeps this true.
        slot.SetSlotData(this, slotWidgets.Count);
        slotWidgets.Add(slot);
    }

    void Show(Item? item, InventorySlotWidget slot)
    {
        if (item is null)
        {
            slot.itemWidget?.Free();
            slot.SetItem(null);
            return;
        }
        // A card already in the slot is refilled instead of replaced.
        var widget = slot.itemWidget ?? itemTemplate.Create().Get<InventoryItemWidget>()!;
        widget.SetItem(item);
        slot.SetItem(widget);
    }
}
