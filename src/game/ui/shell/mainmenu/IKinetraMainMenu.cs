using Orvanta.Kinetra.Modules.SpecialEvents;
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Kinetra.UI;

/// <summary>The buttons that lead from the city to everything else. Whoever changes what they show says so.</summary>
public interface IKinetraMainMenu
{
    /// <summary>A film has begun or ended.</summary>
    void RefreshCreateButtonState();

    void RefreshQuestNotification();

    /// <summary>A tutorial is over, played or not: the buttons that waited for it are shown.</summary>
    void RefreshTutorialButtons();

    /// <summary>The research building may stand now.</summary>
    void RefreshResearchButtonAvailability();

    void RefreshInvestigationSlider();

    void RefreshAnalysisSlider();

    void RefreshRecordingWidget();

    void RefreshVideoProfitsWidget();

    void NotifyVideoBooster(VideoBoosterController videoBooster);

    void HideVideoBooster(VideoBoosterController videoBooster);

    /// <summary>There is trouble on set, and it waits for the player's answer.</summary>
    void NotifySpecialEventAlert(SpecialEventController specialEvent);

    void HideSpecialEvent(SpecialEventController specialEvent);
}
