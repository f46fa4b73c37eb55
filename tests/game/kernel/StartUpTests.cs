/*
 * Checks the way from the start scene through login into the game, and when RestartManager sends
 * the program back to the start. The constructor opens the kernel with a fake web and registers a
 * start scene and a bare game scene, whose enter tasks switch on the inactivity check. It then
 * plays three seconds, so each test begins inside the game after one login. Later logins are
 * counted to tell whether a restart took place.
 */
using Autofac;
using NSubstitute;
using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Core.Audio;
using Orvanta.Core.Events;
using Orvanta.Core.InApp;
using Orvanta.Core.Push;
using Orvanta.Kinetra.Game;
using Orvanta.Messaging;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Kernel;

public sealed class StartUpTests : IDisposable
{
    readonly GameEngine engine;
    readonly FakeWeb web;
    readonly ILifetimeScope services;
    readonly RestartManager restart;

    public StartUpTests()
    {
        // The engine doesn't exist yet, but the lambda reads the field only when an answer is
        // posted. The web must come first because the engine takes it in its services.
        web = new FakeWeb(action => engine!.MainThread.Post(action));
        // Only these three requests succeed; others get no answer.
        web.Answer = question => question is "User/Register" or "User/Login" or "GameData/Refresh"
            ? new(false, 200, """{"result":1,"session":"s","time_reference":1000,"player":{"id_user":"index7"},"gameData":{}}""")
            : FakeWeb.NoAnswer;
        engine = new GameEngine(new EngineServices { Web = web, DeviceLanguage = "ca" });
        services = KernelScene.Open(
            engine, new KernelSettings { scenes = KernelScene.Scenes }, new GameSettings(),
            new TestServices(new()), new PushMessagingInstaller(), new Surroundings()).Container;
        engine.Scenes.Register(KernelScene.StartSceneName, scene => StartScene.Build(scene, services));
        // Both scenes have to be registered before the first is loaded, since the start scene
        // leads on to this one by name.
        engine.Scenes.Register(KernelScene.GameSceneName, scene =>
        {
            SceneContext.Open(scene, services);
            scene.Add(KernelScene.Controller(KernelScene.Scenes[1],
                new TaskGraph("Enter tasks").Then(new TaskEnableInactivityCheck()), new TaskGraph("Exit tasks")));
        });
        engine.Scenes.Load(KernelScene.StartSceneName);
        restart = services.Resolve<RestartManager>();
        Play(3);
    }

    /// <summary>
    /// Both requests count, because the first start registers the player and later ones log in.
    /// </summary>
    int Logins => web.Asked.Count(question => question is "User/Register" or "User/Login");

    /// <summary>
    /// Core has to be written here: inside this namespace, Kernel alone would mean the namespace.
    /// </summary>
    string Scene => services.Resolve<Core.Kernel>().currentScene!.sceneName;

    public void Dispose() => engine.Dispose();

    void Play(float seconds)
    {
        for (; seconds > 0; seconds -= .1f)
            engine.Step(.1f);
    }

    /// <summary>
    /// Absence is measured on the server's clock, so no frames are played: the pause begins at 1000
    /// and ends at 1000 + seconds. Setting 1000 anew makes each call independent of the one before.
    /// </summary>
    void ComeBackAfter(int seconds)
    {
        var clock = services.Resolve<ServerTimeController>();
        clock.ServerReferenceTime = 1000;
        engine.SetPaused(true);
        clock.ServerReferenceTime = 1000 + seconds;
        engine.SetPaused(false);
    }

    [Fact]
    public void The_program_logs_in_and_leads_into_the_game()
    {
        Assert.Contains("User/Register", web.Asked);
        Assert.Equal(KernelScene.GameSceneName, Scene);
        Assert.False(restart.isInactivityCheckDisabled);
    }

    [Fact]
    public void The_game_starts_anew_after_a_long_absence_or_when_the_server_disagrees()
    {
        // One second below the limit: 59 leaves the game running, while 60 below restarts it.
        ComeBackAfter(59);
        Play(3);
        Assert.Equal(1, Logins);

        var played = engine.Scenes.Get(KernelScene.GameSceneName);
        ComeBackAfter(60);
        Play(3);
        // The scene after the restart bears the same name, so the old instance is checked to show
        // that it was really replaced.
        Assert.False(played!.IsLoaded);
        Assert.Equal(2, Logins);
        Assert.Equal("User/Login", web.Asked.FindLast(question => question.StartsWith("User/", StringComparison.Ordinal)));
        Assert.Equal(KernelScene.GameSceneName, Scene);

        // The event alone causes a restart, with no absence before it.
        services.Resolve<IMessageBusGlobalSubscriber>().Notify(new SyncErrorEvent(0));
        Play(3);
        Assert.Equal(3, Logins);
    }

    [Fact]
    public void Time_in_the_stores_own_window_is_no_absence()
    {
        // With this flag set, even ten minutes away lead to no new login.
        restart.isMinimizedCheckDisabled = true;
        ComeBackAfter(600);
        Play(3);
        Assert.Equal(1, Logins);
    }

    [Fact]
    public void An_idle_minute_is_noticed_once_and_never_in_a_tutorial()
    {
        var user = services.Resolve<UserModel>();
        user.isTutorialRunning = true;
        Play(50);
        engine.Input.PointerDown(new(1));
        engine.Input.PointerUp(new(1));
        Play(55);
        // The flag turns true once idleness has been noticed, which keeps it from being noticed
        // again.
        Assert.False(restart.isInactivityCheckDisabled);
        // 75 seconds have now passed since the tap, but the running tutorial holds the check back.
        // Idle time isn't reset when it ends, so a single second is enough afterwards.
        Play(20);
        Assert.False(restart.isInactivityCheckDisabled);
        user.isTutorialRunning = false;
        Play(1);
        Assert.True(restart.isInactivityCheckDisabled);
    }

    /// <summary>
    /// Supplies what the kernel's services ask for beyond the installers above. Substitutes replace
    /// sound, analytics and accounts, so nothing is played or reported, while the purchase module
    /// is the real one.
    /// </summary>
    sealed class Surroundings : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            builder.RegisterInstance(Substitute.For<ISoundService>());
            builder.RegisterInstance(Substitute.For<IAppAnalyticsService>());
            builder.RegisterInstance(Substitute.For<IAttributionService>());
            builder.RegisterTypes(typeof(AttributionAnalyticsProvider), typeof(AttributionCallbackObject));
            builder.RegisterTypes(typeof(AttributionSettings), typeof(AnalyticsSettings));
            builder.RegisterInstance(new GameOptions { DataFolder = "", ServerUrl = "" });
            builder.RegisterInstance(new InAppSettings());
            builder.RegisterInstance(Substitute.For<IFunnelSystem>());
            builder.RegisterInstance(Substitute.For<ISavedAccount>());
            builder.RegisterModule<DIInAppInstaller>();
        }
    }
}
