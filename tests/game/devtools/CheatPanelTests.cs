/*
 * Drives the developer cheat panel by clicking its controls on the screen of a running studio, the
 * way a developer would. One test presses the button of every cheat while the error log is
 * watched, one edits values and checks what the next press does with them, and one opens a studio
 * without the development flag and finds the tools missing. ButtonsOf works out the labels to
 * click by reflection, so a public method added to a cheat class is pressed without a change here.
 */
using System.Reflection;
using orvanta.gameeditor;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Game.HackShortcuts;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Reputation;

namespace Orvanta.Game.Tests.DevTools;

public class CheatPanelTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_button_can_be_pressed_and_the_studio_opens_again(bool isGrown)
    {
        using var studio = new OpenedStudio(isDevelopment: true);
        var player = new Playtester(studio);
        var errors = studio.WatchErrors();
        if (isGrown)
            Grow(studio);
        // The claim button looks its quest up by this id. Left unset, the press would only reach
        // the branch that finds no quest.
        studio.Cheats<QuestsHacks>().QuestIdClaim = studio.Game.Get<IKinetraQuestSystem>().ActiveQuests.Keys.First();
        studio.PressKey(Key.F1);

        var pressed = 0;
        foreach (var hacks in studio.Game.Engine.Scenes.FindAll<Hacks>().Where(hacks => ButtonsOf(hacks).Any()))
        {
            studio.ClickControl("▷ " + hacks.GetType().Name);
            foreach (var button in ButtonsOf(hacks))
            {
                studio.ClickControl(button);
                player.Wait(1);
                // Menus are closed before the errors are checked, so an error raised while closing
                // counts against the button that opened the menu.
                CloseMenus(studio);
                // The one cheat that prints as an error.
                errors.RemoveAll(error => error.StartsWith("#HACK# Active video boosters:"));
                Assert.True(errors.Count == 0, $"{hacks.GetType().Name}.{button}: {string.Join('\n', errors)}");
                pressed++;
            }
        }
        // Work that a press has put off gets time to run, and its errors are caught by the second
        // check.
        player.Wait(60);
        Assert.Empty(errors);
        // Without this floor the loop would also pass if reflection or the filter above found no
        // buttons.
        Assert.True(pressed > 95, $"Only {pressed} buttons were found.");

        var levels = studio.Zones.Select(zone => zone.Level).ToList();
        studio.Reopen();
        Assert.Equal(levels, studio.Zones.Select(zone => zone.Level));
    }

    [Fact]
    public void A_value_written_into_the_panel_counts_at_the_next_press_even_while_input_is_locked()
    {
        using var studio = new OpenedStudio(isDevelopment: true);
        var player = new Playtester(studio);
        studio.Game.Engine.Input.Lock();
        player.Click("Cheats (F1)");
        studio.ClickControl("▷ SystemHacks");
        // At speed 0 game time stands still, so the amounts read next should move only by the
        // presses that follow.
        studio.ClickControl("0");
        var (money, reputation) = (player.Money, studio.Game.Get<IReputationService>().Amount);

        // The first removal must leave the balance alone. After 100,000,000 is added, the typed
        // 2,500 comes off it, which leaves 99,997,500 above the start.
        studio.ClickControl("RemoveMoney");
        Assert.Equal(money, player.Money);
        studio.ClickControl("AddMoney");
        Assert.Equal(money + 100_000_000, player.Money);
        studio.Write("moneyToApply", "2500");
        studio.ClickControl("RemoveMoney");
        Assert.Equal(money + 99_997_500, player.Money);

        // A negative entry is refused as a whole: the field shows 0 afterwards, not 7.
        studio.Write("reputationToApply", "-7");
        Assert.Equal("0", studio.TextOf("reputationToApply"));
        studio.Write("reputationToApply", "40");
        studio.ClickControl("AddReputation");
        Assert.Equal(reputation + 40, studio.Game.Get<IReputationService>().Amount);

        studio.ClickControl("2");
        Assert.Equal(2, studio.Game.Engine.Time.Scale);
        Assert.Contains("#TIME HACK# Time x2", studio.Game.Log);
        player.SaveWideAndTall("cheat-panel");
    }

    [Fact]
    public void A_player_reaches_none_of_the_tools()
    {
        using var studio = new OpenedStudio();
        var scenes = studio.Game.Engine.Scenes;
        _ = new Playtester(studio);

        studio.PressKey(Key.F1);
        // In development a still press of about one second opens the editor, so 1.5 seconds would
        // be long enough.
        studio.HoldPointer(1.5f);

        Assert.Null(scenes.FindObject("Gui"));
        Assert.Null(scenes.Find<GameEditor>());
        Assert.Null(scenes.Find<SettingsHack>());
        // Inactive objects are searched too, so a cheat that is merely switched off would fail
        // this. FilmsHacks is the one that is present for players as well.
        Assert.IsType<FilmsHacks>(Assert.Single(scenes.FindAll<Hacks>(includeInactive: true)));
    }

    /// <summary>Every building at its top, a released film, one that is ready and one on its set.</summary>
    static void Grow(OpenedStudio studio)
    {
        studio.ReleaseFilm();
        studio.ShootFilm();
        studio.Cheats<ZoneHacks>().LevelUpAllZonesAndBaseUpgrades();
        studio.Cheats<FilmsHacks>().CreateSampleFilm();
        studio.Game.Play(5);
        CloseMenus(studio);
    }

    /// <summary>
    /// Hides the first menu of the stack until one is left. The game plays on after each, so that
    /// OpenMenus reflects the change before it is read again.
    /// </summary>
    static void CloseMenus(OpenedStudio studio)
    {
        var menus = studio.Game.Get<UISystem>();
        while (studio.OpenMenus.Length > 1)
        {
            menus.HideMenu(menus.MenusStack.First());
            studio.Game.Play(1);
        }
    }

    /// <summary>
    /// Inherited methods are left out by DeclaredOnly. SetGameSpeed stands for five buttons instead
    /// of one, and "1" comes last so that the cheats pressed after it run at normal speed.
    /// </summary>
    static IEnumerable<string> ButtonsOf(Hacks hacks) => hacks.GetType()
        .GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
        .SelectMany(method => method.Name == nameof(SystemHacks.SetGameSpeed) ? ["0", "0.5", "2", "10", "1"] : new[] { method.Name });
}
