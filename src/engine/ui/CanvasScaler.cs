using System.Numerics;

namespace Orvanta.Engine;

/// <summary>Keeps a root canvas as large as the window, in units that are the same on every screen.</summary>
public sealed class CanvasScaler : Component
{
    float match;

    public Vector2 ReferenceSize { get; set; } = new(1080, 1600);

    /// <summary>0 gives the canvas the reference width, 1 the reference height.</summary>
    public float Match
    {
        get => match;
        set
        {
            match = value;
            Fit();
        }
    }

    protected override void OnEnable()
    {
        Engine.Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisable() => Engine.Screen.Resized -= Fit;

    void Fit()
    {
        if (!IsActiveAndEnabled || Object is not UIObject { Canvas: { } canvas } root)
            return;
        var ratio = Engine.Screen.Size / ReferenceSize;
        canvas.PixelsPerUnit = MathF.Pow(ratio.X, 1 - match) * MathF.Pow(ratio.Y, match);
        root.Rect.Anchors = Anchors.BottomLeft;
        root.Rect.Pivot = Vector2.Zero;
        root.Rect.AnchoredPosition = Vector2.Zero;
        root.Rect.SizeDelta = Engine.Screen.Size / canvas.PixelsPerUnit;
    }
}
