/*
 * Puts a switch together from a trough, a knob and two empty objects that mark the knob's places
 * for on and off. The ToggleButton gets all of them, with a trough color for each state; the
 * Switch itself keeps no state.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Turns something on and off; the menu listens to its <see cref="ToggleButton"/>.</summary>
public sealed class Switch : UIObject
{
    const float Width = 128;
    const float Height = 68;
    /// <summary>
    /// Measured from the middle: (128 - 68) / 2 = 30, so the knob's box ends flush with the trough
    /// on either side.
    /// </summary>
    const float Travel = (Width - Height) / 2;

    public Switch(string name) : base(name, size: new Vector2(Width, Height))
    {
        var trough = new Image { Radius = Height / 2 };
        var knob = new UIObject("Knob", size: new Vector2(Height)) { new Painted(PaintKnob, 20) { IsPointerTarget = false } };
        var on = new UIObject("On", position: new Vector2(Travel, 0));
        var off = new UIObject("Off", position: new Vector2(-Travel, 0));
        Add(trough);
        Add(new ToggleButton
        {
            switchImage = knob,
            switchOnPosition = on,
            switchOffPosition = off,
            backgroundImage = trough,
            backgroundOnColor = Palette.Green,
            backgroundOffColor = Palette.DisabledLip,
        });
        Add(on);
        Add(off);
        Add(knob);
        this.Wide(Width).High(Height);
    }

    /// <summary>
    /// Leaves a rim of 6 around the knob: 68 / 2 - 6 = 28.
    /// </summary>
    static void PaintKnob(SKCanvas canvas, SKRect bounds) =>
        FieldLook.PaintKnob(canvas, new SKPoint(bounds.MidX, bounds.MidY), bounds.Height / 2 - 6);
}
