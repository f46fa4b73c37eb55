namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>The managers whom the studio has hired for good.</summary>
public interface IManagerService : IUnbuilt, IUnbuiltPersistence<ManagerServicePersistentModel>
{
    /// <summary>Shows in the city who works for the studio.</summary>
    /// <param name="managersView">Below it stand the figures of all managers.</param>
    void InitializeScene(SceneObject managersView);
}

/// <summary>The studio's managers as the shop sells them.</summary>
public interface IKinetraManagerService : IUnbuilt, IUnbuiltPersistence<ManagerServicePersistentModel>
{
    /// <summary>Makes good for managers that are no longer sold alone.</summary>
    void CheckRemovedManagers();
}
