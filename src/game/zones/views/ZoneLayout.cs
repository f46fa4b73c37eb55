using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What the city's plan says of every building, whatever its kind.</summary>
/// <param name="Id">The building's own.</param>
/// <param name="TemplateId">That of its design.</param>
/// <param name="ExteriorParent">Holds the building as it looks at its level.</param>
/// <param name="BuildingParent">Holds the works around it.</param>
public sealed record ZoneLayout(string Id, string TemplateId, SceneObject ExteriorParent, SceneObject BuildingParent)
{
    public int InitialLevel { get; init; }

    public string ExteriorPrefabFolder { get; init; } = "";

    /// <summary>What the names of all templates of the building begin with.</summary>
    public string ExteriorPrefabPrefix { get; init; } = "";

    /// <summary>Where the builders' sign hangs, and that of any other work under way.</summary>
    public SceneObject Sign { get; init; } = ExteriorParent;

    public float BuildIndicatorScale { get; init; } = 1;

    public ZoneZoomPoint? ZoomPoint { get; init; }

    /// <summary>Seen once the player has bought it with gems.</summary>
    public SceneObject? PremiumUpgrade { get; init; }
}
