using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>The half of the premiere that stays through both steps: the poster, the crew, the score and the verdict.</summary>
public sealed partial class PremiereStage : Component
{
    /// <summary>The director, then the cast in its order.</summary>
    static readonly string[] creditKeys =
        ["UI_CREDIT_DIRECTOR", "UI_CREDIT_LEAD", "UI_CREDIT_VILLAIN", "UI_CREDIT_SUPPORT", "UI_CREDIT_CAMEO"];

    static readonly NotationInterval[] confettiIntervals = [new(5, 6), new(7, 8), new(9, 10)];

    PosterImage posterImage = null!;
    PooledRows<Credit> credits = null!;
    Label scoreLabel = null!;
    Label verdictLabel = null!;
    ParticleBurst ratingFX = null!;
    Confetti[] confettiTiers = [];

    /// <summary>The number on the seal.</summary>
    public Label ScoreLabel => scoreLabel;

    public void SetData(FilmController film)
    {
        posterImage.Poster = film.CreatePoster();
        credits.Show(film.Crew.Zip(creditKeys), (credit, person) =>
        {
            credit.Face.Sprite = new PictureSprite(Sprites.Get(person.First.ThumbnailName));
            credit.Caption.Text = Engine.Texts.Get(person.Second);
        });
    }

    /// <summary>As it is before the critics have spoken.</summary>
    public void AwaitVerdict()
    {
        scoreLabel.Text = "0";
        verdictLabel.Text = Engine.Texts.Get("UI_RELEASE_AWAITING_VERDICT");
        ratingFX.Stop();
        foreach (var confetti in confettiTiers)
            confetti.IsActive = false;
    }

    /// <summary>The better the film, the more confetti; a flop gets none.</summary>
    public void ShowVerdict(int notation)
    {
        scoreLabel.Text = notation.ToDotSeparated("N0");
        verdictLabel.Text = Engine.Texts.Get($"UI_NOTE_{Math.Clamp(notation, 0, 10)}");
        ratingFX.Play();
        foreach (var (confetti, interval) in confettiTiers.Zip(confettiIntervals))
            confetti.IsActive = interval.Holds(notation);
    }

    sealed class Credit(Image face, Label caption) : Component
    {
        public Image Face => face;

        public Label Caption => caption;
    }
}
