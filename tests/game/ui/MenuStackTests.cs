/*
 * Tests the stack of menus: the order in which menus open and close, when input is blocked
 * meanwhile, and which calls are refused. The stack gets its time from a Ticker in the scene, so
 * showing and hiding finish only as the game steps. NewsStack and NewsController write their
 * callbacks into one shared list, whose order is what several tests compare.
 */
using System.Numerics;
using Autofac;
using Orvanta.Core;

namespace Orvanta.Game.Tests.UI;

public sealed class MenuStackTests : IDisposable
{
    readonly GameFixture game = new();
    readonly UISystem stack;
    readonly List<string> news = [];

    public MenuStackTests()
    {
        var bar = new UIObject("TopBar");
        var menus = new UIObject("Menus", Anchors.Fill);
        stack = new NewsStack(news)
        {
            uiContainer = game.Screen, menusContainer = menus, topBarRect = bar, mainMenu = PlainMenu.Make("MainMenu"),
        };
        game.Add(new UIObject("UI", Anchors.Fill) { stack, stack.mainMenu.Object, menus, bar });
        stack.Initialize();
        // Added after Initialize, so the first tick already finds the stack set up.
        game.Add(new SceneObject("Game") { new Ticker(stack) });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Menus_stack_up_and_the_back_key_takes_them_down()
    {
        var (first, second) = (Add("First"), Add("Second"));
        stack.ShowMenu(first);
        stack.ShowMenu(second);
        // Input is blocked from the call on, before any frame has passed, so a quick second press
        // can't reach a menu on its way.
        Assert.True(game.Engine.Input.isFilterEnabled);
        game.Step(5);
        Assert.Equal((100, 101), (first.SortingOrder, second.SortingOrder));
        Assert.True(second.HasFocus);
        Assert.False(game.Engine.Input.isFilterEnabled);

        PressBack();
        Assert.Equal(first, stack.TopMostMenu);
        PressBack();
        // The third press finds an empty stack and must do nothing, which the exact list of news
        // below confirms.
        PressBack();
        Assert.Null(stack.TopMostMenu);
        Assert.False(first.Object.IsActive);
        Assert.Equal(["+First", "+Second", "First is open", "Second is open"], news[..4]);
        Assert.Equal(["-Second", "Second is closed", "-First", "First is closed"], news[4..]);
    }

    [Fact]
    public void Nothing_can_be_pressed_until_the_last_of_two_menus_has_stopped()
    {
        var (first, second) = (Add("First"), Add("Second"));
        stack.ShowMenu(first);
        game.Step(5);
        stack.ShowMenu(second);
        game.Step(5);

        // The second menu starts to hide one frame before the first, so it also ends first. If its
        // end alone freed the input, the menu still on its way out could be pressed.
        stack.HideMenu(second);
        game.Step();
        stack.HideMenu(first);
        while (second.IsVisible)
            game.Step();
        Assert.Equal((true, true), (first.IsVisible, game.Engine.Input.isFilterEnabled));
        game.Step(5);
        Assert.False(game.Engine.Input.isFilterEnabled);
    }

    [Fact]
    public void The_stack_refuses_what_would_break_its_order()
    {
        var (first, second) = (Add("First"), Add("Second"));
        stack.ShowMenu(first);
        game.Step(5);
        stack.ShowMenu(second);
        game.Step(5);
        // Drops what was logged so far, so that the three refusals can be compared exactly.
        game.Log.Clear();

        stack.ShowMenu(first);
        stack.HideMenu(first);
        stack.HideMenu(Add("Third"));
        game.Step();

        Assert.Equal(
        [
            "#UI# Menu is already somewhere in the menus stack. It can't be shown again.",
            "#UI# Menu First is not the top most menu. Ignoring hide command. You should close menus in order from top to bottom.",
            "#UI# Menu Third is not on the menus stack. Ignoring the hide command.",
        ], game.Log);
        Assert.Equal(second, stack.TopMostMenu);
        Assert.False(game.Engine.Input.isFilterEnabled);
    }

    [Fact]
    public void A_menu_that_is_to_close_before_it_has_appeared_can_still_be_closed()
    {
        var menu = Add("First");
        stack.ShowMenu(menu);
        // The menu hasn't appeared yet, so this call closes nothing. It must not leave the menu
        // half closed either: the back key still works afterwards.
        stack.HideMenu(menu);
        game.Step(5);
        Assert.Equal((true, menu), (menu.Object.IsActive, stack.TopMostMenu));

        PressBack();
        Assert.Equal((false, false), (menu.IsVisible, menu.Object.IsActive));
    }

    [Fact]
    public void The_close_button_closes_the_topmost_menu()
    {
        var menu = Add("First");
        stack.ShowMenu(menu);
        game.Step(5);
        game.Click("CloseButton");
        game.Step(5);

        Assert.False(menu.IsVisible);
        Assert.Null(stack.TopMostMenu);
    }

    [Fact]
    public void Only_the_topmost_menu_lives()
    {
        var (first, second) = (Add("First"), Add("Second"));
        stack.ShowMenu(first);
        game.Step(5);
        // The covered menu's clock has to stand still exactly, while the one on top runs.
        var before = first.VisibleElapsedTime;
        stack.ShowMenu(second);
        game.Step(5);

        Assert.Equal(before, first.VisibleElapsedTime);
        Assert.True(second.VisibleElapsedTime > 0);
    }

    [Fact]
    public void A_menu_that_has_been_open_for_a_week_still_counts_its_frames()
    {
        var menu = Add("First");
        stack.ShowMenu(menu);
        game.Step(5);
        // A week is 604,800 seconds, where neighbouring float values lie 1/16 apart. Adding 1/60
        // to such a float would change nothing, so the elapsed time must be kept more finely.
        menu.Tick(7 * 24 * 3600);
        var before = menu.VisibleElapsedTime;
        menu.Tick(1 / 60f);

        Assert.Equal(1 / 60f, menu.VisibleElapsedTime - before, .001);
    }

    [Fact]
    public void What_stands_in_a_menu_keeps_its_distance_from_it()
    {
        var menu = Add("First");
        var effects = new UIObject("Effects") { new Canvas { OverridesSorting = true, Order = 5 } };
        menu.Object.Add(effects);
        menu.ChangeSortOrder("UI", 120);

        // The canvas keeps its own 5 above the menu's new 120. Without that, effects would sink
        // behind the menu they belong to.
        Assert.Equal(125, effects.Get<Canvas>()!.Order);
    }

    /// <summary>
    /// Up to 96 hidden pixels the header moves up by 80 and the menus gain the same height, 1920 +
    /// 80 = 2000. From 97 on both stay as they are.
    /// </summary>
    [Theory]
    [InlineData(96, 80)]
    [InlineData(97, 0)]
    public void Only_a_notch_keeps_the_header_down(float hidden, float lift)
    {
        game.Engine.Screen.SafeSize = new Vector2(1080, 1920 - hidden);
        // Already called in the constructor; the second call must work out the layout from the new
        // safe size and not add to the old one.
        stack.Initialize();

        Assert.Equal(lift, stack.topBarRect.Rect.AnchoredPosition.Y);
        Assert.Equal(1920 + lift, stack.menusContainer.Rect.Height);
    }

    [Fact]
    public void A_controller_listens_while_its_menu_is_open()
    {
        var menu = Add("First");
        // The controller gets its menu and its stack by injection, so both are registered in a
        // scope of their own.
        var services = game.Services.BeginLifetimeScope(scope =>
        {
            scope.RegisterInstance(menu);
            scope.RegisterInstance(stack);
        });
        var controller = new NewsController(news);
        Injector.Inject(controller, services);
        controller.ShowMenu();
        // Showing again first drops the old subscription and then renews it, so events never
        // arrive twice. PostShow still runs once for each call.
        controller.ShowMenu();
        game.Step(5);
        controller.HideMenu();
        game.Step(5);

        Assert.Equal(["listens", "is deaf", "listens", "+First", "is open", "First is open", "is open"], news[..7]);
        // The controller stops listening before its menu begins to hide.
        Assert.Equal(["is deaf", "-First", "First is closed"], news[7..]);
    }

    /// <summary>
    /// A menu must stand in the container and be initialized before the stack can show it.
    /// </summary>
    PlainMenu Add(string name)
    {
        var menu = PlainMenu.Make(name);
        stack.menusContainer.Add(menu.Object);
        menu.Initialize();
        return menu;
    }

    void PressBack()
    {
        game.Engine.Input.KeyDown(Key.Escape);
        // Enough frames for the topmost menu to finish closing.
        game.Step(5);
    }

    sealed class Ticker(UISystem stack) : Component, IUpdated
    {
        public void Update(float delta) => stack.Tick(delta);
    }

    /// <summary>
    /// A plus or minus marks the start of showing or hiding, and the sentences mark the end, so
    /// that overlapping menus can be told apart.
    /// </summary>
    sealed class NewsStack(List<string> news) : UISystem
    {
        protected override void OnMenuShowStarted(Menu menu) => news.Add("+" + menu);

        protected override void OnMenuShowFinished(Menu menu) => news.Add(menu + " is open");

        protected override void OnMenuHideStarted(Menu menu) => news.Add("-" + menu);

        protected override void OnMenuHideFinished(Menu menu) => news.Add(menu + " is closed");
    }

    sealed class NewsController(List<string> news) : MenuController<PlainMenu>
    {
        protected override void SubscribeToEventsInternal() => news.Add("listens");

        protected override void UnSubscribeToEventsInternal() => news.Add("is deaf");

        protected override void PostShow() => news.Add("is open");
    }
}
