/*
 * Tests the main menu inside a ShellFixture, without a city. Most tests call Open, which registers
 * the lesson progress and, on request, the TestDepartments, then shows the menu and waits until it
 * has settled. The tests then click buttons or change the departments and refresh the menu, and
 * read the result from the recorded calls or from the badges and bars on screen. The shell does
 * not exist before Open, so whatever the menu should find at its start has to be set earlier.
 */
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class KinetraMainMenuTests : IDisposable
{
    readonly TestDepartments departments = new();
    /// <summary>
    /// Names of lessons that count as not completed. The substitute looks here at every question,
    /// but a test fills it before Open because the menu is shown there.
    /// </summary>
    readonly HashSet<string> missedLessons = [];
    /// <summary>
    /// Null until a test builds it, which is why Dispose allows for null while Menu does not.
    /// </summary>
    ShellFixture? shell;

    KinetraMainMenu Menu => shell!.UI.MainMenu;

    public void Dispose() => shell?.Dispose();

    /// <summary>
    /// The recorded call must match exactly, down to the space that ends the CreateButton entry.
    /// </summary>
    [Theory]
    [InlineData("ProductionButton", "AnalysisMenuController.ShowMenu")]
    [InlineData("ContactsButton", "ContactListMenuController.ShowMenu")]
    [InlineData("CreateButton", "CreateAFilmMenuController.Show ")]
    [InlineData("ResearchButton", "InvestigationsMenuController.ShowMenu")]
    [InlineData("ShopButton", "ShopMenuController.Show")]
    [InlineData("QuestsButton", "QuestsPopupController.Show")]
    [InlineData("BalanceButton", "BalanceMenuController.ShowMenu")]
    [InlineData("Gems", "ShopMenuController.ShowAndGoToGems")]
    public void Every_button_leads_to_its_menu(string button, string menu)
    {
        Open(isComplete: true);
        // Drops whatever was recorded while the menu opened, so that the click alone accounts for
        // the list.
        departments.Opened.Clear();
        shell!.Click(button);

        Assert.Equal([menu], departments.Opened);
    }

    [Fact]
    public void The_settings_button_opens_the_settings()
    {
        Open(isComplete: false);
        shell!.Click("SettingsButton");
        Assert.IsType<SettingsPopup>(shell.UI.CurrentMenu);
    }

    [Fact]
    public void Buttons_wait_for_the_lessons_that_explain_them()
    {
        // With these two lessons missing, ProductionButton, ResearchButton and BalanceButton must
        // be absent from the list below. The names are sorted, so their order on screen does not
        // matter.
        missedLessons.UnionWith([nameof(eKinetraTutorial.Tutorial05), nameof(eKinetraTutorial.Tutorial06)]);
        Open(isComplete: true);

        Assert.Equal(["ContactsButton", "CreateButton", "QuestsButton", "SettingsButton", "ShopButton"],
            Menu.Object.GetAllInChildren<Core.ButtonBase>().Select(button => button.Object.Name).Order());
    }

    [Fact]
    public void Marks_tell_what_runs_and_what_waits()
    {
        Open(isComplete: true);
        Assert.Empty(Shown());

        (departments.IsResearching, departments.IsAnalyzing, departments.IsSomethingWaiting) = (true, true, true);
        departments.Films[1] = StudioFilms.Blank(1);
        // The menu is told to refresh part by part after the departments have changed; the wait
        // afterwards lets the marks appear before they are read.
        Menu.RefreshCreateButtonState();
        Menu.RefreshInvestigationSlider();
        Menu.RefreshAnalysisSlider();
        Menu.RefreshQuestNotification();
        shell!.Wait();

        // Badges come first and bars second, each group sorted: three exclamation marks before
        // REC, then 40% before 70%.
        Assert.Equal(["!", "!", "!", "REC", "40%", "70%"], Shown());

        // The same film moves on to the next state, and refreshing the create button alone must
        // change its badge to CUT!
        departments.Films[1].model.state = eFilmState.RELEASE_READY;
        Menu.RefreshCreateButtonState();
        Assert.Contains("CUT!", Shown());
    }

    [Fact]
    public void Films_and_videos_bring_pieces_of_their_own()
    {
        var (strip, offer) = (new Piece("Strip", 300), new Piece("Offer", 140));
        shell = new ShellFixture(builder =>
        {
            builder.RegisterModule(departments);
            // The fixture runs this callback after its own registrations, and Autofac resolves the
            // last one, so these pieces replace its RecordingWidget and its blank offer.
            builder.RegisterInstance<IRecordingWidget>(strip);
            builder.RegisterInstance<IVideoProfitsWidget>(offer);
        });
        shell.UI.ShowMainMenu();
        shell.Wait();
        shell.Game.SaveWideAndTall("shell-pieces");

        var (bar, settings) = (shell.Game.Find("NavigationBar"), shell.Game.Find("SettingsButton"));
        Assert.InRange(shell.Game.Find("Strip").Transform.Position.Y, bar.Transform.Position.Y, settings.Transform.Position.Y);
        // The offer has to stand in the same column as the settings button, give or take 40 units.
        Assert.Equal(settings.Transform.Position.X, shell.Game.Find("Offer").Transform.Position.X, 40f);
    }

    [Fact]
    public void The_bar_gives_way_to_a_drawer_that_would_cover_half_of_it()
    {
        Open(isComplete: true);
        shell!.Game.Resize(1280, 800);
        var (bar, quests) = (shell.Game.Find("NavigationBar").Canvas!, shell.Game.Find("QuestsButton").Canvas!);
        var drawer = shell.Game.Add(new Drawer(new TitleBar()));
        shell.Wait();
        // The bar fades out as a whole while the quest button, which is drawn on another canvas,
        // stays fully visible.
        Assert.Equal((0, 1), (bar.Alpha, quests.Alpha));

        drawer.IsActive = false;
        shell.Wait();
        Assert.Equal(1, bar.Alpha);
    }

    /// <summary>
    /// Builds the shell and shows the main menu. With isComplete the departments are registered
    /// over the fixture's substitutes, so that their calls are recorded in Opened; without it the
    /// substitutes remain. Progress is registered either way and answers true for every lesson
    /// outside missedLessons.
    /// </summary>
    void Open(bool isComplete)
    {
        shell = new ShellFixture(builder =>
        {
            var progress = Substitute.For<ITutorialProgressService>();
            progress.IsCompleted(Arg.Any<string>()).Returns(call => !missedLessons.Contains(call.Arg<string>()));
            builder.RegisterInstance(progress);
            if (isComplete)
                builder.RegisterModule(departments);
        });
        shell.UI.ShowMainMenu();
        shell.Wait();
    }

    /// <summary>The badges, then the bars.</summary>
    IEnumerable<string> Shown() =>
    [
        .. Menu.Object.GetAllInChildren<Label>().Where(label => label.Object.Parent is Badge).Select(label => label.Text).Order(),
        .. Menu.Object.GetAllInChildren<Slider>().Select(bar => $"{bar.Value:0%}").Order(),
    ];

    /// <summary>
    /// Serves as either widget, so one class can fill both slots. Build puts the component itself
    /// into a card of the given width, and the card's name lets the test find it.
    /// </summary>
    sealed class Piece(string name, float width) : Core.BaseWidget, IRecordingWidget, IVideoProfitsWidget
    {
        public UIObject Build()
        {
            var card = new Card { this, new Icon("clapper", 90) }.Wide(width);
            card.Name = name;
            return card;
        }

        public void SetData() { }

        public void Refresh() { }

        public void RefreshRemainingTime() { }
    }
}
