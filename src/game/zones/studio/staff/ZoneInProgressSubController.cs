namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The sign over a building in which something is under way, such as research.</summary>
public sealed class ZoneInProgressSubController(KinetraZoneController zone, IInProcessWidgetsPool widgets) : KinetraZoneSubController(zone)
{
    IInProcessWidget? shown;
    IInProgressService? process;

    public bool IsShowing => shown is not null;

    /// <summary>A sign that hangs already goes on to show what it was made for.</summary>
    public void ShowInProcessWidget(IInProgressService inProgressService)
    {
        if (shown is null)
        {
            shown = widgets.Spawn();
            shown.SetData(process = inProgressService);
        }
        if (zone.View?.InProcessWidgetParent is { } anchor)
        {
            shown.Transform.Object.SetParent(anchor, keepWorldPlace: false);
            shown.Transform.Position = anchor.Transform.Position;
        }
        shown.Show();
    }

    public void HideInProcessWidget()
    {
        if (shown is not { } widget)
            return;
        (shown, process) = (null, null);
        widget.Hide();
        widgets.Despawn(widget);
    }

    /// <summary>Whatever is finished needs no sign.</summary>
    public void Tick(float deltaTime)
    {
        if (process is { RemainingTime: <= 0 })
            HideInProcessWidget();
        shown?.Tick(deltaTime);
    }

    public void Dispose() => HideInProcessWidget();
}
