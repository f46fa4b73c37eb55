using Orvanta.Kinetra.Game;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Managers;

/// <summary>Finds managers in the design data.</summary>
public sealed class ManagerStaticModelsService(KinetraGameStaticModel design) : IManagerStaticModelsService
{
    public ManagerStaticModel? FindManagerStaticModel(string id) => design.FindManager(id);

    public Dictionary<string, ManagerStaticModel> GetManagerStaticModels() =>
        design.managers.ToDictionary(entry => entry.Key, ManagerStaticModel (entry) => entry.Value);
}

/// <summary>Takes a hired manager off the shop's list, and saves.</summary>
public sealed class ManagersServiceEventListener(IKinetraManagerService shopList, IKinetraSaveService saveService)
    : IManagersServiceEventListener
{
    public void OnManagerHired()
    {
        shopList.UpdateUnlockedManagers();
        saveService.Save();
    }
}
