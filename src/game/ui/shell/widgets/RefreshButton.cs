using Orvanta.Core;
using Orvanta.Times;

namespace Orvanta.Kinetra.UI;

/// <summary>Brings new faces to the scouting panel, and then has to rest for a while.</summary>
public sealed class RefreshButton : ButtonBase
{
    int timeToNextRefresh;

    /// <summary>Shown while the button can be pressed.</summary>
    public required SceneObject refresParent { get; init; }

    /// <summary>Shown while it rests.</summary>
    public required SceneObject cooldownParent { get; init; }

    public required Label cooldownLabel { get; init; }

    public required Label label { get; init; }

    /// <summary>When the scouts came back last, by the server's clock; 0 when they have never been out.</summary>
    public required Func<int> lastRefreshTime { get; init; }

    /// <summary>Seconds of rest.</summary>
    public int cooldownTime { get; set; }

    /// <summary>Seconds left of the rest.</summary>
    public int Cooldown => timeToNextRefresh - timeService.RealTime;

    [Inject]
    ITimeService timeService { get; set; } = null!;

    public void SetCooldown(int cooldown) => cooldownTime = cooldown;

    public void SetLabel(string text) => label.Text = text;

    public void Tick(float deltaTime) => RefreshCooldown();

    public void RefreshCooldown()
    {
        if (lastRefreshTime() is not (var last and >= 1))
            return;
        timeToNextRefresh = cooldownTime + last;
        var mayRefresh = Cooldown <= 0;
        if (Interactable != mayRefresh)
        {
            refresParent.IsActive = mayRefresh;
            cooldownParent.IsActive = !mayRefresh;
            Interactable = mayRefresh;
        }
        if (!mayRefresh)
            cooldownLabel.Text = Cooldown.ToCronometer(TIME_UNIT.SECOND, TIME_UNIT.MINUTE);
    }
}
