namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>The managers whom the studio has hired for good.</summary>
public interface IManagerService
{
    void Initialize();

    /// <summary>Shows in the city who works for the studio.</summary>
    void InitializeScene(IManagersView managersView);

    void Dispose();

    void Load(ManagerServicePersistentModel persistentModel);

    ManagerServicePersistentModel Save();

    /// <summary>Nothing happens for an unknown manager, or for one who is hired already.</summary>
    void HireManager(string managerId);

    /// <param name="type">The name of an <see cref="eManagersType"/>.</param>
    float GetUnlockedManagerBonusByType(string type);

    int GetUnlockedManagerCountByType(string type);

    /// <summary>What all managers of a type would give together, hired or not.</summary>
    float GetManagerMaxBonusByType(string type);

    bool HasManager(string managerId);
}

public interface IManagersServiceEventListener
{
    void OnManagerHired();
}

public interface IManagerStaticModelsService
{
    /// <summary>Null, with a warning, for an unknown id.</summary>
    ManagerStaticModel? FindManagerStaticModel(string id);

    Dictionary<string, ManagerStaticModel> GetManagerStaticModels();
}

/// <summary>The save's block for the managers.</summary>
public sealed class ManagerServicePersistentModel
{
    /// <summary>In the order of hiring.</summary>
    public List<string> unlockedManagers = [];
}
