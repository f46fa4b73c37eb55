/*
 * Hires or fires through the staff controller of a zone that is looked up afresh on each call: by
 * id, by employee type, by being built, or by the resource its generator makes. Every look-up may
 * end in null, and the null-conditional calls then turn the command into no action.
 */
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Hires and fires the employees of buildings. Only the stunt double is paid for.</summary>
public sealed class EmployeesHacks : Hacks
{
    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    /// <summary>
    /// Null if the zone is missing, is no LocalZoneController, or employs nobody itself and has no
    /// built workplace beneath it.
    /// </summary>
    ZoneEmployeeSubController? FirstSet => StaffOf(Zones.Find("F01_LOCAL_1") as LocalZoneController);

    /// <summary>
    /// Takes the zone's own staff without StaffOf, because the filter already rules out the type
    /// UNKNOWN.
    /// </summary>
    public void SpawnHQEmployee() => Zones
        .FindFirst<KinetraZoneController>(zone => zone.EmployeeType == eKinetraPeopleType.HQ_EMPLOYEE)
        ?.Employees.HireEmployee(spendHiringCost: false);

    /// <summary>
    /// Warehouses not yet built are passed over, and StaffOf then decides between the warehouse's
    /// own staff and that of a workplace in it.
    /// </summary>
    public void SpawnWarehouseEmployee() =>
        StaffOf(Zones.FindFirst<WarehouseZoneController>(zone => zone.IsBuilt))?.HireEmployee(spendHiringCost: false);

    public void HireLocal0Employee() => FirstSet?.HireEmployee(spendHiringCost: false);

    public void FireLocal0Employee() => FirstSet?.FireEmployee();

    public void HireMusicGeneratorEmployee() => Generator(eFilmResourceType.MUSIC)?.HireEmployee(spendHiringCost: false);

    public void FireMusicGeneratorEmployee() => Generator(eFilmResourceType.MUSIC)?.FireEmployee();

    public void HireStuntGeneratorEmployee() => Generator(eFilmResourceType.STUNT)?.HireEmployee(spendHiringCost: true);

    public void FireStuntGeneratorEmployee() => Generator(eFilmResourceType.STUNT)?.FireEmployee();

    /// <summary>A building that employs nobody itself has its staff in a workplace.</summary>
    static ZoneEmployeeSubController? StaffOf(KinetraZoneController? zone) => zone?.EmployeeType == eKinetraPeopleType.UNKNOWN
        ? zone.Hierarchy.FindFirst<KinetraZoneController>(workplace => workplace.IsBuilt)?.Employees
        : zone?.Employees;

    ZoneEmployeeSubController? Generator(eFilmResourceType type) => Zones.FindFirstGenerator(type)?.Employees;
}
