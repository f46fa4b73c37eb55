/*
 * Plays a running studio through a simulated player and checks that two quick presses on one spot
 * count as a single press, while a later press, a press elsewhere or a pull still counts. xUnit
 * builds the class anew for each test, so each one starts with its own studio and player, and
 * Dispose ends that studio. Most tests look up a pixel first and then press it, because the button
 * may be gone by the time the second press lands.
 */
using System.Numerics;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

/// <summary>Some people double-click everything, and take their time for it.</summary>
public sealed class DoubleClickTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public DoubleClickTests() => player = new Playtester(studio);

    public void Dispose() => studio.Dispose();

    [Fact]
    public void It_opens_a_menu_and_neither_closes_it_nor_clicks_in_it()
    {
        // The building has no button to look up, so its pixel comes from projecting its place in
        // the world through the camera. The other two cases find theirs by the button's name.
        var building = (KinetraZoneView)studio.Zone("F01_LOCAL_1").View!;
        AssertOpens<ZoneMenu>(player.Engine.World.Camera!.ToScreen(building.Transform.Position));
        AssertOpens<QuestsPopup>(player.Engine.PixelOf("QuestsButton"));
        AssertOpens<ContactListMenu>(player.Engine.PixelOf("ContactsButton"));
    }

    [Fact]
    public void It_closes_one_menu_and_opens_nothing_that_lies_behind()
    {
        // The genre popup lies over the film menu, so a second press that got through would close
        // both at once. Each double click may take away just the topmost one.
        player.Click("CreateButton");
        player.Click("GenreButton");

        DoubleClickClose();
        Assert.IsType<CreateAFilmMenu>(player.OpenMenu);

        DoubleClickClose();
        Assert.Null(player.OpenMenu);

        // Looks for the button inside the open menu, since both menus have a CloseButton and a
        // search by name alone could find the other one.
        void DoubleClickClose() =>
            player.DoubleClick(player.Engine.PixelToPress((UIObject)player.OpenMenu!.Object.Find("CloseButton")!));
    }

    [Fact]
    public void It_turns_a_switch_once()
    {
        player.Click("SettingsButton");
        var music = player.Engine.FindOnScreen("MusicToggle").Get<ToggleButton>()!;
        // The switch must start out on: a switch turned twice would be on again, so finding it off
        // at the end shows that one press counted.
        Assert.True(music.IsOn);

        player.DoubleClick(player.Engine.PixelOf("MusicToggle"));

        Assert.False(music.IsOn);
    }

    [Fact]
    public void It_turns_one_page_and_undoes_nothing()
    {
        player.Click("CreateButton");
        player.ChooseAnIdea();
        player.Click("NextButton");

        player.DoubleClick(player.Engine.PixelOf("SpreadButton"));
        player.Click("NextButton");
        // If both presses counted, they would lead back one page further than NextButton had led
        // forward.
        player.DoubleClick(player.Engine.PixelOf("PreviousButton"));

        Assert.True(player.Engine.FindOnScreen("ResetButton").IsActiveInHierarchy);
    }

    [Fact]
    public void Nobody_has_to_wait_who_clicks_elsewhere()
    {
        // Half a second passes between the clicks. The second one lands on another button, and
        // must count although it follows so soon.
        player.Click("CreateButton", secondsAfter: .5f);
        player.Click("GenreButton");

        Assert.IsType<PresetSelectionPopup>(player.OpenMenu);
    }

    /// <summary>"Next" lies where "Select" was.</summary>
    [Theory]
    [InlineData(.25f, 0, "Step 1: the idea")]
    [InlineData(.25f, 30, "Step 1: the idea")]
    [InlineData(.45f, 0, "Step 2: the focus")]
    public void Whoever_has_seen_the_next_button_needs_longer_than_a_double_click(float pause, float slip, string step)
    {
        player.Click("CreateButton");
        player.ChooseAnIdea();
        player.Click("ThemeButton");
        player.ScrollAndClick("SelectableButton_WESTERN");
        var place = player.Engine.PixelOf("SelectButton");

        // The pixel was taken beforehand because SelectButton is gone after this press. The second
        // press goes to the same spot and may slip to the right: after .25 seconds it is ignored
        // even with a slip of 30 pixels, after .45 seconds it reaches the next step.
        player.Press(place);
        player.Wait(pause);
        player.Drag(place, place with { X = place.X + slip });
        player.Wait(1);

        Assert.Contains(step, studio.ShownTexts);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(.2f)]
    public void A_pull_moves_the_lot_however_soon_it_follows_a_click(float pause)
    {
        var (place, finger) = (player.Place, player.Engine.Screen.Size * new Vector2(.3f, .6f));
        player.Tap("F01_LOCAL_1");

        player.Press(finger);
        player.Wait(pause);
        player.Engine.Input.PointerDown(finger);
        // The finger goes left by 50 pixels every tenth of a second until it reaches the edge. On
        // a screen 1000 pixels wide it starts at 300 and makes six moves, from 300 down to 50, and
        // is then lifted at 0.
        for (; finger.X > 0; finger.X -= 50)
        {
            player.Engine.Input.PointerMove(finger);
            player.Wait(.1f);
        }
        player.Engine.Input.PointerUp(finger);
        player.Wait(2);

        Assert.Null(player.OpenMenu);
        // The place was noted before the tap, so the view must have travelled more than 5 units in
        // all.
        Assert.NotInRange(Vector3.Distance(place, player.Place), 0, 5);
    }

    [Fact]
    public void It_finishes_a_level_for_gems_and_does_not_buy_the_next()
    {
        studio.Grow();
        studio.GiveGems(100);
        studio.Own(90_000_000);
        var building = studio.Zone("F01_LOCAL_1");
        player.Visit(building);
        player.Click("UpgradeButton", secondsAfter: 2);
        // Read once the upgrade is under way, so its price is already paid and any later drop in
        // money would mean a second purchase.
        var (level, money) = (building.Level, player.Money);

        player.DoubleClick(player.Engine.PixelOf("CompleteButton"));

        Assert.Equal((level + 1, false), (building.Level, building.IsBuilding));
        // Only a loss fails here, so money earned in the meantime does no harm.
        Assert.InRange(player.Money, money, double.MaxValue);
    }

    /// <summary>
    /// Returns to the city at the end so that the next call starts without an open menu. IsType
    /// wants exactly TMenu, so a menu derived from it would fail.
    /// </summary>
    void AssertOpens<TMenu>(Vector2 pixel)
    {
        player.DoubleClick(pixel);
        Assert.IsType<TMenu>(player.OpenMenu);
        player.ReturnToCity();
    }
}
