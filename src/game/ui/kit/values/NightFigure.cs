using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A number on a night sheet, beside its picture and under its name; the menu writes the number.</summary>
public sealed class NightFigure : Row
{
    public NightFigure(string icon, string key, out Label value) : base(12)
    {
        Name = "Figure";
        Add(new Icon(icon).Wide(64, 84).High(64, 84));
        Add(new Column(0)
        {
            Text.Small(key, Palette.OnPlum).Enlarged(1.1f),
            Text.Number("", Palette.White, TextAlignment.Left).Enlarged(1.15f).As(out value),
        }.Share());
        this.Share();
    }
}

/// <summary>A field on a night sheet. It has a picture of its own, since its numbers count.</summary>
public sealed class NightPanel : Panel
{
    public NightPanel(float gap = Spacing.Gap)
        : base("NightPanel", PremiereLook.PaintPanel, new Padding(28, 20), gap, StackAlign.Center) =>
        Add(new Canvas());
}
