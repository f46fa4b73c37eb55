/*
 * Ties a zone's model and view to four sub-controllers for building, hierarchy, slots and timed
 * jobs. ZonesSystem calls Initialize before it hands a zone out, and Load and BindView come after
 * that because they use the sub-controllers. Both end in ShowViewCurrentLevel, unless the template
 * asks for manual loading. Subclasses add their own data and view work through the Internal hooks,
 * which the public methods call along the way.
 */
namespace Orvanta.Zones;

/// <summary>
/// A place of the city that can be built and raised level by level. It counts as built only while everything around it is.
/// </summary>
public class ZoneController(ZoneModel model)
{
    public ZoneModel model { get; } = model;

    public ZoneBuildSubController Build { get; private set; } = null!;

    public ZoneHierarchySubController Hierarchy { get; private set; } = null!;

    public ZoneSlotsSubController Slots { get; private set; } = null!;

    public ZoneTimedJobsSubController TimedJobs { get; private set; } = null!;

    public IZoneView? baseView { get; private set; }

    /// <summary>
    /// Asks up the whole chain of parents: a zone at level 2 inside one at level 0 does not count
    /// as built.
    /// </summary>
    public bool IsBuilt => model.level > ZoneModel.NOT_BUILT_LEVEL && IsParentBuilt;

    /// <summary>
    /// A zone without a parent counts as standing on built ground, which ends the climb.
    /// </summary>
    public bool IsParentBuilt => Hierarchy.ParentZone?.IsBuilt ?? true;

    public bool IsAtMaxLevel => model.level >= model.template.maxLevel;

    /// <summary>How far the zone and all in it have come, 0 to 1.</summary>
    public float ZoneProgress => GetZoneProgress(0);

    [Inject]
    Func<ZoneController, ZoneBuildSubController> CreateBuild { get; set; } = null!;

    [Inject]
    Func<ZoneController, ZoneHierarchySubController> CreateHierarchy { get; set; } = null!;

    [Inject]
    Func<ZoneController, ZoneSlotsSubController> CreateSlots { get; set; } = null!;

    [Inject]
    Func<ZoneController, ZoneTimedJobsSubController> CreateTimedJobs { get; set; } = null!;

    /// <summary>
    /// The injected factories must be set by now; each gets this zone and makes the part that
    /// belongs to it.
    /// </summary>
    public virtual void Initialize()
    {
        Build = CreateBuild(this);
        Hierarchy = CreateHierarchy(this);
        Slots = CreateSlots(this);
        TimedJobs = CreateTimedJobs(this);
    }

    public virtual void Dispose() => TimedJobs.Dispose();

    public virtual void Tick(float deltaTime) => Build.Tick(deltaTime);

    public void Load(ZoneSaveModel saveModel)
    {
        // Must come before Build.Load, which compares this level with the maximum and takes the
        // build time of the level after it.
        model.level = saveModel.level;
        Build.Load(saveModel.buildJob);
        LoadInternal(saveModel);
        if (!model.template.manualLoad)
            ShowViewCurrentLevel();
    }

    public ZoneSaveModel Save()
    {
        // A subclass may return its own kind of save model; the common fields are then filled in
        // here.
        var saved = SaveInternal();
        saved.id = model.id;
        saved.templateId = model.template.id;
        saved.level = model.level;
        saved.buildJob = Build.Save();
        return saved;
    }

    public void BindView(IZoneView view)
    {
        baseView = view;
        // Set before the first ShowLevel, so that the view already knows which look belongs to
        // which level.
        view.SetVisualOverrides(model.template.visualLevels);
        Slots.BindView(view);
        BindViewInternal(view);
        if (!model.template.manualLoad)
            ShowViewCurrentLevel();
    }

    /// <summary>Shows the zone as it is now, and all that lies in it.</summary>
    public virtual void ShowViewCurrentLevel()
    {
        // Asked first, so a built zone keeps its look while it is being raised further. If the
        // parent isn't built either and no work is going on, the view is left as it is.
        if (IsBuilt)
        {
            baseView?.ShowLevel(model.level);
            // Whether the children count as built depends on this zone, so they are shown anew
            // with it.
            foreach (var child in Hierarchy.Children)
                child.ShowViewCurrentLevel();
            RefreshZoneLogic();
        }
        else if (Build.IsBuilding)
        {
            baseView?.ShowBuilding();
            RefreshZoneLogic();
        }
        else if (IsParentBuilt)
        {
            baseView?.ShowLevel(ZoneModel.NOT_BUILT_LEVEL);
        }
    }

    public void RefreshZoneLogic()
    {
        Slots.RefreshSlots();
        RefreshZoneLogicInternal();
    }

    public int GetCurrentHierarchyLevel() => model.level + Hierarchy.Children.Sum(child => child.GetCurrentHierarchyLevel());

    public int GetMaxHierarchyLevel() => model.template.maxLevel + Hierarchy.Children.Sum(child => child.GetMaxHierarchyLevel());

    /// <summary>How far it would have come with so many more levels.</summary>
    public float GetZoneProgress(int addedLevels)
    {
        // With level 1 of 3 and one child at 0 of 2 this is 1 / 5 = 0.2, and one added level makes
        // it 0.4. If the maximum is 0 the answer is 1, without a division.
        var (current, most) = (GetCurrentHierarchyLevel() + addedLevels, GetMaxHierarchyLevel());
        return current < most ? (float)current / most : 1;
    }

    protected virtual void LoadInternal(ZoneSaveModel saveModel) { }

    protected virtual ZoneSaveModel SaveInternal() => new();

    protected virtual void BindViewInternal(IZoneView view) { }

    protected virtual void UnbindViewInternal() { }

    protected virtual void RefreshZoneLogicInternal() { }
}
