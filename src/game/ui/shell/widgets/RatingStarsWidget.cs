using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Lights as many stars as a critic gives.</summary>
public sealed class RatingStarsWidget : BaseWidget
{
    const string DISABLED_COLOR = "disabled_star";
    const string ENABLED_COLOR = "enabled_star";

    public required IReadOnlyList<Graphic> stars { get; init; }

    /// <summary>For <see cref="SetScoreDebug"/>, where there is no studio with colors of its own.</summary>
    public SKColor disabledColor { get; init; } = SKColors.Gray;

    /// <inheritdoc cref="disabledColor"/>
    public SKColor enabledColor { get; init; } = SKColors.White;

    public int Score { get; private set; }

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    public void SetScore(int score) =>
        Light(score, ColorLibrary.GetAssociatedColor(ENABLED_COLOR), ColorLibrary.GetAssociatedColor(DISABLED_COLOR));

    public void SetScoreDebug(int score) => Light(score, enabledColor, disabledColor);

    void Light(int score, SKColor lit, SKColor dark)
    {
        Score = score;
        foreach (var (place, star) in stars.Index())
            star.Color = place < score ? lit : dark;
    }
}
