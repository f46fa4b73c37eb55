/*
 * Holds the small panels of facts about a length or a theme, so that a length reads alike on its
 * button and its card. Build creates the labels and must run before Show, which fills them; the
 * owner decides when to show them again.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>What a length costs and allows, on its button and on its card.</summary>
sealed class LengthFacts
{
    Label indexLabel = null!;
    Label budgetLabel = null!;
    Label focusLabel = null!;

    /// <summary>
    /// Handed out so that the length card can colour the budget by what the player can pay; Show
    /// leaves the colour alone.
    /// </summary>
    public Label BudgetLabel => budgetLabel;

    public UIObject Build() => new Column(4, align: StackAlign.Center)
    {
        new Row(20) { new Fact("reel").As(out indexLabel), new Fact("icon_money").As(out budgetLabel) },
        new Fact("focus_points").As(out focusLabel),
    };

    public void Show(FilmLengthModel length, Localization texts)
    {
        // The number shown is the enum's own value, so renumbering the members would change what
        // the player reads: a member with value 2 shows as 2.
        indexLabel.Text = ((int)length.Type).ToDotSeparated("N0");
        budgetLabel.Text = MoneyUtils.ToReadableMoney(length.BaseBudget);
        focusLabel.Text = string.Format(texts.Get("UI_CREATEAFILM_MAX_FOCUS"), length.MaximumFocusPoints.ToDotSeparated("N0"));
    }
}

/// <summary>What a theme gives at its present level, on its button and on its card.</summary>
sealed class ThemeFacts
{
    UIObject bonusGroup = null!;
    Label bonusLabel = null!;
    Label staffAmountLabel = null!;
    Label levelAmountLabel = null!;

    public UIObject Build() => new Column(4, align: StackAlign.Center)
    {
        new Row(20) { Text.Small(color: Palette.Ink).As(out levelAmountLabel), new Fact("actor").As(out staffAmountLabel) },
        new Fact("quality").As(out bonusLabel).Keep(out bonusGroup),
    };

    public void Show(ThematicController theme, Localization texts)
    {
        var bonus = theme.TotalQualityBonus;
        // A bonus of 0 hides the whole fact, so the "+0" written next isn't seen; a bonus of 5
        // goes into the text as "+5".
        bonusGroup.IsActive = bonus != 0;
        bonusLabel.Text = string.Format(texts.Get("UI_CREATEAFILM_BONUS_LABEL"), "+" + bonus.ToDotSeparated("N0"));
        staffAmountLabel.Text = "x" + theme.ActorsCapacity;
        levelAmountLabel.Text = texts.LevelOf(theme);
    }
}
