/*
 * Writes a film's remaining recording time into a label while the state is FILMING and a film is
 * set. The show and hide methods switch the state, and each tick writes the time again. The film
 * may be set before or after the timer is shown.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Thematics;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

public enum eCountdownState { INACTIVE, FILMING, UPGRADING_THEMATIC_SET, UPGRADING_LOCAL }

/// <summary>The clock on the card of a film or a theme. Only a recording has a time to tell; its owner ticks it.</summary>
public sealed class CountdownWidget : BaseWidget
{
    Label countdownLabel = null!;

    public eCountdownState State { get; private set; }

    public FilmController? Film { get; private set; }

    public ThematicController? Thematic { get; private set; }

    public FilmLengthSubController? Length { get; private set; }

    public UIObject Build(SKColor? color = null) => Text.Strong(color: color ?? Palette.Ink).With(this).As(out countdownLabel);

    public void SetFilm(FilmController film) => Film = film;

    public void SetThematic(ThematicController thematic) => Thematic = thematic;

    public void SetLength(FilmLengthSubController length) => Length = length;

    public void ShowFilmTimer()
    {
        State = eCountdownState.FILMING;
        // Written at once, so that the label doesn't keep an old text until the next tick.
        WriteTime();
    }

    public void ShowThematicTimer() => State = eCountdownState.UPGRADING_THEMATIC_SET;

    public void ShowLocalTimer() => State = eCountdownState.UPGRADING_LOCAL;

    /// <summary>
    /// Stops the writing; the label keeps its last text and isn't hidden here.
    /// </summary>
    public void HideTimer() => State = eCountdownState.INACTIVE;

    protected override void TickInternal(float deltaTime) => WriteTime();

    void WriteTime()
    {
        // Without a film the label is left as it is, and the time appears on the first tick after
        // SetFilm.
        if (State == eCountdownState.FILMING && Film is not null)
            countdownLabel.Text = Film.RemainingRecordingTime.ToCronometer(TIME_UNIT.SECOND, TIME_UNIT.HOUR);
    }
}
