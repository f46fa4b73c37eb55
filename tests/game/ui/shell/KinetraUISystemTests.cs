/*
 * Drives the menu system with three small test menus and a few real popups, and checks what it
 * does to the city, the header, the sounds, the dialogs and the back key. The constructor places
 * the test menus in a ShellFixture, shows the main menu and then clears the news and sounds, so
 * that each test sees only what it caused itself. Open and Close let the movement finish before
 * they return; tests that care about the movement itself call the system directly and step through
 * the frames.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class KinetraUISystemTests : IDisposable
{
    /// <summary>
    /// The three menus cover the cases that matter: popup leaves the city in view, shop hides it
    /// but shows the header, and premiere hides both.
    /// </summary>
    readonly TestMenu popup = new("Popup");
    readonly TestMenu shop = new("Shop", hideCamera: true, showHeader: true);
    readonly TestMenu premiere = new("Premiere", hideCamera: true);
    readonly ITutorialsService lessons = Substitute.For<ITutorialsService>();
    readonly ITutorialHelper helper = Substitute.For<ITutorialHelper>();
    readonly List<string> news = [];
    readonly ShellFixture shell;

    public KinetraUISystemTests()
    {
        shell = new ShellFixture(builder =>
        {
            builder.RegisterInstance(lessons);
            builder.RegisterInstance(helper);
            builder.RegisterInstance(CallLog.Substitute<IDialogEventService>(news));
        }, popup, shop, premiere);
        shell.UI.ShowMainMenu();
        shell.Wait();
        news.Clear();
        shell.Game.Sounds.Clear();
    }

    UIObject Header => (UIObject)shell.UI.Header.Object;

    public void Dispose() => shell.Dispose();

    [Fact]
    public void Only_the_lowest_menu_that_covers_the_city_hides_it()
    {
        Open(popup);
        Assert.True(shell.UI.MainMenu.IsVisible);
        Open(shop);
        Assert.False(shell.UI.MainMenu.IsVisible);
        // Premiere would hide the city too, but shop has already done so. Opening and closing it
        // must therefore add no camera call to the list.
        Open(premiere);
        Close();
        Assert.False(shell.UI.MainMenu.IsVisible);
        Assert.Equal(["CameraService.HideCamera"], shell.Heard);

        Close();
        Assert.True(shell.UI.MainMenu is { IsVisible: true, HasFocus: true });
        Assert.Equal(["CameraService.HideCamera", "CameraService.ShowCamera"], shell.Heard);
    }

    [Fact]
    public void The_city_stays_equally_dark_while_popups_come_and_go_on_each_other()
    {
        var (settings, error) = (shell.Get<SettingsPopup>(), shell.Get<ErrorPopup>());
        shell.Get<SettingsPopupController>().Show();
        shell.Wait();
        shell.Get<ErrorPopupController>().Show("");
        Watch();
        Assert.Equal((0, 1), (DarknessOf(settings), DarknessOf(error)));
        shell.UI.HideTopMostMenu();
        Watch();
        Assert.Equal(1, DarknessOf(settings));

        // Follows the change for 20 frames, a third of a second, because the darkness must hold
        // during the fade and not just at its end.
        void Watch()
        {
            for (var frame = 0; frame < 20; frame++)
            {
                shell.Game.Step(seconds: 1 / 60f);
                // A backdrop at full strength lets 38% of the light through, and two of them
                // multiply. One full and one empty give .38, which is in range; two at half
                // strength would give .69 * .69 = .48, and two at full strength .14, and both
                // would fail.
                Assert.InRange((1 - .62f * DarknessOf(settings)) * (1 - .62f * DarknessOf(error)), .33f, .43f);
            }
        }

        // Reads the alpha of the menu's first child, its backdrop. An inactive menu counts as 0,
        // whatever alpha it was left with.
        static float DarknessOf(KinetraMenu menu) => menu.Object.IsActive ? menu.Object.Children[0].Get<CanvasGroup>()!.Alpha : 0;
    }

    [Fact]
    public void The_header_stands_above_a_menu_that_shows_it_and_leaves_for_others()
    {
        var canvas = Header.Get<Canvas>()!;
        Open(shop);
        Assert.Equal(shop.SortingOrder + 1, canvas.Order);
        Assert.True(Header.IsActive);
        Open(popup);
        var layers = shell.Game.Engine.Interface.Layers;
        // The popup opens above the shop without moving the header, so the header's canvas must be
        // drawn after the shop and before the popup.
        Assert.InRange(layers.IndexOf(canvas), layers.IndexOf(shop.Object.Get<Canvas>()!), layers.IndexOf(popup.Object.Get<Canvas>()!));
        Close();
        Assert.Equal(shop.SortingOrder + 1, canvas.Order);

        Open(premiere);
        Assert.False(Header.IsActive);
        Close();
        Assert.True(Header.IsActive);
        Close();
        // With no menu left, the header returns to its own order.
        Assert.Equal(99, canvas.Order);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    [InlineData(480, 800)]
    public void Nothing_of_a_menu_lies_under_the_header(int width, int height)
    {
        shell.Game.Resize(width, height);
        Open(shop);
        shell.Game.SavePicture($"shell-header-{width}x{height}");
        // The sheet and the counters are both measured in the coordinates of the interface, as
        // they have different parents and could not be compared otherwise.
        var sheet = shell.Game.Find("Sheet").TransformBoundsTo(shell.Interface);
        var counters = Header.GetAllInChildren<Label>().Select(label => ((UIObject)label.Object).TransformBoundsTo(shell.Interface));

        // Both boxes have y upwards.
        Assert.All(counters, counter => Assert.True(counter.Top > sheet.Bottom));
        Assert.True(sheet.Top >= 0);
    }

    [Fact]
    public void The_header_comes_back_even_if_a_menu_closes_at_once()
    {
        shell.UI.ShowMenu(premiere);
        // Steps in twentieths of a second and closes the menu as soon as it has focus, instead of
        // after the six seconds that Open would wait. The header is thus called back right after
        // being sent away.
        while (!premiere.HasFocus)
            shell.Game.Step(seconds: .05f);
        Close();

        Assert.True(Header.IsActive);
        // Checked apart from IsActive, since an active header could still be stuck halfway through
        // a fade.
        Assert.Equal(1, Header.Get<CanvasGroup>()!.Alpha);
    }

    [Fact]
    public void Dialogs_hear_of_every_menu_and_a_lesson_may_begin_when_all_are_closed()
    {
        Open(shop);
        Open(popup);
        Close();
        // The shop is still open below the popup, so no lesson may begin yet.
        helper.Received(0).TryToStartAnyTutorial();
        Close();

        Assert.Equal(
            ["MENU_OPEN/Shop", "MENU_OPEN/Popup", "MENU_CLOSE/Popup", "MENU_CLOSE/Shop", "ALL_MENU_CLOSED"],
            news.Select(each => each.Replace("DialogEventService.SendEvent ", "")));
        helper.Received(1).TryToStartAnyTutorial();
    }

    [Fact]
    public void The_back_key_closes_menus_and_then_asks_whether_to_leave()
    {
        Open(popup);
        shell.PressBack();
        Assert.True(shell.UI.IsOnMainMenu);

        // Nothing is left to close now, so the same key brings up the question whether to quit.
        shell.PressBack();
        Assert.IsType<BinaryChoicePopup>(shell.UI.CurrentMenu);
        shell.Click("ConfirmButton");
        Assert.True(shell.Game.Engine.Application.IsQuitRequested);
    }

    [Fact]
    public void In_a_lesson_the_back_key_closes_only_what_the_lesson_wants_closed()
    {
        lessons.IsAnyTutorialRunning.Returns(true);
        // No question about leaving appears here, unlike outside a lesson.
        shell.PressBack();
        Assert.True(shell.UI.IsOnMainMenu);

        Open(popup);
        // Names the object that the lesson lets the player click. While that is BuyButton, the
        // back key must leave the popup open; once it is CloseButton, the key may close it.
        shell.Game.Engine.Input.clickableObject = "BuyButton";
        shell.PressBack();
        Assert.Equal(popup, shell.UI.CurrentMenu);

        shell.Game.Engine.Input.clickableObject = "CloseButton";
        shell.PressBack();
        Assert.True(shell.UI.IsOnMainMenu);
    }

    [Fact]
    public void A_menu_goes_when_the_player_clicks_beside_it_and_nothing_reacts_while_it_moves()
    {
        Open(popup);
        // This spot lies outside the popup, on the backdrop that TestMenu hands over as
        // backgroundCloseButton.
        shell.Game.Engine.Input.PointerDown(new(540, 1500));
        shell.Game.Engine.Input.PointerUp(new(540, 1500));
        shell.Game.Step();
        // Checked after a single step, while the popup is still on its way out; after the full
        // wait the movement would be over.
        Assert.True(shell.Game.Engine.Input.isFilterEnabled);
        shell.Wait();

        Assert.False(popup.IsVisible);
        Assert.Equal(["ui_open_popup", "ui_close_popup"], shell.Game.Sounds);
    }

    void Open(KinetraMenu menu)
    {
        shell.UI.ShowMenu(menu);
        shell.Wait();
    }

    void Close()
    {
        shell.UI.HideTopMostMenu();
        shell.Wait();
    }

    /// <summary>
    /// A minimal menu whose constructor arguments decide how the system treats it. Build must fill
    /// the inherited closeButton and backgroundCloseButton, through which the menu can be closed,
    /// and uses a Sheet for a menu that hides the city and a Popup for the others.
    /// </summary>
    sealed class TestMenu(string name, bool hideCamera = false, bool showHeader = false) : KinetraMenu
    {
        public override bool HideCamera => hideCamera;

        public override bool ShowHeader => showHeader;

        public override UIObject Build()
        {
            var title = new TitleBar(name).As(out closeButton);
            var sheet = hideCamera ? new Sheet(title) : new Popup(title);
            var root = new MenuRoot(this) { new Backdrop().As(out backgroundCloseButton), sheet };
            root.Name = name;
            return root;
        }
    }
}
