using Orvanta.Core;
using Orvanta.Core.VideoAds;

namespace Orvanta.Kinetra.UI;

/// <summary>
/// Stands in for an ad service on the desktop: it plays the studio's own coming attractions. It always has a video, has no offerwall,
/// earns no money and sends nothing anywhere.
/// </summary>
public sealed class ComingAttractionsMenuController(TrailerProgram program)
    : MenuController<ComingAttractionsMenu>, IAdMediation, IComingAttractionsEventsListener
{
    IAdMediationListener? listener;

    public string Name => "ComingAttractions";

    public bool IsRewardedVideoAvailable => listener is not null;

    public bool IsOfferwallAvailable => false;

    public void Connect(AdMediationSession session, IAdMediationListener listener)
    {
        this.listener = listener;
        listener.OnAvailabilityChanged(true);
    }

    public void Disconnect() => listener = null;

    public void ShowRewardedVideo()
    {
        menu.SetData(program.Draw(ComingAttractionsMenu.Trailers));
        listener?.OnOpened();
        ShowMenu().OnComplete(() => listener?.OnStarted());
    }

    public void ShowOfferwall() { }

    /// <summary>The reel runs by the clock, so a pause changes nothing.</summary>
    public void ReportPause(bool isPaused) { }

    public void OnReelEnded()
    {
        listener?.OnEnded();
        listener?.OnRewarded();
        Close();
    }

    public void OnWalkedOut() => Close();

    /// <summary>Whoever offered the video may open or close menus, so they hear of its end only when it has left the screen.</summary>
    void Close() => HideMenu().OnComplete(() => listener?.OnClosed());
}
