namespace Orvanta.Core;

/// <summary>Lets a canvas keep its width on tall screens and its height on wide ones, however the window is drawn.</summary>
public sealed class iPadCanvasScaler : Component
{
    public required CanvasScaler canvasScaler { get; init; }

    protected override void OnEnable()
    {
        Engine.Screen.Resized += Choose;
        Choose();
    }

    protected override void OnDisable() => Engine.Screen.Resized -= Choose;

    void Choose() => canvasScaler.Match = Engine.Screen.IsWide ? 1 : 0;
}
