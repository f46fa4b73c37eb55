using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A small field for a tick; the menu sets it through its <see cref="CheckboxWidget"/>.</summary>
public sealed class Checkbox : UIObject
{
    const float Size = 56;

    public Checkbox() : base("Checkbox", size: new Vector2(Size))
    {
        var tick = Icon.Glyph("check", Palette.Green, Size * .8f).On(Anchors.Center);
        Add(new Painted(FieldLook.PaintBox) { IsPointerTarget = false });
        Add(new CheckboxWidget { checkImage = tick });
        Add(tick);
        this.Wide(Size).High(Size);
    }
}
