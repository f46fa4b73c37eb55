/*
 * Searches a canvas depth first, later siblings before earlier ones and children before their
 * parent, so the first hit wins; null means that nothing was hit.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Finds what lies under the pointer in one canvas.</summary>
static class PointerTargets
{
    public static UIObject? Pick(Canvas canvas, Vector2 point) =>
        LetsThrough(canvas.Object) ? null : Pick(canvas.Root, point, isRoot: true);

    static UIObject? Pick(UIObject node, Vector2 point, bool isRoot)
    {
        // Drops the whole subtree, not just this node; the root is exempt from the canvas and
        // group tests only.
        if (!node.IsActive || !isRoot && (node.Get<Canvas>() is not null || node.Get<CanvasGroup>() is { BlocksPointer: false }))
            return null;
        // Without a mask, children are searched even when the point lies outside this node's own
        // rectangle.
        if (node.Get<Mask>() is null || node.Rect.Contains(point))
            for (var i = node.Children.Count - 1; i >= 0; i--)
                if (node.Children[i] is UIObject child && Pick(child, point, isRoot: false) is { } hit)
                    return hit;
        return IsTarget(node) && node.Rect.Contains(point) ? node : null;
    }

    static bool IsTarget(UIObject node)
    {
        foreach (var component in node.Components)
            if (component is Graphic { IsEnabled: true, IsPointerTarget: true })
                return true;
        return false;
    }

    /// <summary>A canvas is passed by when a group around it says so.</summary>
    static bool LetsThrough(SceneObject target)
    {
        // Starts at the canvas's own object; a blocking group nearby doesn't override a
        // non-blocking one further up.
        for (var at = target; at is not null; at = at.Parent)
            if (at.Get<CanvasGroup>() is { BlocksPointer: false })
                return true;
        return false;
    }
}
