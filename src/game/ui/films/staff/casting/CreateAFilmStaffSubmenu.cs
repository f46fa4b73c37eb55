/*
 * Lays out one button for the director and a fixed set for the actors, of which only as many are
 * active as the film has actor slots. Refresh gives each button the film and its role, then shares
 * out the height. The step is ready when the films system allows the production and the money
 * covers its total cost. Otherwise Obstacle names a reason, and HighlightUnready points at the
 * budget or at empty buttons.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

/// <summary>The last step to a new film: who directs, and who plays each role that the theme offers.</summary>
public sealed class CreateAFilmStaffSubmenu(CreateAFilmResumeBar resumeBar) : CreateAFilmStep
{
    /// <summary>The largest cast of any theme.</summary>
    public const int MostRoles = 4;

    /// <summary>What the page has for the crew at least, in a tall and in a wide window.</summary>
    const float RoomInTall = 900, RoomInWide = 964;

    const float HighestButton = 350;

    readonly StaffButtonWidget directorButton = new();
    readonly StaffButtonWidget[] actorButtons = [.. Enumerable.Range(0, MostRoles).Select(_ => new StaffButtonWidget())];

    Warning noBudgetWarning = null!;

    /// <summary>
    /// Money goes first: when both the cast and the money fall short, the player is told about the
    /// money.
    /// </summary>
    public override string Obstacle => IsAffordable ? "UI_CREATEAFILM_NEEDS_CAST" : "UI_CREATEAFILM_NEEDS_MONEY";

    protected override IEnumerable<IWidget> Widgets => [directorButton, .. actorButtons];

    bool IsAffordable => Currencies.CanAffordMoneyPrice(Film.GetTotalProductionCost());

    [Inject]
    ICurrencyService Currencies { get; set; } = null!;

    [Inject]
    IFilmsSystem Films { get; set; } = null!;

    public override UIObject Build() => new PageRoot(this)
    {
        new ScrollArea("Cast")
        {
            directorButton.Build("DirectorButton"),
            new Column().Holding(actorButtons.Select((button, role) => button.Build($"ActorButton_{role}"))),
            new Remark("BRUNO", "UI_CAST_ADVICE"),
        }.Adapting(_ => ShareHeight()),
        BuildNoBudgetWarning(),
    };

    public override void Refresh()
    {
        Show(directorButton, eKinetraPeopleType.DIRECTOR, 0);
        foreach (var (role, button) in actorButtons.Index())
        {
            // With two actor slots, buttons 0 and 1 stay active while 2 and 3 are hidden. The
            // hidden ones are still given their data, and StaffButtonWidget takes an index past
            // the end of the cast as an open role.
            button.Object.IsActive = role < Film.model.actors.Count;
            Show(button, eKinetraPeopleType.ACTOR, role);
        }
        // Has to follow the loop, because the height depends on how many buttons are active.
        ShareHeight();

        void Show(StaffButtonWidget button, eKinetraPeopleType type, int role)
        {
            button.SetData(Film, type, role);
            button.Refresh();
        }
    }

    public override bool IsReadyToGo(bool onlyAsk) => Films.CanStartFilmProduction(Film) && IsAffordable;

    public override void HighlightUnready()
    {
        if (!IsAffordable)
        {
            noBudgetWarning.Highlight();
            resumeBar.HighlightBudget();
        }
        foreach (var button in new[] { directorButton, actorButtons[0] })
            if (button.WorkerController is null)
                button.Highlight();
    }

    /// <summary>Nobody stays out of sight, and a small cast is shown larger.</summary>
    void ShareHeight()
    {
        var room = Engine.Screen.IsLandscape ? RoomInWide : RoomInTall;
        // The 1 stands for the director's button, which is shown whatever the size of the cast.
        var shown = 1 + actorButtons.Count(button => button.Object.IsActive);
        // Several buttons have one gap fewer than their number, so a gap is added to the room
        // before it is divided and taken off each share after. If the gap were 20 in a wide
        // window, three buttons would get (964 + 20) / 3 - 20 = 308 each; two would get 472, which
        // is cut to 350.
        var height = Math.Min(HighestButton, (room + Spacing.Gap) / shown - Spacing.Gap);
        foreach (var button in actorButtons.Prepend(directorButton))
            ((UIObject)button.Object).High(height);
    }

    Chip BuildNoBudgetWarning()
    {
        // The warning lies over the bottom of the page, so it must not catch clicks meant for what
        // is beneath. The same group goes into the chip and to the Warning, which therefore work
        // on one object.
        var fading = new CanvasGroup { BlocksPointer = false };
        return new Chip(Palette.Coral, 110)
        {
            new Canvas(),
            fading,
            (noBudgetWarning = new Warning(fading)),
            new Icon("icon_money", 72),
            Text.Strong("UI_STAFF_NO_BUDGET", Palette.White),
        }.Wide(880).On(Anchors.Bottom, up: 70).Hidden();
    }
}
