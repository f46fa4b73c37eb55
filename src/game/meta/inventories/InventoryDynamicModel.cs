/*
 * Keeps an inventory's occupied slots in a dictionary keyed by position, so a position holds at
 * most one slot and an empty one has no entry. Look-ups that miss return the shared Slot.NullSlot
 * instead of null.
 */
namespace Orvanta.Core;

/// <summary>An inventory that the player owns, with its occupied slots.</summary>
public sealed class InventoryDynamicModel
{
    readonly Dictionary<int, Slot> slotsByPosition = [];

    public string id = null!;
    public string templateId = null!;
    public int level;

    /// <summary>The occupied slots; setting them replaces all.</summary>
    public List<Slot> slots
    {
        // A new list on each read: adding to it stores nothing, but its Slot objects are the live
        // ones.
        get => [.. slotsByPosition.Values];
        set
        {
            slotsByPosition.Clear();
            // When two slots name the same position, the later one wins.
            foreach (var slot in value)
                slotsByPosition[slot.position] = slot;
        }
    }

    public int Count() => slotsByPosition.Count;

    public Slot GetSlotByPosition(int position) => slotsByPosition.GetValueOrDefault(position, Slot.NullSlot);

    public Slot GetSlotByItemId(string itemId) =>
        slotsByPosition.Values.FirstOrDefault(slot => slot.itemId == itemId, Slot.NullSlot);

    public void SetSlot(int position, string itemId)
    {
        // An occupied position keeps its Slot object, so whoever holds that object sees the new
        // item id.
        if (slotsByPosition.TryGetValue(position, out var slot))
            slot.itemId = itemId;
        else
            slotsByPosition[position] = new Slot(position, itemId);
    }

    public void RemoveSlot(int position) => slotsByPosition.Remove(position);

    public void RemoveSlot(Slot slot) => RemoveSlot(slot.position);

    public void SetOrRemoveSlot(int position, string? itemId)
    {
        if (string.IsNullOrEmpty(itemId))
            RemoveSlot(position);
        else
            SetSlot(position, itemId);
    }
}
