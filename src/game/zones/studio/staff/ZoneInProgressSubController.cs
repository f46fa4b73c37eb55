namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The sign over a building in which something is under way, such as research.</summary>
public sealed class ZoneInProgressSubController(KinetraZoneController zone, IInProcessWidgetsPool widgets) : KinetraZoneSubController(zone)
{
    IInProcessWidget? shown;

    /// <summary>A sign that hangs already goes on to show what it was made for.</summary>
    public void ShowInProcessWidget(IInProgressService inProgressService)
    {
        if (shown is null)
        {
            shown = widgets.Spawn();
            shown.SetData(inProgressService);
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
        shown = null;
        widget.Hide();
        widgets.Despawn(widget);
    }

    public void Tick(float deltaTime) => shown?.Tick(deltaTime);

    public void Dispose() => HideInProcessWidget();
}
