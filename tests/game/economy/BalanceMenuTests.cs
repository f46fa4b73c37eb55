/*
 * Checks the balance menu's sums and where its button leads. The first test loads two films and a
 * substitute for the video bonus, compares the written figures in two languages, and follows the
 * button to the build menu of a laboratory not yet built. The second erects the laboratory, so the
 * same button opens the research menu instead, until the blockbuster research is complete and the
 * button disappears.
 */
using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.FilmEarnings;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Economy;

public sealed class BalanceMenuTests
{
    [Theory]
    [InlineData("EN", "+1,350", "+1,200")]
    [InlineData("ES", "+1.350", "+1.200")]
    public void The_books_add_up_with_the_video_bonus_and_lead_to_the_laboratory(string language, string total, string films)
    {
        var videos = Substitute.For<IVideoProfitsService>();
        using var studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(videos));
        var (player, engine) = (new Playtester(studio), studio.Game.Engine);
        engine.Texts.SetLanguage(language);
        // The films earn (500 + 300) * 1.5 = 1,200, and with the separate 150 the total is 1,350.
        // The rows of the films keep their plain 500 and 300.
        studio.Game.Get<IFilmEarningsSystem>()
            .Load([new() { name = "Dust & Dynamite", cash = 500 }, new() { name = "Brains for Two", cash = 300 }]);
        videos.IsActive.Returns(true);
        videos.IncomeFactor.Returns(1.5f);
        // 3725 seconds are 1 hour, 2 minutes and 5 seconds; the menu leaves the seconds out.
        videos.RemainingTime.Returns(3725);

        player.Click("BalanceButton");

        Assert.Empty(player.SaveWideAndTall($"balance-{language}"));
        var written = engine.FindOnScreen(nameof(BalanceMenu)).GetAllInChildren<Label>().Select(label => label.Text).ToHashSet();
        // Only asks that these texts are present; other labels of the menu may say anything.
        Assert.Superset(new HashSet<string> { total, "+150", films, "Dust & Dynamite", "+500", "+300", "1h 2min" }, written);

        player.Click("GoButton");
        Assert.Same(studio.Zone("F01_RESEARCH_1"), studio.Game.Get<IBuildMenuController>().ShownZone);
    }
    [Fact]
    public void A_built_laboratory_opens_at_its_research_for_as_long_as_that_makes_room()
    {
        using var studio = new OpenedStudio();
        studio.Erect("F01_RESEARCH_1");
        var player = new Playtester(studio);
        player.Click("BalanceButton");

        player.Click("GoButton", secondsAfter: 2);

        Assert.IsType<InvestigationsMenu>(player.OpenMenu);
        Assert.True(studio.Shows("Button_I_BLOCKBUSTERS_LVL_1"));
        // Going back from the research leads to the laboratory's own menu, not straight to the
        // city, hence the separate return below.
        player.GoBack();
        Assert.Same(studio.Zone("F01_RESEARCH_1"), studio.Game.Get<IZoneMenuController>().ShownZone);
        player.ReturnToCity();

        // With all three levels discovered, research offers no more room and the button has no
        // purpose left.
        studio.Discover("I_BLOCKBUSTERS_LVL_1", "I_BLOCKBUSTERS_LVL_2", "I_BLOCKBUSTERS_LVL_3");
        player.Click("BalanceButton");
        Assert.False(studio.Shows("GoButton"));
    }
}
