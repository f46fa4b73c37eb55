using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Builders;

public interface IBuildersDataProviderService
{
    /// <summary>What the account calls the crews that the player owns.</summary>
    string GetResourceName();

    IReadOnlyList<ZoneController> GetCurrentBuildingZones();

    int GetBuilderSlotType();
}

public interface IBuilderModelFactory
{
    BuilderModel Create(int id);
}

public interface IBuilderViewsPoolService
{
    void Initialize();

    IBuilderView? Spawn();

    void Despawn(IBuilderView view);

    void Dispose();
}

public interface IBuildersEventsListener
{
    void OnBuilderCreated(BuilderController builder);

    void OnBuilderGoToWork(BuilderController builder);

    void OnBuilderGoToRest(BuilderController builder);
}

/// <summary>A crew as it is seen on its building site.</summary>
public interface IBuilderView
{
    void Show();

    /// <summary>Takes these places and works there.</summary>
    void AnimateOnSlots(IReadOnlyList<SlotController> slots);

    void Hide();

    void Dispose();
}
