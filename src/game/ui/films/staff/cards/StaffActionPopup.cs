using Orvanta.Core;
using Orvanta.Kinetra.Modules.MovieWorkers;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>Shows one director or actor before something is decided about them.</summary>
/// <param name="title">The key of its title.</param>
public abstract class StaffActionPopup(string title, ActionStaffInfoWidget card) : KinetraMenu
{
    /// <summary>Of the button that sends somebody away.</summary>
    public static readonly SKColor RemoveColor = SKColor.Parse("#EF2858");

    public MovieWorkerController? WorkerController => card.WorkerController;

    protected override IEnumerable<IWidget> Widgets => [card];

    public override UIObject Build() => new MenuRoot(this, new ShowUpMenuAnimation())
    {
        new Backdrop().As(out backgroundCloseButton),
        new Popup(new TitleBar(title, "staff").As(out closeButton)) { card.Build() },
    };

    public void SetData(
        MovieWorkerController worker, string actionButtonLabel, SKColor actionButtonColor, Action actionButtonOnClick, float movieDuration)
    {
        card.SetWorker(worker);
        card.SetFilmDuration(movieDuration);
        card.SetActionButtonData(actionButtonLabel, actionButtonColor, actionButtonOnClick);
    }
}
