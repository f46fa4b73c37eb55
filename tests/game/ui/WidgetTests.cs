/*
 * Tests single widgets through a running game: price button, stars, switch, tabs, slides,
 * scrolling list, cooldown button, toggle, material changer and lesson focus. A test adds the
 * widget to the fixture, initializes it where it needs that, acts through clicks or direct calls,
 * and steps some frames before it reads animated values. Colors are compared with the palette, so
 * a new palette value passes but a different role fails.
 */
using System.Numerics;
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;
using Orvanta.Times;
using SkiaSharp;

namespace Orvanta.Game.Tests.UI;

public sealed class WidgetTests : IDisposable
{
    readonly GameFixture game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_price_button_can_be_pressed_by_who_can_pay()
    {
        game.Add(new PriceButton("Buy").As(out BuyButton button));
        button.Initialize();
        button.SetValue(500);
        button.Refresh();
        game.Step(3);
        Assert.False(button.Interactable);
        Assert.Equal(Palette.Disabled, button.background!.Color);
        // Coral marks a price that is too high, while a button switched off by code gets the
        // disabled ink below, so the two reasons stay distinguishable.
        Assert.Equal(Palette.Coral, button.valueLabel.Color);

        // Exactly the price is enough: 500 against 500.
        game.Purse.MoneyAmount = 500;
        button.Refresh();
        game.Step(3);
        Assert.True(button.Interactable);
        Assert.Equal(Palette.Green, button.background.Color);
        Assert.Equal(Palette.White, button.valueLabel.Color);

        // Switching the button off wins over the purse, which still holds enough money.
        button.SetInteractable(false);
        Assert.False(button.Interactable);
        Assert.Equal(Palette.DisabledInk, button.valueLabel.Color);
        // A price of zero isn't written as a number: the currency picture goes and the text for
        // free takes its place.
        button.SetValue(0);
        Assert.False(button.resourceImage.Object.IsActive);
        Assert.Equal(game.Engine.Texts.Get("UI_FREE"), button.valueLabel.Text);
    }

    /// <summary>
    /// Scores outside the range are clamped: -1 lights none and 9 lights all 3.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(2, 2)]
    [InlineData(9, 3)]
    public void A_critic_lights_no_more_stars_than_there_are(int score, int lit)
    {
        game.Add(new CriticStars(count: 3).As(out RatingStarsWidget rating));
        rating.SetScore(score);

        Assert.Equal(lit, rating.stars.Count(star => star.Color == Palette.Gold));
        // Together with the line above this also proves that there are exactly three stars, since
        // lit and unlit add up to 3.
        Assert.Equal(3 - lit, rating.stars.Count(star => star.Color != Palette.Gold));
    }

    [Fact]
    public void A_switch_reports_what_the_player_does_and_nothing_else()
    {
        var news = new List<bool>();
        game.Add(new Switch("Music").As(out ToggleButton toggle));
        toggle.Initialize(startsOn: true);
        // Subscribes after Initialize, so the starting state can't get into the news.
        toggle.onToggle += news.Add;

        game.Click("Music");
        // Puts the switch back on without a report. The next click therefore turns it off again,
        // which is why the news holds false twice and no true.
        toggle.ForceToggleNoCallback(true);
        game.Step(7);
        game.Click("Music");
        game.Step(4);

        Assert.Equal([false, false], news);
        Assert.Equal(toggle.switchOffPosition.Rect.AnchoredPosition, toggle.switchImage.Rect.AnchoredPosition);
    }

    [Fact]
    public void One_tab_of_a_group_is_selected()
    {
        var tabs = Enumerable.Range(0, 3).Select(i => MakeTab($"Tab{i}")).ToArray();
        var group = new TabButtonsGroup();
        var row = new Row { group };
        foreach (var tab in tabs)
            row.Add(tab.Object);
        game.Add(row.Filling());
        // No line hands the tabs to the group; it only shares the row with them. They have to be
        // in the row before this call.
        group.Initialize();
        group.Select(1);
        game.Step(5);
        Assert.Equal([false, true, false], tabs.Select(tab => tab.IsSelected));
        var indices = new List<int>();
        group.onTabSelected += indices.Add;

        game.Click("Tab2");
        game.Step(5);
        // A click on the tab that is already selected must not raise the event again, so the
        // indices stay at a single 2.
        game.Click("Tab2");

        Assert.Equal([2], indices);
        Assert.Equal([false, false, true], tabs.Select(tab => tab.IsSelected));
        Assert.Equal([100f, 100f, 200f], tabs.Select(tab => tab.Get<LayoutElement>()!.PreferredWidth));
    }

    [Fact]
    public void Slides_come_from_where_they_are_told_and_leave_from_where_they_are()
    {
        var card = new UIObject("Card", position: new Vector2(40, 300)) { new CanvasGroup(), new Image() };
        var group = game.Add(card).Get<CanvasGroup>()!;

        // The -500 is a distance from where the card stands: 300 - 500 = -200. The card ends up
        // inactive, and x keeps its 40.
        group.DisappearVertical(0, -500, .2f);
        game.Step(4);
        Assert.Equal((new Vector2(40, -200), false), (card.Rect.AnchoredPosition, card.IsActive));

        // Here both numbers are places, from -500 to 300, so the -200 left by the first slide has
        // no influence on the end. The card must also become active and fully opaque again.
        group.AppearVertical(-500, 300, .2f);
        game.Step(4);
        Assert.Equal((new Vector2(40, 300), true, 1f), (card.Rect.AnchoredPosition, card.IsActive, group.Alpha));
    }

    [Fact]
    public void A_list_scrolls_to_what_the_player_should_see()
    {
        var area = new ScrollArea("List", gap: 0);
        var rows = new PooledRows<Label>(() => new UIObject("Row") { new Label() }.High(200));
        var inner = new Column(0) { rows };
        area.Add(inner);
        game.Add(new Column { area }.Filling());
        rows.Show(Enumerable.Range(0, 30), (label, number) => label.Text = $"{number}");
        // The rows get their places during a step, and without those there is nothing to scroll
        // to.
        game.Step();
        var scroll = area.Get<ScrollView>()!;

        scroll.ScrollToCenter((UIObject)inner.Children[15]);
        game.Step();
        var row = inner.Children[15].Transform.Position.Y;
        Assert.Equal(area.Transform.Position.Y, row, 1f);

        rows.Show(["Only one"], (label, text) => label.Text = text);
        game.Step(20);
        // One row of 200 leaves nothing to scroll, so centering it has to give the position 1 and
        // not a value worked out from an empty range.
        scroll.ScrollToCenter((UIObject)inner.Children[0]);
        Assert.Single(rows.Shown);
        Assert.Equal(1, scroll.NormalizedPosition.Y);
    }

    [Fact]
    public void Scouts_rest_before_they_go_out_again()
    {
        // The time is fixed by hand, and a second fixture is made with this clock in place of the
        // shared one.
        var clock = new Clock { ServerTimeStamp = 1000 };
        using var panel = new GameFixture(clock);
        // The button reads lastTrip through a lambda, so assigning the variable later is enough to
        // change what it sees.
        var (ready, resting, lastTrip) = (new UIObject("Ready"), new UIObject("Resting"), 0);
        var scouts = new RefreshButton
        {
            refresParent = ready, cooldownParent = resting, cooldownLabel = new Label(), label = new Label(),
            lastRefreshTime = () => lastTrip, cooldownTime = 90,
        };
        panel.Add(new UIObject("Scouts") { new Image(), scouts, ready, resting });
        scouts.Initialize();
        scouts.RefreshCooldown();
        Assert.True(scouts.Interactable);

        // A trip at 990 plus 90 s of rest ends at 1080; at 1000 that leaves 80 s, written 1:20.
        lastTrip = 990;
        scouts.RefreshCooldown();
        Assert.Equal((false, false, true, "1:20"), (scouts.Interactable, ready.IsActive, resting.IsActive, scouts.cooldownLabel.Text));

        // At the very second the rest ends the button is ready; it doesn't wait for one more.
        clock.ServerTimeStamp = 1080;
        scouts.RefreshCooldown();
        Assert.Equal((true, true, false), (scouts.Interactable, ready.IsActive, resting.IsActive));
    }

    [Fact]
    public void A_toggle_shows_its_name_only_while_it_is_on()
    {
        // The name starts transparent, as it should be while the toggle is off.
        var name = new UIObject("Name") { new CanvasGroup { Alpha = 0 } };
        var (toggle, element) = (new Toggle(), new LayoutElement { PreferredWidth = 90, PreferredHeight = 90 });
        var look = new ButtonToggle
        {
            element = element, background = new Image(), nameGroup = name.Get<CanvasGroup>(),
            normal = new ToggleLook(new Vector2(90), null, Palette.Inset, Palette.Ink),
            expanded = new ToggleLook(new Vector2(240, 90), null, Palette.Coral, Palette.White),
        };
        game.Add(new UIObject("Genre", size: new Vector2(90)) { toggle, look.background, element, look, name });

        game.Click("Genre");
        game.Step(3);
        Assert.Equal((240f, Palette.Coral, 1f), (element.PreferredWidth, look.background.Color, look.nameGroup!.Alpha));

        // Called on the look directly, so this checks the way back to the normal size, color and
        // hidden name without a second click.
        look.Deselect();
        game.Step(4);
        Assert.Equal((90f, Palette.Inset, 0f), (element.PreferredWidth, look.background.Color, look.nameGroup.Alpha));
    }

    [Fact]
    public void A_locked_panel_gets_its_own_colors_back()
    {
        using var sepia = SKColorFilter.CreateBlendMode(Palette.Gold, SKBlendMode.Color);
        using var grey = SKColorFilter.CreateBlendMode(Palette.Disabled, SKBlendMode.Color);
        var (photo, lockSign) = (new Image { Material = sepia }, new Image());
        var sign = new UIObject("Lock") { new UIObject("Sign") { lockSign } };
        var panel = game.Add(new UIObject("Panel") { new UIObject("Photo") { photo }, sign });
        // The second argument is the part to leave alone: the image below the sign keeps its null
        // material while the photo turns grey.
        var look = new MaterialChangerUI(panel, sign);

        // A reset before any change must not lose the photo's own material, or the last assertion
        // would not find sepia.
        look.ResetMaterials();
        look.ChangeMaterial(grey);
        Assert.Equal((grey, null), (photo.Material, lockSign.Material));
        look.ResetMaterials();
        Assert.Equal(sepia, photo.Material);
    }

    [Fact]
    public void A_lesson_lights_up_what_it_speaks_of()
    {
        // The width is relative to the parent: -80 here becomes 1000 on the 1080 wide screen, and
        // the mask has to get that real width.
        var target = new UIObject("Target", Anchors.FillTop, new Vector2(-80, 200));
        var focus = new FocusObject { mask = new UIObject("Window") };
        game.Add(new UIObject("Lesson", Anchors.Fill) { focus, focus.mask }.Hidden());
        game.Add(target);
        game.Step();

        // An unknown name must leave the lesson hidden and put the name in the log, so a wrong
        // target is noticed without an exception.
        focus.Focus("Nobody");
        Assert.False(focus.Object.IsActive);
        Assert.Contains("Nobody", game.Log[^1]);

        focus.Focus("Target");
        Assert.Equal((true, new Vector2(1000, 200)), (focus.Object.IsActive, focus.mask.Rect.SizeDelta));
        Assert.Equal(target.Middle, focus.mask.Middle);
    }

    /// <summary>
    /// The tab is added last because it needs the area's own CanvasGroup, which exists only once
    /// the area is built. The area starts 100 wide, the same as an unselected tab, with the
    /// selected face transparent.
    /// </summary>
    static TabButton MakeTab(string name)
    {
        var (off, on) = (new UIObject("Off") { new CanvasGroup() }, new UIObject("On") { new CanvasGroup { Alpha = 0 } });
        var area = new UIObject(name) { new Image(), new CanvasGroup(), off, on }.Wide(100).High(90);
        var tab = new TabButton
        {
            nonSelectedArea = off.Get<CanvasGroup>()!,
            selectedArea = on.Get<CanvasGroup>()!,
            resizableArea = area.Get<CanvasGroup>()!,
            nonSelectedWidth = 100,
            selectedWidth = 200,
        };
        area.Add(tab);
        return tab;
    }

    /// <summary>
    /// Is both the module that registers the time service and the server time which that service
    /// reads, so setting ServerTimeStamp moves the clock of a running fixture. The lookup by IP is
    /// a substitute, so no request goes out.
    /// </summary>
    sealed class Clock : Module, IServerTimeService
    {
        public int ServerTimeStamp { get; set; }

        protected override void Load(ContainerBuilder builder) =>
            builder.RegisterInstance<ITimeService>(
                new TimeService(new(), this, new TimeEventsListener(), Substitute.For<ICallGeoIp>(), new()));
    }
}
