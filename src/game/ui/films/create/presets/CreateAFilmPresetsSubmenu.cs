/*
 * Gathers the idea for a film and decides whether the player may go on. Events of the title widget
 * are passed to the listener, while the preset buttons open their popup themselves and need only
 * the film and a Refresh. SetData must precede Refresh and the readiness check, which read Film.
 * ReportChange then lets the menu redraw what surrounds the step.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The idea for a film: its title, length, genre and theme. The studio makes one film at a time.</summary>
public sealed partial class CreateAFilmPresetsSubmenu : CreateAFilmStep
{
    readonly FilmNameWidget filmNameWidget = new();
    readonly PresetButtonWidget[] presetButtons = [new LengthButtonWidget(), new GenreButtonWidget(), new ThemeButtonWidget()];
    readonly FilmObjectivesWidget objectives = new();

    UIObject statsGroup = null!;
    UIObject noLocalsGroup = null!;
    Warning busyWarning = null!;

    /// <summary>
    /// A busy studio outweighs the rest, and the title is asked for only once all presets are
    /// chosen. The key means something only while IsReadyToGo is false; with everything in place it
    /// would still ask for a title.
    /// </summary>
    public override string Obstacle =>
        IsStudioBusy ? "UI_CREATEAFILM_NEEDS_RELEASE"
        : presetButtons.All(button => button.IsChosen) ? "UI_CREATEAFILM_NEEDS_TITLE"
        : "UI_CREATEAFILM_NEEDS_IDEA";

    protected override IEnumerable<IWidget> Widgets => [filmNameWidget, .. presetButtons];

    bool IsStudioBusy => filmsSystem.FilmsInProduction.Count > 0;

    [Inject]
    IZonesSystem zonesSystem { get; set; } = null!;

    [Inject]
    IFilmsSystem filmsSystem { get; set; } = null!;

    public override void SetData(FilmController film, ICreateAFilmMenuEventsListener listener)
    {
        base.SetData(film, listener);
        filmNameWidget.SetData(film);
        foreach (var button in presetButtons)
            button.SetData(film);
        // A set given earlier, as CreateFilm does from its settings, is kept; only a film without
        // one gets the set found here.
        if (film.Local is null)
            film.SetLocal(zonesSystem.FindFilmSet());
    }

    public override void Refresh()
    {
        (statsGroup.IsActive, noLocalsGroup.IsActive) = (!IsStudioBusy, IsStudioBusy);
        filmNameWidget.Refresh();
        foreach (var button in presetButtons)
            button.Refresh();
        objectives.Show(Film);
        ReportChange();
    }

    public override bool IsReadyToGo(bool onlyAsk) =>
        !string.IsNullOrEmpty(Film.Name) && presetButtons.All(button => button.IsChosen) && !IsStudioBusy;

    /// <summary>While the studio is busy, no idea is good enough to go on.</summary>
    public override void HighlightUnready()
    {
        if (IsStudioBusy)
        {
            busyWarning.Highlight();
            return;
        }
        if (string.IsNullOrEmpty(Film.Name))
            filmNameWidget.Highlight();
        foreach (var button in presetButtons.Where(button => !button.IsChosen))
            button.Highlight();
    }

    protected override void InitializeInternal()
    {
        filmNameWidget.onNameSet += OnNameSet;
        filmNameWidget.onNameRandomize += OnNameRandomizerButtonClicked;
    }

    void OnNameSet(string name)
    {
        // The listener goes first because it writes the name into the film; reported earlier, the
        // change would redraw the menu with the old title.
        listener.OnNameSet(name);
        ReportChange();
    }

    void OnNameRandomizerButtonClicked()
    {
        listener.OnNameRandomizerButtonClicked();
        ReportChange();
    }
}
