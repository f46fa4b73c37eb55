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
    (float Width, Vector2 Size)? measuredInOneLine, measuredWrapped;

    public Label() => IsPointerTarget = false;

    /// <summary>May hold color tags.</summary>
    public string Text
    {
        get => text;
        set
        {
            if (text != value)
                Forget();
            Change(ref text, value, changesSize: true);
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (style != value)
                Forget();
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

    /// <remarks>Cached, since a whole canvas is laid out again whenever one of its texts changes.</remarks>
    public override Vector2? Measure(float availableWidth)
    {
        var wraps = style.Wraps && availableWidth < float.MaxValue;
        var width = wraps ? availableWidth : float.PositiveInfinity;
        ref var measured = ref wraps ? ref measuredWrapped : ref measuredInOneLine;
        if (measured?.Width != width)
        {
            var size = new TextLayout(text, style, new SKSize(width, float.PositiveInfinity)).Size;
            measured = (width, new Vector2(MathF.Ceiling(size.Width), MathF.Ceiling(size.Height)));
        }
        return measured.Value.Size;
    }

    public override void Paint(SKCanvas canvas, SKRect bounds)
    {
        if (text == "" || Color.Alpha == 0)
            return;
        if (layout is null || layoutRoom != bounds.Size)
            (layout, layoutRoom) = (new TextLayout(text, style, bounds.Size), bounds.Size);
        layout.Paint(canvas, bounds, Color, visibleCharacters);
    }

    void Forget() => (layout, measuredInOneLine, measuredWrapped) = (null, null, null);
}
