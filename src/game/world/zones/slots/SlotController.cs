/*
 * Joins a slot's model to the marker that shows it, and tells an optional listener when a person
 * takes or gives up the place. Holding and being there are separate: Associate sets only the
 * holder, and OnPersonReachesSlot marks the arrival that CanStartUsing asks for. Readiness follows
 * the markers' dependencies from one controller of the zone to the next.
 */
namespace Orvanta.Zones;

/// <summary>One place in a zone, and who holds it.</summary>
public sealed class SlotController(ZoneController ownerZone, SlotModel model, ISlotEventsListener? listener)
{
    public const int NO_SLOT_ID = -1;

    public ZoneController ownerZone { get; } = ownerZone;

    public SlotModel model { get; } = model;

    public ISlotView? view { get; private set; }

    public bool IsFree => PersonId == SlotModel.NO_PERSON_ID;

    public int PersonId => model.personId;

    public int Type => view?.Type ?? 0;

    public string ZoneType => ownerZone.model.template.zoneType;

    public bool CanStartUsing => CanStart([]);

    /// <summary>
    /// Leaves out whether this slot's own person has arrived. Entering itself in the set makes a
    /// chain that leads back here count as not ready.
    /// </summary>
    public bool HasDependenciesReady => DependenciesAreReady([this]);

    public void Associate(int personId)
    {
        model.personId = personId;
        listener?.OnSlotAssigned(this);
    }

    public void Free()
    {
        model.personId = SlotModel.NO_PERSON_ID;
        model.isPersonInSlot = false;
        listener?.OnSlotFreed(this);
    }

    public void OnPersonReachesSlot() => model.isPersonInSlot = true;

    public void OnPersonLeavesSlot() => model.isPersonInSlot = false;

    public void BindView(ISlotView view) => this.view = view;

    public void UnbindView() => view = null;

    /// <summary>
    /// The set holds the slots already asked along this chain. Add returns false for a repeated
    /// one, which ends a circle instead of recursing forever.
    /// </summary>
    bool CanStart(HashSet<SlotController> asked) => model.isPersonInSlot && asked.Add(this) && DependenciesAreReady(asked);

    /// <summary>Places that wait for each other in a circle are never ready.</summary>
    bool DependenciesAreReady(HashSet<SlotController> asked) =>
        view?.SlotDependency is not { } dependency || ownerZone.Slots.FindSlot(dependency)?.CanStart(asked) == true;
}
