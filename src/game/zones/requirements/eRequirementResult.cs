namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>Whether a building may rise, or what stands in the way. The names are also those of texts.</summary>
public enum eRequirementResult
{
    OK,
    MAX_LEVEL_REACHED,
    PREREQUISITES_NOT_MET,
    HQ_FILM_ANALYSIS_IN_PROGRESS,
    LOCAL_FILMING_IN_PROGRESS,
    WAREHOUSE_THEME_UPGRADE_IN_PROGRESS,
    RESEARCH_INVESTIGATION_IN_PROCESS,
    MARKETING_CAMPAIGN_IN_PROCESS,
    RESOURCES_RESOURCE_PRODUCING,
    NO_BUILDERS_AVAILABLE,
}
