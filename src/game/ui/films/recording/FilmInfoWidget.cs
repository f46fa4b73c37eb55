/*
 * Fills the card of a film on a set and passes its two actions, finishing for gems and releasing,
 * to the listener. SetData writes what stays fixed for a film and ends with Refresh, which updates
 * the set's look, the panels and the resource points. Each tick updates only the countdown and the
 * gem price. The card therefore changes from finishing to releasing only when Refresh is called.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>The film on a set: what it still needs, and a button to finish it for gems or to release it.</summary>
public sealed partial class FilmInfoWidget : ComposedWidget
{
    readonly LocalCard card = new();
    readonly PooledRows<ResourcePointWidget> resourcePoints = new(() => new ResourcePointWidget().Build());

    Label movieNameLabel = null!;
    Label lengthLabel = null!;
    Label lengthTypeLabel = null!;
    Label remainingTimeLabel = null!;
    Label filmHypeLabel = null!;
    Label localQualityLabel = null!;
    Label filmCostLabel = null!;
    Image genreIcon = null!;
    Image themeIcon = null!;
    PosterImage poster = null!;
    ButtonBase releaseButton = null!;
    BuyButton completeButton = null!;
    UIObject localQuality = null!;
    UIObject resourcePointsContainer = null!;
    UIObject finishGemsPanel = null!;
    UIObject releasePanel = null!;
    FilmController film = null!;
    IZoneLocalSubsectionListener listener = null!;

    /// <summary>
    /// Both lambdas read film and listener at the click, so a card bound to another film acts on
    /// that one.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
    [
        (completeButton, () => listener.OnCompleteFilmButtonClicked(film)),
        (releaseButton, () => listener.OnReleaseFilmButtonClicked(film)),
    ];

    [Inject]
    UIZonesAdapter ZonesAdapter { get; set; } = null!;

    [Inject]
    UIFilmsAdapter FilmsAdapter { get; set; } = null!;

    [Inject]
    UIThematicsAdapter ThematicsAdapter { get; set; } = null!;

    [Inject]
    UIStatsAdapter StatsAdapter { get; set; } = null!;

    /// <summary>
    /// Asked anew at each use and based on the film's resources, not on the remaining time.
    /// </summary>
    bool IsProduced => film.Resources.IsFilmResourcesProductionFinished();

    public void SetData(FilmController film, IZoneLocalSubsectionListener listener)
    {
        (this.film, this.listener) = (film, listener);
        movieNameLabel.Text = film.Name;
        // The name already stands beside the small poster, so it isn't repeated on it.
        poster.Poster = film.CreatePoster(withTitle: false);
        themeIcon.Sprite = ThematicsAdapter.GetSimpleIconForTheme(film.MainThematic);
        genreIcon.Sprite = StatsAdapter.GetIconForGenre(film.Genre);
        lengthLabel.Text = Engine.Texts.NameOf(film.LengthType);
        lengthTypeLabel.Text = $"{(int)film.LengthType}";
        filmHypeLabel.Text = "+" + film.TotalHype.ToDotSeparated("N0");
        // The film must be on a set here, because its Local is used without a null check. A bonus
        // of 0 hides the whole fact.
        LocalCard.ShowBonus(localQuality, localQualityLabel, ZonesAdapter.GetLocalQualityBonus(film.Local!));
        filmCostLabel.Text = MoneyUtils.ToReadableMoney(film.model.filmTotalProductionCost);
        // Resources that the film needs less than 1 of get no widget.
        resourcePoints.Show(
            film.Resources.FilmResources.Values.Where(resource => resource.Model.TotalGoalProductAmount >= 1),
            (widget, resource) => widget.SetData(resource));
        Refresh();
    }

    public void Refresh()
    {
        card.Show(film.Local!, ZonesAdapter);
        // Resource points and the gem offer only make sense while something is still to be
        // produced; afterwards the release panel takes over.
        resourcePointsContainer.IsActive = finishGemsPanel.IsActive = !IsProduced;
        releasePanel.IsActive = IsProduced;
        foreach (var widget in resourcePoints.Shown)
            widget.Refresh();
        RefreshCountdown();
    }

    protected override void TickInternal(float deltaTime) => RefreshCountdown();

    void RefreshCountdown()
    {
        remainingTimeLabel.Text = film.RemainingRecordingTime.ToShortReadableTime(IntExtensions.AllUnits, TIME_UNIT.SECOND, TIME_UNIT.DAY);
        // Once production is finished the gem panel has no use, so its price is left as it is.
        if (IsProduced)
            return;
        // The price falls due on the remaining time, so it is recalculated on each tick; Refresh
        // then lets the button take up the new value.
        completeButton.SetValue(FilmsAdapter.GetFinishMovieGemsCost(film));
        completeButton.Refresh();
    }
}
