using Orvanta.Core;
using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Kinetra.UI;

/// <summary>A piece of the main menu that another department brings along.</summary>
public interface IMainMenuWidget : IWidget
{
    UIObject Build();
}

/// <summary>The films that are being shot.</summary>
public interface IRecordingWidget : IMainMenuWidget
{
    /// <summary>Shows one element for each film.</summary>
    void SetData();

    void Refresh();
}

/// <summary>Offers a reward for watching a video.</summary>
public interface IVideoBoosterWidget : IMainMenuWidget
{
    /// <summary>The one on offer.</summary>
    VideoBoosterController? VideoBooster { get; }

    void Notify(VideoBoosterController videoBooster);

    /// <summary>Null when the tab is out already.</summary>
    Sequence? SlideOutTab();
}

/// <summary>Tells of trouble on a set.</summary>
public interface ISpecialEventsAlertWidget : IMainMenuWidget
{
    /// <summary>The last one that came up.</summary>
    SpecialEventController? SpecialEvent { get; }

    void Notify(SpecialEventController specialEvent);

    void SlideOutTab();
}

/// <summary>Tells for how long videos still raise the income.</summary>
public interface IVideoProfitsWidget : IMainMenuWidget
{
    void Refresh();

    void RefreshRemainingTime();
}
