namespace Orvanta.Kinetra.UI;

/// <summary>What guidance lays over the game, from the lowest to the highest. All of it lies above every menu.</summary>
enum GuidanceLayers
{
    Focus = 1000,
    Dialogs,
    Pointers,
}

static class GuidanceCanvases
{
    public static Canvas CreateCanvas(this GuidanceLayers layer) =>
        new() { OverridesSorting = true, SortingLayer = Core.UISystem.MenusLayer, Order = (int)layer };
}
