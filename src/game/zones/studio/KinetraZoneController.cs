/*
 * Holds together one studio building: its model, its view and the five sub-controllers that
 * Initialize makes through injected factories. Those factories must be injected before Initialize
 * runs, and the sub-controllers are null until it has. Questions about requirements go to the
 * Requisites service, and progress of construction comes from Build. ShowViewCurrentLevel redraws
 * the building in one of three states and, once it is built, passes the call on to its children.
 * The view is optional, so calls to it are guarded against null.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.People;
using Orvanta.Kinetra.Modules.Vehicles;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>
/// A building of the studio, or a workplace in one: what its next level asks for, who works there, and what has been improved.
/// </summary>
public class KinetraZoneController(KinetraZoneModel model) : ZoneController(model), IStudioZone
{
    const int EmployeeCapacity = 1;

    public KinetraZoneModel Model { get; } = model;

    public KinetraZoneStaticModel StaticModel => Model.kinetraStaticModel;

    /// <summary>The id of the template; the zone's own one is its model's.</summary>
    public string ID => StaticModel.id;

    public int Level => Model.level;

    public bool IsBuilding => Build.IsBuilding;

    public IKinetraZoneView? View { get; private set; }

    /// <summary>Only film sets have one.</summary>
    public IParkingView? ParkingView { get; set; }

    public ZoneAssignedPeopleSubController AssignedPeople { get; private set; } = null!;

    public ZoneUpgradesSubController Upgrades { get; private set; } = null!;

    public ZoneEmployeeSubController Employees { get; private set; } = null!;

    public ZoneUsageSubController Usage { get; private set; } = null!;

    public ZoneInProgressSubController InProgress { get; private set; } = null!;

    public eKinetraPeopleType EmployeeType => StaticModel.employeeType;

    /// <inheritdoc/>
    public IReadOnlyDictionary<int, PrerequisitesSetup> PrerequisitesByLevel { get; } = RequisitesUtils.GetPrerequisitesByLevel(
        model.kinetraStaticModel.prerequisitesLevels, model.kinetraStaticModel.prerequisites, model.kinetraStaticModel.prerequisitesValues);

    public bool HasChildren => Hierarchy.Children.Count > 0;

    public bool IsBuildable => !IsBuilt && MeetBuildingRequirements();

    /// <summary>Which of the template's improvement tiers belongs to the present level.</summary>
    public int CurrentTierIndex => Upgrades.HasTier ? Math.Clamp(Level - 1, 0, StaticModel.tiers!.Length - 1) : 0;

    /// <summary>
    /// Implemented explicitly: users of the interface get the narrower IZoneUpgrades, while users
    /// of the class get the sub-controller itself.
    /// </summary>
    IZoneUpgrades IStudioZone.Upgrades => Upgrades;

    [Inject]
    IZonesRequisitesService Requisites { get; set; } = null!;

    [Inject]
    Func<KinetraZoneController, ZoneAssignedPeopleSubController> CreateAssignedPeople { get; set; } = null!;

    [Inject]
    Func<KinetraZoneController, ZoneUpgradesSubController> CreateUpgrades { get; set; } = null!;

    [Inject]
    Func<KinetraZoneController, ZoneEmployeeSubController> CreateEmployees { get; set; } = null!;

    [Inject]
    Func<KinetraZoneController, ZoneUsageSubController> CreateUsage { get; set; } = null!;

    [Inject]
    Func<KinetraZoneController, ZoneInProgressSubController> CreateInProgress { get; set; } = null!;

    public override void Initialize()
    {
        base.Initialize();
        AssignedPeople = CreateAssignedPeople(this);
        Upgrades = CreateUpgrades(this);
        Employees = CreateEmployees(this);
        Usage = CreateUsage(this);
        InProgress = CreateInProgress(this);
        // Initialized only after all five sub-controllers exist, so that these two can reach the
        // others through the zone.
        Upgrades.Initialize();
        Usage.Initialize();
    }

    public override void Dispose()
    {
        base.Dispose();
        AssignedPeople.Dispose();
        Employees.Dispose();
        InProgress.Dispose();
    }

    public override void Tick(float deltaTime)
    {
        base.Tick(deltaTime);
        // Build is not ticked here by name; SimulationTick calls Build alone, so work in progress
        // stands still in that mode.
        InProgress.Tick(deltaTime);
    }

    /// <summary>While the player is away only builders go on.</summary>
    public void SimulationTick(float deltaTime) => Build.Tick(deltaTime);

    /// <summary>0 when there is nothing left to build.</summary>
    public float GetLevelUpCost() => IsAtMaxLevel ? 0 : Model.GetUpgradeCost();

    /// <summary>Whether the next level may be started; money is not asked about.</summary>
    public bool CanLevelUp() => !IsAtMaxLevel && MeetRequirements(Level + 1) == eRequirementResult.OK && Upgrades.Progress >= 1;

    /// <summary>
    /// The level is the one to be reached, not the present one: CanLevelUp at level 2 asks about
    /// level 3.
    /// </summary>
    public eRequirementResult MeetRequirements(int level) => Requisites.MeetRequirements(this, level);

    public bool MeetBuildingRequirements() => Requisites.MeetBuildingRequirements(this);

    /// <summary>
    /// The level makes no difference: the capacity is 1 at each of them.
    /// </summary>
    public int GetEmployeeCapacity(int level) => EmployeeCapacity;

    /// <summary>Places in this building first, then in what is built into it.</summary>
    public List<SlotController> FindSlotsInHierarchy(Predicate<SlotController> filter) =>
        [.. Slots.FindSlots(filter), .. Hierarchy.FindAll<KinetraZoneController>().SelectMany(child => child.FindSlotsInHierarchy(filter))];

    /// <inheritdoc cref="FindSlotsInHierarchy"/>
    public SlotController? FindSlotInHierarchy(Predicate<SlotController> filter) =>
        Slots.Slots.FindSlot(filter)
        ?? Hierarchy.FindAll<KinetraZoneController>()
            .Select(child => child.FindSlotInHierarchy(filter)).FirstOrDefault(slot => slot is not null);

    public override void ShowViewCurrentLevel()
    {
        // A child of an unbuilt parent draws nothing. It gets its turn when the parent is built,
        // since ShowBuilt calls this method on each child.
        if (!IsParentBuilt)
            return;
        // The order of the tests matters. A building under upgrade is both built and building, and
        // must go to ShowBuilt; only one that is building without being built is a first
        // construction.
        if (IsBuilt)
            ShowBuilt();
        else if (IsBuilding)
            ShowFirstConstruction();
        else
            ShowLot();
        View?.Show();
        View?.RefreshSlots();
        RefreshZoneLogic();
    }

    protected override void LoadInternal(ZoneSaveModel saveModel)
    {
        // A save of another type arrives here as null. The upgrades are loaded before the view is
        // drawn, so that drawing starts from the restored state.
        Upgrades.Load(saveModel as KinetraZonePersistentModel);
        ShowViewCurrentLevel();
    }

    protected override void BindViewInternal(IZoneView view)
    {
        // A view without the studio's interface leaves View null, and the building then goes on
        // without a picture. The level is only noted here; ShowViewCurrentLevel does the drawing.
        View = view as IKinetraZoneView;
        View?.SetLevel(Level);
    }

    void ShowBuilt()
    {
        if (IsBuilding)
        {
            View?.ShowUpgrading();
            View?.ShowUpgradeProgress(Build.Progress);
        }
        else
        {
            View?.HideBuilding();
        }
        View?.ShowLevel(Level);
        // The children come last, as their own check for a built parent passes only in this state.
        foreach (var child in Hierarchy.Children)
            child.ShowViewCurrentLevel();
    }

    void ShowFirstConstruction()
    {
        View?.Hide();
        View?.ShowBuilding();
        View?.ShowBuildingProgress(Build.Progress);
    }

    /// <summary>A lot that can be built on is marked.</summary>
    void ShowLot()
    {
        // A lot whose requirements are not met is drawn at the "not built" level instead of being
        // marked.
        if (MeetBuildingRequirements())
            View?.ShowBuildable();
        else
            View?.ShowLevel(ZoneModel.NOT_BUILT_LEVEL);
        View?.HideBuilding();
    }
}
