/*
 * Shows the options of one kind as a grid of pooled cards and keeps at most one of them marked.
 * The plain base class is what the popup uses to treat all kinds alike; the generic class owns the
 * cards and the mark, and the sealed classes supply the options and the way to fill a card. A
 * picked card reports its value, which is passed on through onSelected, and its index, which moves
 * the mark and then raises onSelection.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Stats;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.UI;

/// <summary>All cards of one kind, of which the player picks one.</summary>
public abstract class SelectablesDisplayerWidget : BaseWidget
{
    /// <summary>A card has been picked, and is marked.</summary>
    public event Action? onSelection;

    [Inject]
    protected UIStatsAdapter statsAdapter { get; private set; } = null!;

    public abstract UIObject Build();

    /// <summary>Shows the cards as they are now. A card that is marked or being pressed stays so.</summary>
    public abstract void SpawnElements();

    /// <summary>The next cards start without a mark.</summary>
    public abstract void DespawnElements();

    /// <summary>
    /// An event can be raised only by the class that declares it, so the generic subclass has to
    /// come through here.
    /// </summary>
    protected void ReportSelection() => onSelection?.Invoke();

    protected override void DisposeInternal()
    {
        DespawnElements();
        onSelection = null;
    }
}

/// <inheritdoc/>
/// <typeparam name="TCard">The cards.</typeparam>
/// <typeparam name="TValue">What a card stands for in the film.</typeparam>
public abstract class SelectablesDisplayerWidget<TCard, TValue>(int columnsInTall, int columnsInWide) : SelectablesDisplayerWidget
    where TCard : PresetSelectableWidget<TValue>, new()
{
    readonly PooledRows<TCard> cards = new(() => new TCard().Build());
    /// <summary>
    /// Index of the marked card among the options, or null for none. It outlives a new Spawn, and
    /// so fits only while the options keep their order.
    /// </summary>
    int? marked;

    public event Action<TValue>? onSelected;

    public override UIObject Build() => new CardGrid(columnsInTall, columnsInWide, gap: 24) { this, cards };

    public override void DespawnElements()
    {
        cards.Clear();
        marked = null;
    }

    /// <summary>
    /// Binds one card to each option. The index is set before the card is filled, and Refresh comes
    /// last so that it sees both the data and the mark.
    /// </summary>
    protected void Spawn<TOption>(List<TOption> options, Action<TCard, TOption> fill) => cards.Renew(options.Index(), (card, option) =>
    {
        // Reads onSelected when a card is picked, not when it is spawned, so handlers that are
        // added later are called too.
        card.onSelected += value => onSelected?.Invoke(value);
        card.onSelection += OnSelection;
        card.SetIndex(option.Index);
        fill(card, option.Item);
        // With marked at 2 the third card is selected again after a respawn; with null no index
        // matches.
        if (option.Index == marked)
            card.Select();
        card.Refresh();
    });

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        onSelected = null;
    }

    protected override void TickInternal(float deltaTime)
    {
        // The cards come from the pool, so the tick is handed on to them here.
        foreach (var card in cards.Shown)
            card.Tick(deltaTime);
    }

    void OnSelection(int selectedIndex)
    {
        marked = selectedIndex;
        // Visits all shown cards, since the old mark must go as well: picking index 1 of three
        // selects that card and unselects 0 and 2.
        foreach (var (index, card) in cards.Shown.Index())
        {
            if (index == selectedIndex)
                card.Select();
            else
                card.Unselect();
            card.Refresh();
        }
        // Comes after the loop, so that listeners find the new mark already in place.
        ReportSelection();
    }
}

public sealed class LengthSelectablesDisplayerWidget() : SelectablesDisplayerWidget<LengthSelectableWidget, eFilmLengthType>(3, 5)
{
    /// <summary>
    /// The adapter is asked again at each spawn, so the cards follow its present list.
    /// </summary>
    public override void SpawnElements() =>
        Spawn(statsAdapter.GetAllLengths(), (card, length) => card.SetData(length.id, statsAdapter.GetLengthTabIllustration(length.id)));
}

public sealed class GenreSelectablesDisplayerWidget() : SelectablesDisplayerWidget<GenreSelectableWidget, eGenreStat>(3, 4)
{
    public override void SpawnElements() =>
        Spawn(statsAdapter.GetAllGenres(), (card, genre) => card.SetData(genre, statsAdapter.GetGenreTabIllustration(genre.Type)));
}

public sealed class ThemeSelectablesDisplayerWidget() : SelectablesDisplayerWidget<ThemeSelectableWidget, eThematicType>(3, 6)
{
    public override void SpawnElements() =>
        Spawn(statsAdapter.GetAllThematics(), (card, theme) => card.SetData(theme, statsAdapter.GetThematicTabIllustration(theme.Type)));
}
