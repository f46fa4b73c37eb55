/*
 * Shows a clue as a small clickable card with two icons and a score. SetData binds it to a
 * relation and to the film's analysis, and a click hands that analysis to the report controller
 * directly, without passing through the menu's listener.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Relations;

namespace Orvanta.Kinetra.UI;

/// <summary>A clue on a film's card: two things that go well together, and how well. A click opens the report again.</summary>
public sealed class AnalyzedClueWidget : ComposedWidget
{
    readonly KinetraButtonBase button = new();
    readonly RelationScoreWidget relationScoreWidget = new();

    FilmAnalysisController filmAnalysisController = null!;
    Image firstIcon = null!;
    Image secondIcon = null!;

    /// <summary>
    /// The lambda reads the field at the time of the click, so a pooled widget that has been given
    /// another film opens the report of that film.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(button, () => Report.Show(filmAnalysisController))];

    [Inject]
    UIFilmAnalysisAdapter Adapter { get; set; } = null!;

    [Inject]
    AnalysisReportPopupController Report { get; set; } = null!;

    public UIObject Build() => new CardButton("Clue", button)
    {
        this,
        new Column(0, align: StackAlign.Center)
        {
            new Row(4) { new Icon(size: 56).As(out firstIcon), new Icon(size: 56).As(out secondIcon) },
            relationScoreWidget.Build(),
        },
    };

    /// <summary>
    /// The analysis is needed besides the relation because the report covers the whole film, not
    /// just the clue that was clicked.
    /// </summary>
    public void SetData(RelationModel relation, FilmAnalysisController analysis)
    {
        filmAnalysisController = analysis;
        Adapter.SetRelationIcons(relation, firstIcon, secondIcon);
        relationScoreWidget.SetScore(UIFilmAnalysisAdapter.GetRelationScore(relation.value));
    }
}
