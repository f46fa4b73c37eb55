using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A button that carries a sign instead of words.</summary>
public sealed class IconButton : PushButton
{
    public IconButton(string name, string glyph, ButtonKind kind = ButtonKind.Second, float size = 96, ButtonBase? behaviour = null)
        : base(name, kind, Sign(Icon.Glyph(glyph, ButtonLook.Ink(kind), size / 2)), behaviour ?? new KinetraButtonBase(), SignMargin) =>
        this.Wide(size).High(size);
}

/// <summary>The round cross that closes a menu; so does the back key.</summary>
public sealed class CloseButton : PushButton
{
    const float Width = 84;

    public CloseButton(string name = "CloseButton")
        : base(name, ButtonKind.Quiet, Sign(Icon.Glyph("close", Palette.Ink, Width / 2)), new Button(), SignMargin, isRound: true) =>
        this.Wide(Width).High(Width + ButtonLook.Lip);
}
