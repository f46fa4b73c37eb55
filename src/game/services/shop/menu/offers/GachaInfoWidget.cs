/*
 * Shows a rarity's name beside its chance; Build sets the name once, while SetData can replace the
 * chance at any time after Build.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>The chance that a box holds somebody of one rarity.</summary>
public sealed class GachaInfoWidget(eRarityStat rarity) : Component
{
    Label percentageLabel = null!;

    public UIObject Build() => new Row(4)
    {
        this,
        Text.Small("UI_" + rarity, Palette.Ink).Share(),
        Text.Small("", Palette.Teal).As(out percentageLabel),
    }.High(48);

    public void SetData(float percentage) => percentageLabel.Text = GameLanguage.ToPercent(percentage, "G7");
}
