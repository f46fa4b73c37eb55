/*
 * Builds the controllers from the design data, ticks them and carries their state to and from the
 * save. Initialize must come before LoadPersistentData, which only fills researches that already
 * exist. Lookups by id and searches in design order both run over the one ordered dictionary.
 */
using Orvanta.Kinetra.Modules.Bonus;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <inheritdoc cref="IInvestigationSystem"/>
public sealed class InvestigationSystem(
    IInvestigationStaticModelsService staticModels,
    IBonusSystem bonuses,
    Func<InvestigationModel, BonusController?, InvestigationController> createInvestigation,
    EngineLog log) : IInvestigationSystem, IInvestigationPersistentService
{
    /// <summary>
    /// Setting an id that is already present replaces its controller but keeps its place in the
    /// order.
    /// </summary>
    readonly OrderedDictionary<string, InvestigationController> investigations = [];

    public IEnumerable<InvestigationController> Investigations => investigations.Values;

    public void Initialize()
    {
        foreach (var staticModel in staticModels.GetStaticModels())
            Create(staticModel);
        // Parents are linked in a second pass, because a child may stand before its parent in the
        // design data.
        foreach (var investigation in Investigations)
            FindParents(investigation);
    }

    public void Dispose()
    {
        foreach (var investigation in Investigations)
            investigation.Dispose();
        investigations.Clear();
    }

    public void Tick()
    {
        // A tick can finish a level and call the listener, so nothing reached from there may add
        // or remove researches during this walk.
        foreach (var investigation in investigations.Values)
            investigation.Tick();
    }

    public InvestigationController? Find(string id) => investigations.GetValueOrDefault(id);

    public InvestigationController? FindFirst(Func<InvestigationController, bool> predicate)
    {
        // Asked in every frame, so it walks without an enumerator on the heap.
        foreach (var investigation in investigations.Values)
            if (predicate(investigation))
                return investigation;
        return null;
    }

    public IEnumerable<InvestigationController> FindAll(Func<InvestigationController, bool> predicate) => Investigations.Where(predicate);

    public void LoadPersistentData(InvestigationSystemSaveModel saveModel)
    {
        // A saved id that the design lacks is logged and skipped. A research without a saved entry
        // keeps the state it has.
        foreach (var saved in saveModel.InvestigationSaveModels)
        {
            if (Find(saved.Id) is { } investigation)
                investigation.LoadPersisentData(saved);
            else
                log.Error("Trying to load data from an investigation not present in the statics. Id" + saved.Id);
        }
    }

    /// <summary>
    /// Written from the existing researches alone, so a saved entry skipped while loading is gone
    /// from the next save.
    /// </summary>
    public InvestigationSystemSaveModel GeneratePersistentData() =>
        new() { InvestigationSaveModels = [.. Investigations.Select(investigation => investigation.GeneratePersistentData())] };

    void Create(InvestigationStaticModel staticModel)
    {
        if (investigations.ContainsKey(staticModel.Id))
            log.Error("Overwriting existent investigation. Check statics for duplicated id: " + staticModel.Id);
        var model = new InvestigationModel(staticModel);
        // The bonus and the controller share one model, so a level raised by the controller is the
        // level the bonus reads.
        investigations[staticModel.Id] = createInvestigation(model, bonuses.Create(staticModel.Bonus, model));
    }

    void FindParents(InvestigationController child)
    {
        // A research without a parent list is a root. An unknown parent is logged and left out,
        // and the other links are still made.
        foreach (var parentId in child.Model.StaticModel.Parents ?? [])
        {
            if (Find(parentId) is { } parent)
                child.AddParent(parent);
            else
                log.Error($"Invalid parent in statics. Parent id ={parentId}. Child id ={child.Id}.");
        }
    }
}
