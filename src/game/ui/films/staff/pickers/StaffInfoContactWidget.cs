/*
 * Puts a row of buttons below a staff card. The first class shows either the remove button or the
 * plus sign, depending on whether the worker is a contact; the second adds a button for casting.
 * Build must run first, as it fills the button fields; SetWorker then sets their state, and clicks
 * go to whoever SetListener named.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.MovieWorkers;

namespace Orvanta.Kinetra.UI;

/// <summary>A card with a button below it that lets a contact go. A stranger has the sign for adding there.</summary>
public class StaffInfoContactWidget : StaffInfoWidget
{
    ButtonBase removeContactButton = null!;
    ButtonBase addContactButton = null!;

    /// <summary>
    /// Null until SetListener is called; clicks on the buttons are dropped until then.
    /// </summary>
    protected IContactListWidgetEventsListener? Listener { get; private set; }

    /// <summary>Leaves room for the buttons.</summary>
    protected override float PortraitHeight => 250;

    /// <summary>
    /// Filled while Build runs, so a subclass can add its own buttons once base.Build() has
    /// returned.
    /// </summary>
    protected Row ButtonRow { get; private set; } = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [.. base.Buttons, (removeContactButton, OnRemoveContactButtonClicked)];

    [Inject]
    IContactListService ContactList { get; set; } = null!;

    public override UIObject Build() => new Column(12)
    {
        base.Build().Grow(),
        (ButtonRow = new Row(12)
        {
            new IconButton("RemoveContactButton", "trash", ButtonKind.Quiet, ButtonLook.SmallHeight).As(out removeContactButton),
            new IconButton("AddContactButton", "plus", ButtonKind.Second, ButtonLook.SmallHeight).As(out addContactButton),
        }),
    };

    public void SetListener(IContactListWidgetEventsListener listener) => Listener = listener;

    public override void SetWorker(MovieWorkerController worker)
    {
        base.SetWorker(worker);
        // Looked up by the model's ID rather than by object, so a different controller with the
        // same ID counts as a contact too.
        var isContact = ContactList.Find(worker.MovieWorkerModel.persistentModelID) is not null;
        addContactButton.Object.IsActive = !isContact;
        removeContactButton.Object.IsActive = isContact;
        // A contact who is busy or picked for a film can't be let go: the button stays in sight
        // but can't be pressed.
        removeContactButton.Interactable = !worker.IsBusy && !worker.MovieWorkerModel.IsPreselected;
    }

    public void OnRemoveContactButtonClicked()
    {
        if (WorkerController is { } worker)
            Listener?.OnContactRemoveButtonClicked(worker);
    }
}

/// <summary>A contact's card with one more button, which casts them or takes them off the film.</summary>
public sealed class StaffInfoContactSelectWidget : StaffInfoContactWidget
{
    const string SelectKey = "UI_CREATEAFILM_SELECT_LABEL", DeselectKey = "UI_DESELECT";

    ButtonBase selectButton = null!;
    Label selectLabel = null!;

    protected override IEnumerable<(ButtonBase, Action)> Buttons => [.. base.Buttons, (selectButton, OnSelectButtonClicked)];

    public override UIObject Build()
    {
        var card = base.Build();
        // Works only after base.Build(), which creates the row.
        ButtonRow.Add(new ActionButton("SelectContactButton", isSmall: true).As(out selectButton).As(out selectLabel).Grow());
        return card;
    }

    public override void SetWorker(MovieWorkerController worker)
    {
        base.SetWorker(worker);
        // Whoever is already working on a film can be neither picked nor dropped.
        selectButton.Interactable = !worker.MovieWorkerModel.IsWorkingOnFilm;
        ConfigureButton();
    }

    public void ConfigureButton()
    {
        // Somebody picked whose work hasn't begun gets the deselect label. Once they work on a
        // film the label is the select one again, though SetWorker has disabled the button by
        // then. A card without a worker also counts as not cast.
        var isCast = WorkerController is { MovieWorkerModel: { IsPreselected: true, IsWorkingOnFilm: false } };
        selectLabel.Text = Engine.Texts.Get(isCast ? DeselectKey : SelectKey);
        selectButton.SetColorBackground(isCast ? StaffActionPopup.RemoveColor : SelectContactPopupController.SelectColor);
    }

    /// <summary>The second half of a double click must not undo the first.</summary>
    public void OnSelectButtonClicked()
    {
        if (WorkerController is not { } worker || Listener is not IContactsSubmenuEventsListener casting || Engine.Input.IsDoubleClick)
            return;
        casting.OnSelectContactButtonClicked(worker);
        // The listener may have changed whether the worker is picked, and the card isn't given its
        // worker anew, so label and colour are read again here.
        ConfigureButton();
    }
}
