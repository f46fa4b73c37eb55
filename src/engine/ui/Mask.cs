namespace Orvanta.Engine;

/// <summary>Shows only what lies inside the object's rectangle, and lets only that be pressed.</summary>
public sealed class Mask : Component
{
    public float Radius { get; set; }
}
