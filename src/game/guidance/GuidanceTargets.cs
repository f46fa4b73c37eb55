using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>Finds what scripts name, and tells whether the player could click it.</summary>
public sealed class GuidanceTargets(UISystem uiSystem, GameEngine engine)
{
    /// <summary>The active object of that name. Where two menus have one, the menu on top has the right one.</summary>
    public SceneObject? Find(string name) =>
        (uiSystem.TopMostMenu is { } top ? FindActive(top.Object, name) : null) ?? engine.Scenes.FindObject(name);

    /// <summary>The same, but where it lies on a page behind another tab, that page comes first, in a moment.</summary>
    public SceneObject? BringIntoSight(string name)
    {
        var found = Find(name);
        if (found is null && uiSystem.TopMostMenu is { } top)
            foreach (var tabs in top.Object.GetAllInChildren<SubsectionNavigationWidget>())
                if (tabs.FindHiddenPage(page => page.Children.Any(part => FindActive(part, name) is not null)) is { } tab)
                    tabs.ShowSubsection(tab);
        return found;
    }

    /// <summary>A pixel at which a click works the object; null when it is hidden, covered, disabled or out of sight.</summary>
    public Vector2? FindClickablePixel(string name)
    {
        if (Find(name) is not { } target || target.Get<ButtonBase>() is { Interactable: false } || FindMiddle(target) is not { } pixel)
            return null;
        return pixel == Vector2.Clamp(pixel, Vector2.Zero, engine.Screen.Size) && IsAt(target, pixel) ? pixel : null;
    }

    /// <summary>Whether a click on this pixel of the window meets the object.</summary>
    public bool IsAt(SceneObject target, Vector2 pixel)
    {
        SceneObject? hit = engine.Interface.Pick(pixel);
        if (hit is null && engine.World.Camera is { } camera)
            return engine.World.Raycast(camera.RayThrough(pixel), SelectService.LAYER_MASK_NAME)?.Name == target.Name;
        while (hit is not null && hit != target)
            hit = hit.Parent;
        return hit is not null;
    }

    Vector2? FindMiddle(SceneObject target)
    {
        if (target is UIObject { Canvas: { } canvas } element)
            return new Vector2(0, engine.Screen.Height) + element.Middle * new Vector2(1, -1) * canvas.PixelsPerUnit;
        var area = target.GetInChildren<BoxCollider>();
        return area is null ? null : engine.World.Camera?.ToScreen(area.Transform.ToWorldPoint(area.Center));
    }

    static SceneObject? FindActive(SceneObject at, string name) => !at.IsActive ? null
        : at.Name == name ? at
        : at.Children.Select(child => FindActive(child, name)).FirstOrDefault(found => found is not null);
}
