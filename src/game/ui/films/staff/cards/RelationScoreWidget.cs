/*
 * Shows a signed score as a row of up to three stars, where the sign picks the color and the size
 * picks how many are lit. Build has to run before SetScore, which only switches and tints the
 * marks made there.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

/// <summary>A row of marks for how well two things go together, or how badly. It is hidden while nothing is known.</summary>
public sealed class RelationScoreWidget : BaseWidget
{
    const string GREEN_COLOR_KEY = "analysis_score", RED_COLOR_KEY = "pink";
    const int HighestScore = 3;

    UIObject scoreGroup = null!;
    Image[] scoreImages = [];

    [Inject]
    IColorLibrary ColorLibrary { get; set; } = null!;

    public UIObject Build(float markSize = 40)
    {
        scoreGroup = new Row(2).Holding(Enumerable.Range(0, HighestScore).Select(_ => Icon.Glyph("star_glyph", Palette.Gold, markSize)));
        scoreImages = [.. scoreGroup.GetAllInChildren<Image>(includeInactive: true)];
        return new Row(0) { this, scoreGroup.Hidden() };
    }

    public void SetScore(int relationScore)
    {
        scoreGroup.IsActive = relationScore != 0;
        var color = ColorLibrary.GetAssociatedColor(relationScore > 0 ? GREEN_COLOR_KEY : RED_COLOR_KEY);
        foreach (var (index, mark) in scoreImages.Index())
        {
            // A score of -2 lights the marks 0 and 1 in the red key's color; 5 lights all three,
            // since there are no more.
            mark.Object.IsActive = index < Math.Abs(relationScore);
            mark.Color = color;
        }
    }
}
