using Orvanta.Core;
using Orvanta.Kinetra.Modules.Statistics;

namespace Orvanta.Kinetra.UI;

/// <summary>The first step of the premiere: studio, crew and focus add up to the film's quality, and four critics have their say.</summary>
public sealed partial class ReleaseFilmMenuReviewsSubmenu(PremiereStage stage) : ReleaseStep
{
    const int MIN_SCORE = 1;
    const int MAX_SCORE = 10;

    /// <summary>How far a single critic may be from the notation.</summary>
    const int SCORE_OFFSET = 2;

    /// <summary>The last number of the quotes for each score.</summary>
    const int MAX_CRITICS = 16;

    /// <summary>The last number of the papers and shows that they write for.</summary>
    const int MAX_SOURCES = 10;

    const string CRITICS_NAME_KEY = "F_CRITICS_NAME_";
    const string CRITICS_DESCRIPTION_KEY = "F_CRITICS_DESC_";
    const string CriticsSheet = "CRITICS";

    readonly ReviewWidget[] reviewWidgets = [new(), new(), new(), new()];

    RatingStarsWidget ratingStarsWidget = null!;
    Label studioBalanceLabel = null!;
    Label workersBalanceLabel = null!;
    Label focusBalanceLabel = null!;
    Label objectiveBalanceLabel = null!;
    Slider ratingSlider = null!;
    ParticleBurst sliderFX = null!;

    [Inject]
    IStatisticsSystem Statistics { get; set; } = null!;

    /// <summary>The parts of the quality, in the order in which they are counted.</summary>
    (Label Label, int Quality, int Maximum)[] Balances =>
    [
        (studioBalanceLabel, Earnings.studioQuality, Earnings.maxStudioQuality),
        (workersBalanceLabel, Earnings.movieWorkersQuality, Earnings.maxMovieWorkersQuality),
        (focusBalanceLabel, Earnings.focusQuality, Earnings.maxFocusQuality),
    ];

    protected override void ShowInitialValues()
    {
        foreach (var (label, _, maximum) in Balances)
            label.Text = Balance(0, maximum);
        objectiveBalanceLabel.Text = Balance(0, Earnings.qualityObjective);
        ratingSlider.Value = 0;
        ratingStarsWidget.SetScore(0);
        stage.AwaitVerdict();
        foreach (var review in reviewWidgets)
            review.Hide();
    }

    protected override Sequence AnimateElements()
    {
        DrawReviews();
        var cards = Engine.Tweens.Sequence();
        foreach (var review in reviewWidgets)
            cards.Append(review.Show());

        var (sequence, reached) = (Engine.Tweens.Sequence(), 0);
        foreach (var (label, quality, maximum) in Balances)
        {
            sequence.Append(MoneyUtils.TweenBalance(label, 0, quality, maximum, StepDuration))
                .Join(CreateStepSequence(reached, reached + quality))
                .AppendInterval(IntervalDuration);
            reached += quality;
        }

        return sequence.Append(() => stage.ShowVerdict(Earnings.criticsNotation)).Insert(0, cards);
    }

    protected override void OnAnimationFinished() => Listener.OnCriticsAnimationFinished();

    /// <summary>No two critics write for the same paper or say the same, and what one has said isn't heard again for four films.</summary>
    void DrawReviews()
    {
        var said = reviewWidgets.Length * Statistics.GetInt(KinetraStatisticsService.TotalFilmsCountId);
        var sources = new RandomNumbersBox(0, MAX_SOURCES, Engine.Random);
        foreach (var (place, review) in reviewWidgets.Index())
        {
            var score = DrawScore(isKind: place % 2 == 0);
            var quote = Engine.Texts.Get($"{CRITICS_DESCRIPTION_KEY}{score}_{(said + place) % (MAX_CRITICS + 1)}", CriticsSheet);
            var source = CRITICS_NAME_KEY + sources.PopRandomNumber();
            review.SetData(score, quote, Engine.Texts.Get(source, CriticsSheet), critic: source);
        }
    }

    int DrawScore(bool isKind)
    {
        if (Earnings.criticsNotation >= MAX_SCORE)
            return MAX_SCORE;

        var offset = Engine.Random.Next(SCORE_OFFSET + 1);
        return Math.Clamp(Earnings.criticsNotation + (isKind ? offset : -offset), MIN_SCORE, MAX_SCORE);
    }

    /// <summary>Leads the total, its bar and the stars from one quality to the next.</summary>
    Sequence CreateStepSequence(int from, int to)
    {
        var objective = Earnings.qualityObjective;
        var step = Engine.Tweens.Sequence()
            .Append(MoneyUtils.TweenBalance(objectiveBalanceLabel, from, to, objective, StepDuration))
            .Join(MoneyUtils.TweenSlide(ratingSlider, Share(from, objective), Share(to, objective), StepDuration))
            .Join(Tween.Between<double>(from, to, StepDuration, quality => ShowStars(StarsFor((int)quality))));
        return StarsFor(to) > StarsFor(from) ? step.Append(sliderFX.Play) : step;
    }

    int StarsFor(int quality) => (int)MathF.Floor(Share(quality, Earnings.qualityObjective) * MAX_SCORE);

    void ShowStars(int stars)
    {
        if (stars <= ratingStarsWidget.Score)
            return;

        SoundService.PlaySound("ui_get_mini_star");
        ratingStarsWidget.SetScore(stars);
        stage.ScoreLabel.Text = MoneyUtils.ToReadableMoney(stars);
    }
}
