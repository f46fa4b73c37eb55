/*
 * Plays the research menu by clicks and checks payment, progress, gems, refusals, marks and texts.
 * The constructor erects a laboratory; tests set the purse with Own, open a research through its
 * button, and look at both the screen and the controllers behind it. Waiting lets game time pass,
 * so researches finish and widgets catch up with the purse. Button and label lookups read the
 * current screen anew at each call.
 */
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using static Orvanta.Game.Tests.Economy.StudioResearch;

namespace Orvanta.Game.Tests.Economy;

/// <summary>A studio with a laboratory, played by clicks.</summary>
public sealed class ResearchMenuTests : IDisposable
{
    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public ResearchMenuTests()
    {
        studio.Erect("F01_R_SCRIPT", "F01_RESEARCH_1");
        player = new Playtester(studio);
    }

    GameEngine Engine => studio.Game.Engine;

    ThematicController GhostTheme => studio.Game.Get<IThematicSystem>().Thematics[eThematicType.GHOST];

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_theme_is_paid_researched_and_offered()
    {
        // Ghosts costs 500 and 8 idea points, which leaves the 100 and 1 asserted below.
        studio.Own(600, ideaPoints: 9);
        Open(Ghosts);
        player.Click("InvestigateButton");

        Assert.Equal((100, 1), (player.Money, studio.Purse.IdeaPointsAmount));
        Assert.True(studio.Zone("F01_RESEARCH_1").Usage.IsUsing);
        Assert.Single(Engine.Scenes.FindAll<InProcessWidget>());
        Assert.False(GhostTheme.IsUnlocked);

        // Long enough for the research to end by itself, which unlocks the theme, frees the
        // laboratory and removes the progress widget.
        player.Wait(16);
        Assert.True(GhostTheme.IsUnlocked);
        Assert.Contains("Researched", TextsOf("InvestigationPopup"));
        Assert.False(studio.Zone("F01_RESEARCH_1").Usage.IsUsing);
        Assert.Empty(Engine.Scenes.FindAll<InProcessWidget>());

        player.GoBack();
        // The next ghost level moves up among the startable researches, while the finished one
        // drops to the end of the list.
        Assert.Equal(["I_UNLOCK_WESTERN_LVL_2", "I_UNLOCK_GHOST_LVL_2"], Buttons().Take(2).Select(button => button.Investigation.Id));
        Assert.Equal(Ghosts, Buttons()[^1].Investigation.Id);

        player.GoBack();
        // Walks through the making of a film to see that the new theme is really on offer there.
        foreach (var button in (string[])["CreateButton", "ThemeButton", "SelectableButton_GHOST", "SelectButton"])
            player.Click(button);
        Assert.Contains("Ghosts", TextsOf("ThemeButton"));
    }

    [Fact]
    public void A_double_click_starts_once_and_spends_no_gems()
    {
        var gems = studio.Server.Gems;
        studio.Own(5000, ideaPoints: 50);
        Open(Adventure);

        // Only a tenth of a second lies between the clicks, so the second must not count as a wish
        // to finish with gems. The price of 1200 and 12 is taken once, 5000 to 3800 and 50 to 38.
        player.Click("InvestigateButton", secondsAfter: .1f);
        player.Click("CompleteButton");

        Assert.Equal((3800, 38, gems), (player.Money, studio.Purse.IdeaPointsAmount, studio.Server.Gems));
        Assert.True(studio.Research(Adventure).Model.IsLeveling);
    }

    [Fact]
    public void Gems_finish_a_research_only_when_the_server_has_taken_them()
    {
        var gems = studio.Server.Gems;
        studio.Own(5000, ideaPoints: 50);
        Open(Adventure);
        player.Click("InvestigateButton", secondsAfter: 2);
        // Read once and compared after several later clicks, so the price must not change in
        // between.
        var price = studio.Game.Get<UIInvestigationsAdapter>().GetGemsFinishCost(studio.Research(Adventure));

        // While the server is away the click ends in an error popup, and the research goes on
        // unfinished.
        studio.Server.IsAway = true;
        player.Click("CompleteButton", secondsAfter: 3);
        Assert.IsType<ErrorPopup>(studio.Game.Get<KinetraUISystem>().CurrentMenu);
        Assert.True(studio.Research(Adventure).Model.IsLeveling);

        // The first answer gets lost on its way; the call is sent again, and carried out once.
        studio.Server.IsAway = false;
        studio.Server.LoseReply("User/UsePremium", times: 1);
        // Closes the error popup to get back to the research and its button.
        player.GoBack();
        player.Click("CompleteButton", secondsAfter: 2);
        // The price may be missing only once, even though the call was sent twice.
        Assert.Equal(gems - price, studio.Server.Gems);
        Assert.True(studio.Game.Get<IGenresSystem>().Genres[eGenreStat.ADVENTURE].IsUnlocked);
        Assert.IsType<InvestigationPopup>(studio.Game.Get<KinetraUISystem>().CurrentMenu);
    }

    /// <summary>Farther down all is locked or finished.</summary>
    [Fact]
    public void The_list_opens_at_its_start_wherever_it_was_left()
    {
        player.Click("ResearchButton");
        var (button, list) = ((UIObject)Buttons()[0].Object, Engine.Screen.Size / 2);
        var start = Engine.PixelOf(button);
        Engine.Input.Wheel(list, -5);
        player.Wait(.2f);
        // Proves that the wheel did move the list; without this the last comparison would hold for
        // a list that cannot scroll.
        Assert.NotEqual(start, Engine.PixelOf(button));

        player.GoBack();
        player.Click("ResearchButton");

        Assert.Equal(start, Engine.PixelOf((UIObject)Buttons()[0].Object));
    }

    [Fact]
    public void The_first_research_is_finished_for_free()
    {
        // Exactly the price of Ghosts, so nothing is left over to pay for finishing it.
        studio.Own(500, ideaPoints: 8);
        Open(Ghosts);

        player.Click("InvestigateButton");
        player.Click("CompleteButton");

        Assert.True(GhostTheme.IsUnlocked);
        // The finished theme alone does not prove that it was free; the server must not have been
        // asked for gems either.
        Assert.DoesNotContain(studio.Server.Received, command => command.Contains("UsePremium"));
    }

    [Fact]
    public void A_gray_button_has_its_reason_in_sight()
    {
        // The Adventure popup stays open while the purse changes, so each reason must appear
        // without reopening it.
        studio.Own(0);
        Open(Adventure);
        AssertRefused("Idea points missing: 12.");
        studio.Own(1000, ideaPoints: 100);
        // Adventure costs 1200, and 1000 is there. The idea points now suffice, so money is what
        // is missing.
        AssertRefused("You are 200 short.");

        studio.Own(50_000, ideaPoints: 100);
        // Started directly and not by clicks, which keeps the Adventure popup on screen while the
        // laboratory becomes busy.
        studio.Laboratory.StartInvestigation(studio.Research(Ghosts));
        AssertRefused("The lab is busy");

        player.GoBack();
        player.Click("Button_I_UNLOCK_NATURE_LVL_1");
        // Ghosts is still being researched at this point, so it does not yet count as done.
        AssertRefused("Research first: Ghosts");

        void AssertRefused(string reason)
        {
            // Gives the popup time to follow the purse. The reason may be the start of a longer
            // text, hence StartsWith.
            player.Wait(.2f);
            Assert.Contains(TextsOf("InvestigationPopup"), text => text.StartsWith(reason, StringComparison.Ordinal));
            Assert.False(Engine.FindOnScreen("InvestigateButton").Get<ButtonBase>()!.Interactable);
        }
    }

    [Fact]
    public void Marks_lead_to_what_can_be_started_and_follow_the_purse()
    {
        // Enough for the western's second level, which has to wait for the ghosts.
        studio.Own(750, ideaPoints: 2);
        // Gives the mark time to appear, so that its absence means something.
        player.Wait(1.5f);
        Assert.DoesNotContain("!", TextsOf("ResearchButton"));

        studio.Own(800, ideaPoints: 20);
        player.Wait(1.5f);
        Assert.Contains("!", TextsOf("ResearchButton"));

        player.Click("ResearchButton");
        Assert.Equal([Ghosts, "I_FOCUS_POINTS_LVL_1"], Buttons().Where(IsMarked).Select(button => button.Investigation.Id));
        // What can be started lies in the open movies tab, which carries no mark of its own.
        Assert.Empty(MarkedTabs());

        studio.Own(4000, ideaPoints: 20);
        player.Wait(.2f);
        // 4000 brings something within reach in the economy tab. Once that tab is opened, its mark
        // goes and the movies tab gets one.
        Assert.Equal(["EconomyTab"], MarkedTabs());
        player.Click("EconomyTab");
        Assert.Equal(["MoviesTab"], MarkedTabs());

        bool IsMarked(ResearchButtonWidget button) => TextsOf(button.Object.Name).Contains("!");

        IEnumerable<string> MarkedTabs() => ((string[])["MoviesTab", "EconomyTab", "BuildingTab"]).Where(tab => TextsOf(tab).Contains("!"));
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Every_research_has_a_picture_and_texts_that_fit(string language)
    {
        // Set before the menu opens, so that its texts are built in this language.
        Engine.Texts.SetLanguage(language);
        studio.Discover(Ghosts, Adventure, "I_UNLOCK_NATURE_LVL_1", "I_FOCUS_POINTS_LVL_1", "I_TICKET_PRICE_LVL_1");
        studio.Own(7000, ideaPoints: 21);
        player.Click("ResearchButton");
        Assert.Empty(player.SaveWideAndTall($"research-menu-{language}"));
        player.Click("Button_I_UNLOCK_GHOST_LVL_2");
        Assert.Empty(player.SaveWideAndTall($"research-popup-{language}"));
        player.GoBack();
        player.Click("Button_I_FOCUS_POINTS_LVL_2");
        // Keeps the laboratory at work, so that the popup opened last is pictured in its busy
        // state.
        player.Click("InvestigateButton", secondsAfter: 8);
        Assert.Empty(player.SaveWideAndTall($"research-running-{language}"));
        player.GoBack();
        player.Click("EconomyTab");
        Assert.Empty(player.SaveWideAndTall($"research-economy-{language}"));
        player.Click("BuildingTab");
        player.Click("Button_I_UNLOCK_FX");
        Assert.Empty(player.SaveWideAndTall($"research-busy-{language}"));

        foreach (var research in studio.Game.Get<IInvestigationSystem>().Investigations.Cast<KinetraInvestigationController>())
        {
            // Fills the popup directly, which also reaches researches that are still locked. An
            // empty text, a brace or an underscore would show a missing text, an unfilled
            // placeholder or a bare id.
            studio.Game.Get<InvestigationPopup>().SetData(research);
            Assert.DoesNotContain(TextsOf("InvestigationPopup"), text => text == "" || text.Contains('{') || text.Contains('_'));
        }
    }

    /// <summary>
    /// Starts from the lot, where the research button can be clicked; with the menu already open,
    /// click the research's own button instead.
    /// </summary>
    void Open(string research)
    {
        player.Click("ResearchButton");
        player.Click("Button_" + research);
    }

    /// <summary>
    /// Comes in the menu's order, which changes as researches finish, so do not hold on to an index
    /// across such a change.
    /// </summary>
    List<ResearchButtonWidget> Buttons() => Engine.FindOnScreen("InvestigationsMenu").GetAllInChildren<ResearchButtonWidget>();

    /// <summary>
    /// Takes in labels at any depth below the named object, so one call covers a whole popup or a
    /// single tab.
    /// </summary>
    string[] TextsOf(string name) => [.. Engine.FindOnScreen(name).GetAllInChildren<Label>().Select(label => label.Text)];
}
