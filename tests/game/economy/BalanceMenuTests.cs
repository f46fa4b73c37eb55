using Autofac;
using NSubstitute;
using Orvanta.Game.Tests.City;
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
        studio.Game.Get<IFilmEarningsSystem>()
            .Load([new() { name = "Dust & Dynamite", cash = 500 }, new() { name = "Brains for Two", cash = 300 }]);
        videos.IsActive.Returns(true);
        videos.IncomeFactor.Returns(1.5f);
        videos.RemainingTime.Returns(3725);

        player.Click("BalanceButton");

        Assert.Empty(player.SaveWideAndTall($"balance-{language}"));
        var written = engine.FindOnScreen(nameof(BalanceMenu)).GetAllInChildren<Label>().Select(label => label.Text).ToHashSet();
        Assert.Superset(new HashSet<string> { total, "+150", films, "Dust & Dynamite", "+500", "+300", "1h 2min" }, written);

        player.Click("GoButton");
        Assert.Same(studio.Zone("F01_RESEARCH_1"), studio.Game.Get<IBuildMenuController>().ShownZone);
    }
}
