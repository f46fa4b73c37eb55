using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A button that says what it does.</summary>
public sealed class ActionButton : PushButton
{
    const float IconSize = 56;

    /// <param name="key">Its text; without one the menu writes it.</param>
    /// <param name="behaviour">What it does beyond clicking, such as repeating while it is held.</param>
    public ActionButton(
        string name, string key = "", ButtonKind kind = ButtonKind.Main, string icon = "", string glyph = "", bool isSmall = false,
        ButtonBase? behaviour = null)
        : base(name, kind, Caption(key, kind, icon, glyph, isSmall), behaviour ?? new KinetraButtonBase()) =>
        this.High(isSmall ? ButtonLook.SmallHeight : ButtonLook.Height);

    static Row Caption(string key, ButtonKind kind, string icon, string glyph, bool isSmall)
    {
        var ink = ButtonLook.Ink(kind);
        var caption = new Row(14, justify: StackAlign.Center);
        if (icon != "")
            caption.Add(new Icon(icon, IconSize));
        caption.Add(Text.Button(key, ink, isSmall));
        if (glyph != "")
            caption.Add(Icon.Glyph(glyph, ink, IconSize * .7f));
        return caption;
    }
}
