/*
 * Lets the player share out a film's focus points among its departments. SetData binds the film,
 * fills one row for each of its resources and hides their placeholders; Refresh then recomputes
 * the maximum and redraws the balance, buttons, rows and placeholder texts. Each button ends in
 * Change, which alters the film, reports it and refreshes the page. The step is ready once some
 * focus is assigned and the production cost can be paid.
 */
using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The focus of a film: the player shares out its points among the departments that the studio has.</summary>
public sealed partial class CreateAFilmResourcesSubmenu(CreateAFilmResumeBar resumeBar) : CreateAFilmStep
{
    const string UNAVAILABLE_MONEY_COLOR = "money_unavailable";

    readonly PooledRows<FilmResourceWidget> rows = new(() => new FilmResourceWidget().Build());
    readonly Dictionary<eFilmResourceType, (UIObject Object, Label Next)> missingDepartments = [];

    ButtonBase spreadButton = null!;
    ButtonBase resetButton = null!;
    Warning unfilledGroup = null!;
    UIObject alertGroup = null!;
    UIObject adviceGroup = null!;
    Label focusBalanceLabel = null!;
    Label lengthFocusLimitLabel = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(spreadButton, OnSpreadButtonClicked), (resetButton, OnResetButtonClicked)];

    /// <summary>
    /// Means something only while the step is not ready: with focus assigned it names the money,
    /// whether or not that is short. If both are lacking, focus is named first.
    /// </summary>
    public override string Obstacle => HasFocus ? "UI_CREATEAFILM_NEEDS_MONEY" : "UI_CREATEAFILM_NEEDS_FOCUS";

    bool IsAffordable => currencyService.CanAffordMoneyPrice(Film.GetTotalProductionCost());

    /// <summary>
    /// True as soon as one point is assigned: with a maximum of 10, 10 remaining gives false and 9
    /// gives true.
    /// </summary>
    bool HasFocus => Film.RemainingFocusPoints < Film.MaxFocusPointsAllowed;

    /// <summary>The studio has more points than a film of this length can take.</summary>
    bool IsLengthOutgrown => Film.GetBaseMaxFocusPoints() > Film.Length.Model.MaximumFocusPoints;

    [Inject]
    ICurrencyService currencyService { get; set; } = null!;

    [Inject]
    IColorLibrary colorLibrary { get; set; } = null!;

    [Inject]
    IZonesSystem zonesSystem { get; set; } = null!;

    public override void SetData(FilmController film, ICreateAFilmMenuEventsListener listener)
    {
        base.SetData(film, listener);
        rows.Renew(film.Resources.FilmResources.Values, (row, resource) =>
        {
            row.onAssignPoint += OnAssignButtonClicked;
            row.SetData(resource, film);
            row.Refresh();
        });
        // A type has either a row or a visible placeholder, depending on whether the film has that
        // resource.
        foreach (var (type, placeholder) in missingDepartments)
            placeholder.Object.IsActive = !film.Resources.FilmResources.ContainsKey(type);
    }

    public override void Refresh()
    {
        // Research may have ended since the film was begun.
        Film.UpdateMaxFocusPoints();
        (alertGroup.IsActive, adviceGroup.IsActive) = (IsLengthOutgrown, !IsLengthOutgrown);
        lengthFocusLimitLabel.Text = string.Format(Engine.Texts.Get("UI_CREATEAFILM_FOCUS_LIMIT"), Film.Length.Model.MaximumFocusPoints);
        // Only the maximum is coloured, by a rich text tag around it: 4 left of 10 reads 4/10,
        // with the 10 in the alert colour if the length is what limits the film.
        focusBalanceLabel.Text = IsLengthOutgrown
            ? $"{Film.RemainingFocusPoints}/<color=#{AlertColor()}>{Film.MaxFocusPointsAllowed}</color>"
            : $"{Film.RemainingFocusPoints}/{Film.MaxFocusPointsAllowed}";
        (spreadButton.Object.IsActive, resetButton.Object.IsActive) = (!HasFocus, HasFocus);
        // All rows are redrawn, since a point spent in one changes whether the others may still
        // add.
        foreach (var row in rows.Shown)
            row.Refresh();
        foreach (var (type, placeholder) in missingDepartments)
            placeholder.Next.Text = Engine.Texts.Get(IsUnstaffed(type) ? "UI_CREATEAFILM_UNSTAFFED" : $"UI_CREATEAFILM_MISSING_{type}");
    }

    public override bool IsReadyToGo(bool onlyAsk) => HasFocus && IsAffordable;

    public override void HighlightUnready()
    {
        // The two checks are independent, so both hints can light up together.
        if (!HasFocus)
            unfilledGroup.Highlight();
        if (!IsAffordable)
            resumeBar.HighlightBudget();
    }

    protected override void DisposeInternal()
    {
        rows.Clear();
        base.DisposeInternal();
    }

    /// <summary>
    /// Tells a department that stands but is not in the film from one still to be built. If no
    /// generator is found for the type, the pattern fails on null and the result is false.
    /// </summary>
    bool IsUnstaffed(eFilmResourceType type) =>
        zonesSystem.FindFirstGenerator(type)?.Hierarchy.ParentZone is { IsBuilt: true };

    /// <summary>
    /// The mask drops the highest byte and X6 pads to six digits, as the colour tag needs:
    /// 0xFF0A1B2C becomes 0A1B2C.
    /// </summary>
    string AlertColor() => $"{(uint)colorLibrary.GetAssociatedColor(UNAVAILABLE_MONEY_COLOR) & 0xFFFFFF:X6}";

    void OnSpreadButtonClicked() => ChangeOnce(Film.SpreadFocusPoints);

    void OnResetButtonClicked() => ChangeOnce(Film.ResetFilmResources);

    /// <summary>These two buttons take each other's place: the second half of a double click must not undo the first.</summary>
    void ChangeOnce(Action shareOut)
    {
        if (!Engine.Input.IsDoubleClick)
            Change(shareOut);
    }

    void OnAssignButtonClicked(FilmResourceController filmResource, int investPoint)
    {
        // Taking points away always passes, but adding needs a point left. The film is given the
        // new total and not the step: 3 invested and a step of 1 pass on 4.
        if (investPoint < 1 || Film.RemainingFocusPoints != 0)
            Change(() => Film.InvestPointsInFilmResource(filmResource.Type, filmResource.Model.PointsInvested + investPoint));
    }

    /// <summary>
    /// The film has to change first, because both the report and the refresh are about its new
    /// values.
    /// </summary>
    void Change(Action shareOut)
    {
        shareOut();
        ReportChange();
        Refresh();
    }
}
