/*
 * Represents one inventory position and links it to its panel and item card. SetSlotData gives it
 * panel and index, SetItem attaches a card, and SwapItems exchanges cards after a drop.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>One position of an inventory on the screen.</summary>
public sealed class InventorySlotWidget : Component
{
    const int NoSlot = -1;

    public InventoryItemWidget? itemWidget { get; private set; }

    public InventoryWidget? inventoryWidget { get; private set; }

    public int slotId { get; private set; } = NoSlot;

    public UIObject Build() => new("Slot") { this, new Painted(CardLook.PaintInset) };

    public void Enable() => Object.IsActive = true;

    /// <summary>
    /// Forgets the card without destroying it, so a caller that wants it gone must free it first.
    /// The panel is cleared while the card can still be reached.
    /// </summary>
    public void Disable()
    {
        Object.IsActive = false;
        SetSlotData(null, NoSlot);
        SetItem(null);
    }

    public void SetSlotData(InventoryWidget? panel, int index)
    {
        (inventoryWidget, slotId) = (panel, index);
        itemWidget?.SetInventoryWidget(panel);
    }

    /// <summary>Null empties the slot.</summary>
    public void SetItem(InventoryItemWidget? widget)
    {
        itemWidget = widget;
        widget?.SetInventoryWidget(inventoryWidget);
        widget?.SetSlot(this);
    }

    /// <summary>Either slot may be empty.</summary>
    public void SwapItems(InventorySlotWidget otherSlot)
    {
        // Remembered first, because the next line overwrites itemWidget.
        var own = itemWidget;
        SetItem(otherSlot.itemWidget);
        otherSlot.SetItem(own);
    }

    /// <summary>
    /// Without a panel or an inventory the comparison with true gives false.
    /// </summary>
    public bool CanStoreItem(Item item) => inventoryWidget?.inventory?.IsValidSlot(slotId, item) == true;
}

/// <summary>Marks an area on which a dropped stack is thrown away.</summary>
public sealed class RemoveItemSlotWidget : Component;
