/*
 * Builds the skill, fame and wage displays and writes their values, so that a card only has to
 * place them. The two halves are separate: BuildStats must run before ShowStats, and BuildCost
 * before ShowCost.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>Skill, fame and wage, written alike wherever a director or an actor is shown.</summary>
sealed class StaffFigures
{
    Label skillAmount = null!;
    Label fameAmount = null!;
    Label moneyCost = null!;

    public UIObject BuildStats() => new Row(8)
    {
        Figure("icon_skill", "UI_BASE_SKILL", out skillAmount),
        Figure("icon_fame", "UI_BASE_FAME", out fameAmount),
    };

    public UIObject BuildCost() =>
        new Chip(Palette.Plum, 60) { new Icon("icon_money", 48), Text.Strong("", Palette.Gold).As(out moneyCost) };

    public void ShowStats(MovieWorkerController worker)
    {
        skillAmount.Text = worker.Stats.GetBaseStatValue(eBaseStat.SKILL).ToDotSeparated("N0");
        fameAmount.Text = worker.Stats.GetBaseStatValue(eBaseStat.FAME).ToDotSeparated("N0");
    }

    /// <summary>
    /// The call has to stay first in the sum, because it sets the unit that is added after it. The
    /// caller passes a suffix in per for a rate, and nothing for a total.
    /// </summary>
    public void ShowCost(float cost, string per = "") =>
        moneyCost.Text = ExtensionsUtil.ToShortNeverDecimalsInUnit(cost, out var unit) + unit + per;

    static Row Figure(string icon, string key, out Label amount) => new Row(10, justify: StackAlign.Center)
    {
        new Icon(icon, 56),
        new Column(0) { Text.Small(key), Text.Number().As(out amount) },
    }.Share();
}
