/*
 * Shows a worker with one action button, which casts them in the open role or takes them off the
 * film. The controller picks the button's text, colour and handler from IsPreselected when the
 * popup opens. Both handlers end in ToggleCasting, because OnStaffHired of the staff popup's
 * controller covers both directions.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.MovieWorkers;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>A closer look at somebody who is about to be cast, or taken off the film.</summary>
public sealed class SelectContactPopup()
    : StaffActionPopup("UI_SELECT_CONTACT_TITLE", new("BRUNO", "UI_SELECT_CONTACT_ADVICE", "UI_SELECT_CONTACT_TIP"))
{
    /// <summary>Tutorials point at the first stat.</summary>
    protected override void PreShow() => Object.GetInChildren<StatWidget>(includeInactive: true)?.Object.Name = "StatWidget_tuto";
}

public interface ISelectContactPopupEventsListener
{
    void OnSelectButtonClicked();

    void OnRemoveButtonClicked();
}

public sealed class SelectContactPopupController : MenuController<SelectContactPopup>, ISelectContactPopupEventsListener
{
    public static readonly SKColor SelectColor = SKColor.Parse("#FFAE27");

    [Inject]
    CreateAFilmStaffPopupController StaffPopup { get; set; } = null!;

    public void Show(MovieWorkerController worker, float movieDuration)
    {
        var texts = menu.Engine.Texts;
        if (worker.MovieWorkerModel.IsPreselected)
            menu.SetData(worker, texts.Get("UI_REMOVE"), StaffActionPopup.RemoveColor, OnRemoveButtonClicked, movieDuration);
        else
            menu.SetData(worker, texts.Get("UI_CREATEAFILM_SELECT_LABEL"), SelectColor, OnSelectButtonClicked, movieDuration);
        ShowMenu();
    }

    public void OnSelectButtonClicked() => ToggleCasting();

    public void OnRemoveButtonClicked() => ToggleCasting();

    void ToggleCasting()
    {
        // Without a worker nothing is cast, but both popups still close.
        if (menu.WorkerController is { } worker)
            StaffPopup.OnStaffHired(worker);
        // The staff popup starts to close only when this one has finished hiding, so the two go
        // one after the other.
        HideMenu().OnComplete(() => StaffPopup.HideMenu());
    }
}
