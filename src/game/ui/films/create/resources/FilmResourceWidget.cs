/*
 * Shows one department's share of a film and passes on the wish to change it. SetData binds the
 * resource and the film and must come before Refresh, which reads everything anew from the models.
 * The buttons change nothing themselves: they raise onAssignPoint with 1 or -1, and the page that
 * listens alters the film and refreshes the rows.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Films;

namespace Orvanta.Kinetra.UI;

/// <summary>One department's share of a film: its points, the work that they mean, and how well it is known to suit the film.</summary>
public sealed partial class FilmResourceWidget : ComposedWidget
{
    const string BUTTON_PREFIX = "ADD_";
    const string SubtractPrefix = "SUBTRACT_";
    const string SPHERE_SUFFIX = "_sphere";

    readonly RelationScoreWidget relationScoreWidget = new();

    ButtonBase subtractButton = null!;
    ButtonBase addButton = null!;
    Label resourceLabel = null!;
    Label focusAmountLabel = null!;
    Label assignedAmountLabel = null!;
    Image resourceImage = null!;
    Image focusImage = null!;
    Slider assignedSlider = null!;

    FilmController film = null!;

    /// <summary>The player wants so many points more on the resource, or fewer.</summary>
    public event Action<FilmResourceController, int>? onAssignPoint;

    public FilmResourceController FilmResource { get; private set; } = null!;

    /// <summary>
    /// FilmResource is read at the click, so a row that has been bound to another resource reports
    /// the present one.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(subtractButton, () => onAssignPoint?.Invoke(FilmResource, -1)), (addButton, () => onAssignPoint?.Invoke(FilmResource, 1))];

    [Inject]
    IAssetProvider assetProvider { get; set; } = null!;

    [Inject]
    UIFilmResourcesAdapter filmResourcesAdapter { get; set; } = null!;

    public void SetData(FilmResourceController filmResource, FilmController film)
    {
        (FilmResource, this.film) = (filmResource, film);
        // The name is built afresh from prefix and ID, so the buttons of different rows can be
        // told apart and binding again does not lengthen it.
        addButton.Object.Name = BUTTON_PREFIX + filmResource.ID;
        subtractButton.Object.Name = SubtractPrefix + filmResource.ID;
    }

    public void Refresh()
    {
        var (type, model) = (FilmResource.Type, FilmResource.Model);
        relationScoreWidget.SetScore(filmResourcesAdapter.GetRelationScore(film, FilmResource));
        resourceLabel.Text = Engine.Texts.NameOf(type);
        focusAmountLabel.Text = model.TotalGoalProductAmount.ToDotSeparated("N0");
        assignedAmountLabel.Text = model.PointsInvested.ToDotSeparated("N0");
        resourceImage.Sprite = filmResourcesAdapter.GetIconForResource(type);
        focusImage.Sprite = assetProvider.ProvideResourceByName<Sprite>(SpriteNames.Of("", type) + SPHERE_SUFFIX);
        subtractButton.Interactable = model.PointsInvested > 0;
        // Two limits apply: the film must have points left and the department must have room. At 5
        // of 5 the button is off even if the film still has 3 points.
        addButton.Interactable = film.RemainingFocusPoints > 0 && model.PointsInvested < model.MaxInvestedPointsAllowed;
        // The cast keeps the fraction, so 3 of 4 gives 0.75. A maximum of zero is caught first,
        // since 0/0 in floating point is not a number.
        assignedSlider.Value = model.MaxInvestedPointsAllowed == 0 ? 0 : (float)model.PointsInvested / model.MaxInvestedPointsAllowed;
    }

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        onAssignPoint = null;
    }
}
