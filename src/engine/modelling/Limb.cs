namespace Orvanta.Engine;

/// <summary>The parts of a figure that move on their own. Left and right are the figure's own.</summary>
public enum Limb : sbyte
{
    Body = 0,
    Head = 1,
    LeftLeg = 2,
    RightLeg = 3,
    LeftArm = 4,
    RightArm = 5,
}
