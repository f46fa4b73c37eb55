/*
 * Builds an Autofac module that gives studio menu code a set of departments whose state a test can
 * change at any time. The answers about waiting work, research and analyses are lambdas, so they
 * read the flags when asked, and a flag set after the container is built still counts. The menu,
 * help and economy substitutes are all handed the one Opened list. The research controller is made
 * once per module from a small container of its own, while the analysis is made anew whenever Load
 * runs.
 */
using Autofac;
using NSubstitute;
using orvanta.authentication;
using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Zones;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Support;
using Orvanta.Kinetra.UI;
using Orvanta.Times;

namespace Orvanta.Game.Tests.UI.Shell;

/// <summary>A studio with every department, each as busy as the test wants. Menus only note that they were opened.</summary>
sealed class TestDepartments : Module, IReputationService
{
    public List<string> Opened { get; } = [];

    public uint Amount { get; set; } = 100_000;

    public Dictionary<int, FilmController> Films { get; } = [];

    /// <summary>Costs 500; while it runs, 60 of its 100 seconds are left.</summary>
    public KinetraInvestigationController Research { get; } = CreateResearch();

    /// <summary>
    /// Kept in the research model itself, so the flag and the controller cannot disagree.
    /// </summary>
    public bool IsResearching { get => Research.Model.IsLeveling; set => Research.Model.IsLeveling = value; }

    public bool IsAnalyzing { get; set; }

    /// <summary>
    /// One flag answers three questions at once: whether a quest is complete, and whether an
    /// analysis or an investigation can start.
    /// </summary>
    public bool IsSomethingWaiting { get; set; }

    void IReputationService.AddAmount(uint amount) => Amount += amount;

    protected override void Load(ContainerBuilder builder)
    {
        // Registers this very object as the reputation service, so points added by the code under
        // test show up in Amount.
        builder.RegisterInstance(this).AsImplementedInterfaces();
        builder.RegisterInstance<IBuildersSystem>(new TestBuilders { All = { new(), new() } });
        builder.RegisterInstance<IAuthenticationSystem>(new EditorAuthenticationSystem(new MemoryPreferences(), forceEditorSocial: true));
        builder.RegisterInstance(StudioFilms.SystemWith(Films));
        builder.RegisterInstance(CreateLaboratory());
        builder.RegisterInstance(CreateAnalyses());
        var quests = Substitute.For<IKinetraQuestSystem>();
        // The lambda form of Returns is evaluated on every call; a plain value would freeze the
        // flag as it stood during Load.
        quests.IsAnyQuestComplete().Returns(_ => IsSomethingWaiting);
        builder.RegisterInstance(quests);
        Listen<IEconomyBalanceService>();
        Listen<IHelpSystem>();
        Listen<IAnalysisMenuController>();
        Listen<IBalanceMenuController>();
        Listen<IInvestigationsMenuController>();
        Listen<IContactListMenuController>();
        Listen<IQuestsPopupController>();
        Listen<IShopMenuController>();
        Listen<ICreateAFilmMenuController>();

        // Registers the substitute under T alone. Passing the shared Opened list keeps calls to
        // different menus in one sequence.
        void Listen<T>() where T : class => builder.RegisterInstance(CallLog.Substitute<T>(Opened));
    }

    /// <summary>
    /// Static because a property initializer calls it, and initializers cannot reach instance
    /// members.
    /// </summary>
    static KinetraInvestigationController CreateResearch()
    {
        var design = new KinetraInvestigationStaticModel { LevelUpCost = [0, 500], LevelUpTime = [0, 100] };
        var builder = new ContainerBuilder();
        builder.RegisterModule(new EngineInstaller(new GameEngine()));
        // One object carries both interfaces, and AsImplementedInterfaces registers it under the
        // two of them.
        builder.RegisterInstance(Substitute.For<IInvestigationEventListener, IInvestigationsService>()).AsImplementedInterfaces();
        builder.RegisterInstance<IInvestigationBuildSpeedService>(new InvestigationBuildSpeedService());
        builder.RegisterInstance(Substitute.For<IStatisticsSystem, ITimeProvider, ITimeService>()).AsImplementedInterfaces();
        // An unconfigured substitute returns 0 for numbers, so with the clock at 0 a finish time
        // of 60 leaves 60 of the 100 seconds.
        var research = new KinetraInvestigationController(new InvestigationModel(design) { TimeFinishLevelUp = 60 }, null);
        Injector.Inject(research, builder.Build());
        return research;
    }

    /// <summary>While one runs, 70 of its 100 seconds have passed.</summary>
    IFilmAnalysisSystem CreateAnalyses()
    {
        // The substitute clock reads 0, and 0 - (-70) gives the 70 seconds that have passed.
        var running = new FilmAnalysisController(
            new FilmAnalysisModel { totalResourcePoints = 100, startAnalysisTimestamp = -70 }, new() { TimeMultiplier = 1 },
            Substitute.For<IBonusService>(), Substitute.For<ITimeService>(), null!, null!, null!, null!);
        var analyses = Substitute.For<IFilmAnalysisSystem>();
        analyses.IsAnalyzing.Returns(_ => IsAnalyzing);
        // Hands out the same controller whenever the flag is on, and null otherwise, in step with
        // IsAnalyzing.
        analyses.CurrentAnalysis.Returns(_ => IsAnalyzing ? running : null);
        analyses.CanStartAnyAnalysis().Returns(_ => IsSomethingWaiting);
        return analyses;
    }

    IInvestigationsService CreateLaboratory()
    {
        var laboratory = Substitute.For<IInvestigationsService>();
        laboratory.IsAnyInvestigationInProcess.Returns(_ => IsResearching);
        // Returns the public Research object itself, so a test can change its model and the
        // laboratory reports the change.
        laboratory.CurrentInvestigation.Returns(_ => IsResearching ? Research : null);
        laboratory.CanStartAnyInvestigation().Returns(_ => IsSomethingWaiting);
        return laboratory;
    }
}
