using Autofac;
using orvanta.authentication;
using Orvanta.Game.Tests.Zones;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.EconomyBalance;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Support;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.UI.Shell;

/// <summary>A studio with every department, each as busy as the test wants. Menus only note that they were opened.</summary>
sealed class TestDepartments : Module,
    IReputationService, IFilmsSystem, IInvestigationsService, IInvestigation, IFilmAnalysisSystem, IFilmAnalysis, IKinetraQuestSystem
{
    public List<string> Opened { get; } = [];

    public uint Amount { get; set; } = 100_000;

    public Dictionary<int, FilmController> Films { get; } = [];

    public bool IsResearching { get; set; }

    public bool IsAnalyzing { get; set; }

    public bool IsSomethingWaiting { get; set; }

    IReadOnlyDictionary<int, FilmController> IFilmsSystem.FilmsInProduction => Films;

    bool IInvestigationsService.IsAnyInvestigationInProcess => IsResearching;

    IInvestigation? IInvestigationsService.CurrentInvestigation => IsResearching ? this : null;

    float IInvestigation.CurrentResearchProgress => .4f;

    int IInvestigation.Level => 1;

    bool IInvestigation.IsAtMaxLevel => false;

    IFilmAnalysis? IFilmAnalysisSystem.CurrentAnalysis => IsAnalyzing ? this : null;

    float IFilmAnalysis.ProgressNormalized => .7f;

    bool IInvestigationsService.CanStartAnyInvestigation() => IsSomethingWaiting;

    bool IFilmAnalysisSystem.CanStartAnyAnalysis() => IsSomethingWaiting;

    bool IKinetraQuestSystem.IsAnyQuestComplete() => IsSomethingWaiting;

    bool IInvestigation.MeetTheRequirements(int level) => true;

    bool IInvestigation.PreviousInvestigationResearched() => true;

    double IInvestigationsService.GetAllInvestigationsIdeaPointsPrice() => 0;

    void IInvestigationsService.InvalidateInvestigationBuildingLevel() { }

    void IInvestigationsService.InvalidateNumberOfInvestigators() { }

    void IFilmsSystem.RefreshProductionTime(eFilmResourceType resourceType) { }

    void IReputationService.AddAmount(uint amount) => Amount += amount;

    void IKinetraQuestSystem.InitializeQuests() { }

    void IKinetraQuestSystem.RefreshActiveQuestGroup() { }

    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterInstance(this).AsImplementedInterfaces();
        builder.RegisterInstance<IBuildersSystem>(new TestBuilders { All = { new(), new() } });
        builder.RegisterInstance<IAuthenticationSystem>(new EditorAuthenticationSystem(new MemoryPreferences(), forceEditorSocial: true));
        Listen<IEconomyBalanceService>();
        Listen<IHelpSystem>();
        Listen<IAnalysisMenuController>();
        Listen<IBalanceMenuController>();
        Listen<IInvestigationsMenuController>();
        Listen<IContactListMenuController>();
        Listen<IQuestsPopupController>();
        Listen<IShopMenuController>();
        Listen<ICreateAFilmMenuController>();

        void Listen<T>() where T : class => builder.RegisterInstance(Ear.Of<T>(Opened));
    }
}
