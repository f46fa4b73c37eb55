using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A number with its picture and, above it, what it counts. The menu writes the <see cref="Amount"/>.</summary>
public sealed class Figure : Row
{
    public Figure(string icon, string key, float iconSize = 76)
    {
        Name = "Figure";
        Add(new Icon(icon, iconSize));
        Add(new Column(0) { Text.Small(key).As(out Label caption), Text.Head().As(out Label amount) }.Grow());
        (Caption, Amount) = (caption, amount);
    }

    public Label Caption { get; }

    public Label Amount { get; }

    public Figure Showing(out Label amount)
    {
        amount = Amount;
        return this;
    }
}

/// <summary>A small picture with a word or two; the menu writes its label.</summary>
public sealed class Fact : Row
{
    public Fact(string icon = "", float iconSize = 44) : base(8)
    {
        Name = "Fact";
        Add(new Icon(icon, iconSize));
        Add(Text.Small(color: Palette.Ink));
    }
}
