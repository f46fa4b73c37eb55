/*
 * Builds one department's row, with icon, name, score, amount of work, bar and the two buttons. It
 * fills the fields that SetData and Refresh write to, so it must run first.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;

namespace Orvanta.Kinetra.UI;

partial class FilmResourceWidget
{
    /// <summary>
    /// Public because the placeholders for missing departments use the same size, which keeps their
    /// icons level with those of the real rows.
    /// </summary>
    public const float IconSize = 124;

    public UIObject Build() => new Card(padding: 20)
    {
        this,
        new Row(24)
        {
            new Icon(size: IconSize).As(out resourceImage),
            new Column(12)
            {
                new Row(12)
                {
                    Text.Head().As(out resourceLabel),
                    relationScoreWidget.Build(),
                    new Spacer(),
                    new Fact().As(out focusImage).As(out focusAmountLabel),
                },
                new ProgressBar().As(out assignedSlider),
            }.Grow(),
            new Row(8)
            {
                new IconButton(SubtractPrefix, "minus", ButtonKind.Quiet, behaviour: new ButtonRepeatable()).As(out subtractButton),
                Text.Title(alignment: TextAlignment.Center).As(out assignedAmountLabel).Wide(76),
                new IconButton(BUTTON_PREFIX, "plus", behaviour: new ButtonRepeatable()).As(out addButton),
            },
        },
    };
}
