using System.Numerics;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using SkiaSharp;

namespace Orvanta.Kinetra.DevTools;

/// <summary>
/// The controls of a <see cref="GuiOverlay"/>. Each takes the current value and returns what the user has made of it. Sizes are pixels of
/// the window; controls in a row share its width unless they are given one.
/// </summary>
public static class Gui
{
    const float Gap = 10;

    public static GuiSkin Skin => Pass.Skin;

    static GuiCanvas Pass => GuiCanvas.Current;

    /// <summary>A column on a card, at a place of the window.</summary>
    public static GuiGroup Window(SKRect pixels) => Area(pixels, Pass.Next("Window", () => new Column(Gap, new Padding(16)) { Paper() }));

    /// <summary>A row on a card, at a place of the window.</summary>
    public static GuiGroup Bar(SKRect pixels) => Area(pixels, Pass.Next("Bar", () => new Row(Gap, new Padding(12, 0)) { Paper() }));

    public static GuiGroup Row() => Begin(Next("Row", () => new Row(Gap)));

    public static GuiGroup Column() => Begin(Next("Column", () => new Column(Gap)));

    /// <summary>A column on a ground of its own.</summary>
    public static GuiGroup BoxGroup() => Begin(Next("BoxGroup", () => new Inset(Gap, padding: Gap)));

    public static GuiGroup ScrollView(ref Vector2 position, float height)
    {
        var view = Next("ScrollView", () => new GuiScrollView(Gap)).High(Pass.ToUnits(height));
        position = view.Draw(position);
        return Begin(view.Content);
    }

    /// <summary>Closes the innermost group, where it can't be closed by disposing it.</summary>
    public static void End() => Pass.End();

    public static void Space(float width) => Next("Space", () => new UIObject("Space"), width);

    public static void Label(string text, float? width = null) => Next("Label", () => new GuiLabel(), width).Show(text, Skin);

    /// <summary>A heading on a ground of its own.</summary>
    public static void Box(string text) =>
        Next("Box", () => new Hint(padding: Gap) { new GuiLabel() }).OfType<GuiLabel>().Single().Show(text, Skin, TextAlignment.Center);

    /// <summary>An empty box that parts the controls around it.</summary>
    public static void Box(float minimumHeight, float height) =>
        Next("Separator", () => new UIObject("Separator") { new Image { Color = Palette.Line, Radius = Gap } })
            .High(Pass.ToUnits(Math.Max(minimumHeight, height)));

    /// <returns>True in the pass that follows a click.</returns>
    public static bool Button(string text, float? width = null, ButtonKind kind = ButtonKind.Second) =>
        Next(text, () => new GuiButton(text, kind), width).Draw(kind, Skin);

    /// <param name="name">Tells the field from its siblings.</param>
    public static string TextField(string name, string text) => Next(name, () => new GuiTextField()).Draw(text);

    /// <inheritdoc cref="TextField"/>
    public static bool Toggle(string name, bool isOn) =>
        Pass.Next(name, () => new GuiToggle()).Draw(isOn, Pass.ToUnits(2 * Skin.TogglePadding));

    /// <inheritdoc cref="TextField"/>
    public static float Slider(string name, float value, float minimum, float maximum) =>
        Next(name, () => new GuiSlider()).Draw(value, minimum, maximum);

    static Painted Paper() => new(CardLook.Paint, Painted.CardShadow);

    static T Next<T>(string name, Func<T> make, float? width = null) where T : UIObject
    {
        var control = Pass.Next(name, make);
        return width is { } pixels ? control.Wide(Pass.ToUnits(pixels)) : Pass.IsInRow ? control.Share() : control;
    }

    static GuiGroup Area(SKRect pixels, UIObject area)
    {
        var scale = Pass.ToUnits(1);
        LayoutPass.Place(area, new Vector2(pixels.Left, pixels.Top) * scale, new Vector2(pixels.Width, pixels.Height) * scale);
        return Begin(area);
    }

    static GuiGroup Begin(UIObject parent)
    {
        Pass.Begin(parent);
        return default;
    }
}

/// <summary>A group of <see cref="Gui"/> that takes the controls drawn until it is disposed.</summary>
public readonly struct GuiGroup : IDisposable
{
    public void Dispose() => Gui.End();
}
