using System.Numerics;

namespace Orvanta.Zones;

/// <summary>A place for one person, as the scene shows it.</summary>
public interface ISlotView
{
    int Type { get; }

    Vector3 Position { get; }

    Quaternion Rotation { get; }

    /// <summary>Somebody has to be there before this place is of any use.</summary>
    ISlotView? SlotDependency { get; }
}

public interface ISlotEventsListener
{
    void OnSlotAssigned(SlotController slot);

    void OnSlotFreed(SlotController slot);
}

public interface ISlotControllerFactory
{
    SlotController Create(ZoneController ownerZone, SlotModel model);
}

public sealed class SlotControllerDefaultFactory(ISlotEventsListener? listener = null) : ISlotControllerFactory
{
    public SlotController Create(ZoneController ownerZone, SlotModel model) => new(ownerZone, model, listener);
}
