namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The kinds of buildings that a studio has.</summary>
public enum eKinetraZoneType
{
    UNKNOWN,
    HEADQUARTERS,

    /// <summary>A film set.</summary>
    LOCAL,

    WAREHOUSE,
    RESEARCH,
    MARKETING,

    /// <summary>Produces what films need: photography, sound, scripts, effects.</summary>
    RESOURCE,
}
