/*
 * Shows one option of an event as a button that is open or locked. Build creates the parts, then
 * SetData binds them to a film and an option and stores two delegates: one finds the reason
 * against the option, the other reports the choice to the popup's listener. Each tick asks for the
 * reason again, so the option can open or lock while it is on screen.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.SpecialEvents;

namespace Orvanta.Kinetra.UI;

/// <summary>One answer to an event. One that the studio can't give, or had better not pay for, says why.</summary>
public sealed class SpecialEventOptionWidget : BaseWidget
{
    ButtonBase _button = null!;
    Label _descriptionLabel = null!;
    Label reasonLabel = null!;
    TileFace face = null!;
    Icon arrow = null!;
    Icon padlock = null!;
    Action? choose;
    Func<string?>? findReasonAgainst;
    /// <summary>
    /// The key now on show, kept so that TickInternal can tell a change from a repeat.
    /// </summary>
    string? reason;

    [Inject]
    ISpecialEventsService Events { get; set; } = null!;

    [Inject]
    ICurrencyService Currency { get; set; } = null!;

    [Inject]
    UISpecialEventsAdapter Adapter { get; set; } = null!;

    public UIObject Build() => new Tile("Option", padding: 28, align: StackAlign.Stretch)
    {
        this,
        new Row(20)
        {
            new Column(4) { Text.Strong().Wrapping().As(out _descriptionLabel), Text.Small().As(out reasonLabel) }.Grow(),
            Icon.Glyph("next", Palette.Coral).Keep(out arrow),
            Icon.Glyph("lock", Palette.SecondInk).Keep(out padlock),
        },
    }.As(out _button).As(out face);

    public void SetData(SpecialEventController specialEvent, string optionId, ISpecialEventsPopupListener listener)
    {
        var filmId = specialEvent.Model.FilmId;
        findReasonAgainst = () => FindReasonAgainst(filmId, optionId);
        choose = () => listener.OnOptionSelected(specialEvent, optionId);
        Object.Name = optionId;
        _descriptionLabel.Text = Adapter.GetOptionFormattedDescription(filmId, optionId);
        // Shown at once, whatever the last reason was, because a tick only redraws on a change.
        ShowReason(findReasonAgainst());
    }

    protected override void InitializeInternal() => _button.Initialize();

    protected override void DisposeInternal() => _button.Dispose();

    protected override void SubscribeToEventsInternal() => _button.onClick += OnClicked;

    protected override void UnSubscribeToEventsInternal() => _button.onClick -= OnClicked;

    /// <summary>Money comes in and the shoot goes on while the player thinks.</summary>
    protected override void TickInternal(float deltaTime)
    {
        // Before SetData both sides are null and nothing happens. Afterwards the text is looked up
        // again only when the key differs.
        if (findReasonAgainst?.Invoke() is var found && found != reason)
            ShowReason(found);
    }

    /// <param name="key">Of a text; null if nothing speaks against the answer.</param>
    void ShowReason(string? key)
    {
        // Button, arrow, tile, padlock and text all follow from this one value, so they can't
        // disagree: arrow without a reason, padlock with one.
        reason = key;
        _button.Interactable = arrow.IsActive = reason is null;
        face.State = reason is null ? TileState.Normal : TileState.Locked;
        reasonLabel.Object.IsActive = padlock.IsActive = reason is not null;
        reasonLabel.Text = reason is null ? "" : Engine.Texts.Get(reason);
    }

    /// <summary>
    /// The order decides which reason is shown: a locked option says so even if it is also too
    /// dear.
    /// </summary>
    string? FindReasonAgainst(int filmId, string optionId)
    {
        if (!Events.IsOptionAvailable(optionId))
            return "UI_SPECIAL_EVENT_LOCKED";
        var cost = Adapter.GetOptionCost(filmId, optionId);
        // Only an option that costs something can be too late; a free one passes on.
        if (cost > 0 && Adapter.IsTooLateFor(filmId, optionId))
            return "UI_SPECIAL_EVENT_TOO_LATE";
        // Having exactly the cost is enough: 500 pays for 500, while 499 does not.
        return cost > Currency.MoneyAmount ? "UI_SPECIAL_EVENT_TOO_DEAR" : null;
    }

    void OnClicked() => choose?.Invoke();
}
