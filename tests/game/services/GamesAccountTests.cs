/*
 * Covers signing in to a games account at three levels: the platform systems over a substituted
 * account, the local profile over stored preferences, and the settings toggle in a running studio.
 * The preferences are shared within a test, so a second account over them stands for the next run
 * of the game.
 */
using NSubstitute;
using orvanta.authentication;
using Orvanta.Core.Analytics;
using Orvanta.Game.Tests.City;

namespace Orvanta.Game.Tests.Services;

public sealed class GamesAccountTests
{
    const string Flag = IAuthenticationSystem.HasBeenAuthenticated;

    readonly MemoryPreferences preferences = new();

    /// <summary>
    /// Success stores 1 on both platforms. A failure stores 0 on Android, while on iOS the earlier
    /// value stays, here the 7 set beforehand to tell it from both results.
    /// </summary>
    [Theory]
    [InlineData(true, true, "Google Play Game Services:Success g7 1")]
    [InlineData(true, false, "Google Play Game Services:Fail offline 0")]
    [InlineData(false, true, "Game Center:Success g7 1")]
    [InlineData(false, false, "Game Center:Fail offline 7")]
    public void The_outcome_is_stored_and_reported_before_the_caller_hears_it(bool isAndroid, bool works, string expected)
    {
        var (account, analytics, heard) = (Substitute.For<IGamesAccount>(), new FakeAnalytics(), new List<string>());
        account.UserId.Returns("g7");
        // Arg.Invoke calls the callback at once, so Authenticate has its outcome before it
        // returns.
        account.SignIn(Arg.Invoke(works, "offline"));
        preferences.SetInt(Flag, 7);
        IAuthenticationSystem system = isAndroid
            ? new AndroidAuthenticationSystem(account, preferences, analytics)
            : new IOsAuthenticationSystem(account, preferences, analytics);

        system.Authenticate(works ? Hear : null, works ? null : Hear);

        Assert.Equal([expected], heard);

        // Reads the events and the flag inside the callback. Had either been updated only
        // afterwards, the text would be missing or show the old value.
        void Hear(string text) => heard.AddRange(
            analytics.Events.Cast<DesignEvent>().Select(sent => $"{sent.Categories![1]}:{sent.Name} {text} {preferences.GetInt(Flag)}"));
    }

    [Fact]
    public void The_local_profile_keeps_its_id_and_never_loses_progress()
    {
        using var stage = new TestStage();
        var (first, results) = (new LocalGamesAccount(preferences, stage.Engine.MainThread), new List<bool>());
        // Reported before signing in, so it must answer false and store nothing.
        first.ReportProgress("unsigned", 100, results.Add);
        first.SignIn((_, _) => { });
        first.IncrementAchievement("steps", 60, results.Add);
        // 60 and 60 are capped at 100. A reported percentage isn't added but may only rise, so 10
        // after 30 leaves 30.
        first.IncrementAchievement("steps", 60, results.Add);
        first.ReportProgress("percent", 30, results.Add);
        first.ReportProgress("percent", 10, results.Add);

        var next = new LocalGamesAccount(preferences, stage.Engine.MainThread);
        GamesAchievement[]? loaded = null;
        next.SignIn((_, _) => next.LoadAchievements(all => loaded = all));
        // Lets the main thread deliver the loaded achievements, which are read only after this.
        stage.Step();

        Assert.Equal([false, true, true, true, true], results);
        Assert.Equal(first.UserId, next.UserId);
        Assert.Equal([new("steps", 100), new("percent", 30)], loaded!);
    }

    [Fact]
    public void A_new_player_is_linked_at_once_and_may_sign_off_for_good_and_on_again()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        var profile = Account().GetUserId();
        Assert.Equal(profile, studio.Server.Account.Player.social_network_data["GooglePlay"].id);

        player.Click("SettingsButton");
        player.Click("ConnectToggle");
        studio.Reopen();
        Assert.Null(Account().GetUserId());

        player.Wait(1);
        player.Click("SettingsButton");
        player.Click("ConnectToggle", secondsAfter: 3);
        Assert.Contains("User/CheckLink", studio.Server.Received);
        studio.Reopen();
        Assert.Equal(profile, Account().GetUserId());

        // Asks studio.Game each time, as the account of the game before a Reopen() would tell
        // nothing about the new one.
        IAuthenticationSystem Account() => studio.Game.Get<IAuthenticationSystem>();
    }
}
