/*
 * Shows who is cast in one role of a film, or that it is still open, and opens the staff popup for
 * that role on a click. SetData looks up the worker but draws nothing, and Refresh draws from what
 * SetData stored. After a change of cast both must therefore run, in that order, as
 * CreateAFilmStaffSubmenu does when it refreshes.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.MovieWorkers;
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.UI;

/// <summary>The director's chair or one role of a film, with whoever is cast there. A click offers the contacts.</summary>
public sealed partial class StaffButtonWidget : ComposedWidget
{
    readonly RarityWidget rarityWidget = new();
    readonly StaffFigures figures = new();

    Label nameLabel = null!;
    Label roleLabel = null!;
    Label openRoleLabel = null!;
    Image openRoleIcon = null!;
    Image staffImage = null!;
    Image background = null!;
    ButtonBase selectionButton = null!;
    Row openElements = null!;
    Row filledElements = null!;
    Warning unfilledWarning = null!;

    /// <summary>
    /// Taken from the film at the last SetData, and null while the role is open. It doesn't follow
    /// later changes to the cast.
    /// </summary>
    public MovieWorkerController? WorkerController { get; private set; }

    public FilmController FilmController { get; private set; } = null!;

    public eKinetraPeopleType PeopleType { get; private set; }

    public int RoleIndex { get; private set; }

    /// <summary>
    /// The properties are read at the moment of the click, so the popup opens for the role that was
    /// set last.
    /// </summary>
    protected override IEnumerable<(ButtonBase, Action)> Buttons =>
        [(selectionButton, () => StaffPopup.Show(FilmController, PeopleType, RoleIndex))];

    bool IsDirector => PeopleType == eKinetraPeopleType.DIRECTOR;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    [Inject]
    CreateAFilmStaffPopupController StaffPopup { get; set; } = null!;

    public void SetData(FilmController film, eKinetraPeopleType peopleType, int roleIndex)
    {
        (FilmController, PeopleType, RoleIndex) = (film, peopleType, roleIndex);
        // An empty slot and an index past the end of the cast both give null, so either counts as
        // an open role. The index is ignored for a director.
        WorkerController = IsDirector ? film.Director : film.model.actors.ElementAtOrDefault(roleIndex);
    }

    public void Refresh()
    {
        roleLabel.Text = openRoleLabel.Text = Engine.Texts.Get(IsDirector ? "UI_ROLE_DIRECTOR" : $"UI_ROLE_{RoleIndex + 1}");
        openRoleIcon.Sprite = Assets.FindSprite("icon_widget_", PeopleType);
        openElements.IsActive = WorkerController is null;
        filledElements.IsActive = WorkerController is not null;
        // An open role stops here. Its hidden row keeps the name, figures and portrait of whoever
        // was shown before, until somebody is cast again.
        if (WorkerController is not { MovieWorkerModel.Rarity: var rarity } worker)
            return;
        nameLabel.Text = worker.CompleteName;
        rarityWidget.SetValues(rarity);
        figures.ShowStats(worker);
        // The cost depends on the production time of this film, so the same person can have
        // another price elsewhere.
        figures.ShowCost(worker.Stats.GetTotalHiringCost(FilmController.ProductionTime));
        background.Sprite = Assets.FindSprite(IsDirector ? "gradient_horizontal_" : "gradient_vertical_", rarity);
        staffImage.Sprite = Assets.ProvideResourceByName<Sprite>(worker.AvatarName);
    }

    /// <summary>Shows that somebody is still missing here.</summary>
    public Sequence Highlight() => unfilledWarning.Highlight();

    protected override void DisposeInternal()
    {
        base.DisposeInternal();
        // Refresh loads the portrait by AvatarName, so it is released under that same name.
        if (WorkerController is not null)
            Assets.UnloadResource(WorkerController.AvatarName);
    }
}
