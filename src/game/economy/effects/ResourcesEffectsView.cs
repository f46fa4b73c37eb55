/*
 * Holds the effects of the three currencies, which the effects service reads once, while it is
 * being constructed. A currency passed as null gets no child here, and its RewardFlight then lands
 * each reward without a tween.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.Modules.ResourcesEffects;

/// <summary>The space above all menus through which rewards fly. A currency without effects is credited at once.</summary>
public sealed class ResourcesEffectsView : UIObject
{
    /// <summary>
    /// Gives all three currencies effects; only the other constructor can leave one out.
    /// </summary>
    public ResourcesEffectsView() : this(
        money: new("icon_money", [Palette.Gold, Palette.Green, Palette.White]),
        ideaPoints: new("icon_idea_points", [Palette.Gold, Palette.Script, Palette.White]),
        gems: new("icon_gems", [Palette.Sound, Palette.Effects, Palette.White]))
    {
    }

    public ResourcesEffectsView(ResourceEffects? money, ResourceEffects? ideaPoints, ResourceEffects? gems)
        : base("ResourcesEffects", Anchors.Fill)
    {
        (Money, IdeaPoints, Gems) = (money, ideaPoints, gems);
        foreach (var effects in (ResourceEffects?[])[money, ideaPoints, gems])
            if (effects != null)
                Add(effects);
    }

    public ResourceEffects? Money { get; }

    public ResourceEffects? IdeaPoints { get; }

    public ResourceEffects? Gems { get; }
}
