/*
 * Draws one item stack as a card and turns pointer input into inventory changes. Build makes the
 * card and its drag helper, SetItem fills it, and SetSlot ties it to a home slot. A press grabs
 * the card, a drag carries it in the panel's shared layer, and the drop asks ItemSystem to move,
 * swap or remove the stack. The screen follows once that call reports success; otherwise the card
 * returns home.
 */
using System.Numerics;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>A stack of items on the screen: a click tells about it, a drag moves it or throws it away.</summary>
public sealed class InventoryItemWidget : Component, IPointerClick, IPointerDown, IDragged
{
    const float Size = 200;

    Label quantityLabel = null!;
    Label kindLabel = null!;
    DragAndDrop dragAndDrop = null!;
    InventoryWidget? _inventoryWidget;

    public Item? item { get; private set; }

    public InventorySlotWidget? slot { get; private set; }

    public UIObject Build()
    {
        var card = new UIObject("Item", size: new Vector2(Size))
        {
            this,
            new Canvas(),
            new Card(gap: 0, padding: 12)
            {
                new Icon("box", 88),
                Text.Small(alignment: TextAlignment.Center).As(out kindLabel),
                Text.Strong(alignment: TextAlignment.Center).As(out quantityLabel),
            }.Filling(),
        };
        dragAndDrop = new DragAndDrop(card);
        return card;
    }

    public void Enable() => Object.IsActive = true;

    public void Disable() => (item, Object.IsActive) = (null, false);

    public void SetItem(Item shown)
    {
        item = shown;
        Refresh();
    }

    /// <summary>
    /// Without an item both texts become empty, since a null interpolates to nothing.
    /// </summary>
    public void Refresh() => (kindLabel.Text, quantityLabel.Text) = ($"{item?.TemplateId}", $"{item?.Quantity}");

    public void SetInventoryWidget(InventoryWidget? panel) => _inventoryWidget = panel;

    public void SetSlot(InventorySlotWidget home)
    {
        slot = home;
        ResetPosition();
    }

    public void ResetPosition()
    {
        // Dragging moves the card away from its slot, so parent, scale and position are all put
        // back.
        Object.SetParent(slot?.Object, keepWorldPlace: false);
        Transform.LocalScale = Vector3.One;
        ((UIObject)Object).Rect.AnchoredPosition = Vector2.Zero;
    }

    public void Free() => Object.Destroy();

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (item is null || _inventoryWidget?.itemInfoWidget is not { } info)
            return;
        info.SetItem(item);
        info.Enable();
    }

    void IPointerDown.OnPointerDown(PointerEvent pointer) => dragAndDrop.Grab(pointer);

    void IDragged.OnDragStarted(PointerEvent pointer) { }

    void IDragged.OnDragged(PointerEvent pointer)
    {
        if (_inventoryWidget is { } panel)
            dragAndDrop.Carry(pointer, panel.draggingItemTransform);
    }

    void IDragged.OnDragEnded(PointerEvent pointer)
    {
        var target = dragAndDrop.Drop(pointer);
        if (!TryDrop(target))
            ResetPosition();
    }

    protected override void OnDisable() => (_inventoryWidget, item) = (null, null);

    /// <summary>
    /// True means the drop was carried out; false makes OnDragEnded send the card home.
    /// </summary>
    bool TryDrop(UIObject? target)
    {
        if (item is null || slot is null || _inventoryWidget is not { inventory.Id: var from, itemSystem: var items })
            return false;

        // The object hit may lie inside a slot, as another item's card does, so the slot is sought
        // up the hierarchy.
        if (target?.GetInParents<InventorySlotWidget>() is { inventoryWidget.inventory.Id: var to } goal && goal.CanStoreItem(item))
        {
            // Dropping on its own slot ends here, without a call to ItemSystem.
            if (goal == slot || !IsDone(items.MoveOrSwap(from, slot.slotId, to, goal.slotId)))
                return false;
            slot.SwapItems(goal);
            return true;
        }

        if (target?.GetInParents<RemoveItemSlotWidget>() is null || !IsDone(items.Remove(from, slot.slotId, item.Quantity)))
            return false;
        // The slot forgets the card before it is destroyed, so a later Refresh won't reuse it.
        slot.SetItem(null);
        Free();
        return true;
    }

    static bool IsDone(int errorCode)
    {
        if (errorCode != ErrorCodes.ItemsNone)
            Debug.Log($"errorCode: {errorCode}");
        return errorCode == ErrorCodes.ItemsNone;
    }
}
