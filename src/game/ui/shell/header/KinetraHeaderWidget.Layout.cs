/*
 * Builds the header's objects and fills the widget fields that the rest of the class uses, so
 * Build must run before the header is initialized, refreshed or faded. The fame badge comes first
 * in the row, then a column with the currency pills and builders above the balance chip.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class KinetraHeaderWidget
{
    /// <summary>What the header takes of the window's height, below the notch.</summary>
    public const float Height = 168;

    const float BuildersWidth = 164;
    /// <summary>
    /// Added to the greatest width in a wide window; otherwise the header keeps to
    /// Spacing.ColumnWidth.
    /// </summary>
    const float RoomForMillions = 56;

    /// <summary>It is laid out below a notch; where there is none it moves up.</summary>
    public UIObject Build()
    {
        // Sorting by its own order lets KinetraUISystem lift the header to one above a menu that
        // shows it.
        canvas = new Canvas { OverridesSorting = true, SortingLayer = UISystem.MenusLayer, Order = DEFAULT_ORDER_IN_LAYER };
        canvasGroup = new CanvasGroup();
        var header = new Row(16, new Padding(24, UISystem.NotchHeight + 14, 24, 0), StackAlign.Start)
        {
            canvas,
            canvasGroup,
            new Cover(),
            new KeepsSignsAway(),
            this,
            new FameBadge("Fame").As(out reputationWidget),
            new Column(4, new Padding(0, 20, 0, 0))
            {
                new Row(12)
                {
                    new CurrencyPill("Money", "icon_money").As(out moneyCurrencyWidget).Grow(),
                    new CurrencyPill("Gems", "icon_gems", hasPlus: true).As(out gemsCurrencyWidget),
                    new CurrencyPill("IdeaPoints", "icon_idea_points").As(out ideaPointsCurrencyWidget),
                    Builders().Wide(BuildersWidth),
                },
                new Row(0, new Padding(16, 0)) { balanceChip.As(out economyBalanceWidget) },
            }.Grow(),
        };
        header.Name = "Header";
        return header.AtTop(UISystem.NotchHeight + Height).AtLeft()
            .Adapting(isWide => header.Rect.MaximumWidth = Spacing.ColumnWidth + (isWide ? RoomForMillions : 0));
    }

    ResourcePill Builders()
    {
        var pill = new ResourcePill("Builders", "icon_builder");
        // The widget writes into the pill's own label. It isn't among Widgets, so RefreshBuilders
        // calls it directly.
        pill.Add(BuildersWidget = new BuildersHeaderWidget { buildersLabel = pill.Amount });
        return pill;
    }
}
