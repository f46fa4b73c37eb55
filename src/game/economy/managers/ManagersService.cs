/*
 * Keeps the ids of the hired managers and looks each one up in the design data whenever a bonus or
 * count is asked for. Initialize and Dispose empty the state, and Load replaces the ids.
 * InitializeScene paints every figure from the ids held at that moment, so a later Load does not
 * repaint them.
 */
using Orvanta.Saves;

namespace Orvanta.Kinetra.Modules.Managers;

/// <inheritdoc cref="IManagerService"/>
/// <remarks>A saved manager whom the design no longer knows stays in the save, and adds nothing.</remarks>
public sealed class ManagersService(IManagerStaticModelsService staticModels) : IManagerService
{
    public const string NO_ADS_MANAGER = "MANAGER_NO_ADS_1";

    readonly Dictionary<string, IManagerView> figures = [];
    List<string> hired = [];

    [Inject]
    ISaveService SaveService { get; set; } = null!;

    [Inject]
    IManagersServiceEventListener Listener { get; set; } = null!;

    public void Initialize() => Clear();

    public void InitializeScene(IManagersView managersView)
    {
        foreach (var figure in managersView.GetManagerViews())
        {
            figures[figure.GetId()] = figure;
            if (HasManager(figure.GetId()))
                figure.ShowUnlocked();
            else
                figure.ShowLocked();
        }
    }

    public void Dispose() => Clear();

    /// <summary>
    /// Works on a copy, so that hiring or clearing here leaves the loaded model as it was.
    /// </summary>
    public void Load(ManagerServicePersistentModel persistentModel) => hired = [.. persistentModel.unlockedManagers];

    public ManagerServicePersistentModel Save() => new() { unlockedManagers = [.. hired] };

    public void HireManager(string managerId)
    {
        // An id that the design lacks and a manager already hired are both passed over, so no id
        // is added twice here.
        if (staticModels.FindManagerStaticModel(managerId) is not { } manager || HasManager(manager.id))
            return;

        // The id must be listed before the listener runs, because that one updates the shop's list
        // and saves.
        hired.Add(manager.id);
        figures.GetValueOrDefault(managerId)?.ShowUnlocked();
        Listener.OnManagerHired();
        SaveService.Save(null);
    }

    public float GetUnlockedManagerBonusByType(string type) => FindHired(type).Sum(manager => manager.value);

    public int GetUnlockedManagerCountByType(string type) => FindHired(type).Count();

    public float GetManagerMaxBonusByType(string type) =>
        staticModels.GetManagerStaticModels().Values.Where(manager => manager.type == type).Sum(manager => manager.value);

    public bool HasManager(string managerId) => hired.Contains(managerId);

    public int TotalManagerHired() => hired.Count;

    /// <summary>
    /// The lookup gives null for an id unknown to the design, and OfType drops it.
    /// TotalManagerHired still counts such an id.
    /// </summary>
    IEnumerable<ManagerStaticModel> FindHired(string type) =>
        hired.Select(staticModels.FindManagerStaticModel).OfType<ManagerStaticModel>().Where(manager => manager.type == type);

    void Clear()
    {
        hired.Clear();
        figures.Clear();
    }
}
