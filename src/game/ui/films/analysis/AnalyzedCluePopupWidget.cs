/*
 * Renders one clue as two icons, a score and a sentence, all derived from the relation by the
 * adapter. Build has to precede SetData, which writes into the controls created there.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Relations;

namespace Orvanta.Kinetra.UI;

/// <summary>A clue in the report, with what a critic makes of it.</summary>
public sealed class AnalyzedCluePopupWidget : Component
{
    readonly RelationScoreWidget relationScoreWidget = new();

    Image firstIcon = null!;
    Image secondIcon = null!;
    Label description = null!;

    [Inject]
    UIFilmAnalysisAdapter Adapter { get; set; } = null!;

    public UIObject Build() => new Inset
    {
        this,
        new Row(28)
        {
            new Column(4, align: StackAlign.Center)
            {
                new Row(4) { new Icon().As(out firstIcon), Icon.Glyph("plus", Palette.SecondInk, 32), new Icon().As(out secondIcon) },
                relationScoreWidget.Build(),
            },
            Text.Body().As(out description).Grow(),
        },
    };

    public void SetData(RelationModel relation)
    {
        // For a relation type that isn't defined the adapter returns without touching the icons,
        // so a reused row would keep its earlier ones.
        Adapter.SetRelationIcons(relation, firstIcon, secondIcon);
        description.Text = Adapter.GetRandomRelationSentence(relation);
        // The score is matched on exact values: 1.5 gives 1, 2 gives 2, 2.5 gives 3, and anything
        // else gives 0. The sentence above picks its quality word from the same score, so the
        // marks and the words agree.
        relationScoreWidget.SetScore(UIFilmAnalysisAdapter.GetRelationScore(relation.value));
    }
}
