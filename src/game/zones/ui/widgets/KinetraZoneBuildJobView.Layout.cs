/*
 * Lays out a builder icon beside the remaining time and a progress bar. Label and bar are kept in
 * the fields that ShowRemainingTime and ShowProgress write to, so Build has to run first.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

partial class KinetraZoneBuildJobView
{
    public static Template Template { get; } = new("ZoneBuildJobView", () => new KinetraZoneBuildJobView().Build());

    SceneObject Build() => new("ZoneBuildJobView")
    {
        this,
        new HangingSign(new Sign(width: 300)
        {
            new Icon("icon_builder", size: 76),
            new Column(gap: 8)
            {
                Text.Number(alignment: TextAlignment.Left).As(out remainingTimeLabel).High(40),
                new ProgressBar(Palette.Gold, height: 20).As(out progressSlider),
            }.Grow(),
        }, SignRank.Work),
    };
}
