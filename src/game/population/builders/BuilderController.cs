/*
 * Keeps track of one construction crew and shows or hides its figures. The zone stored in the
 * model is the only sign of being busy: GoWork sets it on an idle crew and Rest clears it. Both
 * return whether that changed, and BuildersSystem tells its listener only when it did.
 */
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Builders;

public sealed class BuilderModel(int slotType)
{
    /// <summary>The kind of places where the crew works.</summary>
    public int SlotType { get; } = slotType;

    public ZoneController? WorkingZone { get; set; }

    public bool IsBusy => WorkingZone is not null;
}

/// <summary>One crew, which works or rests.</summary>
public sealed class BuilderController(BuilderModel model, IBuilderView? view)
{
    public IBuilderView? View { get; } = view;

    public bool IsBusy => model.IsBusy;

    public ZoneController? WorkingZone => model.WorkingZone;

    public bool GoWork(ZoneController zone)
    {
        if (IsBusy)
            return false;
        model.WorkingZone = zone;
        View?.Show();
        // Only places that are free and of the crew's slot type are offered; the list may be
        // shorter than the crew.
        View?.AnimateOnSlots(zone.Slots.FindSlots(slot => slot.IsFree && slot.Type == model.SlotType));
        return true;
    }

    public bool Rest()
    {
        // Hides the view even when the crew is idle already, so Rest also serves to hide a newly
        // spawned crew.
        View?.Hide();
        if (!IsBusy)
            return false;
        model.WorkingZone = null;
        return true;
    }
}
