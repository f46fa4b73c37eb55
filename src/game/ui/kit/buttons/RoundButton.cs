using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A round button of paper over the city, for what is needed now and then.</summary>
public sealed class RoundButton : PushButton
{
    const float Size = 92;

    public RoundButton(string name, Icon icon, ButtonBase? behaviour = null)
        : base(name, ButtonKind.Quiet, Sign(icon), behaviour ?? new KinetraButtonBase(), SignMargin, isRound: true)
    {
        Add(new KeepsSignsAway());
        this.Wide(Size).High(Size + ButtonLook.Lip);
    }
}
