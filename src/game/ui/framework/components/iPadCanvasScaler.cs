using Orvanta.Kinetra.Look;

namespace Orvanta.Core;

/// <summary>Gives a canvas the room that its screens need, whatever shape the window is drawn to.</summary>
public sealed class iPadCanvasScaler : Component
{
    public required CanvasScaler canvasScaler { get; init; }

    protected override void OnEnable()
    {
        Engine.Screen.Resized += Choose;
        Choose();
    }

    protected override void OnDisable() => Engine.Screen.Resized -= Choose;

    void Choose()
    {
        var room = Spacing.LeastRoom(Engine.Screen);
        canvasScaler.ReferenceSize = room;
        canvasScaler.Match = Engine.Screen.Aspect < room.X / room.Y ? 0 : 1;
    }
}
