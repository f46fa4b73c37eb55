using Orvanta.Core;

namespace Orvanta.Kinetra.UI;

/// <summary>The whole window, measured in the units that all screens are written in.</summary>
public class RootCanvas : UIObject
{
    /// <param name="layer">One of <see cref="Canvas.SortingLayers"/>.</param>
    public RootCanvas(string name = "Screen", string layer = "Default", int order = 0) : base(name)
    {
        var scaler = new CanvasScaler();
        Add(new Canvas { SortingLayer = layer, Order = order });
        Add(scaler);
        Add(new iPadCanvasScaler { canvasScaler = scaler });
    }
}
