using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>A building of the studio as it is seen in the city, with its scaffolding and whatever hangs over it.</summary>
public interface IKinetraZoneView : IZoneView
{
    /// <summary>Where a sign for work under way hangs.</summary>
    SceneObject? InProcessWidgetParent { get; }

    /// <summary>Takes note of the level, and of the places for people that stand there, without showing it.</summary>
    void SetLevel(int level);

    /// <summary>An empty lot on which something can be built.</summary>
    void ShowBuildable();

    /// <summary>The scaffolding of a building that stands already.</summary>
    void ShowUpgrading();

    void ShowUpgradeProgress(float progress);

    /// <summary>Takes any scaffolding away.</summary>
    void HideBuilding();

    /// <summary>Shows what the player has bought with gems.</summary>
    void ActivePremiumUpgrade();
}
