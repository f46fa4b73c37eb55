/*
 * Drives the Kernel through scene changes step by step, with small scenes made by Build and tasks
 * that write their names to one list. The constructor sets up the stage, registers the scenes,
 * loads Start and adds the kernel last. Most tests then call StartUp, ask for a scene and step the
 * stage until the change has gone as far as it can. As a Work doesn't finish by itself, a test can
 * stop in the middle of a change and look at the kernel's flags.
 */
using Autofac;
using NSubstitute;
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public sealed class KernelTests : IDisposable
{
    const int Start = 0, City = 1, Studio = 2;

    readonly TestStage studio;
    readonly Core.Kernel kernel;
    /// <summary>
    /// Names of the tasks in the order they were started. StartUp leaves two entries, so heard[2..]
    /// is what a test itself has caused.
    /// </summary>
    readonly List<string> heard = [];
    readonly Work login;
    /// <summary>
    /// Set by Build when City is loaded, so it is null until the kernel has got that far.
    /// </summary>
    Work enterCity = null!;

    public KernelTests()
    {
        login = new Work(this, "log in");
        var boot = new TaskGraph("Boot").Boot(login);
        kernel = new Core.Kernel { tasks = boot.Manager };
        var settings = new KernelSettings
        {
            scenes =
            [
                new() { sceneName = "Start", id = Start, sceneControllerName = "StartController" },
                new()
                {
                    sceneName = "City", id = City, sceneControllerName = "CityController", loadType = SceneModel.LOAD_TYPE.ADDITIVE_ASYNC,
                },
                new() { sceneName = "Studio", id = Studio, sceneControllerName = "StudioController" },
                new() { sceneName = "Clouds", id = 3, loadType = SceneModel.LOAD_TYPE.ADDITIVE_SYNC },
            ],
        };
        var restart = new RestartManager { restartTasks = new TaskManager(), inactivityTasks = new TaskManager() };
        studio = new TestStage(new DIKernelInstaller(settings, new GameSettings(), kernel, restart), new GameData());
        // Build takes the injector from studio.Scene, so the stage must exist before the first
        // scene is loaded.
        foreach (var scene in settings.scenes)
            studio.Engine.Scenes.Register(scene.sceneName, Build);
        studio.Engine.Scenes.Load("Start");
        studio.Scene.Add(new SceneObject("Kernel") { kernel, boot });
    }

    public void Dispose() => studio.Dispose();

    sealed class Work(KernelTests test, string name) : Core.Task
    {
        /// <summary>
        /// Only notes the start. The task stays open until a test calls Complete, which holds up
        /// whatever waits for it.
        /// </summary>
        protected override void DoStart() => test.heard.Add(name);
    }

    sealed class Curtain : LoadingScreen
    {
        public Curtain() => progressBar = new Slider();
    }

    IEnumerable<float> Build(Scene scene)
    {
        // Loading takes more than one step this way and passes through a half-way progress, as a
        // real scene would.
        yield return .5f;
        scene.Injector = studio.Scene.Injector;
        var enter = new TaskGraph("Enter").Boot(new Work(this, "enter " + scene.Name));
        var exit = new TaskGraph("Exit").Boot(new Core.Task()).Then(new Work(this, "exit " + scene.Name));
        // Kept so that a test can decide when City has been entered.
        if (scene.Name == "City")
            enterCity = (Work)enter.GetInChildren<Core.Task>()!;
        scene.Add(new SceneObject(scene.Name + "Controller")
        {
            enter, exit, new SceneController { enterTasks = enter.Manager, exitTasks = exit.Manager },
        });
    }

    /// <summary>
    /// The first step starts the login, which must be under way before it is completed. Three more
    /// bring the kernel into Start.
    /// </summary>
    void StartUp()
    {
        studio.Step();
        login.Complete();
        studio.Step(3);
    }

    [Fact]
    public void The_first_scene_is_entered_when_the_start_up_tasks_are_done()
    {
        // However many steps pass, Start isn't entered while the login is open.
        studio.Step(5);
        Assert.Equal(["log in"], heard);
        login.Complete();
        studio.Step(3);
        Assert.Equal(["log in", "enter Start"], heard);
    }

    [Fact]
    public void A_change_leaves_the_old_scene_loads_the_new_one_and_waits_until_it_is_entered()
    {
        StartUp();
        kernel.EnterScene(City);
        // Called while the change to City is under way, so it is refused with a log entry and not
        // queued.
        kernel.EnterScene(Studio);
        Assert.Contains("EnterScene ignored, already changing scene", studio.Log);

        studio.Step(20);
        Assert.Equal(["exit Start", "enter City"], heard[2..]);
        // City is loaded and its task has begun, but the change isn't over until that task is
        // complete.
        Assert.True(kernel.changingMainScene);
        Assert.False(kernel.enterMainSceneLocked);

        enterCity.Complete();
        studio.Step(3);
        Assert.False(kernel.changingMainScene);
        Assert.Equal((City, Start), (kernel.currentScene!.id, kernel.previousScene!.id));
        // City is loaded additively, so Start remains in place beside it.
        Assert.True(studio.Engine.Scenes.IsLoaded("Start"));
    }

    [Fact]
    public void Stopping_the_kernel_while_a_scene_is_entered_lets_the_game_go_back_to_its_start()
    {
        StartUp();
        kernel.EnterScene(City);
        studio.Step(20);

        // The enter task of City is never completed here. Without the stop, the kernel would keep
        // changing and refuse the way back.
        kernel.StopTasks();
        studio.Step();
        Assert.False(kernel.changingMainScene);

        kernel.EnterScene(Start);
        studio.Step(20);
        Assert.False(kernel.changingMainScene);
        // Start was never unloaded, and going back to it must not run its enter tasks a second
        // time.
        Assert.DoesNotContain("enter Start", heard[2..]);
    }

    [Fact]
    public void Going_back_in_the_middle_of_a_change_does_not_lock_the_kernel()
    {
        StartUp();
        kernel.EnterScene(City);
        // Comes before any step, when the change has been accepted but nothing of it done. The
        // kernel must end in Start with its flag cleared, although City's task is never completed.
        kernel.RestartScene();
        studio.Step(20);
        Assert.Equal(Start, kernel.currentScene!.id);
        Assert.False(kernel.changingMainScene);
    }

    [Fact]
    public void A_loading_screen_covers_the_change_and_follows_it()
    {
        StartUp();
        var curtain = new Curtain();
        studio.Scene.Add(new SceneObject("Curtain") { new CanvasGroup(), curtain });
        curtain.Initialize();
        // Begins hidden, so that the visibility checked at the end is the kernel's doing.
        curtain.HideInstantly();
        kernel.EnterScene(Studio, curtain);
        // The call itself doesn't leave the old scene yet; "exit Start" would be the last entry
        // otherwise.
        Assert.Equal("enter Start", heard[^1]);

        studio.Step(20);
        Assert.Equal(1, curtain.Progress);
        // Loading is finished, but the enter task of Studio is still open, so the curtain has to
        // stay.
        Assert.True(curtain.IsVisible);
        Assert.Equal("enter Studio", heard[^1]);
    }

    [Fact]
    public void Every_scene_finds_the_services_of_the_program()
    {
        // A child scope, like the one of a scene, must still get the outermost container under the
        // key and through SceneContext.
        using var scene = studio.Services.BeginLifetimeScope();
        Assert.Same(studio.Services, scene.ResolveKeyed<ILifetimeScope>(DIKernelInstaller.MainContainer));
        Assert.Same(studio.Services, scene.Resolve<SceneContext>().Container);
    }

    [Fact]
    public void A_scene_without_a_controller_only_comes_to_stand_beside_the_others()
    {
        StartUp();
        kernel.EnterScene(City);
        // Accepted although the change to City is still under way, as an entry without a
        // controller name doesn't become the main scene. It is loaded within the call, without a
        // step, and City stays the current scene.
        kernel.EnterScene(3);
        Assert.True(studio.Engine.Scenes.IsLoaded("Clouds"));
        Assert.Equal(City, kernel.currentScene!.id);

        kernel.EnterScene(99);
        Assert.Equal("The scene doesn't exist, id: 99", studio.Log[^1]);
    }

    sealed class GameData : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            builder.RegisterInstance(new UserModel());
            builder.RegisterInstance(Substitute.For<IGameStaticModel>());
        }
    }
}
