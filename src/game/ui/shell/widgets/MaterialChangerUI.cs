/*
 * Swaps the material of the graphics under a root object and later puts the former ones back. The
 * first ChangeMaterial walks the tree and remembers each material; later calls reuse that list, so
 * two changes in a row still reset to the first look, and graphics added afterwards aren't
 * reached.
 */
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Gives a whole panel another look for a while, such as grey for what is locked.</summary>
public sealed class MaterialChangerUI(SceneObject rootObject, params SceneObject[] excludedObjects)
{
    Dictionary<Graphic, SKColorFilter?>? defaultMaterials;
    bool needsReset;

    public void ChangeMaterial(SKColorFilter? material)
    {
        defaultMaterials ??= CollectGraphics(rootObject).ToDictionary(graphic => graphic, graphic => graphic.Material);
        foreach (var graphic in defaultMaterials.Keys)
            graphic.Material = material;
        needsReset = true;
    }

    public void ResetMaterials()
    {
        if (!needsReset)
            return;
        foreach (var (graphic, material) in defaultMaterials!)
            graphic.Material = material;
        needsReset = false;
    }

    /// <summary>
    /// An excluded object takes its whole subtree with it, since children are reached only through
    /// their parent.
    /// </summary>
    IEnumerable<Graphic> CollectGraphics(SceneObject at) => excludedObjects.Contains(at)
        ? []
        : at.Components.OfType<Graphic>().Concat(at.Children.SelectMany(CollectGraphics));
}
