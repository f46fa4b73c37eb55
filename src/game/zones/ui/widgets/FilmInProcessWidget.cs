/*
 * Keeps a sign in step with one film in production. SetData looks the film up and writes
 * everything once; after that Tick follows the stage and the time, while OnResourceConsumed
 * follows the spheres and the total progress. Both read the film that SetData stores, so SetData
 * has to come first.
 */
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The sign over a film set whose film is being made: what is left to shoot, and how much has arrived of what it needs.</summary>
public sealed partial class FilmInProcessWidget : Component, IFilmInProcessWidget
{
    const int LongestTime = 2;
    const float StripsAnimationSpeed = 24;

    readonly PooledRows<FilmInProcessResourceWidget> resourceWidgets = new(() => new FilmInProcessResourceWidget().Build());

    PosterImage poster = null!;
    Label titleLabel = null!;
    Label remainingTimeLabel = null!;
    RecordingStrip strip = null!;
    UIObject buildingNote = null!;
    FilmController film = null!;
    /// <summary>
    /// Starts at -1 so that a first remaining time of 0 is written too.
    /// </summary>
    int shownSeconds = -1;

    public LocalZoneController? Local { get; private set; }

    public int FilmID { get; private set; }

    [Inject]
    IFilmsSystem FilmsSystem { get; set; } = null!;

    [Inject]
    ICameraService CameraService { get; set; } = null!;

    public void Initialize() => resourceWidgets.Clear();

    public void SetData(int filmID, LocalZoneController local)
    {
        (FilmID, Local, film) = (filmID, local, FilmsSystem.FilmsInProduction[filmID]);
        titleLabel.Text = film.Name;
        poster.Poster = film.CreatePoster(withTitle: false);
        // A resource whose goal is below 1, such as 0, gets no sphere.
        resourceWidgets.Renew(
            film.Resources.FilmResources.Values.Where(resource => resource.Model.TotalGoalProductAmount >= 1),
            (widget, resource) => widget.SetData(resource));
        RefreshStage();
        RefreshTime();
        RefreshProgress();
    }

    public void Tick(float deltaTime)
    {
        // Comes before the return, so the note also reacts when recording has not begun or has
        // stopped.
        RefreshStage();
        if (!film.IsRecording)
            return;
        strip.Scroll(StripsAnimationSpeed * deltaTime);
        RefreshTime();
    }

    public void OnResourceConsumed(eFilmResourceType resourceType)
    {
        // A resource without a sphere is passed over here, yet the total progress is still read
        // anew.
        resourceWidgets.Shown.FirstOrDefault(widget => widget.Type == resourceType)?.OnResourceConsumed();
        RefreshProgress();
    }

    public void Show()
    {
        // The camera's rotation is taken over at this moment; Tick does not follow later turns.
        Transform.Rotation = CameraService.Camera.Transform.Rotation;
        Object.IsActive = true;
    }

    public void Hide() { }

    void RefreshStage() => buildingNote.IsActive = !film.IsRecording;

    void RefreshTime()
    {
        var seconds = film.RemainingRecordingTime;
        // Formats the text again when the value has changed. The value outlives SetData, which
        // does no harm: if the next film has the same time left, the label already says so.
        if (seconds != shownSeconds)
            remainingTimeLabel.Text = seconds.ToShortReadableTime(LongestTime, TIME_UNIT.SECOND, TIME_UNIT.DAY);
        shownSeconds = seconds;
    }

    void RefreshProgress() => strip.Progress = film.ProductionProgress;
}
