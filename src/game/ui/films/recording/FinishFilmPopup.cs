/*
 * Shows a film's countdown, progress and gem price, and renews them on every tick. SetData must
 * bind a film before the popup ticks, which FinishFilmPopupController ensures by calling it before
 * showing the menu. The purchase and the closing are left to the listener.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows how long a film still takes, and offers to finish it at once for gems.</summary>
public sealed partial class FinishFilmPopup : KinetraMenu
{
    /// <summary>
    /// Multiplied by the tick's deltaTime, so the pace doesn't depend on the frame rate: a
    /// deltaTime of 0.5 moves the strip by 30.
    /// </summary>
    const float StripsAnimationSpeed = 60;

    PosterImage poster = null!;
    Label nameLabel = null!;
    Label countDownLabel = null!;
    BuyButton buyButton = null!;
    UIObject lacksGemsNote = null!;
    RecordingStrip strip = null!;
    FilmController film = null!;

    public override bool ShowHeader => true;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(buyButton, () => Listener.OnFinishFilmButtonClicked(film))];

    [Inject]
    IFinishFilmPopupEventsListener Listener { get; set; } = null!;

    [Inject]
    UIFilmsAdapter FilmsAdapter { get; set; } = null!;

    public void SetData(FilmController filmController)
    {
        film = filmController;
        poster.Poster = film.CreatePoster();
        nameLabel.Text = film.Name;
        Refresh();
    }

    protected override void TickInternal(float deltaTime)
    {
        base.TickInternal(deltaTime);
        Refresh();
        strip.Scroll(StripsAnimationSpeed * deltaTime);
        // Reported on every tick below 1, not just once. The controller ignores it while the popup
        // is in transition or covered by another menu, so a later tick has to try again.
        if (film.RemainingRecordingTime < 1)
            Listener.OnFilmFinishedRecording();
    }

    void Refresh()
    {
        buyButton.SetValue(FilmsAdapter.GetFinishMovieGemsCost(film));
        buyButton.Refresh();
        // Read after SetValue and Refresh, so that the note matches the current price.
        lacksGemsNote.IsActive = !buyButton.Interactable;
        countDownLabel.Text = film.RemainingRecordingTime.ToShortReadableTime(2, TIME_UNIT.SECOND, TIME_UNIT.HOUR);
        strip.Progress = film.ProductionProgress;
    }
}

/// <summary>Carries out what happens in the <see cref="FinishFilmPopup"/>.</summary>
public interface IFinishFilmPopupEventsListener
{
    void OnFinishFilmButtonClicked(FilmController film);

    void OnFilmFinishedRecording();
}
