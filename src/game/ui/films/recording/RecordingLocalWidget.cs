/*
 * Shows one film in production on its set, and keeps the card current by comparing values rather
 * than by listening to events. SetData looks the film up by the set's CurrentFilmID, writes what
 * stays fixed and calls Refresh for the rest. Each tick then compares Present with the values last
 * drawn, held in shown.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>A film set on the main menu: a strip whose frames fill while its film is shot. A click leads to one that is ready.</summary>
public sealed partial class RecordingLocalWidget : ComposedWidget
{
    const string RECORDING_COLOR = "local_recording", RECORDED_COLOR = "local_recorded";

    ButtonBase button = null!;
    PosterImage poster = null!;
    Label localLabel = null!;
    Label nameLabel = null!;
    Label statusLabel = null!;
    FilmStrip strip = null!;
    Slider progressSlider = null!;
    UIObject checkImage = null!;
    (eFilmState State, int Seconds, float Progress) shown;
    Action visit = null!;

    public LocalZoneController Local { get; private set; } = null!;

    public FilmController Film { get; private set; } = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(button, () => visit())];

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    (eFilmState State, int Seconds, float Progress) Present =>
        (Film.model.state, Film.IsRecording ? Film.RemainingRecordingTime : 0, Film.ProductionProgress);

    public void SetData(LocalZoneController local, Action visit)
    {
        this.visit = visit;
        (Local, Film) = (local, Films.FilmsInProduction[local.Model.CurrentFilmID]);
        // Takes the last character of the ID, so an ID that ends in 3 gives S3; an empty ID would
        // throw.
        localLabel.Text = $"S{local.ID[^1]}";
        nameLabel.Text = Film.Name;
        poster.Poster = Film.CreatePoster(withTitle: false);
        Refresh();
    }

    public void Refresh()
    {
        // Stored before drawing, so that the next tick compares with what is on screen; without it
        // every tick would redraw.
        shown = Present;
        var isRecorded = shown.Progress >= 1;
        progressSlider.Value = shown.Progress;
        strip.Color = ColorLibrary.GetAssociatedColor(isRecorded ? RECORDED_COLOR : RECORDING_COLOR);
        // The card can be clicked only from a progress of 1 on; at .99 it has neither tick nor
        // click.
        checkImage.IsActive = button.Interactable = isRecorded;
        statusLabel.Text = shown.State switch
        {
            eFilmState.BUILDING_SET => Engine.Texts.Get("UI_FILM_BUILDING_SET"),
            eFilmState.RECORDING => shown.Seconds.ToShortReadableTime(2, TIME_UNIT.SECOND, TIME_UNIT.DAY),
            eFilmState.UNKNOWN or eFilmState.RELEASE_READY => Engine.Texts.Get("UI_FILM_READY"),
        };
    }

    protected override void TickInternal(float deltaTime)
    {
        // Compares state, seconds and progress together, so a change in one of them is enough.
        if (Present != shown)
            Refresh();
    }
}
