namespace Orvanta.Kinetra.Modules.People;

/// <summary>Who walks through the studio. The names are also those of their templates and pools.</summary>
public enum eKinetraPeopleType
{
    UNKNOWN,
    ACTOR,
    DIRECTOR,
    HQ_EMPLOYEE,
    LOCAL_EMPLOYEE,
    WAREHOUSE_EMPLOYEE,
    RESEARCH_EMPLOYEE,
    MARKETING_EMPLOYEE,
    RESOURCE_EMPLOYEE,
    VISITOR,
}
