using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A value that the player drags; the menu listens to its <see cref="Slider"/>.</summary>
public sealed class SliderBar : UIObject
{
    const float Height = 56;

    public SliderBar(string name) : base(name)
    {
        var slider = new Slider();
        Add(slider);
        Add(new Painted((canvas, bounds) => FieldLook.PaintSlider(canvas, bounds, slider.NormalizedValue, slider.Interactable), 20));
        this.High(Height);
    }
}
