/*
 * Shows a finished film as a sign whose life is run by two animator states. Show rebinds the
 * animator, and the sign pulses; Hide plays the shrinking state, whose end reaches
 * OnAnimationFinished through the informer. That switches the object off and passes the news to
 * the external listener.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A poster that hops over a film set until the player releases what has been shot there.</summary>
public sealed class LocalReadyWidget : Component, ILocalReadyWidget, IAnimationFinishedListener
{
    /// <summary>
    /// Animator, informer and Hide have to agree on these names.
    /// </summary>
    const string Shown = "Show", Hidden = "Hide";
    const float HideLength = .25f;

    IAnimationFinishedListener? externalListener;
    Vector3 rotation;
    PosterImage poster = null!;

    public static Template Template { get; } = new("LocalReadyWidget", () => new LocalReadyWidget().Build());

    public Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    public Vector3 Rotation
    {
        // Gives back the degrees last set here; a turn made directly on the Transform does not
        // show.
        get => rotation;
        set
        {
            rotation = value;
            Transform.Rotation = Turning.FromDegrees(value);
        }
    }

    public int FilmID { get; private set; }

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    public void SetData(int filmID)
    {
        FilmID = filmID;
        // A film that is not in production leaves the poster empty instead of failing.
        poster.Poster = Films.FilmsInProduction.GetValueOrDefault(filmID)?.CreatePoster(withTitle: false);
    }

    /// <summary>
    /// There is room for one listener: a new one replaces the last.
    /// </summary>
    public void SetExternalListener(IAnimationFinishedListener listener) => externalListener = listener;

    /// <summary>From the start: leaving the state in which a used sign has ended would count as hiding it once more.</summary>
    public void Show()
    {
        Object.IsActive = true;
        Get<Animator>()?.Rebind();
    }

    public void Hide() => Get<Animator>()?.Play(Hidden);

    public void OnAnimationFinished()
    {
        // Switched off before the listener hears of it, so a listener that shows the sign again at
        // once is not undone.
        Object.IsActive = false;
        externalListener?.OnAnimationFinished();
    }

    /// <summary>
    /// The size swings between 1 and 1.06, with one hop every π/4 seconds, about 0.79. Hiding
    /// shrinks it evenly: half size after .125 seconds, nothing at .25.
    /// </summary>
    SceneObject Build() => new("LocalReadyWidget")
    {
        this,
        new Animator(
            new AnimatorState(Shown) { Apply = (sign, _) => Scale(sign, 1 + .06f * (float)Math.Abs(Math.Sin(Engine.Time.Now * 4))) },
            new AnimatorState(Hidden, HideLength) { Apply = (animator, time) => Scale(animator, 1 - time / HideLength) }),
        new AnimationFinishedInformer(Hidden),
        new HangingSign(new Sign(width: 480, height: 190, gap: 20)
        {
            new FilmPoster(width: 120).As(out poster),
            new Column(4)
            {
                Text.Small("UI_FILM_READY"),
                new Row(12) { new Icon("ticket", 72), Text.Title("UI_FILM_PREMIERE", Palette.Coral).Grow() },
                Text.Small("UI_FILM_TAP_TO_RELEASE"),
            }.Share(),
        }, SignRank.Film, canBeTapped: true),
    };

    static void Scale(Animator animator, float size) => animator.Transform.LocalScale = new Vector3(size);
}
