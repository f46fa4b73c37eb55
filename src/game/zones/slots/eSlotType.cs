namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What a place in a building is for.</summary>
public enum eSlotType
{
    UNKNOWN,
    IDLE,
    USE,
    EMPLOYEE,
    BUILD_SET,
    BUILD_ZONE,
    ENTRY_ZONE,
    CHANGE_COSTUME,
    ACTOR,
    REST,
    DIRECTOR,
    VISITOR,
}
