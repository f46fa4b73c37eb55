using Orvanta.Core;
using Orvanta.Kinetra.Modules.VideoBoosters;

namespace Orvanta.Kinetra.UI;

/// <summary>The films that are being shot.</summary>
public interface IRecordingWidget : IWidget
{
    /// <summary>Shows one element for each film.</summary>
    void SetData();

    void Refresh();
}

/// <summary>Offers a reward for watching a video.</summary>
public interface IVideoBoosterWidget : IWidget
{
    /// <summary>The one on offer.</summary>
    IVideoBooster? VideoBooster { get; }

    void Notify(IVideoBooster videoBooster);

    void SlideOutTab();
}

/// <summary>Tells for how long videos still raise the income.</summary>
public interface IVideoProfitsWidget : IWidget
{
    void Refresh();

    void RefreshRemainingTime();
}
