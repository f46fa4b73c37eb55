using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

/// <summary>The last step to a new film: who directs, and who plays each role that the theme offers.</summary>
public sealed class CreateAFilmStaffSubmenu : CreateAFilmStep
{
    /// <summary>The largest cast of any theme.</summary>
    public const int MostRoles = 4;

    /// <summary>The height of a button, by the number of roles: a small cast is shown larger.</summary>
    static readonly float[] heights = [380, 380, 290, 226, 226];

    readonly StaffButtonWidget directorButton = new();
    readonly StaffButtonWidget[] actorButtons = [.. Enumerable.Range(0, MostRoles).Select(_ => new StaffButtonWidget())];

    Warning noBudgetWarning = null!;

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
        },
        BuildNoBudgetWarning(),
    };

    public override void Refresh()
    {
        var roles = Math.Min(Film.model.actors.Count, MostRoles);
        Show(directorButton, eKinetraPeopleType.DIRECTOR, 0);
        foreach (var (role, button) in actorButtons.Index())
        {
            button.Object.IsActive = role < roles;
            Show(button, eKinetraPeopleType.ACTOR, role);
        }

        void Show(StaffButtonWidget button, eKinetraPeopleType type, int role)
        {
            ((UIObject)button.Object).High(heights[roles]);
            button.SetData(Film, type, role);
            button.Refresh();
        }
    }

    public override bool IsReadyToGo(bool onlyAsk) => Films.CanStartFilmProduction(Film) && IsAffordable;

    public override void HighlightUnready()
    {
        if (!IsAffordable)
            noBudgetWarning.Highlight();
        foreach (var button in new[] { directorButton, actorButtons[0] })
            if (button.WorkerController is null)
                button.Highlight();
    }

    Chip BuildNoBudgetWarning()
    {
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
