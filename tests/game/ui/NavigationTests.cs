/*
 * Checks three ways of moving between pages: a wizard with Back and Next, a bar of tabs, and a row
 * of pages dragged sideways. The nested fakes only record the calls they get, so a test clicks or
 * drags by object name, steps the game and compares the records. In the wizard and tab tests the
 * pages are initialized before the widget that steers them, and a page is shown only after that.
 * xUnit makes a new instance per test, so no test sees another's fixture.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI;

public sealed class NavigationTests : IDisposable
{
    readonly GameFixture game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_wizard_goes_on_only_when_its_page_is_ready()
    {
        var (idea, cast) = (new Step(), new Step());
        var wizard = AddWizard(idea, cast);
        var started = 0;
        wizard.onStartClicked += () => started++;
        wizard.ShowSubmenu(0);
        game.Step(5);
        Assert.False(game.Screen.Find("Back")!.IsActive);

        // The page isn't ready, so Next must leave the wizard where it is and ask the page to
        // highlight what is missing.
        game.Click("Next");
        Assert.Equal(["refresh", "highlight"], idea.News);

        idea.IsReady = true;
        game.Click("Next");
        game.Step(5);
        Assert.Equal((1, false, true), (wizard.CurrentIndex, idea.Object.IsActive, cast.Object.IsActive));

        // Readiness isn't enough while a page animates: this click must reach the page as a skip
        // and leave the start event unraised.
        cast.IsReady = true;
        cast.Play();
        game.Click("Next");
        Assert.Equal("skip", cast.News[^1]);
        Assert.Equal(0, started);

        // Index 9 is past the two pages and must land on the last one: Next then starts, and Back
        // leads to 0. Nothing in the test undoes Play, so it relies on the navigation having ended
        // the animation by this click.
        wizard.ShowSubmenu(9);
        game.Step(5);
        game.Click("Next");
        Assert.Equal(1, started);

        game.Click("Back");
        game.Step(5);
        Assert.Equal(0, wizard.CurrentIndex);
    }

    [Fact]
    public void A_tab_opens_its_page_once()
    {
        var (films, staff) = (new Section(), new Section());
        game.Add(new Column
        {
            new TabBar(new Tab("Films", "Films", films), new Tab("Staff", "Staff", staff)).As(out SubsectionNavigationWidget tabs),
            new Pages { new PageRoot(films), new PageRoot(staff) },
        }.Filling());
        films.Initialize();
        staff.Initialize();
        tabs.Initialize();
        tabs.ShowSubsection(0);
        game.Step(5);
        Assert.True(films.IsVisible);

        game.Click("Staff");
        game.Click("Staff");
        game.Step(5);
        Assert.Equal((false, true, 1, 1), (films.IsVisible, staff.IsVisible, staff.Refreshes, tabs.CurrentIndex));

        // Clicking the open tab again left the count at 1, but an explicit ShowSubsection of the
        // same index refreshes once more, to 2.
        tabs.ShowSubsection(1);
        game.Step(5);
        Assert.Equal((true, true, 2), (staff.IsVisible, staff.Object.IsActive, staff.Refreshes));
    }

    /// <summary>
    /// A page is 1080 wide, so the drags cover about 0.28, 0.65 and 1.67 pages and round to pages
    /// 0, 1 and 2.
    /// </summary>
    [Theory]
    [InlineData(-300, 0)]
    [InlineData(-700, 1)]
    [InlineData(-1800, 2)]
    public void Pages_come_to_rest_on_the_nearest(float dragged, int expected)
    {
        var pages = Enumerable.Range(0, 3).Select(i => new Sheet($"Page{i}")).ToArray();
        var content = new Row(0) { new CanvasGroup(), new FitContent { Width = true } };
        // With its pivot on the left edge, the row grows to the right as FitContent widens it, so
        // page 0 stays at the start.
        content.Rect.Anchors = Anchors.FillLeft;
        content.Rect.Pivot = new(0, .5f);
        foreach (var page in pages)
            content.Add(new UIObject(page.Name) { page, new Image(), new KinetraButtonBase() }.Wide(1080).High(900));
        var scroll = new ScrollView { Content = content, Horizontal = true, Vertical = false };
        var turning = new PaginationScroll { scrollRect = scroll, content = content.Get<CanvasGroup>()! };
        game.Add(new UIObject("Pages", Anchors.Fill) { scroll, turning, content });
        turning.Refresh();
        game.Step(5);
        Assert.Equal(1, pages[0].Selections);

        game.Press("Page0");
        game.Move(dragged / 2, 0);
        game.Move(dragged / 2, 0);
        game.Release();
        game.Step(6);

        // Three pages rest at 0, 0.5 and 1 of the scroll range, hence the index divided by 2.
        Assert.Equal(expected / 2f, scroll.NormalizedPosition.X, 2);
        // Page 0 was already selected once by Refresh, so coming back to it makes 2.
        Assert.Equal(expected == 0 ? 2 : 1, pages[expected].Selections);
    }

    SubmenuNavigationWidget AddWizard(params Step[] steps)
    {
        var pages = new Pages();
        foreach (var step in steps)
            pages.Add(new PageRoot(step));
        var screen = new Column
        {
            pages,
            new Row
            {
                new ActionButton("Back", "Back").As(out ButtonBase back),
                new ActionButton("Next").As(out ButtonBase next).As(out Label label),
            },
        };
        var wizard = new SubmenuNavigationWidget
        {
            submenus = steps,
            previousButton = back,
            nextButton = next,
            nextButtonLabel = label,
            unfilledColor = Palette.Disabled,
            nextColor = Palette.Teal,
            startColor = Palette.Coral,
            nextLabelKey = "Next",
            startLabelKey = "Shoot",
        };
        game.Add(screen.With(wizard).Filling());
        foreach (var step in steps)
            step.Initialize();
        wizard.Initialize();
        return wizard;
    }

    sealed class Step : NavigationSubmenu
    {
        public bool IsReady { get; set; }

        public List<string> News { get; } = [];

        public void Play() => IsAnimating = true;

        /// <summary>
        /// Gives the same answer whatever onlyAsk says, so the log stays free of side effects from
        /// being asked.
        /// </summary>
        public override bool IsReadyToGo(bool onlyAsk) => IsReady;

        public override void Refresh() => News.Add("refresh");

        public override void HighlightUnready() => News.Add("highlight");

        public override void OnNextClickedWhileAnimating() => News.Add("skip");
    }

    sealed class Section : NavigationSubsection
    {
        public int Refreshes { get; private set; }

        public override void Refresh() => Refreshes++;
    }

    sealed class Sheet(string name) : Component, IPaginationScrollElementHandler
    {
        public string Name => name;

        public int Selections { get; private set; }

        public void OnScroll() { }

        public void OnSelect() => Selections++;
    }
}
