/*
 * Shows how far an IInProgressService has come. SetData stores the service and sets its icon, and
 * TickInternal then asks it for time and progress on every tick, so the service need not report
 * changes. Show turns the sign as the camera stands at that moment.
 */
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The sign over a building in which something takes its time, such as research.</summary>
public sealed partial class InProcessWidget : ComposedWidget, IInProcessWidget
{
    const float StripsAnimationSpeed = 24;

    ScrollingStrip strips = null!;
    Image progressFillImage = null!;
    Image icon = null!;
    Label remainingTimeLabel = null!;
    IInProgressService? inProgressService;

    [Inject]
    ICameraService CameraService { get; set; } = null!;

    [Inject]
    IAssetProvider AssetProvider { get; set; } = null!;

    public void SetData(IInProgressService inProgressService)
    {
        this.inProgressService = inProgressService;
        icon.Sprite = AssetProvider.ProvideResourceByName<Sprite>(inProgressService.IconName);
    }

    public void Show()
    {
        Transform.Rotation = CameraService.Camera.Transform.Rotation;
        Object.IsActive = true;
    }

    public void Hide() { }

    protected override void TickInternal(float deltaTime)
    {
        // Before SetData there is nothing to ask, so the tick ends here.
        if (inProgressService is not { } process)
            return;
        remainingTimeLabel.Text = process.RemainingTime.ToShortReadableTime(IntExtensions.AllUnits, TIME_UNIT.SECOND, TIME_UNIT.DAY);
        strips.Scroll(StripsAnimationSpeed * deltaTime);
        // The ring empties as the work goes on: a progress of 0.25 leaves 0.75 of it.
        progressFillImage.FillAmount = 1 - process.Progress;
    }
}
