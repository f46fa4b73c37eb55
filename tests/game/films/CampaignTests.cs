/*
 * Plays marketing campaigns from launch to hype, with their price, their research, their survival
 * of a kill and their texts in two languages. xUnit makes a new instance for each test, so the
 * constructor opens a fresh studio with its zones and Dispose closes it. Most tests call
 * OpenOfficeWithFilm, click the buttons named after a campaign id, let time pass through the
 * player, and then read the film, the office or the server.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Kinetra.Modules.Campaigns;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Films;

/// <summary>A studio with a marketing office and a film of three focus points, played by clicks.</summary>
public sealed class CampaignTests : IDisposable
{
    const string Office = "F01_MARKETING";
    const string Magazine = "CAMPAIGN_MAGAZINE";
    const string Newspaper = "CAMPAIGN_NEWSPAPER";
    /// <summary>
    /// Three focus points at 80 each, 240 in all.
    /// </summary>
    const int MagazinePrice = 3 * 80;

    readonly OpenedStudio studio = new();
    readonly Playtester player;

    public CampaignTests()
    {
        studio.Erect(Office, "F01_R_SCRIPT", "F01_RESEARCH_1");
        // The player is given the studio and not a game, so the same one goes on clicking after a
        // reopening.
        player = new Playtester(studio);
    }

    GameEngine Engine => studio.Game.Engine;

    public void Dispose() => studio.Dispose();

    [Fact]
    public void A_campaign_is_paid_once_runs_and_brings_the_hype_that_its_card_promises()
    {
        OpenOfficeWithFilm();
        Assert.Single(Engine.FindOnScreen("ZoneMenu").GetAllInChildren<Label>(), label => label.Text == "100");
        var gems = studio.Server.Gems;
        studio.Own(1000);

        player.Click("Launch_" + Magazine, secondsAfter: .1f);
        // A tenth of a second after the launch this click must not count: the gems stay as they
        // were, although the same click after two seconds finishes the campaign in
        // Gems_finish_a_campaign.
        player.Click("Complete_" + Magazine, secondsAfter: .1f);
        Assert.Equal((1000 - MagazinePrice, gems), (player.Money, studio.Server.Gems));
        Assert.True(studio.Zone(Office).Usage.IsUsing);

        // Hype comes in one piece at the end: still 0 after some 18 seconds, the full 100 three
        // seconds later.
        player.Wait(18);
        Assert.Equal(0, studio.Film.model.hype);
        player.Wait(3);
        Assert.Equal(100, studio.Film.model.hype);
        Assert.False(studio.Zone(Office).Usage.IsUsing);
        Assert.Null(Engine.Scenes.FindObject("Launch_" + Magazine));
        Assert.Equal(1, studio.Game.Get<IStatisticsSystem>().GetInt("MARKETING_CAMPAINGS_AMOUNT"));
    }

    /// <summary>
    /// The second case guards against float noise: .53f lies just below .53 and 1.09f just above
    /// 1.09, so plain rounding outward could give 52 and 110 instead of 53 and 109. In the third,
    /// 75.5 and 125.1 are not whole and become 75 and 126.
    /// </summary>
    [Theory]
    [InlineData(.8f, 1.2f, 80, 120)]
    [InlineData(.53f, 1.09f, 53, 109)]
    [InlineData(.755f, 1.251f, 75, 126)]
    public void The_bounds_of_a_hundred_hype_are_rounded_outward_only_when_they_are_not_whole(float low, float high, int min, int max)
    {
        var settings = studio.Game.Get<CampaignSettings>();
        (settings.hypeMinFactor, settings.hypeMaxFactor) = (low, high);

        var magazine = studio.PlanFilm().Campaigns.FilmCampaigns.Single(campaign => campaign.ID == Magazine);

        Assert.Equal((100, min, max), (magazine.TotalHype, magazine.MinHype, magazine.MaxHype));
    }

    [Fact]
    public void Gems_finish_a_campaign()
    {
        OpenOfficeWithFilm();
        var gems = studio.Server.Gems;

        player.Click("Launch_" + Magazine, secondsAfter: 2);
        player.Click("Complete_" + Magazine, secondsAfter: 2);

        Assert.True(Campaign(Magazine).IsFinished);
        Assert.True(studio.Server.Gems < gems);
        Assert.Contains(Engine.FindOnScreen("ZoneMenu").GetAllInChildren<Label>(), label => label.Text == "Done");
    }

    [Fact]
    public void Nothing_is_launched_without_the_money_or_while_the_builders_are_in()
    {
        OpenOfficeWithFilm();
        // Leaves 139 for a price of 240. CanStart stays true even so, which shows that it tells of
        // the campaign's own state and not of the purse; here it means that nothing was launched.
        studio.Own(MagazinePrice - 101);
        player.Click("Launch_" + Magazine);
        Assert.True(Campaign(Magazine).CanStart);

        // Plenty of money leaves the building work as the only reason for a refusal.
        studio.Own(1_000_000);
        studio.Zone(Office).Build.LevelUp();
        player.Wait(.2f);
        player.Click("Launch_" + Magazine);
        Assert.True(Campaign(Magazine).CanStart);
    }

    [Fact]
    public void A_locked_campaign_leads_to_its_research_and_opens_for_the_film_in_production()
    {
        OpenOfficeWithFilm();
        studio.Own(20_000, ideaPoints: 30);

        player.Click("Research_" + Newspaper);
        // The 55 seconds let the research finish, so that the campaign is open on the way back.
        player.Click("InvestigateButton", secondsAfter: 55);
        player.GoBack();
        player.Click("Launch_" + Newspaper);

        Assert.True(Campaign(Newspaper).InProgress);
    }

    [Fact]
    public void Campaigns_keep_their_time_their_price_and_their_hype_when_the_game_is_killed()
    {
        studio.Discover("I_UNLOCK_CAMPAIGN_NEWSPAPER");
        OpenOfficeWithFilm();
        player.Click("Launch_" + Newspaper);

        studio.Kill();
        studio.Reopen(after: TimeSpan.FromSeconds(10));
        Assert.InRange(Campaign(Newspaper).RemainingTime, 28, 35);
        // The campaign that was not launched must keep its price of 240 through the restart as
        // well.
        Assert.True(Campaign(Magazine) is { CanStart: true, TotalCost: MagazinePrice });

        studio.Kill();
        studio.Reopen(after: TimeSpan.FromMinutes(5));
        player.Wait(1);
        player.Click("ContinueButton", secondsAfter: 3);
        Assert.Equal(350, studio.Film.model.hype);

        // One more start shows that the hype is not brought again, which would make it 700.
        studio.Kill();
        studio.Reopen();
        studio.Game.Play(1);
        Assert.Equal((350, true), (studio.Film.model.hype, Campaign(Newspaper).IsFinished));
    }

    [Fact]
    public void The_office_rests_when_the_film_leaves_before_its_campaign_ends()
    {
        OpenOfficeWithFilm();
        player.Click("Launch_" + Magazine);

        // The campaign is still running here, so its normal end cannot be what frees the office.
        studio.Films.RemoveFilmFromProduction(studio.Film);

        Assert.False(studio.Zone(Office).Usage.IsUsing);
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void Before_a_premiere_the_player_hears_of_a_campaign_that_would_come_too_late(string language)
    {
        Engine.Texts.SetLanguage(language);
        OpenOfficeWithFilm();
        player.Click("Launch_" + Magazine);
        studio.Film.FinishFilm();
        player.GoBack();
        studio.Game.Get<IReleasePopupController>().Show(studio.Film);
        player.Wait(1);
        Assert.Contains($"{Campaign(Magazine).RemainingTime}s", Engine.FindOnScreen("Hint").GetInChildren<Label>()!.Text);
        Assert.Empty(player.SaveWideAndTall($"premiere-campaign-{language}"));

        // The popup stays open meanwhile, so the hint has to vanish by itself once the campaign is
        // done.
        player.Wait(20);
        Assert.True(Campaign(Magazine).IsFinished);
        Assert.Null(Engine.Scenes.FindObject("Hint"));
    }

    [Fact]
    public void The_next_film_has_campaigns_of_its_own()
    {
        OpenOfficeWithFilm();
        // The tuple is evaluated from left to right, so the film in production is read before
        // another is planned.
        var (first, second) = (studio.Film, studio.PlanFilm());
        studio.Films.StartFilmProduction(second);
        // Production was started by code and not by a click, so the open menu is told to show the
        // second film too.
        studio.Game.Get<KinetraUISystem>().RefreshZoneMenu();
        player.Wait(.2f);

        player.Click("ChangeFilmButton");
        player.Click("Launch_" + Magazine);

        Assert.Equal((false, true), (first.HasAnyActiveMarketingCampaign, second.HasAnyActiveMarketingCampaign));
    }

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void The_office_and_the_overview_show_every_state(string language)
    {
        Engine.Texts.SetLanguage(language);
        studio.Discover("I_UNLOCK_CAMPAIGN_NEWSPAPER", "I_UNLOCK_CAMPAIGN_RADIO");
        studio.Own(5000);
        OpenOffice();
        Assert.Empty(Engine.FindCrampedTexts());

        studio.ShootFilm(until: eFilmState.RECORDING);
        player.Click("Launch_" + Magazine);
        player.Click("Launch_" + Newspaper);
        player.GoBack();
        studio.Game.Get<MarketingPopupController>().ShowMenu();
        // Long enough for the magazine but not for the newspaper, so exactly one campaign reads as
        // done while another is running.
        player.Wait(20);
        var done = Engine.Texts.Get("UI_CAMPAIGN_DONE");
        Assert.Single(Engine.FindOnScreen("MarketingPopup").GetAllInChildren<Label>(), label => label.Text == done);
        Assert.Empty(player.SaveWideAndTall($"marketing-popup-{language}"));

        player.GoBack();
        OpenOffice();
        Assert.Empty(player.SaveWideAndTall($"marketing-office-{language}"));
    }

    /// <summary>
    /// Looks at the studio's current film on each call, and Single throws if the id is missing or
    /// occurs twice.
    /// </summary>
    CampaignController Campaign(string id) => studio.Film.Campaigns.FilmCampaigns.Single(campaign => campaign.ID == id);

    void OpenOfficeWithFilm()
    {
        // The film comes first, so that the menu opens with campaigns to launch.
        studio.ShootFilm(until: eFilmState.RECORDING);
        OpenOffice();
    }

    void OpenOffice()
    {
        studio.Game.Get<ZoneMenusService>().Open(studio.Zone(Office));
        player.Wait(1);
    }
}
