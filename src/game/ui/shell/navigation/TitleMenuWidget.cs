using Orvanta.Core;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>The title of a building's menu: the name of its zone.</summary>
public sealed class TitleMenuWidget : BaseWidget
{
    const string UI_PREFIX = "UI_";
    const string LABEL_SUFFIX = "_NAME";

    public required Label titleLabel { get; init; }

    /// <summary>A workplace goes by the name of the building around it.</summary>
    public void SetData(KinetraZoneController zone)
    {
        var named = zone.Hierarchy.ParentZone as KinetraZoneController ?? zone;
        titleLabel.Text = Engine.Texts.Get(UI_PREFIX + named.ID + LABEL_SUFFIX);
    }
}
