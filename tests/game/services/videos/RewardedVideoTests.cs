/*
 * Plays reward videos through the real menus, by clicks and passing time, and checks what the
 * player has earned. Most tests open the video profits popup, start a video with WatchButton and
 * compare Rewards, which grows by one with each rewarded video. The constructor sets up the
 * analytics substitute before the studio opens, and it copies every event into sent. Where a test
 * leaves the game in mid-video, ComeBack leads the player back to the popup.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core.Analytics;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Managers;
using Orvanta.Kinetra.Modules.VideoProfits;
using Orvanta.Kinetra.Modules.Videos;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Services;

/// <summary>The coming attractions as a player meets them; each reward here is a step of the video profits.</summary>
public sealed class RewardedVideoTests : IDisposable
{
    readonly List<IEvent> sent = [];
    readonly OpenedStudio studio;
    readonly Playtester player;

    public RewardedVideoTests()
    {
        var analytics = Substitute.For<IAnalyticsProvider>();
        analytics.SendEvent(Arg.Do<IEvent>(sent.Add));
        studio = new OpenedStudio(overrides: builder => builder.RegisterInstance(analytics));
        player = new Playtester(studio);
    }

    int Rewards => studio.Game.Get<IVideoProfitsService>().CurrentDailyWatches;

    IVideoService Videos => studio.Game.Get<IVideoService>();

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData("EN")]
    [InlineData("ES")]
    public void The_reel_opens_with_the_film_in_production_and_earns_its_reward_at_the_end(string language)
    {
        studio.Game.Engine.Texts.SetLanguage(language);
        // The reel can only open with a film's title if one is in production, so this has to come
        // before the video.
        studio.ShootFilm(until: eFilmState.RECORDING);
        player.Click("VideoProfitsButton");
        // Drops what was sent while opening the studio and the popup, so that the order below is
        // that of one video.
        sent.Clear();

        player.Click("WatchButton", 2);
        Assert.Contains(StudioFilms.Title, studio.TopMenuText);
        Assert.Empty(player.SaveWideAndTall($"attractions-{language}"));
        player.Wait(5);
        Assert.DoesNotContain(StudioFilms.Title, studio.TopMenuText);
        Assert.Equal(0, Rewards);

        // The times add up to 2 + 5 + 9 = 16, by which the video has ended and the popup is on top
        // again.
        player.Wait(9);
        Assert.IsType<VideoProfitsPopup>(studio.TopMenu);
        Assert.Equal((1, 1), (Rewards, Videos.TotalVideosWatched));
        Assert.Equal(
            ["Opened", "Started", "Ended", "Rewarded", "Closed"],
            sent.OfType<DesignEvent>().Where(each => each.Categories is ["Video", ..]).Select(each => each.Name));
        Assert.Contains(new VideoAdEvent(VideoAdEvent.VIDEO_AD_EVENT_ACTION.Saw, "VideoProfits", "AdMediation"), sent);
    }

    [Theory]
    [InlineData("button")]
    [InlineData("key")]
    [InlineData("kill")]
    [InlineData("absence")]
    public void A_video_that_ends_early_earns_nothing_and_the_next_one_plays(string way)
    {
        player.Click("VideoProfitsButton");
        // At 13 the video is far along but not over, so leaving now must still earn nothing.
        player.Click("WatchButton", 13);

        // The button and the key stay within the running game and need no way back. After a kill
        // or an absence the popup has to be opened again, which ComeBack does.
        Action leave = way switch
        {
            "button" => () => player.Click("LeaveButton"),
            "key" => player.GoBack,
            "kill" => () => ComeBack(studio.Kill, () => studio.Reopen()),
            _ => () => ComeBack(() => studio.Minimize(TimeSpan.FromMinutes(2))),
        };
        leave();
        // Brings the time to at least 13 + 3 = 16, when a whole video would have paid, so a reward
        // that comes late would be noticed.
        player.Wait(3);
        Assert.Equal((0, 0), (Rewards, Videos.TotalVideosWatched));

        player.WatchVideo();
        Assert.Equal(1, Rewards);
    }

    [Fact]
    public void A_double_click_plays_one_video_and_earns_one_reward()
    {
        player.Click("VideoProfitsButton");
        // Found once, before the first press: afterwards the video may cover the button, and the
        // presses should still land on the same spot.
        var button = studio.Game.Engine.PixelOf("WatchButton");
        for (var clicks = 0; clicks < 4; clicks++)
            player.Press(button);
        // Long enough for a second video to run to its end and pay, if one had been started.
        player.Wait(2 * VideoWatching.WholeVideo);

        Assert.IsType<VideoProfitsPopup>(studio.TopMenu);
        Assert.Equal(1, Rewards);
    }

    [Fact]
    public void At_the_daily_cap_the_button_says_so_until_the_next_day()
    {
        studio.Game.Get<KinetraGameStaticModel>().GetConfiguration()!.max_daily_video_ads = 1;
        player.Click("VideoProfitsButton");
        player.Click("WatchButton");
        // A video that is left early still uses up the daily cap of 1, although it earns nothing.
        player.Click("LeaveButton");

        Assert.Contains("No videos\nleft today", studio.TopMenuText);
        Assert.Empty(player.SaveWideAndTall("video-none-left"));
        player.Click("WatchButton");
        Assert.IsType<VideoProfitsPopup>(studio.TopMenu);
        player.GoBack();
        player.Click("ContactsButton");
        Assert.Contains("No videos\nleft today", studio.TopMenuText);
        Assert.Empty(player.SaveWideAndTall("video-none-left-scouting"));

        studio.Reopen();
        // The count outlives a restart on the same day; only the later date below brings it back
        // to 0.
        Assert.Equal(1, studio.Game.Get<Core.VideoAds.VideoAdSystem>().watchedVideos);
        studio.Reopen(TimeSpan.FromDays(365));
        Assert.Equal(0, studio.Game.Get<Core.VideoAds.VideoAdSystem>().watchedVideos);
    }

    [Fact]
    public void The_manager_against_videos_gets_the_reward_at_once()
    {
        studio.Game.Get<IManagerService>().HireManager(ManagersService.NO_ADS_MANAGER);
        player.Click("VideoProfitsButton");
        player.Click("WatchButton");

        // The reward arrives without a video, so the count of watched videos stays at 0.
        Assert.Equal((1, 0), (Rewards, Videos.TotalVideosWatched));
    }

    [Fact]
    public void The_welcome_is_doubled_only_by_a_whole_video_and_stays_doubled_after_a_kill()
    {
        // An hour away is what gives the player a welcome reward to double.
        studio.Reopen(TimeSpan.FromHours(1));
        player.Wait(1);
        var earned = Waiting();
        Assert.Empty(player.SaveWideAndTall("welcome-double"));

        player.Click("DoubleButton", 2);
        Assert.Empty(player.SaveWideAndTall("welcome-video"));
        player.Click("LeaveButton");
        Assert.Equal(earned, Waiting());

        player.WatchVideo("DoubleButton");
        Assert.Contains("X2", studio.TopMenuText);
        // Killed straight after the video, before the player collects. The doubled sum must have
        // been saved by then, and must not be doubled again.
        studio.Kill();
        studio.Reopen();
        player.Wait(1);
        Assert.Equal(2 * earned, Waiting());

        // Asks the current game on each call, because reopening replaces it. It needs a pending
        // reward and fails without one.
        double Waiting() => studio.Game.Get<WelcomeRewardService>().Pending!.Total;
    }

    /// <summary>
    /// Runs the steps in order, then opens the video profits popup. An absence can bring up the
    /// welcome menu, which would be in the way and is closed first.
    /// </summary>
    void ComeBack(params Action[] steps)
    {
        foreach (var step in steps)
            step();
        player.Wait(1);
        if (studio.TopMenu is WelcomeMenu)
            player.Click("ContinueButton", 2);
        player.Click("VideoProfitsButton");
    }
}
