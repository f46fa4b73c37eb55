/*
 * Builds the card of one theme and hands its parts to the fields that the logic of
 * SelectedThematicWidget fills. The panels for all states are created together in one column, and
 * RefreshPanels decides which of them show. Build must therefore run before SetData.
 */
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class SelectedThematicWidget
{
    /// <summary>
    /// The upgrade row holds parts for two states: the upgrade button while an upgrade can be
    /// bought, the bar and the complete button while one is running.
    /// </summary>
    public UIObject Build() => new Card(padding: 20)
    {
        this,
        new Row(28, align: StackAlign.Stretch)
        {
            new Picture(height: 320).Wide(240).As(out themeBackgroundImage),
            new Column
            {
                new Row(20)
                {
                    // The name shows in every state, whereas the level beside it is hidden while
                    // the theme is locked.
                    Text.Head().As(out nameLabel),
                    Text.Small().As(out lvlLabel),
                    new Spacer(),
                    new Row(8)
                    {
                        Icon.Glyph("video", Palette.Coral, 40),
                        Text.Small(color: Palette.Coral).As(out remainingRecordingTimeLabel),
                    }.Keep(out recordingOverlay),
                },
                Text.Body("UI_WAREHOUSE_LOCKED_RESEARCH", Palette.SecondInk).Keep(out blockedPanel),
                new Row
                {
                    new Figure("quality", "UI_THEME_QUALITY").Showing(out qualityLabel).Share(1.3f),
                    new Figure("actor", "UI_THEME_ACTORS").Showing(out actorsLabel).Share(),
                }.Keep(out mainPanel),
                new Spacer(),
                new Row(24)
                {
                    new ProgressBar().Share().Keep(out progressBar),
                    new PriceButton("ThematicUpgradeButton", key: "UI_UPGRADE").As(out upgradeButton).Grow(),
                    new PriceButton("ThematicCompleteButton", BuyButton.eCurrencyType.GEMS, "UI_FINISH_NOW").As(out completeButton),
                }.Keep(out upgradePanel),
                new Row { new Icon("trophy", 64), Text.Strong("UI_THEME_AT_BEST") }.Keep(out maxLevelPanel),
            }.Grow(),
        },
    };
}
