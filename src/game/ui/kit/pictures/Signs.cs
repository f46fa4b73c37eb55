using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A gold ribbon for a verdict; its ends reach out to both sides.</summary>
public sealed class Ribbon : Row
{
    const float Ends = 80;

    public Ribbon(string key = "") : base(0, new Padding(32, 0), justify: StackAlign.Center)
    {
        Name = "Ribbon";
        Add(new Painted(SignLook.PaintRibbon, Ends) { IsPointerTarget = false });
        Add(Text.Button(key, Palette.Ink));
        this.High(92);
    }
}

/// <summary>The toothed seal with a film's score and a word below it. It lies above the lights of a <see cref="Marquee"/>.</summary>
public sealed class Seal : Column
{
    public Seal(string key = "", float size = 220) : base(0, new Padding(24), justify: StackAlign.Center)
    {
        Name = "Seal";
        Add(new Canvas());
        Add(new Painted(SignLook.PaintSeal, Painted.CardShadow) { IsPointerTarget = false });
        Add(Text.Hero("", alignment: TextAlignment.Center));
        Add(Text.Small(key, Palette.HintInk, TextAlignment.Center));
        this.Wide(size).High(size);
    }
}

/// <summary>A plum tag that hangs askew, for a discount.</summary>
public sealed class PriceTag : Row
{
    public PriceTag(string text = "") : base(0, new Padding(24, 0), justify: StackAlign.Center)
    {
        Name = "PriceTag";
        Add(new Painted(SignLook.PaintTag, Painted.CardShadow) { IsPointerTarget = false });
        Add(new FitContent { Width = true });
        var words = new UIObject("Text") { new Label { Text = text, Style = TextStyles.Number, Color = Palette.Gold } }.High(76);
        words.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(-SignLook.TagAngle));
        Add(words);
    }
}
