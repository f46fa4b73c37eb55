using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>The menu in which a film is put together; what can be chosen there depends on the money at hand.</summary>
public interface ICreateAFilmMenu
{
    bool IsVisible { get; }

    void Refresh();
}

/// <summary>Leads from the idea for a film over its focus to its cast. Until it is paid for, the film exists only here.</summary>
public sealed partial class CreateAFilmMenu : KinetraMenu, ICreateAFilmMenu
{
    const string SpendingReason = "FilmCreation";

    readonly CreateAFilmStep[] steps;
    readonly FilmPosterWidget poster = new();
    readonly FilmSummaryWidget summary = new();
    readonly CreateAFilmResumeBar resumeBar = new();
    readonly FootLine footLine = new();

    SubmenuNavigationWidget navigationWidget = null!;
    Steps stepMarks = null!;
    Label stepLabel = null!;

    public CreateAFilmMenu() => steps =
        [new CreateAFilmPresetsSubmenu(), new CreateAFilmResourcesSubmenu(resumeBar), new CreateAFilmStaffSubmenu(resumeBar)];

    public FilmController? Film { get; private set; }

    public override bool HideCamera => true;

    public override bool ShowHeader => true;

    protected override IEnumerable<IWidget> Widgets => [.. steps, navigationWidget];

    [Inject]
    ICreateAFilmMenuEventsListener listener { get; set; } = null!;

    [Inject]
    IFilmsSystem filmsSystem { get; set; } = null!;

    [Inject]
    ICurrencyService currencyService { get; set; } = null!;

    [Inject]
    CreateAFilmMenuController controller { get; set; } = null!;

    [Inject]
    ZoneFocusService ZoneFocus { get; set; } = null!;

    public void SetData(FilmController film)
    {
        Film = film;
        foreach (var step in steps)
            step.SetData(film, listener);
        summary.SetData(film);
        resumeBar.SetData(film);
    }

    public void Refresh()
    {
        if (Film is null)
            return;
        foreach (var step in steps)
            step.Refresh();
    }

    /// <summary>The steps are heard also under a popup, which changes the film before it gives way.</summary>
    protected override void InitializeInternal()
    {
        base.InitializeInternal();
        foreach (var step in steps)
            step.onPresetSet += OnPresetSet;
        navigationWidget.onStartClicked += OnStartButtonClicked;
        navigationWidget.onPageTurned += ShowStep;
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        Film = null;
    }

    protected override void TickInternal(float deltaTime) => navigationWidget.Tick(deltaTime);

    protected override void PreShow()
    {
        base.PreShow();
        navigationWidget.ShowSubmenu(0);
        ShowStep(0);
    }

    protected override void PreHide()
    {
        base.PreHide();
        foreach (var worker in Film?.Crew ?? [])
            worker.MovieWorkerModel.SetPreselected(false);
    }

    void ShowStep(int index)
    {
        stepMarks.Current = index;
        stepLabel.Text = Engine.Texts.Get($"UI_CREATEAFILM_STEP_{index + 1}");
        ShowFilm();
    }

    void ShowFilm()
    {
        poster.Show(Film!);
        summary.Refresh();
        resumeBar.Refresh();
        var step = steps[stepMarks.Current];
        footLine.ShowReason(step.IsReadyToGo(onlyAsk: true) ? null : step.Obstacle);
    }

    void OnPresetSet()
    {
        ShowFilm();
        navigationWidget.Refresh();
        listener.OnResourcePresetSet();
    }

    /// <summary>A film that has begun already, as after the first of two clicks, isn't paid for again.</summary>
    void OnStartButtonClicked()
    {
        if (Film is null || !filmsSystem.CanStartFilmProduction(Film))
            return;
        currencyService.SpendMoney(Film.GetTotalProductionCost(), SpendingReason, eCurrencyConcept.FILM_CREATION);
        filmsSystem.StartFilmProduction(Film);
        ZoneFocus.BringIntoSight(Film.Local!);
        controller.HideMenu();
    }
}
