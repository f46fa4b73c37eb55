using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A card of paper over the city that opens what it speaks of.</summary>
public sealed class CardButton : Row
{
    const float Height = 100;

    public CardButton(string name, ButtonBase? behaviour = null) : base(16, new Padding(20, 0, 32, 0))
    {
        Name = name;
        Add(new Painted(CardLook.Paint, Painted.CardShadow));
        Add(behaviour ?? new KinetraButtonBase());
        Add(new KeepsSignsAway());
        this.High(Height);
    }
}
