/*
 * Checks how PushMessagingController hands a device token to the server and goes on with the start
 * of the game. The controller comes from a TestStudio whose push and analytics services are
 * substitutes, so a test plays the platform: it seeds the preferences, calls Initialize, notifies
 * the bus and raises the token event. The outcome is read from the web requests and the
 * preferences left behind. The last test uses no substitutes and takes an OpenedStudio through two
 * starts.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core.Analytics;
using Orvanta.Core.Events;
using Orvanta.Core.Push;
using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.Services;

public sealed class PushMessagingTests : IDisposable
{
    const string UpdateToken = "User/UpdateToken";

    readonly IPushService push = Substitute.For<IPushService>();
    readonly IAppAnalyticsService appAnalytics = Substitute.For<IAppAnalyticsService>();
    readonly MemoryPreferences preferences = new();
    readonly TestStudio studio;

    public PushMessagingTests() => studio = new TestStudio(preferences: preferences, services: builder =>
    {
        builder.RegisterModule<PushMessagingInstaller>();
        builder.RegisterInstance(push);
        builder.RegisterInstance(appAnalytics);
    });

    PushMessagingController Controller => studio.Get<PushMessagingController>();

    public void Dispose() => studio.Dispose();

    /// <summary>
    /// Version .1 is the one the studio runs as: "old" stored with .1 stays and nothing is sent,
    /// while "old" stored with .05 is replaced by "new" and sent.
    /// </summary>
    [Theory]
    [InlineData("", .1f, "new")]
    [InlineData("old", .1f, "old")]
    [InlineData("old", .05f, "new")]
    public void The_server_gets_a_token_once_for_each_version(string lastToken, float lastVersion, string kept)
    {
        preferences.SetString("last_token", lastToken);
        preferences.SetFloat("last_token_version", lastVersion);
        studio.Web.Accept();
        Controller.Initialize(() => { });
        studio.Bus.Notify(new LoginOkEvent());
        // A second login must not cause a second request, as the expected list holds one command
        // at most.
        studio.Bus.Notify(new LoginOkEvent());

        ReceiveToken();

        Assert.Equal(kept == "new" ? [UpdateToken] : [], studio.Web.Asked);
        Assert.Equal((kept, .1f), (preferences.GetString("last_token"), preferences.GetFloat("last_token_version")));
    }

    [Fact]
    public void A_refused_token_is_forgotten_so_that_the_next_one_is_sent()
    {
        preferences.SetString("last_token", "old");
        preferences.SetFloat("last_token_version", .05f);
        studio.Web.Reply("""{"result":2,"errorCode":5}""");
        Controller.Initialize(() => { });
        studio.Bus.Notify(new EventRequestToken());

        ReceiveToken();

        Assert.False(preferences.Has("last_token"));
        // The refusal doesn't write the new version either, so the .05 from the setup is still
        // there.
        Assert.Equal(.05f, preferences.GetFloat("last_token_version"));
    }

    [Fact]
    public void A_cleaned_game_waits_for_no_login()
    {
        Controller.Initialize(() => { });
        Controller.Dispose();
        studio.Bus.Notify(new LoginOkEvent());

        ReceiveToken();

        Assert.Empty(studio.Web.Asked);
    }

    [Theory]
    [InlineData(ePushDependencyStatus.Available, 1)]
    [InlineData(ePushDependencyStatus.Unavailable, 0)]
    public void The_start_goes_on_in_a_frame_whatever_the_check_finds(ePushDependencyStatus status, int logins)
    {
        var continued = 0;
        // Arg.Invoke answers within the call itself, so a continuation that didn't wait for a
        // frame would have run before the check for 0.
        push.CheckDependencies(Arg.Invoke(status));
        Controller.Initialize(() => continued++);
        Assert.Equal(0, continued);

        studio.Play();

        Assert.Equal(1, continued);
        appAnalytics.Received(logins).LogEvent("login");
    }

    [Fact]
    public void The_real_game_registers_its_token_at_the_first_start_only()
    {
        using var opened = new OpenedStudio();
        Assert.Contains(UpdateToken, opened.Server.Received);
        Assert.NotEmpty(opened.StoredPreferences.GetString("last_token"));

        // Otherwise the command from the first start would still be in the list.
        opened.Server.Received.Clear();
        opened.Reopen();
        Assert.DoesNotContain(UpdateToken, opened.Server.Received);
    }

    void ReceiveToken() => studio.Play(() => push.TokenReceived += Raise.Event<Action<string>>("new"));
}
