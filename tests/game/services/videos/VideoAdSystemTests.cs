/*
 * Puts a scripted ad service beneath the real video system and checks what reaches the requester
 * and analytics. While the studio opens, the game connects to the service and hands over its
 * listener, which is kept in reports. Watch then asks for a video, the test plays the service's
 * part by calling reports, and the callbacks to the requester are collected in outcomes. Time
 * passes only as far as a test moves the studio's clock.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.VideoAds;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Videos;

namespace Orvanta.Game.Tests.Services;

/// <summary>The way from an ad service that is scripted, and misbehaves, to whoever asked for a video.</summary>
public sealed class VideoAdSystemTests : IDisposable
{
    readonly IAdMediation service = Substitute.For<IAdMediation>();
    readonly IAnalyticsProvider analytics = Substitute.For<IAnalyticsProvider>();
    readonly List<string> outcomes = [];
    readonly OpenedStudio studio;
    /// <summary>
    /// Filled when the game calls Connect, so it is usable only once the studio has opened.
    /// </summary>
    IAdMediationListener reports = null!;

    public VideoAdSystemTests()
    {
        service.Name.Returns("Ads");
        service.IsRewardedVideoAvailable.Returns(true);
        // Has to stand before the studio is created, or the listener handed over at the start
        // would be missed.
        service.Connect(Arg.Any<AdMediationSession>(), Arg.Do<IAdMediationListener>(listener => reports = listener));
        studio = new OpenedStudio(overrides: builder =>
        {
            builder.RegisterInstance(service);
            builder.RegisterInstance(analytics);
        });
    }

    VideoAdSystem Ads => studio.Game.Get<VideoAdSystem>();

    ConfigurationStaticModel Configuration => studio.Game.Get<KinetraGameStaticModel>().GetConfiguration()!;

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// A reward finishes the video even after 1 second. Without one, 14 seconds count as canceled
    /// and 15 as finished. The video is counted as watched in each case, the canceled one included.
    /// </summary>
    [Theory]
    [InlineData(1, true, "OnVideoFinished")]
    [InlineData(14, false, "OnVideoCanceled")]
    [InlineData(15, false, "OnVideoFinished")]
    public void A_video_counts_once_if_it_is_rewarded_or_has_lasted(int seconds, bool isRewarded, string outcome)
    {
        Watch();
        studio.Clock.Skip(TimeSpan.FromSeconds(seconds));
        if (isRewarded)
            reports.OnRewarded();
        reports.OnClosed();
        Assert.Equal(1, Ads.watchedVideos);

        // A second closing and a failure that arrive after the end must neither change the outcome
        // nor add another.
        studio.Clock.Skip(TimeSpan.FromSeconds(20));
        reports.OnClosed();
        reports.OnShowFailed(EError.NoInternetConnection);
        Assert.Contains(outcome, Assert.Single(outcomes));
    }

    [Theory]
    [InlineData("disabled")]
    [InlineData("capped")]
    [InlineData("not loaded")]
    [InlineData("no such provider")]
    public void A_refused_video_is_canceled_once_and_holds_up_no_later_one(string reason)
    {
        Configure(reason);
        Watch();
        Assert.Contains("OnVideoCanceled", Assert.Single(outcomes));
        service.DidNotReceive().ShowRewardedVideo();

        // Names that match no provider do not stop videos, whereas the order "None" above does.
        // Everything else is allowed again here.
        Configure("unknown names only");
        Watch();
        // Counts the calls of the whole test, so a refused video that was merely postponed would
        // show up as a second one.
        service.Received(1).ShowRewardedVideo();
    }

    [Fact]
    public void The_cap_is_lifted_at_midnight_while_the_game_stays_open()
    {
        Configuration.max_daily_video_ads = 1;
        Watch();
        reports.OnClosed();
        Assert.True(Ads.IsMaxWatchedVideosReached());

        // Moves the clock without reopening, so the cap has to be lifted by the running game.
        studio.Clock.Skip(TimeSpan.FromDays(1));
        Assert.False(Ads.IsMaxWatchedVideosReached());
    }

    [Fact]
    public void A_request_during_a_video_starts_no_second_one()
    {
        Watch();
        Watch();
        reports.OnRewarded();
        reports.OnClosed();

        service.Received(1).ShowRewardedVideo();
        // Both requests write to the same list. The single entry means that the second requester
        // hears nothing.
        Assert.Single(outcomes);
    }

    [Theory]
    [InlineData(true, VideoAdEvent.VIDEO_AD_EVENT_ACTION.Available)]
    [InlineData(false, VideoAdEvent.VIDEO_AD_EVENT_ACTION.NoVideos)]
    public void A_preload_is_answered_whether_there_is_a_video_or_not(bool isLoaded, VideoAdEvent.VIDEO_AD_EVENT_ACTION action)
    {
        List<bool> answers = [];
        service.IsRewardedVideoAvailable.Returns(isLoaded);
        analytics.ClearReceivedCalls();

        Ads.PreloadVideo(answers.Add);
        // The service now reports a video in both rows, yet there must be one answer, and it
        // follows IsRewardedVideoAvailable: false stays false.
        reports.OnAvailabilityChanged(true);

        Assert.Equal([isLoaded], answers);
        Assert.Equal([action], Sent<VideoAdEvent>().Select(each => each.action));
    }

    [Fact]
    public void Impressions_and_failures_reach_analytics()
    {
        analytics.ClearReceivedCalls();
        // An impression without data must send nothing; the Single calls below would otherwise
        // find two events.
        reports.OnImpression(null);
        reports.OnImpression(new AdImpression(.02, "BID", "Network", "ES", "Unit", "7"));
        // A value without a name in the enum is reported by its number, hence "999" below.
        reports.OnShowFailed((EError)999);

        Assert.Equal(new AdImpressionEvent("ad_impression", "Ads", "Network", "Unit", "7", "USD", .02), Sent<AdImpressionEvent>().Single());
        Assert.Equal((.02, "ES"), Sent<AdWatchEvent>().Select(each => (each.Value, each.Country)).Single());
        Assert.Equal("999", Sent<DesignEvent>().Single().Name);
    }

    /// <summary>
    /// Searches the arguments of all calls since they were last cleared, so tests clear them first
    /// to leave out the events of the start.
    /// </summary>
    IEnumerable<T> Sent<T>() => analytics.ReceivedCalls().SelectMany(call => call.GetArguments()).OfType<T>();

    void Watch() => studio.Game.Get<IVideoService>().WatchVideo("Test", CallLog.Substitute<IVideoEventsListener>(outcomes));

    /// <summary>
    /// Sets every switch anew, so no state carries over from an earlier call. A cap of 0 is reached
    /// before the first video, and 5 leaves room. Initialize comes last so that the system starts
    /// from these settings.
    /// </summary>
    void Configure(string state)
    {
        Configuration.video_ads_enabled = state != "disabled";
        Configuration.max_daily_video_ads = state == "capped" ? 0 : 5;
        Configuration.video_ad_providers_order = state switch
        {
            "no such provider" => ["None"],
            "unknown names only" => ["Nobody", "5"],
            _ => ["AdMediation"],
        };
        service.IsRewardedVideoAvailable.Returns(state != "not loaded");
        Ads.Initialize();
    }
}
