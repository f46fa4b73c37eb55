using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A column on a ground of its own.</summary>
public class Panel : Column
{
    protected Panel(string name, Action<SKCanvas, SKRect> look, Padding padding, float gap, StackAlign justify = StackAlign.Start)
        : base(gap, padding, justify: justify)
    {
        Name = name;
        Add(new Painted(look, Painted.CardShadow));
    }
}

/// <summary>A card of paper, for what stands by itself.</summary>
public sealed class Card(float gap = 12, float padding = 24) : Panel("Card", CardLook.Paint, new Padding(padding), gap);

/// <summary>A shallow field, for values that belong together.</summary>
public sealed class Inset(float gap = 8, float padding = 24) : Panel("Inset", CardLook.PaintInset, new Padding(padding), gap);

/// <summary>The pale gold field for rewards and good advice.</summary>
public sealed class Hint(float gap = 8, float padding = 24) : Panel("Hint", CardLook.PaintHint, new Padding(padding), gap);

/// <summary>Says beside a gray button why it can't be pressed.</summary>
public sealed class Reason : Panel
{
    /// <param name="key">Without one the menu writes the reason.</param>
    public Reason(string key = "") : base("Reason", CardLook.PaintHint, new Padding(20), 0) =>
        Add(new Row { Icon.Glyph("alert", Palette.HintInk, 44), Text.Strong(key, Palette.HintInk).Wrapping().Grow() });
}

/// <summary>Something for sale; the best offer has a frame of gold.</summary>
public sealed class Offer(bool isPromoted = false, float gap = 8) : Panel(
    "Offer", (canvas, bounds) => CardLook.PaintOffer(canvas, bounds, isPromoted), new Padding(16), gap);

/// <summary>The line above a menu's foot. While the main button below is gray, the menu writes the reason at its end.</summary>
public sealed class FootLine : Row
{
    readonly Label reason;

    public FootLine()
    {
        Name = "FootLine";
        Add(new Divider().Share());
        Add(Text.Small().As(out reason).Hidden());
        this.High(48);
    }

    /// <param name="key">Null when nothing is in the way.</param>
    public void ShowReason(string? key)
    {
        reason.Object.IsActive = key is not null;
        reason.Text = key is null ? "" : Engine.Texts.Get(key);
    }
}

/// <summary>A line between two parts of a menu.</summary>
public sealed class Divider : UIObject
{
    public Divider() : base("Divider")
    {
        Add(new Painted(GroundLook.PaintDivider));
        this.High(4);
    }
}
