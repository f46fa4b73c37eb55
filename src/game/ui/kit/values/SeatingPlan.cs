using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A bar made of cinema seats, which fill with people; the menu moves its <see cref="Slider"/>.</summary>
public sealed class SeatingPlan : UIObject
{
    public SeatingPlan() : base("SeatingPlan")
    {
        var slider = new Slider { IsReadOnly = true };
        Add(new Canvas());
        Add(slider);
        Add(new Painted((canvas, bounds) => PremiereLook.PaintSeats(canvas, bounds, slider.NormalizedValue)) { IsPointerTarget = false });
    }
}
