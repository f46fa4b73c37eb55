/*
 * Passes on what happens to a booster. An available one goes to the main menu, while a claimed and
 * a dismissed one both go to the booster service through the same call. Only a claim also saves,
 * tells the popup and sends an analytics event.
 */
using Orvanta.Core.Analytics;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.VideoBoosters;

/// <summary>Shows and hides the offer, draws the next one, and saves a reward as soon as it is granted.</summary>
public sealed class VideoBoosterEventsListener(KinetraBoosterAnalyticsService analytics) : IVideoBoosterEventsListener
{
    [Inject]
    KinetraVideoBoosterService BoosterService { get; set; } = null!;

    [Inject]
    IKinetraMainMenu MainMenu { get; set; } = null!;

    [Inject]
    VideoBoosterPopupController Popup { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    public void OnVideoBoosterAvailable(VideoBoosterController controller) => MainMenu.NotifyVideoBooster(controller);

    public void OnVideoBoosterClaimed(VideoBoosterController controller)
    {
        // Saving comes before the other steps, so an exception in one of them can't keep the save
        // from being made.
        SaveService.Save();
        BoosterService.OnBoosterClaimedOrDismissed(controller);
        Popup.OnBoosterClaimed();
        analytics.SendVideoWatched(controller.Type);
    }

    public void OnVideoBoosterDismissed(VideoBoosterController controller)
    {
        MainMenu.HideVideoBooster(controller);
        BoosterService.OnBoosterClaimedOrDismissed(controller);
    }
}

public sealed class KinetraBoosterAnalyticsService(IAnalyticsProvider analytics)
{
    public void SendVideoWatched(eVideoBoosterType type) =>
        analytics.SendEvent(new DesignEvent("VideoWatched", Categories: ["Boosters", type.ToString()]));
}
