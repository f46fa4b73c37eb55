/*
 * Presents one film in production and passes clicks on its button to whoever subscribed to onBuy.
 * SetData stores the film, starts the countdown display and renews one element for each resource,
 * but writes no images or labels. Refresh does that, for the card and then for the elements shown,
 * so it has to follow SetData.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>A card with all figures of one film in production. Its owner decides what its button buys.</summary>
public sealed partial class RecordingMovieWidget : ComposedWidget
{
    const string LOCAL_PREFIX = "icon_set_", GENRE_PREFIX = "icon_genre_", THEMATIC_PREFIX = "icon_theme_";

    readonly CountdownWidget countdownWidget = new();
    readonly PooledRows<ResourceElementWidget> resourceElements = new(() => new ResourceElementWidget().Build());

    ButtonBase buyButton = null!;
    Image localImage = null!;
    Image genreImage = null!;
    Image thematicImage = null!;
    Label nameLabel = null!;
    Label localLabel = null!;
    Label durationLabel = null!;
    Label hypeAmountLabel = null!;
    Label revenueAmountLabel = null!;

    public event Action? onBuy;

    public FilmController Film { get; private set; } = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [(buyButton, () => onBuy?.Invoke())];

    protected override IEnumerable<IWidget> Widgets => [countdownWidget];

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    /// <summary>
    /// The part after the last underscore: an id of zone_set_B gives B, and one without an
    /// underscore is used whole. The film must have a set by then, since Local is read without a
    /// check.
    /// </summary>
    string SetName => Film.Local!.model.id.Split('_')[^1];

    public void SetData(FilmController film)
    {
        Film = film;
        countdownWidget.SetFilm(film);
        countdownWidget.ShowFilmTimer();
        resourceElements.Renew(film.Resources.FilmResources.Values, (element, resource) => element.SetData(resource));
    }

    public void Refresh()
    {
        RefreshImages();
        RefreshLabels();
        foreach (var element in resourceElements.Shown)
            element.Refresh();
    }

    /// <summary>
    /// Empties the pool and drops the subscribers, so a disposed card no longer holds on to its
    /// owner.
    /// </summary>
    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        resourceElements.Clear();
        onBuy = null;
    }

    void RefreshImages()
    {
        // The name is put in lower case for the lookup only: B asks for icon_set_b, while the
        // label keeps B.
        localImage.Sprite = Assets.ProvideResourceByName<Sprite>(LOCAL_PREFIX + SetName.ToLowerInvariant());
        genreImage.Sprite = Assets.FindSprite(GENRE_PREFIX, Film.Genre);
        thematicImage.Sprite = Assets.FindSprite(THEMATIC_PREFIX, Film.MainThematic);
    }

    void RefreshLabels()
    {
        nameLabel.Text = Film.Name;
        localLabel.Text = $"{Engine.Texts.Get("UI_SET_LABEL")} {SetName}";
        durationLabel.Text = Engine.Texts.NameOf(Film.LengthType);
        hypeAmountLabel.Text = $"{Film.TotalHype}";
        revenueAmountLabel.Text = Film.model.filmTotalProductionCost.ToDotSeparated("N0");
    }
}
