/*
 * Checks what the panel of a single theme shows and when its upgrade button works. Theme brings a
 * theme to the level a test needs, and Show builds a widget for it on a sheet laid over the main
 * interface. As no menu drives these widgets, the tests call Tick and Refresh on them by hand.
 * Clicks on the upgrade button are counted through a substituted listener.
 */
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Films;

/// <summary>No menu holds this widget, so the tests lay it over a real studio.</summary>
public sealed class SelectedThematicWidgetTests : IDisposable
{
    readonly IZoneWarehouseSubsectionListener listener = Substitute.For<IZoneWarehouseSubsectionListener>();
    readonly OpenedStudio studio = new();
    readonly Popup sheet = new(gap: 16);
    readonly Playtester player;

    public SelectedThematicWidgetTests()
    {
        player = new Playtester(studio);
        // The canvas sorts on its own with a high order within the menu layer, so that the sheet
        // lies above the studio and takes the clicks.
        var onTop = new Canvas { OverridesSorting = true, SortingLayer = Core.UISystem.MenusLayer, Order = 999 };
        studio.Game.Get<KinetraUISystem>().Object.Add(new UIObject("Themes", Anchors.Fill) { onTop, sheet });
    }

    public void Dispose() => studio.Dispose();

    [Fact]
    public void Each_state_of_a_theme_has_its_own_panel()
    {
        // Recording this film puts the western theme into its shooting state.
        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        Theme(eThematicType.GHOST, level: 2).Model.StartLevelUp(0);
        var (shooting, rising) = (Show(Theme(eThematicType.WESTERN)), Show(Theme(eThematicType.GHOST)));
        var (best, locked) = (Show(Theme(eThematicType.NATURE, level: 3)), Show(Theme(eThematicType.SPACE)));
        player.Wait(5);
        // Only this panel has a clock that is checked to the second. The tick matches the five
        // seconds just waited, so its label agrees with the time the film has left.
        shooting.Tick(5);

        Assert.Equal(
            ["Wild West", "Level 1", $"{film.RemainingRecordingTime}s", "Quality", "+100 › +200", "Actors", "x1 › x2", "Upgrade", "free"],
            TextsOf(shooting));
        // Only the first seven labels are compared; what follows "Finish now" is left open.
        Assert.Equal(["Ghosts", "Level 2", "Quality", "+220 › +370", "Actors", "x2 › x3", "Finish now"], TextsOf(rising).Take(7));
        // Level 3 is the top, so each figure stands alone, without an arrow to a next value.
        Assert.Equal(["Wilderness", "Level 3", "Quality", "+410", "Actors", "x3", "As grand as it gets"], TextsOf(best));
        Assert.Equal(["Deep Space", "Research this theme in the lab to shoot films with it."], TextsOf(locked));
        Assert.Empty(player.SaveWideAndTall("selected-theme"));
    }

    [Fact]
    public void Nothing_is_raised_while_the_prop_store_itself_is()
    {
        var western = Theme(eThematicType.WESTERN);
        var widget = Show(western);
        player.Click("ThematicUpgradeButton");

        studio.Erect("F01_WAREHOUSE_1");
        studio.Game.Get<ICurrencyService>().AddMoney(10_000, "", eCurrencyConcept.HACK);
        Assert.True(studio.Game.Get<ZoneLevelUpService>().TryStartLevelUp(studio.Zone("F01_WAREHOUSE_1")));
        // The widget learns that the warehouse is rising only when it is refreshed.
        widget.Refresh();
        player.Click("ThematicUpgradeButton");

        // One call for two clicks: the first came before the warehouse began to rise, the second
        // while it was rising.
        listener.Received(1).OnThematicUpgradeButtonClicked(western);
    }

    /// <summary>
    /// Levels are only ever raised here. The default of 0 returns the theme as the studio has it,
    /// which leaves SPACE locked, while GHOST goes from locked to level 2 without research.
    /// </summary>
    ThematicController Theme(eThematicType type, int level = 0)
    {
        var theme = studio.Game.Get<IThematicSystem>().Thematics[type];
        while (theme.Level < level)
            theme.LevelUp();
        return theme;
    }

    /// <summary>
    /// The order matters: the widget is built and on the sheet before it is initialized, and
    /// initialized before it gets its data. The short wait lets the layout settle.
    /// </summary>
    SelectedThematicWidget Show(ThematicController theme)
    {
        var widget = new SelectedThematicWidget();
        sheet.Add(widget.Build());
        widget.Initialize();
        widget.SetData(theme, listener);
        player.Wait(.1f);
        return widget;
    }

    static IEnumerable<string> TextsOf(SelectedThematicWidget widget) =>
        widget.Object.GetAllInChildren<Label>().Select(label => label.Text);
}
