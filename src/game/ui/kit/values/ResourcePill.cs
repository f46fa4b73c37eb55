using Orvanta.Core;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>What the studio has of something, over the city; where a plus stands on it, a click offers more.</summary>
public class ResourcePill : Row
{
    const float Width = 184;
    const float PlusSpace = 52;
    const float EndSpace = 20;
    const float Gap = 8;

    /// <param name="hasPlus">It is there for as long as its button can be pressed, and makes the pill longer.</param>
    public ResourcePill(string name, string icon, bool hasPlus = false) : base(Gap, new Padding(0, 0, EndSpace, 0))
    {
        Name = name;
        Add(new Painted((canvas, bounds) => PillLook.Paint(canvas, bounds, Button is { Interactable: true }), Painted.CardShadow));
        Add(new Icon(icon, PillLook.IconSize).As(out Image image));
        Add(Text.Number("", SKColors.White).As(out Label label).Grow());
        (Image, Amount) = (image, label);
        this.Wide(Width).High(PillLook.Height);
        if (!hasPlus)
            return;

        var room = new UIObject("Plus").Wide(PlusSpace - Gap);
        Add(Button = new KinetraButtonBase());
        Add(room);
        Button.InteractableChanged += () =>
        {
            room.IsActive = Button.Interactable;
            this.Wide(Button.Interactable ? Width + PlusSpace : Width);
            Repaint();
        };
    }

    public Image Image { get; }

    public Label Amount { get; }

    /// <summary>Only with a plus.</summary>
    public ButtonBase? Button { get; }
}

/// <summary>Counts a currency; the menu works with its <see cref="CurrencyWidget"/>.</summary>
public sealed class CurrencyPill : ResourcePill
{
    public CurrencyPill(string name, string icon, bool hasPlus = false) : base(name, icon, hasPlus) =>
        Add(new CurrencyWidget { icon = Image, amountLabel = Amount, buyButton = Button });
}

/// <summary>A small pill for what belongs to a larger one above it: green while it grows, red while it shrinks.</summary>
public sealed class GainChip : Row
{
    const float Height = 46;

    public GainChip(string name, string icon) : base(4, new Padding(12, 0, 20, 0))
    {
        Name = name;
        Add(new Painted(HeadUpLook.PaintChip, Painted.CardShadow));
        Add(new Icon(icon, 36).As(out Image image));
        Add(Text.Small("", SKColors.White).As(out Label label));
        Add(Text.Small("", Palette.OnPlum).As(out Label unit));
        Add(new CurrencyWidget { icon = image, amountLabel = label, valueColors = (Palette.GainOnInk, Palette.LossOnInk) });
        Unit = unit;
        this.High(Height);
    }

    /// <summary>Stands behind the value: the time in which it comes.</summary>
    public Label Unit { get; }
}
