/*
 * Keeps one controller for each marker of the bound view, in the markers' order, so that list
 * position and model id agree. BindView stores the view and runs RefreshSlots, which reuses
 * controllers, creates missing ones and drops the surplus. RefreshSlots has to be called again
 * after the view's markers change, since nothing here watches them.
 */
using Orvanta.Core;

namespace Orvanta.Zones;

/// <summary>
/// The places for people in a zone. They keep their holders when a new level brings new markers: a place's id is its marker's
/// position in the view's list.
/// </summary>
public sealed class ZoneSlotsSubController(ZoneController zone, ISlotControllerFactory slotControllerFactory, Random random)
    : ZoneSubController(zone)
{
    readonly List<SlotController> slotsInScene = [];
    IZoneView? zoneView;

    public IReadOnlyList<SlotController> Slots => slotsInScene;

    public void BindView(IZoneView zoneView)
    {
        this.zoneView = zoneView;
        RefreshSlots();
    }

    /// <summary>
    /// Lets go of the zone's view only. The slots stay in the list with their holders, and
    /// RefreshSlots returns early until another view is bound.
    /// </summary>
    public void UnbindView() => zoneView = null;

    public void RefreshSlots()
    {
        if (zoneView?.Slots is not { } markers)
            return;
        for (var i = 0; i < markers.Count; i++)
            (FindSlot(i) ?? Create(i, markers[i].Type)).BindView(markers[i]);
        // Removing from the end keeps the other ids equal to their positions: with 5 slots and 3
        // markers, index 4 goes first, then 3.
        while (slotsInScene.Count > markers.Count)
            Remove(slotsInScene.Count - 1);
    }

    public SlotController? FindSlot(int slotIndex) =>
        slotIndex >= 0 && slotIndex < slotsInScene.Count ? slotsInScene[slotIndex] : null;

    public SlotController? FindSlot(ISlotView view) => slotsInScene.Find(slot => slot.view == view);

    public List<SlotController> FindSlots(Predicate<SlotController> filter) => slotsInScene.FindAll(filter);

    public SlotController? GetRandomSlot(Predicate<SlotController> filter) =>
        FindSlots(filter) is { Count: > 0 } found ? random.Pick(found) : null;

    public bool HasSlot(Predicate<SlotController> filter) => slotsInScene.Exists(filter);

    SlotController Create(int index, int type)
    {
        var slot = slotControllerFactory.Create(zone, new SlotModel(index, type));
        slotsInScene.Add(slot);
        return slot;
    }

    void Remove(int index)
    {
        slotsInScene[index].UnbindView();
        slotsInScene.RemoveAt(index);
    }
}
