using System.Numerics;
using Orvanta.Core;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The sign over a building site: how long the builders still need, and how far they are.</summary>
public sealed partial class KinetraZoneBuildJobView : Component, IZoneBuildJobView
{
    const int LongestTime = 3;

    Label remainingTimeLabel = null!;
    Slider progressSlider = null!;
    KinetraZoneController? kinetraZone;

    public ZoneController? Zone => kinetraZone;

    public void Initialize() { }

    public void Dispose() { }

    public void BindTo(ZoneController zone)
    {
        kinetraZone = (KinetraZoneController)zone;
        Show();
        if (kinetraZone.View is not KinetraZoneView { buildIndicatorPivot: { } pivot } view)
            return;
        Transform.LocalScale = new Vector3(view.buildIndicatorScale);
        Transform.Position = pivot.Transform.Position;
        Transform.Rotation = pivot.Transform.Rotation;
    }

    public void ShowProgress(float progress) => progressSlider.Value = progress;

    /// <summary>The second that has begun counts: at 0 the builders are gone.</summary>
    public void ShowRemainingTime(float remainingTime) =>
        remainingTimeLabel.Text = MathF.Ceiling(remainingTime).ToShortReadableTime(LongestTime, TIME_UNIT.SECOND, TIME_UNIT.DAY);

    public void ShowSpeed(int speed) { }

    public void Show() => Object.IsActive = true;

    public void Hide() => Object.IsActive = false;
}
