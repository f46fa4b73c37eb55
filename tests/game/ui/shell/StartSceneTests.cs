using orvanta;
using Orvanta.Core;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

public sealed class StartSceneTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-start-").FullName;
    readonly PlayedGame game;
    int refusal;

    public StartSceneTests() => game = new PlayedGame(
        new GameOptions { DataFolder = folder, ServerUrl = "http://server/" }, new MemoryPreferences(),
        inNextFrame => new FakeWeb(inNextFrame) { Answer = Answer });

    bool IsStartSceneThere => game.Engine.Scenes.IsLoaded(KernelScene.StartSceneName);

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    [InlineData(480, 800)]
    public void The_start_screen_stays_until_the_city_can_be_seen(int width, int height)
    {
        game.Engine.Screen.Resize(width, height);
        while (game.Engine.Scenes.Find<KinetraSplashScreen>() is not { IsVisible: true })
            game.Play(.1f);
        game.Engine.SavePicture($"shell-start-{width}x{height}");
        game.Play(4);

        Assert.False(IsStartSceneThere);
        Assert.True(game.Get<KinetraUISystem>().MainMenu is { IsVisible: true, HasFocus: true });
        Assert.False(game.Engine.Input.isFilterEnabled);
    }

    [Theory]
    [InlineData(ErrorCodes.ServerUnderMaintenance, "LoginErrorPopup", "13")]
    [InlineData(ErrorCodes.ProxyError, "LoginErrorPopup", "7")]
    [InlineData(ErrorCodes.ClientVersionRequireUpdate, "NewVersionPopup", "")]
    public void Whoever_is_not_let_in_learns_why(int errorCode, string popup, string told)
    {
        refusal = errorCode;
        game.Play(3);
        game.Engine.SavePicture($"shell-refused-{errorCode}");

        var labels = game.Engine.FindOnScreen(popup).GetAllInChildren<Label>();
        Assert.Contains(labels, label => label.Text.Contains(told, StringComparison.Ordinal));
        Assert.True(IsStartSceneThere);
        Assert.Empty(game.Engine.FindCrampedTexts());
    }

    [Fact]
    public void A_second_attempt_lets_the_player_in()
    {
        refusal = ErrorCodes.ServerUnderMaintenance;
        game.Play(3);
        refusal = 0;
        Press("RetryButton");
        game.Play(5);

        Assert.True(game.IsRunning);
        Assert.False(IsStartSceneThere);
    }

    [Fact]
    public void A_double_click_does_not_give_up_a_lost_studio()
    {
        refusal = ErrorCodes.UnableToLoadUser;
        game.Play(3);
        Press("NewStudioButton");
        game.Play(.2f);
        Press("NewStudioButton");
        game.Play(2);

        var popup = game.Engine.FindOnScreen("LoginErrorPopup");
        Assert.True(popup.Get<LoginErrorPopup>()!.IsVisible);
        Assert.True(popup.Find("NewStudioButton")!.Get<ButtonBase>()!.Interactable);
    }

    [Fact]
    public void A_start_can_also_give_good_advice()
    {
        refusal = ErrorCodes.ServerUnderMaintenance;
        var screen = new SplashScreen { secondsBetweenTips = 2 };
        game.Engine.Scenes.Lasting.Add(new RootCanvas("Tips", "Top", 2000) { screen.Build() });
        screen.Initialize();
        screen.HideInstantly();
        screen.Show();
        game.Play(1);
        game.Engine.SavePicture("shell-start-tips");
        var tips = new HashSet<string>();
        for (var i = 0; i < 40; i++)
        {
            tips.Add(screen.Object.Find("Advice")!.GetInChildren<Label>(includeInactive: true)!.Text);
            game.Play(2.5f);
        }

        Assert.InRange(tips.Count, 5, 17);
        Assert.All(tips, tip => Assert.DoesNotContain("UI_TIP", tip));
    }

    void Press(string button)
    {
        game.Engine.Input.PointerDown(game.Engine.PixelOf(button));
        game.Engine.Input.PointerUp(game.Engine.PixelOf(button));
    }

    WebReply Answer(string question) => question is not ("User/Register" or "User/Login" or "GameData/Refresh") ? FakeWeb.NoAnswer
        : refusal > 0 ? new(false, 200, $$"""{"result":2,"errorCode":{{refusal}}}""")
        : new(false, 200, """{"result":1,"session":"s","time_reference":5000,"gameData":{},"player":{"id_user":"index12345"}}""");
}
