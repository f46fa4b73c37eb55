using Orvanta.Core;
using Orvanta.Core.Audio;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.FilmEarnings;

namespace Orvanta.Kinetra.UI;

/// <summary>A step of the premiere: it counts its figures up one by one, and the first press on "next" only skips to the end.</summary>
public abstract class ReleaseStep : NavigationSubmenu
{
    protected const float StepDuration = 2;
    protected const float IntervalDuration = .25f;

    Sequence? sequence;
    Label filmNameLabel = null!;
    FilmGenreThematicLengthWidget genreThematicLength = null!;

    protected IReleaseFilmMenuEventsListener Listener { get; private set; } = null!;

    protected FilmEarningsData Earnings { get; private set; }

    [Inject]
    protected ISoundService SoundService { get; private set; } = null!;

    public void SetData(IReleaseFilmMenuEventsListener listener, FilmEarningsData earningsData)
    {
        (Listener, Earnings) = (listener, earningsData);
        ShowInitialValues();
    }

    public override void Refresh()
    {
        sequence?.Complete();
        var film = Earnings.film;
        filmNameLabel.Text = film.Name;
        genreThematicLength.SetData(film.Genre, film.MainThematic, film.LengthType);
        ShowInitialValues();
        IsAnimating = true;
        sequence = AnimateElements().OnComplete(() =>
        {
            IsAnimating = false;
            OnAnimationFinished();
        });
    }

    public override bool IsReadyToGo(bool onlyAsk)
    {
        if (onlyAsk || sequence is not { IsActive: true })
            return true;

        sequence.Complete();
        return false;
    }

    public override void OnNextClickedWhileAnimating() => sequence?.Complete();

    /// <summary>A part of a whole, for a bar; nothing of nothing is 0.</summary>
    protected static float Share(int part, int whole) => whole > 0 ? (float)part / whole : 0;

    protected static string Balance(int part, int whole) => $"{part.ToDotSeparated("N0")}/{whole.ToDotSeparated("N0")}";

    /// <summary>Everything as it stands before the animation.</summary>
    protected abstract void ShowInitialValues();

    protected abstract Sequence AnimateElements();

    protected abstract void OnAnimationFinished();

    /// <summary>A step that the player has left doesn't play on unseen.</summary>
    protected override void OnDisable() => sequence?.Kill();

    protected Row BuildHeader(string icon, string key) => new Row
    {
        new Icon(icon).Wide(84, 120).High(84, 120),
        new Column(0)
        {
            Text.Small(key, Palette.Gold).Enlarged(1.1f),
            Text.Head("", Palette.White).Enlarged().As(out filmNameLabel),
        }.Share(),
        (genreThematicLength = new FilmGenreThematicLengthWidget()).Build(),
    };
}
