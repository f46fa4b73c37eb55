/*
 * Fills a staff card from a worker and passes clicks on it to a callback. After Build, SetWorker
 * writes the whole card, while SetFilmDuration rewrites just the cost; they may come in either
 * order, because each ends up in RefreshCost with what is stored so far. The avatar is loaded by
 * name and unloaded in DisposeInternal.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Stats;

namespace Orvanta.Kinetra.UI;

/// <summary>The card of a director or an actor: who they are, what they are good at and what they ask for.</summary>
public partial class StaffInfoWidget : ComposedWidget, IPaginationScrollElementHandler
{
    const string ICON_PERK_PREFIX = "icon_perk_", ICON_GENRE_PREFIX = "icon_genre_", BUTTON_PREFIX = "AVATAR_";

    readonly RarityWidget rarityWidget = new();
    readonly StaffFigures figures = new();
    readonly PooledRows<StatWidget> perks = new(() => new StatWidget().Build());

    Label nameLabel = null!;
    Image background = null!;
    Image avatarIcon = null!;
    Image workerTypeIcon = null!;
    Chip recordingPanel = null!;
    TileFace face = null!;
    ButtonBase button = null!;

    Action<MovieWorkerController, float>? callback;
    /// <summary>
    /// In seconds; 0 means that there is no film, and the cost is then shown per minute.
    /// </summary>
    float filmDuration;
    /// <summary>
    /// The name of the avatar last loaded, kept for DisposeInternal to unload; null when there is
    /// none.
    /// </summary>
    string? heldAvatar;

    public MovieWorkerController? WorkerController { get; private set; }

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(button, OnButtonClicked)];

    /// <summary>
    /// The color tag sets the suffix off in white from the gold of the cost label.
    /// </summary>
    string PerMinute => $" <color=#FFFFFF>/{Engine.Texts.Get("CM_MINUTE_SHORT", "COMMON")}</color>";

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public virtual void OnScroll() { }

    public virtual void OnSelect() { }

    public virtual void SetWorker(MovieWorkerController worker)
    {
        var model = worker.MovieWorkerModel;
        WorkerController = worker;
        nameLabel.Text = worker.CompleteName;
        rarityWidget.SetValues(model.Rarity);
        figures.ShowStats(worker);
        RefreshCost();
        background.Sprite = Assets.FindSprite("gradient_vertical_", model.Rarity);
        workerTypeIcon.Sprite = Assets.FindSprite("icon_widget_", model.PeopleType);
        recordingPanel.IsActive = model.IsWorkingOnFilm;
        perks.Renew(StatsOf(worker), (widget, stat) => widget.SetData(stat.Name, stat.Amount, stat.Type, stat.Icon));
        avatarIcon.Sprite = Assets.ProvideResourceByName<Sprite>(heldAvatar = worker.AvatarName);
    }

    /// <summary>The wage for the film, or for a minute where there is no film.</summary>
    public virtual void RefreshCost()
    {
        if (WorkerController is not { } worker)
            return;
        if (filmDuration > 0)
            figures.ShowCost(worker.Stats.GetTotalHiringCost(filmDuration));
        else
            figures.ShowCost(worker.MovieWorkerModel.HiringCost, PerMinute);
    }

    public void SetFilmDuration(float seconds)
    {
        filmDuration = seconds;
        RefreshCost();
    }

    /// <summary>Shows at a glance who has a talent for the genre.</summary>
    public void MarkGenre(eGenreStat genre)
    {
        // Reaches only the perks now shown, so it belongs after SetWorker, which renews them.
        // Perks that don't match are set to unmarked, which clears the mark of an earlier genre.
        foreach (var perk in perks.Shown)
            perk.IsMarked = perk.Type == eStatType.GENRE && perk.StatName == genre.GetLocalizationKey();
    }

    /// <summary>Names the card for the tutorials, which point at it.</summary>
    public void SetIndex(int index) => button.Object.Name = BUTTON_PREFIX + index;

    /// <summary>
    /// Replaces the callback set before; with null, clicks do nothing.
    /// </summary>
    public void SetCallback(Action<MovieWorkerController, float>? action) => callback = action;

    public void SetChosen(bool isChosen) => face.State = isChosen ? TileState.Chosen : TileState.Normal;

    public void ActiveRaycaster(bool active) => avatarIcon.IsPointerTarget = active;

    public void OnButtonClicked()
    {
        // Whether the worker is busy is asked at the click, not when the card was filled. A card
        // without a worker, or with one who is on a film, ignores the click.
        if (WorkerController is { MovieWorkerModel.IsWorkingOnFilm: false } worker)
            callback?.Invoke(worker, filmDuration);
    }

    protected override void DisposeInternal()
    {
        perks.Clear();
        if (heldAvatar is not null)
            Assets.UnloadResource(heldAvatar);
        heldAvatar = null;
        base.DisposeInternal();
    }

    static IEnumerable<(string Name, int Amount, eStatType Type, string Icon)> StatsOf(MovieWorkerController worker)
    {
        var stats = worker.Stats;
        // Anybody who isn't an ACTOR is read as a director. The genres follow the perks of the
        // trade, and each name is a localization key, which is what MarkGenre compares.
        var perks = worker.MovieWorkerModel.PeopleType == eKinetraPeopleType.ACTOR
            ? stats.ActorStats.Select(perk =>
                (perk.GetLocalizationKey(), stats.GetActorStatValue(perk), eStatType.ACTOR, SpriteNames.Of(ICON_PERK_PREFIX, perk)))
            : stats.DirectorStats.Select(perk =>
                (perk.GetLocalizationKey(), stats.GetDirectorStatValue(perk), eStatType.DIRECTOR, SpriteNames.Of(ICON_PERK_PREFIX, perk)));
        return perks.Concat(stats.GenreStats.Select(genre =>
            (genre.GetLocalizationKey(), stats.GetGenreStatValue(genre), eStatType.GENRE, SpriteNames.Of(ICON_GENRE_PREFIX, genre))));
    }
}
