/*
 * Follows the game from its start until the city opens, or until the player is told why it does
 * not. The constructor starts the studio without waiting for it to open, so a test can still
 * change the server's reply or the save file before it lets time pass with Play. The start scene
 * is the main witness: it must be gone after a successful login and still be there after a
 * refusal.
 */
using orvanta;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class StartSceneTests : IDisposable
{
    readonly OpenedStudio studio = new(open: false);
    readonly PlayedGame game;

    public StartSceneTests()
    {
        studio.Start();
        game = studio.Game;
    }

    bool IsStartSceneThere => game.Engine.Scenes.IsLoaded(KernelScene.StartSceneName);

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    [InlineData(480, 800)]
    public void The_start_screen_stays_until_the_city_can_be_seen(int width, int height)
    {
        game.Engine.Screen.Resize(width, height);
        // The pattern also fails while no splash screen has been found, so the loop covers the
        // time before it exists as well.
        while (game.Engine.Scenes.Find<KinetraSplashScreen>() is not { IsVisible: true })
            game.Play(.1f);
        game.Engine.SavePicture($"shell-start-{width}x{height}");
        game.Play(4);

        Assert.False(IsStartSceneThere);
        Assert.True(game.Engine.World.Camera!.IsRendering);
        Assert.True(game.Get<KinetraUISystem>().MainMenu is { IsVisible: true, HasFocus: true });
        // The input filter must be off again, or the player would see the city without being able
        // to click.
        Assert.False(game.Engine.Input.isFilterEnabled);
    }

    [Fact]
    public void A_city_that_loads_before_the_start_screen_has_appeared_opens_all_the_same()
    {
        // Frames of a thousandth of a second make it possible to catch the splash screen while it
        // is still appearing; at a tenth of a second the transition could be over between two
        // looks.
        const float Frame = .001f;
        while (game.Engine.Scenes.Find<KinetraSplashScreen>() is not { IsTransitioning: true })
            game.Play(Frame, Frame);
        // Ends only when the start scene has been unloaded, so a start that gets stuck shows as a
        // test that does not finish.
        while (IsStartSceneThere)
            game.Play(Frame, Frame);
        game.Play(2);

        Assert.True(game.Get<KinetraUISystem>().MainMenu is { IsVisible: true, HasFocus: true });
        Assert.False(game.Engine.Input.isFilterEnabled);
        Assert.Empty(game.Complaints);
    }

    [Theory]
    [InlineData(ErrorCodes.ServerUnderMaintenance, "LoginErrorPopup", "13")]
    [InlineData(ErrorCodes.ProxyError, "LoginErrorPopup", "7")]
    [InlineData(ErrorCodes.ClientVersionRequireUpdate, "NewVersionPopup", "")]
    public void Whoever_is_not_let_in_learns_why(int errorCode, string popup, string told)
    {
        // Has to come before the first Play, as the login is sent while time passes.
        RefuseOnce(errorCode);
        game.Play(3);
        game.Engine.SavePicture($"shell-refused-{errorCode}");

        var labels = game.Engine.FindOnScreen(popup).GetAllInChildren<Label>();
        Assert.Contains(labels, label => label.Text.Contains(told, StringComparison.Ordinal));
        Assert.True(IsStartSceneThere);
        Assert.Empty(game.Engine.FindCrampedTexts());
    }

    [Fact]
    public void A_game_that_is_too_old_can_at_least_be_closed()
    {
        RefuseOnce(ErrorCodes.ClientVersionRequireUpdate);
        game.Play(3);

        Press("QuitButton");
        game.Play(.5f);

        Assert.True(game.Engine.Application.IsQuitRequested);
    }

    [Fact]
    public void The_start_screen_tells_players_the_id_of_their_account()
    {
        while (game.Engine.Scenes.Find<KinetraSplashScreen>() is not { IsVisible: true })
            game.Play(.1f);

        var id = game.Get<UserModel>().id_user;
        // Every text contains an empty string, so without this line a missing id would pass the
        // next check.
        Assert.NotEmpty(id);
        Assert.Contains(game.Engine.Scenes.FindAll<Label>(), label => label.Text.Contains(id));
    }

    [Fact]
    public void A_second_attempt_lets_the_player_in()
    {
        RefuseOnce(ErrorCodes.ServerUnderMaintenance);
        game.Play(3);
        // The reply is not set back before this press, so the test relies on the refusal serving
        // one request only.
        Press("RetryButton");
        game.Play(5);

        Assert.True(game.IsRunning);
        Assert.False(IsStartSceneThere);
    }

    [Fact]
    public void A_double_click_does_not_give_up_a_lost_studio()
    {
        // The folder may not exist yet, and writing the file would then fail. The game has started
        // but no time has passed, so it still finds the garbled save.
        Directory.CreateDirectory(Path.GetDirectoryName(studio.SavePath)!);
        File.WriteAllText(studio.SavePath, "garbled");
        game.Play(3);
        Press("RemedyButton");
        // The second press follows after .2 seconds, soon enough to belong to a double click, and
        // must not confirm what the first one asked for.
        game.Play(.2f);
        Press("RemedyButton");
        game.Play(2);

        var popup = game.Engine.FindOnScreen("LoginErrorPopup");
        Assert.True(popup.Get<LoginErrorPopup>()!.IsVisible);
        Assert.True(popup.Find("RemedyButton")!.Get<ButtonBase>()!.Interactable);
    }

    [Fact]
    public void A_start_can_also_give_good_advice()
    {
        // Keeps the game at its start, so the city does not open while the tips are being
        // collected.
        RefuseOnce(ErrorCodes.ServerUnderMaintenance);
        var screen = new SplashScreen { secondsBetweenTips = 2 };
        game.Engine.Scenes.Lasting.Add(new RootCanvas("Tips", "Top", 2000) { screen.Build() });
        screen.Initialize();
        // Hidden first so that Show has a hidden screen to bring in; both need the object from
        // Build and the call to Initialize.
        screen.HideInstantly();
        screen.Show();
        game.Play(1);
        game.Engine.SavePicture("shell-start-tips");
        var tips = new HashSet<string>();
        for (var i = 0; i < 40; i++)
        {
            tips.Add(screen.Object.Find("Advice")!.GetInChildren<Label>(includeInactive: true)!.Text);
            // Longer than the two seconds between tips, so a new one is due in every round. Forty
            // rounds make 100 seconds.
            game.Play(2.5f);
        }

        // The set keeps each text once, so this counts different tips, however often they come
        // round.
        Assert.InRange(tips.Count, 5, 17);
        // A text that still contains UI_TIP is a key for which no translation was found.
        Assert.All(tips, tip => Assert.DoesNotContain("UI_TIP", tip));
    }

    /// <summary>
    /// Presses and releases without any time in between. The game reacts only when the test calls
    /// Play afterwards.
    /// </summary>
    void Press(string button)
    {
        game.Engine.Input.PointerDown(game.Engine.PixelOf(button));
        game.Engine.Input.PointerUp(game.Engine.PixelOf(button));
    }

    /// <summary>
    /// Answers the registration with a result of 2 and the given code, the same form in which
    /// SettingsPopupTests refuses a link.
    /// </summary>
    void RefuseOnce(int errorCode) => studio.Server.ChangeReply("User/Register", _ => $$"""{"result":2,"errorCode":{{errorCode}}}""");
}
