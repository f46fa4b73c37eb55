namespace Orvanta.Kinetra.DevTools;

/// <summary>An immediate-mode overlay: it describes its controls anew in every frame, with <see cref="Gui"/>.</summary>
/// <param name="order">Overlays with a higher order lie above the others.</param>
public abstract class GuiOverlay(int order = 0) : Component, ILateUpdated
{
    GuiCanvas? canvas;

    protected GuiSkin Skin { get; } = new();

    void ILateUpdated.LateUpdate(float delta)
    {
        if (canvas is null)
            Object.Add(canvas = new GuiCanvas(Skin, order));
        canvas.Draw(OnGUI);
    }

    protected abstract void OnGUI();
}
