using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>A menu that speaks of one building: the camera turns there, and back when the menu closes.</summary>
public abstract class ZoneFocusMenu : KinetraMenu
{
    protected TitleMenuWidget titleWidget = null!;

    public override bool ShowHeader => true;

    public KinetraZoneController Zone { get; private set; } = null!;

    protected override IEnumerable<IWidget> Widgets => [titleWidget];

    [Inject]
    ZoneFocusService Focus { get; set; } = null!;

    public virtual void SetData(KinetraZoneController zone)
    {
        Zone = zone;
        Focus.Remember();
        titleWidget.SetData(zone);
    }

    protected override void OnEnable() => Engine.Screen.Resized += KeepInSight;

    protected override void OnDisable() => Engine.Screen.Resized -= KeepInSight;

    protected override void PreShow()
    {
        base.PreShow();
        Focus.Focus(Zone);
    }

    protected override void PreHide()
    {
        base.PreHide();
        Focus.Unfocus(Zone);
    }

    /// <summary>A window of another shape leaves the building another place.</summary>
    void KeepInSight()
    {
        if (HasFocus)
            Focus.Focus(Zone);
    }
}
