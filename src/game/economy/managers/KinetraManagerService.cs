namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>The studio's managers as the shop sells them. A type is the name of an <see cref="eManagersType"/>.</summary>
public interface IKinetraManagerService
{
    void Initialize();

    void Dispose();

    void Load(ManagerServicePersistentModel persistentModel);

    List<KinetraManagerStaticModel> GetManagersOfType(string type);

    /// <summary>In the order of hiring.</summary>
    List<KinetraManagerStaticModel> GetUnlockedManagersOfType(string type);

    /// <summary>Those who are still for sale.</summary>
    List<KinetraManagerStaticModel> GetLockedManagersOfType(string type);

    /// <summary>Takes note of whoever has been hired since.</summary>
    void UpdateUnlockedManagers();

    /// <summary>Some managers are sold in pairs only: who owns one of a pair gets the other.</summary>
    void CheckRemovedManagers();
}

/// <inheritdoc cref="IKinetraManagerService"/>
public sealed class KinetraManagerService(IManagerStaticModelsService staticModels, IManagerService managers) : IKinetraManagerService
{
    static readonly (string, string)[] Pairs =
        [("MANAGER_AC_1", "MANAGER_DC_1"), ("MANAGER_LTC_1", "MANAGER_IC_1"), ("MANAGER_IC_2", "MANAGER_LTC_2")];

    List<string> hired = [];

    public void Initialize() => hired.Clear();

    public void Dispose() => hired.Clear();

    public void Load(ManagerServicePersistentModel persistentModel) => hired = [.. persistentModel.unlockedManagers];

    public List<KinetraManagerStaticModel> GetManagersOfType(string type) => OfType(type, staticModels.GetManagerStaticModels().Values);

    public List<KinetraManagerStaticModel> GetUnlockedManagersOfType(string type) =>
        OfType(type, hired.Select(staticModels.FindManagerStaticModel));

    public List<KinetraManagerStaticModel> GetLockedManagersOfType(string type) =>
        GetManagersOfType(type).FindAll(manager => !hired.Contains(manager.id));

    public void UpdateUnlockedManagers() => hired = [.. hired.Union(staticModels.GetManagerStaticModels().Keys.Where(managers.HasManager))];

    public void CheckRemovedManagers()
    {
        foreach (var (one, other) in Pairs)
        {
            if (managers.HasManager(one))
                managers.HireManager(other);
            if (managers.HasManager(other))
                managers.HireManager(one);
        }
    }

    static List<KinetraManagerStaticModel> OfType(string type, IEnumerable<ManagerStaticModel?> candidates) =>
        [.. candidates.OfType<KinetraManagerStaticModel>().Where(manager => manager.type == type)];
}
