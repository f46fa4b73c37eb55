using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The studio's thick button with anything on it. Tutorials and tests find it by its name.</summary>
public class PushButton : UIObject
{
    const float SideMargin = 28;

    protected PushButton(string name, ButtonKind kind, UIObject content, Component behaviour, Vector2 size, bool isRound = false)
        : base(name, size: size)
    {
        Add(new ButtonFace(kind, content, isRound ? 0 : Math.Min(SideMargin, size.X / 6), isRound));
        Add(behaviour);
        Add(content);
    }

    protected static Row Caption() => new(14, justify: StackAlign.Center);
}

/// <summary>A button that says what it does.</summary>
public sealed class ActionButton : PushButton
{
    const float IconSize = 56;

    /// <param name="key">Its text; without one the menu writes it.</param>
    /// <param name="behaviour">What it does beyond clicking, such as repeating while it is held.</param>
    public ActionButton(
        string name, string key = "", ButtonKind kind = ButtonKind.Main, string icon = "", string glyph = "", bool isSmall = false,
        ButtonBase? behaviour = null, string? sheet = null)
        : base(name, kind, Caption(key, kind, icon, glyph, isSmall, sheet), behaviour ?? new KinetraButtonBase(), new Vector2(240, ButtonLook.Height)) =>
        this.High(isSmall ? ButtonLook.SmallHeight : ButtonLook.Height);

    static Row Caption(string key, ButtonKind kind, string icon, string glyph, bool isSmall, string? sheet)
    {
        var ink = ButtonLook.Ink(kind);
        var caption = Caption();
        if (icon != "")
            caption.Add(new Icon(icon, IconSize));
        caption.Add(Text.Button(key, ink, sheet, isSmall));
        if (glyph != "")
            caption.Add(Icon.Glyph(glyph, ink, IconSize * .7f));
        return caption;
    }
}

/// <summary>A button that carries a sign instead of words.</summary>
public sealed class IconButton : PushButton
{
    public IconButton(string name, string glyph, ButtonKind kind = ButtonKind.Second, float size = 96, ButtonBase? behaviour = null)
        : base(name, kind, Sign(glyph, kind, size), behaviour ?? new KinetraButtonBase(), new Vector2(size, size + ButtonLook.Lip)) =>
        this.Wide(size).High(size);

    static Row Sign(string glyph, ButtonKind kind, float size) => new(0, justify: StackAlign.Center) { Icon.Glyph(glyph, ButtonLook.Ink(kind), size * .5f) };
}

/// <summary>The round cross that closes a menu; so does the back key.</summary>
public sealed class CloseButton : PushButton
{
    const float Width = 84;

    public CloseButton(string name = "CloseButton") : base(name, ButtonKind.Quiet, Cross(), new Button(), new Vector2(Width), isRound: true) =>
        this.Wide(Width).High(Width + ButtonLook.Lip);

    static Row Cross() => new(0, justify: StackAlign.Center) { Icon.Glyph("close", Palette.Ink, 42) };
}

/// <summary>A button with a price, green for money and teal for gems.</summary>
public sealed class PriceButton : PushButton
{
    public PriceButton(string name, BuyButton.eCurrencyType currency = BuyButton.eCurrencyType.MONEY)
        : this(name, currency, new Icon(size: 48), Text.Button("", SKColors.White)) { }

    PriceButton(string name, BuyButton.eCurrencyType currency, Icon icon, Text price)
        : base(name, ButtonKind.Buy, new Row(14, justify: StackAlign.Center) { icon, price }, Behaviour(currency, icon, price),
            new Vector2(240, ButtonLook.Height)) =>
        this.High(ButtonLook.Height);

    static BuyButton Behaviour(BuyButton.eCurrencyType currency, Icon icon, Text price) => new()
    {
        currencyType = currency,
        overrideColors = true,
        resourceImage = icon.Get<Image>()!,
        valueLabel = price.Get<Label>()!,
    };
}
