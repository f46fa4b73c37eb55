using Autofac;
using Orvanta.Core;
using Orvanta.Core.Events;
using orvanta;
using Orvanta.Game.Tests.UI;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Messaging;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Kernel;

public sealed class GameStartTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-start-").FullName;
    readonly MemoryPreferences preferences = new();
    readonly List<string> heard = [];
    readonly List<LoginErrorEvent> errors = [];
    GameEngine? engine;
    int savedOnServer;

    ILifetimeScope Studio => engine!.Scenes.FindAll<SceneContext>()[^1].Container;

    ICurrencyService Purse => Studio.Resolve<ICurrencyService>();

    IKinetraSaveService Saves => Studio.Resolve<IKinetraSaveService>();

    string SaveFile => folder + "/Save/LocalSave.json";

    public void Dispose()
    {
        engine?.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Ends the program and opens it again, for as many seconds as it takes to log in and load.</summary>
    void Start()
    {
        engine?.Dispose();
        FakeWeb? web = null;
        web = new FakeWeb(action => engine!.MainThread.Post(action))
        {
            Answer = question => question is "User/Register" or "User/Login" or "GameData/Refresh"
                ? new(false, 200, $$$"""
                    {"result":1,"session":"s","time_reference":{{{5000 + savedOnServer}}},"gameData":{},
                     "player":{"id_user":"index12345","data_save_time":{{{savedOnServer}}}}}
                    """)
                : FakeWeb.NoAnswer,
        };
        engine = new GameEngine(new EngineServices { Web = web, Preferences = preferences });
        var program = KernelScene.Open(engine, new KernelSettings { scenes = KernelScene.Scenes }, new GameSettings(),
            new TestServices(new(), new()), new KinetraGlobalGameDataInstaller(),
            new KinetraGeneralSettingsInstaller(Path.Combine(engine.ContentFolder, "settings"))).Container;
        program.Resolve<IMessageBusGlobalSubscriber>().Subscribe<LoginErrorEvent>(errors.Add);
        engine.Scenes.Register(KernelScene.StartSceneName, scene =>
        {
            SceneContext.Open(scene, program);
            scene.Add(KernelScene.Controller(KernelScene.Scenes[0], TaskGraphs.EnterStartScene(), new TaskGraph("Exit tasks")));
        });
        engine.Scenes.Register(KernelScene.GameSceneName, scene => BuildGameScene(scene, program));
        engine.Scenes.Load(KernelScene.StartSceneName);
        Play(3);
    }

    void Play(float seconds)
    {
        for (; seconds > 0; seconds -= .1f)
            engine!.Step(.1f);
    }

    [Fact]
    public void What_the_studio_has_earned_is_there_at_the_next_start()
    {
        Start();
        Assert.Equal(0, Purse.MoneyAmount);
        Saves.EnableSave();
        Purse.AddMoney(500, "", eCurrencyConcept.HACK);

        Start();

        Assert.Equal(500, Purse.MoneyAmount);
        Assert.Empty(errors);
    }

    [Fact]
    public void The_studio_is_saved_when_the_player_turns_to_something_else()
    {
        Start();
        Saves.EnableSave();
        engine!.SetFocus(true);
        engine.SetPaused(false);
        Assert.False(File.Exists(SaveFile));

        engine.SetFocus(false);
        Assert.True(File.Exists(SaveFile));
    }

    [Fact]
    public void No_new_studio_takes_the_place_of_one_that_the_server_cannot_hand_over_now()
    {
        savedOnServer = 5000;
        Start();
        Play(10);

        Assert.Equal([new LoginErrorEvent(0, ErrorCodes.UnableToLoadUser)], errors);
        Assert.False(Studio.Resolve<GameSystem>().IsInitialized);
    }

    [Fact]
    public void A_studio_of_the_first_days_begins_anew()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(SaveFile)!);
        File.WriteAllText(SaveFile, """{"timestamp":4000,"currencies":{"Money":{"amount":7}}}""");

        Start();

        Assert.Equal(0, Purse.MoneyAmount);
        Assert.Equal((0, 0), (Saves.GetPersistentModel<GamePersistentModel>()!.version, Saves.GetPersistentModel<GamePersistentModel>()!.timestamp));
    }

    [Fact]
    public void A_restart_takes_the_old_studio_down_and_opens_the_saved_one()
    {
        Start();
        var (old, oldSaves) = (Studio.Resolve<GameSystem>(), Saves);
        oldSaves.EnableSave();
        Studio.Resolve<IStatisticsSystem>().SetInt("FILMS", 3);
        oldSaves.Save();

        engine!.Scenes.Find<RestartManager>()!.Restart();
        Play(5);
        // Something of the old studio was still under way, and asks for a save when nothing is left of it.
        oldSaves.Save();

        Assert.False(old.IsInitialized);
        Assert.True(Studio.Resolve<GameSystem>().IsGameplayRunning);
        Start();
        Assert.Equal(3, Studio.Resolve<IStatisticsSystem>().GetInt("FILMS"));
    }

    /// <summary>The studio with a main menu, which is all that its screen has.</summary>
    void BuildGameScene(Scene scene, ILifetimeScope program)
    {
        var menus = new UIObject("Menus");
        var stack = new UISystem { uiContainer = menus, menusContainer = menus, topBarRect = menus, mainMenu = PlainMenu.Make("MainMenu") };
        GameScene.Build(scene, program, new GameOptions { DataFolder = folder, ServerUrl = "" }, new ScreenInstaller(stack, heard));
        scene.Add(new UIObject("UI") { new Canvas(), stack, stack.mainMenu.Object, menus });
    }

    sealed class ScreenInstaller(UISystem stack, List<string> heard) : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            builder.BindInstance(stack);
            builder.RegisterSource(new UnbuiltFeatures(heard));
        }
    }
}
