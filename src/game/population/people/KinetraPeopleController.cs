using Orvanta.People;

namespace Orvanta.Kinetra.Modules.People;

/// <summary>Somebody of the studio: belongs to a building, holds one place in it, and has a look of their own.</summary>
public class KinetraPeopleController(KinetraPeopleModel model) : PeopleController(model)
{
    public KinetraPeopleModel KinetraModel { get; } = model;

    public KinetraPeopleView? View => BaseView as KinetraPeopleView;

    public PeopleAssociatedZoneSubController AssociatedZone { get; private set; } = null!;

    public PeopleSlotSubController Slot { get; private set; } = null!;

    [Inject]
    protected IPeopleVisualPrefabsService VisualPrefabs { get; private set; } = null!;

    protected override void InitializeInternal()
    {
        AssociatedZone = new PeopleAssociatedZoneSubController(KinetraModel);
        Slot = new PeopleSlotSubController(KinetraModel);
    }

    protected override void DisposeInternal()
    {
        Slot.FreeCurrentSlot();
        AssociatedZone.FreeZone();
    }

    protected override void SpawnInWorldInternal()
    {
        Fsm?.SetReferences(this);
        InitializePrefabloader();
        View?.ShowVisual(GetVisualSuffix());
    }

    /// <summary>Chooses the wardrobe from which the person is dressed.</summary>
    protected virtual void InitializePrefabloader() => View?.InitializePrefabLoader();

    protected virtual string GetVisualSuffix() => GenerateRandomVisual().ToString("00");

    protected virtual int GenerateRandomVisual() => VisualPrefabs.SelectRandomPrefabSuffix(KinetraModel.PeopleType);
}
