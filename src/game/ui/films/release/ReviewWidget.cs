using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>One critic's card: the score, a line from the review, and a face that shows how the evening went.</summary>
public sealed class ReviewWidget : BaseWidget
{
    const float FadeDuration = .2f;

    readonly CanvasGroup canvasGroup = new();

    Image faceImage = null!;
    Stars stars = null!;
    Label scoreAmountLabel = null!;
    Label quoteLabel = null!;
    Label sourceLabel = null!;

    /// <param name="place">Among the cards; each has its own color behind the face.</param>
    public UIObject Build(int place) => new Card(4, 20)
    {
        this,
        new Canvas(),
        canvasGroup,
        new Row
        {
            new Portrait(ground: $"{place}").As(out faceImage).Wide(92, 160).High(92, 160),
            new Column(4)
            {
                Text.Strong().Enlarged(1.15f).As(out sourceLabel),
                new Row(12) { new StarRating(40).As(out stars), Text.Number().Enlarged().As(out scoreAmountLabel) },
            }.Share(),
        },
        Text.Body("", Palette.SecondInk).Enlarged().As(out quoteLabel).Grow().High(0),
    };

    /// <param name="score">1 to 10.</param>
    /// <param name="critic">Any text that stays with this critic in every language; it decides the face.</param>
    public void SetData(int score, string quote, string source, string critic)
    {
        scoreAmountLabel.Text = score.ToDotSeparated("N0");
        stars.Rating = score / 2f;
        (quoteLabel.Text, sourceLabel.Text) = (quote, source);
        faceImage.Sprite = new PictureSprite(Portraits.GetHead(Casting.Cast(critic, Role.Critic) with { Mood = MoodOf(score) }));
    }

    public void Hide() => canvasGroup.Alpha = 0;

    public Sequence Show() => canvasGroup.FadeIn(FadeDuration);

    static Mood MoodOf(int score) => score switch
    {
        <= 2 => Mood.Angry,
        3 => Mood.Sad,
        4 => Mood.Worried,
        <= 6 => Mood.Calm,
        <= 8 => Mood.Happy,
        _ => Mood.Laughing,
    };
}
