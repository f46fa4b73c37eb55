/*
 * Keeps the buttons, marks, progress bars and side widgets of the main menu in step with the state
 * of the game. Other code calls the Refresh, Notify and Hide methods when something changes;
 * PreShow brings most of it up to date before the menu appears, and TickInternal moves what
 * changes with time. Build must have filled the fields before any of this runs, and
 * InitializeInternal puts the widgets into their places. The tutorial's progress and the
 * laboratory decide which buttons are visible.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Quests;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <inheritdoc cref="IKinetraMainMenu"/>
/// <remarks>A button that a lesson explains is hidden until then.</remarks>
public sealed partial class KinetraMainMenu : KinetraMenu, IKinetraMainMenu
{
    NavigationButton production = null!;
    NavigationButton research = null!;
    Badge questNotification = null!;
    Badge recImage = null!;
    Label recLabel = null!;
    UIObject recordingPlace = null!;
    UIObject sidePlace = null!;

    [Inject]
    IZonesSystem ZonesSystem { get; set; } = null!;

    [Inject]
    IKinetraQuestSystem QuestSystem { get; set; } = null!;

    [Inject]
    ITutorialProgressService ProgressService { get; set; } = null!;

    [Inject]
    IFilmsSystem FilmsSystem { get; set; } = null!;

    [Inject]
    IInvestigationsService InvestigationsService { get; set; } = null!;

    [Inject]
    IFilmAnalysisSystem FilmAnalysisSystem { get; set; } = null!;

    [Inject]
    IRecordingWidget RecordingWidget { get; set; } = null!;

    [Inject]
    IVideoBoosterWidget VideoBoosterWidget { get; set; } = null!;

    [Inject]
    IVideoProfitsWidget VideoProfitsWidget { get; set; } = null!;

    /// <summary>
    /// The same widgets as in Places: this list hands them to the base class, Places says where
    /// they hang. A new widget belongs in both.
    /// </summary>
    protected override IEnumerable<IWidget> Widgets =>
        [RecordingWidget, VideoBoosterWidget, VideoProfitsWidget, SpecialEventsAlert];

    /// <summary>Films run above the bar; what videos bring stands at the side.</summary>
    (UIObject Place, IMainMenuWidget Widget)[] Places =>
    [
        (recordingPlace, RecordingWidget), (sidePlace, VideoProfitsWidget), (sidePlace, VideoBoosterWidget),
        (alertPlace, SpecialEventsAlert),
    ];

    /// <summary>Brings the header and the mark of a running film up to date.</summary>
    public void Refresh()
    {
        uiSystem.Header.Refresh();
        RefreshCreateButtonState();
    }

    /// <summary>A film in production keeps the studio busy until its premiere.</summary>
    public void RefreshCreateButtonState()
    {
        // One unfinished film is enough for the recording mark. With no films, All is true and the
        // text says wrapped, but the badge is hidden then.
        var films = FilmsSystem.FilmsInProduction;
        recImage.IsActive = films.Count > 0;
        recLabel.Text = Engine.Texts.Get(films.Values.All(film => film.HasFinishedProduction) ? "UI_MARK_WRAPPED" : "UI_MARK_RECORDING");
    }

    public void RefreshQuestNotification()
    {
        // The active group is refreshed before the question, so that the answer rests on current
        // goals.
        QuestSystem.RefreshActiveQuestGroup();
        questNotification.IsActive = QuestSystem.IsAnyQuestComplete();
    }

    public void RefreshTutorialButtons()
    {
        // Shows everything first, then lets DisableTutorialButtons hide again what still waits for
        // its lesson. The order matters: that method never turns a button on. With Tutorial06 open
        // and the laboratory built, research stays and production goes.
        balanceButton.Object.IsActive = production.IsActive = true;
        RefreshResearchButtonAvailability();
        DisableTutorialButtons();
    }

    public void RefreshResearchButtonAvailability()
    {
        // When no laboratory is found, the button keeps its present state.
        if (ZonesSystem.FindLaboratory() is { } building)
            research.IsActive = building.IsBuilt;
    }

    public void RefreshInvestigationSlider()
    {
        // The bar tells that a research is running, the mark that one could be started. The bar's
        // value comes from TickInternal.
        research.Progress.Object.IsActive = InvestigationsService.IsAnyInvestigationInProcess;
        research.Mark.IsActive = InvestigationsService.CanStartAnyInvestigation();
    }

    public void RefreshAnalysisSlider()
    {
        // Unlike research, this isn't repeated each second, so a change during an analysis has to
        // be reported by a call.
        production.Progress.Object.IsActive = FilmAnalysisSystem.IsAnalyzing;
        production.Mark.IsActive = FilmAnalysisSystem.CanStartAnyAnalysis();
    }

    public void RefreshRecordingWidget()
    {
        RecordingWidget.SetData();
        RecordingWidget.Refresh();
    }

    public void RefreshVideoProfitsWidget() => VideoProfitsWidget.Refresh();

    public void NotifyVideoBooster(VideoBoosterController videoBooster) => VideoBoosterWidget.Notify(videoBooster);

    public void HideVideoBooster(VideoBoosterController videoBooster)
    {
        // A request that comes late, when the widget already shows another booster, is ignored.
        if (VideoBoosterWidget.VideoBooster == videoBooster)
            VideoBoosterWidget.SlideOutTab();
    }

    protected override void InitializeInternal()
    {
        // The widgets are built and attached before the base class initializes. Profits precede
        // boosters in Places, so they come first in the side column they share.
        foreach (var (place, widget) in Places)
            place.Add(widget.Build());
        base.InitializeInternal();
    }

    protected override void PreShow()
    {
        base.PreShow();
        // Reaches the header too, so showing the main menu also counts its amounts up to date.
        Refresh();
        DisableTutorialButtons();
        RefreshInvestigationSlider();
        RefreshAnalysisSlider();
        RefreshQuestNotification();
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        // Money and ideas come in by themselves, so a research may have become affordable or a goal been reached: look once a second.
        if (VisibleElapsedTime % 1 < deltaTime)
        {
            // The remainder is below the frame time just after each full second: with frames of
            // 0.016, a time of 3.010 passes and 3.026 doesn't. A frame longer than a second passes
            // too.
            RefreshInvestigationSlider();
            RefreshQuestNotification();
        }
        // Progress moves each frame. Without a current investigation the bar keeps its last value,
        // and the check above hides it within about a second.
        if (InvestigationsService.CurrentInvestigation is { } investigation)
            research.Progress.Value = investigation.CurrentResearchProgress;
        if (FilmAnalysisSystem.CurrentAnalysis is { } analysis)
            production.Progress.Value = analysis.ProgressNormalized;
        VideoProfitsWidget.RefreshRemainingTime();
    }

    /// <summary>
    /// Only hides: the lesson that explains a button shows it. Research doesn't wait for its lesson once the laboratory stands, for
    /// which the first goals ask already.
    /// </summary>
    void DisableTutorialButtons()
    {
        // The balance button depends on Tutorial05 alone, so it is settled before the return
        // below.
        if (!ProgressService.IsCompleted(nameof(eKinetraTutorial.Tutorial05)))
            balanceButton.Object.IsActive = false;
        // After Tutorial06 neither production nor research is touched here; research then follows
        // RefreshResearchButtonAvailability.
        if (ProgressService.IsCompleted(nameof(eKinetraTutorial.Tutorial06)))
            return;
        production.IsActive = false;
        // A missing laboratory counts like an unbuilt one, since null doesn't match the pattern.
        if (ZonesSystem.FindLaboratory() is not { IsBuilt: true })
            research.IsActive = false;
    }
}
