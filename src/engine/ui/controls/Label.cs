using System.Numerics;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>Shows a text. Where it doesn't fit, its letters get smaller.</summary>
public sealed class Label : Graphic
{
    static readonly TextStyle Plain = new(34);

    string text = "";
    TextStyle style = Plain;
    int visibleCharacters = int.MaxValue;
    TextLayout? layout;
    SKSize layoutRoom;

    public Label() => IsPointerTarget = false;

    /// <summary>May hold color tags.</summary>
    public string Text
    {
        get => text;
        set
        {
            if (text != value)
                layout = null;
            Change(ref text, value, changesSize: true);
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (style != value)
                layout = null;
            Change(ref style, value, changesSize: true);
        }
    }

    /// <summary>So many characters are shown, as if the text were being typed.</summary>
    public int VisibleCharacters
    {
        get => visibleCharacters;
        set => Change(ref visibleCharacters, value);
    }

    /// <summary>The characters that a reader sees once all are typed.</summary>
    public int Length => new TextLayout(text, style).Length;

    public override Vector2? Measure(float availableWidth)
    {
        var room = new SKSize(style.Wraps && availableWidth < float.MaxValue ? availableWidth : float.PositiveInfinity, float.PositiveInfinity);
        var size = new TextLayout(text, style, room).Size;
        return new Vector2(MathF.Ceiling(size.Width), MathF.Ceiling(size.Height));
    }

    public override void Paint(SKCanvas canvas, SKRect bounds)
    {
        if (text == "" || Color.Alpha == 0)
            return;
        if (layout is null || layoutRoom != bounds.Size)
            (layout, layoutRoom) = (new TextLayout(text, style, bounds.Size), bounds.Size);
        layout.Paint(canvas, bounds, Color, visibleCharacters);
    }
}
