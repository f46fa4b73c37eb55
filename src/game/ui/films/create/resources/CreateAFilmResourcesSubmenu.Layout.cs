/*
 * Builds the page for sharing out focus: a hint with the balance, two buttons and a warning, above
 * a scroll area with the pooled rows and the placeholders. Besides the fields, Build fills
 * missingDepartments, which SetData and Refresh walk through, so it must run before them.
 */
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.FilmResources;

namespace Orvanta.Kinetra.UI;

partial class CreateAFilmResourcesSubmenu
{
    public override UIObject Build() => new PageRoot(this, 0)
    {
        new Hint(padding: 20)
        {
            // Advice and alert sit in the same column because Refresh shows just one of them.
            new Row(20)
            {
                new Icon("focus_points", 96),
                Text.Hero().As(out focusBalanceLabel),
                new Column(0)
                {
                    Text.Strong("UI_CREATEAFILM_FOCUS_LEFT"),
                    Text.Small("UI_CREATEAFILM_FOCUS_DESC", Palette.HintInk).Wrapping().Keep(out adviceGroup),
                    Text.Small(color: Palette.Coral).Wrapping().As(out lengthFocusLimitLabel).Keep(out alertGroup),
                }.Grow(),
                new ActionButton("SpreadButton", "UI_CREATEAFILM_SPREAD", ButtonKind.Second, isSmall: true).As(out spreadButton).Wide(220),
                new ActionButton("ResetButton", "UI_CREATEAFILM_RESET", ButtonKind.Quiet, isSmall: true).As(out resetButton).Wide(220),
            },
            new WarningFrame().As(out unfilledGroup),
        },
        new ScrollArea("Departments")
        {
            new Column { rows },
            new Column().Holding(FilmResourcesExtensions.GetAllFilmResourcesTypes().Select(MissingDepartment)),
        },
    };

    /// <summary>Keeps the place of a department that is still to be built, or to be staffed.</summary>
    UIObject MissingDepartment(eFilmResourceType type)
    {
        // Built once for each resource type, even for those that the film has; SetData hides the
        // ones that are not needed. The second text stays empty until Refresh writes the reason
        // into it.
        var placeholder = new Inset(padding: 20)
        {
            new Row(24)
            {
                new Icon(SpriteNames.Of("icon_film_resource_", type), FilmResourceWidget.IconSize).Grayed(),
                new Column(4)
                {
                    Text.Head($"UI_RESOURCE_{type}_LABEL", Palette.SecondInk),
                    Text.Small().As(out Label next),
                }.Grow(),
                Icon.Glyph("lock", Palette.DisabledLip, 56).Wide(96),
            },
        };
        // Assigning by key replaces an older entry, where Add would throw on a second Build.
        missingDepartments[type] = (placeholder, next);
        return placeholder;
    }
}
