using orvanta;
using Orvanta.Core;
using Orvanta.Core.Events;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Kernel;

public sealed class GameStartTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-start-").FullName;
    readonly MemoryPreferences preferences = new();
    PlayedGame? game;
    int savedOnServer;
    string? copyOnServer;
    bool isServerAway;

    PlayedGame Game => game!;

    IKinetraSaveService Saves => Game.Get<IKinetraSaveService>();

    string SaveFile => folder + "/Save/LocalSave.json";

    public void Dispose()
    {
        game?.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Ends the program and opens it again, for as long as it takes to log in and load.</summary>
    void Start()
    {
        game?.Dispose();
        game = new PlayedGame(new GameOptions { DataFolder = folder, ServerUrl = "http://server/" }, preferences,
            inNextFrame => new FakeWeb(inNextFrame) { Answer = Answer });
        game.Play(3);
    }

    WebReply Answer(string question) => isServerAway
        ? FakeWeb.NoAnswer
        : question is "User/Register" or "User/Login" or "GameData/Refresh"
        ? new(false, 200, $$$$"""
            {"result":1,"session":"s","time_reference":{{{{5000 + savedOnServer}}}},
             "player":{"id_user":"index12345","data_save_time":{{{{savedOnServer}}}}},
             "gameData":{"characters":{"owner":{"id":"owner"}}},
             "dynamicData":{"main_player":{"id":"MAIN_PLAYER-index12345","templateId":"owner","level":3}}}
            """)
        : question == "Save/LoadData" && copyOnServer != null ? new(false, 200, $$"""{"result":1,"body":"{{copyOnServer}}"}""")
        : FakeWeb.NoAnswer;

    void Press(string button)
    {
        Game.Engine.Input.PointerDown(Game.Engine.PixelOf(button));
        Game.Engine.Input.PointerUp(Game.Engine.PixelOf(button));
        Game.Play(3);
    }

    [Fact]
    public void What_the_studio_has_earned_is_there_at_the_next_start()
    {
        Start();
        Assert.Equal(0, Game.Get<ICurrencyService>().MoneyAmount);
        Saves.EnableSave();
        Game.Get<ICurrencyService>().AddMoney(500, "", eCurrencyConcept.HACK);

        Start();

        Assert.Equal(500, Game.Get<ICurrencyService>().MoneyAmount);
        Assert.Empty(Game.Errors);
    }

    [Fact]
    public void The_players_own_character_tells_his_level()
    {
        Start();

        Assert.Equal(3, Game.Get<UserController>().GetUserCurrentLevel());
    }

    [Fact]
    public void The_studio_is_saved_when_the_player_turns_to_something_else()
    {
        Start();
        Saves.EnableSave();
        Game.Engine.SetFocus(true);
        Game.Engine.SetPaused(false);
        Game.Play(1);
        Assert.False(File.Exists(SaveFile));

        Game.Engine.SetFocus(false);
        Game.Play(1);
        Assert.True(File.Exists(SaveFile));
    }

    [Fact]
    public void No_new_studio_takes_the_place_of_one_that_the_server_cannot_hand_over_now()
    {
        savedOnServer = 5000;
        Start();
        Game.Play(10);

        Assert.Equal([new LoginErrorEvent(0, ErrorCodes.ConnectionError)], Game.Errors);
        Assert.False(Game.IsRunning);
        Assert.False(Game.Engine.FindOnScreen("LoginErrorPopup").Find("NewStudioButton")!.IsActive);
    }

    [Fact]
    public void Whoever_is_not_let_in_can_try_again_though_the_game_had_locked_the_input()
    {
        Start();
        Game.Get<IInputService>().LockInput("the only button of a lesson");
        isServerAway = true;
        Game.Engine.Scenes.Find<RestartManager>()!.Restart();
        Game.Play(3);
        Assert.Equal([new LoginErrorEvent(0, ErrorCodes.ConnectionError)], Game.Errors);

        isServerAway = false;
        Press("RetryButton");

        Assert.True(Game.IsRunning);
    }

    [Fact]
    public void A_city_that_cannot_be_built_is_no_reason_to_wait_for_ever()
    {
        using var studio = new OpenedStudio();
        var scenes = studio.Game.Engine.Scenes;
        scenes.Register("CITY_01", (Action<Scene>)(_ => throw new IOException("The plan is lost.")));

        studio.Game.Engine.MainThread.Run(scenes.Find<TaskLoadCurrentCity>()!.WaitDependencies);
        studio.Game.Play(2);

        Assert.Equal([new LoginErrorEvent(0, ErrorCodes.UnexpectedException)], studio.Game.Errors);
    }

    [Fact]
    public void Whoever_has_lost_his_studio_for_good_may_found_a_new_one()
    {
        (savedOnServer, copyOnServer) = (5000, "garbled");
        Start();
        Assert.Equal([new LoginErrorEvent(0, ErrorCodes.UnableToLoadUser)], Game.Errors);

        Game.Engine.SavePicture("shell-lost-studio");
        Press("NewStudioButton");
        Game.Engine.SavePicture("shell-lost-studio-sure");
        Assert.False(Game.IsRunning);
        Press("NewStudioButton");

        Assert.True(Game.IsRunning);
    }

    [Fact]
    public void A_studio_of_the_first_days_begins_anew()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(SaveFile)!);
        File.WriteAllText(SaveFile, """{"timestamp":4000,"currencies":{"Money":{"amount":7}}}""");

        Start();

        Assert.Equal(0, Game.Get<ICurrencyService>().MoneyAmount);
        Assert.Equal(0, Saves.GetPersistentModel<GamePersistentModel>()!.version);
        Game.Play(2);
        Assert.IsType<NewVersionReworkPopup>(Game.Get<KinetraUISystem>().CurrentMenu);
        Game.Get<NewVersionPopupController>().OnContinueButtonClicked();
        Game.Play(2);
        Assert.False(Game.Get<RestartManager>().isInactivityCheckDisabled);
    }

    [Fact]
    public void A_restart_takes_the_old_studio_down_and_opens_the_saved_one()
    {
        Start();
        var (old, oldSaves) = (Game.Get<GameSystem>(), Saves);
        oldSaves.EnableSave();
        Game.Get<IStatisticsSystem>().SetInt("FILMS", 3);
        oldSaves.Save();

        Game.Engine.Scenes.Find<RestartManager>()!.Restart();
        Game.Play(5);
        // Something of the old studio was still under way, and asks for a save when nothing is left of it.
        oldSaves.Save();

        Assert.False(old.IsInitialized);
        Assert.True(Game.IsRunning);
        Start();
        Assert.Equal(3, Game.Get<IStatisticsSystem>().GetInt("FILMS"));
    }
}
