/*
 * Builds the interface for the shell tests from a GameFixture, the real UI installer and a module
 * full of substitutes, and puts it into the lasting scene. A test passes its own registrations and
 * extra menus to the constructor, then shows menus through UI or a resolved controller, and uses
 * Click, PressBack and Wait to act like a player. Calls to the logged substitutes end up in Heard,
 * and web questions go to Web. The order inside the constructor matters, since the module reads
 * properties of this object while the container is being built.
 */
using Autofac;
using NSubstitute;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Guidance;
using Orvanta.Game.Tests.Zones;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Support;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Wages;
using Orvanta.Kinetra.UI;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.UI.Shell;

/// <summary>The whole interface without a city, with the services that the test registers.</summary>
sealed class ShellFixture : IDisposable
{
    public ShellFixture(Action<ContainerBuilder>? departments = null, params KinetraMenu[] menus)
        : this(new KinetraInterface(), departments, menus) { }

    public ShellFixture(KinetraInterface screen, Action<ContainerBuilder>? departments, params KinetraMenu[] menus)
    {
        Interface = screen;
        // Game is still null here. The lambda reads it only when a reply is posted, so no web
        // question may be answered before the game has been built.
        Web = new FakeWeb(action => Game!.Engine.MainThread.Post(action));
        Restart = new RestartManager { restartTasks = restartTasks.Manager, inactivityTasks = new TaskGraph("Inactivity tasks").Manager };
        // Web, Restart and Interface have to be set by now, because the installer and StudioModule
        // hand them to the container.
        Game = new GameFixture(new TestServices(new()), new KinetraUIInstaller(Interface), new StudioModule(this, departments));
        // The extra menus are placed before the interface joins the scene, but initialized only
        // after the UI system itself.
        foreach (var menu in menus)
            Interface.Place(menu);
        var scene = Game.Engine.Scenes.Lasting;
        scene.Add(new SceneObject("Restart") { Restart, restartTasks });
        scene.Add(Interface);
        UI.Initialize();
        foreach (var menu in menus)
            menu.Initialize();
        // Added last, so that the system is not ticked before it and its menus are initialized.
        scene.Add(new SceneObject("Game") { new Ticker(UI) });
        Game.Step();
        // Forgets the calls made during the start, so that tests can compare the whole list.
        Heard.Clear();
    }

    /// <summary>
    /// Holds a single task that does nothing else but be completed when the restart runs, which is
    /// how HasRestarted knows. As a field initializer it runs before the constructor body that uses
    /// it.
    /// </summary>
    readonly TaskGraph restartTasks = new TaskGraph("Restart tasks").Then(new Core.Task());

    public GameFixture Game { get; }

    public KinetraInterface Interface { get; }

    public KinetraUISystem UI => Interface.System;

    public RestartManager Restart { get; }

    public bool HasRestarted => restartTasks.GetInChildren<Core.Task>()!.IsCompleted;

    public FakeWeb Web { get; }

    /// <summary>The calls to the substituted services, in order.</summary>
    public List<string> Heard { get; } = [];

    public T Get<T>() where T : notnull => Game.Services.Resolve<T>();

    public string TextOf(string key) => Game.Engine.Texts.Get(key);

    public void Dispose() => Game.Dispose();

    /// <summary>Lets menus come and go.</summary>
    public void Wait() => Game.Step(6);

    /// <summary>
    /// Waits after the click, so a test that wants to look at the movement must use Game directly.
    /// </summary>
    public void Click(string name)
    {
        Game.Click(name);
        Wait();
    }

    public void PressBack()
    {
        Game.Engine.Input.KeyDown(Key.Escape);
        Wait();
    }

    /// <summary>
    /// Passes the frame time on to the UI system, which is not a component of the scene itself.
    /// </summary>
    sealed class Ticker(UISystem ui) : Component, IUpdated
    {
        public void Update(float delta) => ui.Tick(delta);
    }

    /// <summary>
    /// Registers something for every service the interface asks for. Plain substitutes just keep
    /// quiet, while those from CallLog share one list, so the order of calls across services can be
    /// checked.
    /// </summary>
    sealed class StudioModule(ShellFixture shell, Action<ContainerBuilder>? departments) : Module
    {
        protected override void Load(ContainerBuilder builder)
        {
            builder.RegisterInstance<IWebClient>(shell.Web);
            builder.RegisterInstance(shell.Restart).ExternallyOwned();
            builder.RegisterInstance(new GameSettings { URL_GOOGLE_PLAY = "https://store/kinetra" });
            builder.RegisterInstance(new KernelSettings());
            builder.RegisterInstance(new WagesSettings());
            builder.RegisterInstance(CallLog.Substitute<ICameraService>(shell.Heard));
            builder.RegisterInstance(CallLog.Substitute<ISelectService>(shell.Heard));
            builder.RegisterInstance(CallLog.Substitute<IMusicService>(shell.Heard));
            builder.RegisterInstance(CallLog.Substitute<IZonesSystem>(shell.Heard));
            builder.RegisterInstance<IBuildersSystem>(new TestBuilders());
            builder.RegisterInstance(Substitute.For<IEconomyBalanceService>());
            builder.RegisterInstance(Substitute.For<IReputationService>());
            builder.RegisterInstance(Substitute.For<IInvestigationsService>());
            builder.RegisterInstance(Substitute.For<IInvestigationsMenuController>());
            builder.RegisterInstance(Substitute.For<IFilmAnalysisSystem>());
            builder.RegisterInstance(Substitute.For<IAnalysisMenuController>());
            builder.RegisterInstance(Substitute.For<IBalanceMenuController>());
            builder.RegisterInstance(StudioFilms.SystemWith([]));
            builder.BindSingle<IRecordingWidget, RecordingWidget>().ExternallyOwned();
            builder.RegisterInstance(Blank<IVideoBoosterWidget>());
            builder.RegisterInstance(Blank<IVideoProfitsWidget>());
            builder.RegisterInstance(Blank<ISpecialEventsAlertWidget>());
            builder.RegisterInstance(Substitute.For<ITutorialsService>());
            builder.RegisterInstance(Substitute.For<ITutorialHelper>());
            builder.RegisterInstance(Substitute.For<IDialogEventService>());
            builder.RegisterInstance(Substitute.For<IKinetraQuestSystem>());
            builder.RegisterInstance(Substitute.For<IQuestsPopupController>());
            builder.RegisterInstance(Substitute.For<IContactListMenuController>());
            builder.RegisterInstance(Substitute.For<IShopMenuController>());
            builder.RegisterInstance(Substitute.For<IHelpSystem>());
            builder.RegisterInstance(Substitute.For<ICreateAFilmMenuController>());
            builder.RegisterInstance<ITutorialProgressService>(new AllTutorialsHad());
            // Has to stay last: Autofac resolves the latest registration of a service, and so a
            // test can replace any of the defaults above.
            departments?.Invoke(builder);
        }

        /// <summary>
        /// Gives the main menu a real object to place, named after the interface and without any
        /// size, so the widget takes up no room.
        /// </summary>
        static T Blank<T>() where T : class, IMainMenuWidget
        {
            var widget = Substitute.For<T>();
            widget.Build().Returns(new UIObject(typeof(T).Name, size: System.Numerics.Vector2.Zero));
            return widget;
        }
    }
}
