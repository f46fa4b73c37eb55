using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Marks a place in a building of the studio, and what whoever stands there may be doing.</summary>
public class KinetraSlotView : BaseSlotView
{
    public eSlotType type { get; init; }

    public bool playRandomAnimation { get; init; }

    public string[] animationNames { get; init; } = [];

    public override int Type => (int)type;

    /// <summary>The name of a motion; empty when the place has none.</summary>
    public string GetAnimation()
    {
        if (playRandomAnimation)
            return GetRandomAnimation(animationNames);
        return hasAnimationAssociated ? animationName : "";
    }

    public string GetRandomAnimation(string[]? allowedAnimations) =>
        allowedAnimations is null or [] ? "" : allowedAnimations[Engine.Random.Next(allowedAnimations.Length)];
}
