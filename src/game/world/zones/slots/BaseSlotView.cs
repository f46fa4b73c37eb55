using System.Numerics;

namespace Orvanta.Zones;

/// <summary>Marks a place where one person stands, sits or works.</summary>
public class BaseSlotView : Component, ISlotView
{
    public bool hasAnimationAssociated { get; init; }

    public string animationName { get; init; } = "defaultAnimation";

    /// <summary>Where the person stands when that isn't where the marker is.</summary>
    public SceneObject? remotePoint { get; init; }

    public BaseSlotView? slotDependency { get; set; }

    public virtual int Type => 0;

    public Vector3 Position => Transform.Position;

    public Quaternion Rotation => Transform.Rotation;

    public ISlotView? SlotDependency => slotDependency;
}
