using Orvanta.Core;
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Kinetra.UI;

/// <summary>Claims or dismisses the booster that the popup shows.</summary>
public sealed class VideoBoosterPopupController : MenuController<VideoBoosterPopup>, IVideoBoosterPopupEventsListener
{
    public void Show(VideoBoosterController booster)
    {
        menu.SetData(booster);
        menu.Refresh();
        ShowMenu();
    }

    /// <summary>The gems booster covers the popup while it waits for the server, and closes it afterwards.</summary>
    public void OnBoosterClaimed()
    {
        if (uiSystem.TopMostMenu == menu)
            HideMenu();
    }

    public void OnVideoWatched() => menu.VideoBooster.Claim();

    /// <summary>A booster that is over has its successor already; dismissing it again would draw a second one.</summary>
    public void OnVideoCanceled()
    {
        if (!menu.VideoBooster.IsAvailable)
            return;
        menu.VideoBooster.Dismiss();
        menu.RefreshAvailability();
    }

    public void OnVideoError() => OnVideoCanceled();
}
