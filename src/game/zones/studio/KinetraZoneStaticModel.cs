using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>What designers decide about a building of the studio.</summary>
public sealed class KinetraZoneStaticModel : ZoneStaticModel
{
    public eKinetraZoneType kinetraZoneType => zoneType.ToEnumType<eKinetraZoneType>();

    /// <summary>The kind of building as menus name and paint it.</summary>
    public string controllerType = "";

    /// <summary>The levels that ask for something, in the order of the groups of the two texts below.</summary>
    public int[]? prerequisitesLevels;

    /// <summary>Names of statistics: [a,b][c].</summary>
    public string? prerequisites;

    /// <summary>The least value of each: [1,2][3].</summary>
    public string? prerequisitesValues;

    /// <summary>Money for each level; the first entry is the price of building.</summary>
    public float[] moneyCost = [];

    /// <summary>The improvement tier of each level; the last one stays for all levels above.</summary>
    public string[]? tiers;

    public string employeePeopleTypeRaw = "";

    public eKinetraPeopleType employeeType => employeePeopleTypeRaw.ToEnumType<eKinetraPeopleType>();

    /// <summary>Empty when the building has none.</summary>
    public string premiumUpgrade = "";

    /// <summary>Number of a film set, which decides its colors and icons.</summary>
    public string setName = "";
}
