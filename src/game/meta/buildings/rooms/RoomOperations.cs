using orvanta.buildings;
using orvanta.characters;

namespace orvanta.rooms;

/// <summary>The production of a building with workers in it: each adds a share of what the building has just produced by itself.</summary>
/// <remarks>Every operation returns the units added: 0 without one of its arguments, -1 for an unknown building or template.</remarks>
public static class RoomOperations
{
    const int Unknown = -1;

    public static int ProduceResources(BuildingsController? engine, string? building, List<Worker?>? workers) =>
        ProduceResourcesInternal(engine, building, workers);

    public static int ProduceResourcesClient(BuildingsController? engine, string? building, Worker?[]? workers) =>
        ProduceResourcesInternal(engine, building, workers?.ToList());

    public static int ProduceResourcesCombined(BuildingsController? engine, string? building, List<Worker?>? workers) =>
        ProduceResourcesCombinedInternal(engine, building, workers);

    public static int ProduceResourcesCombinedClient(BuildingsController? engine, string? building, Worker?[]? workers) =>
        ProduceResourcesCombinedInternal(engine, building, workers?.ToList());

    public static int ProduceResourcesInternal(BuildingsController? engine, string? building, List<Worker?>? workers) =>
        Produce(engine, building, workers, static (rules, id) => rules.ProduceResources(id));

    public static int ProduceResourcesCombinedInternal(BuildingsController? engine, string? building, List<Worker?>? workers) =>
        Produce(engine, building, workers, static (rules, id) => rules.ProduceCombinedResources(id));

    static int Produce(
        BuildingsController? engine, string? building, List<Worker?>? workers, Func<BuildingsController, string, int> produce)
    {
        if (engine == null || building == null || workers == null)
            return 0;
        if (engine.GetData(building) is not { } room)
            return Unknown;
        if (!room.IsOpen)
            return 0;

        var before = room.storedResources;
        // An overfull store reports a negative production, of which the workers have no share.
        var produced = Math.Max(0, produce(engine, building));
        var extra = Math.Floor(workers.Sum(worker => worker?.production_boost_factor ?? 0) * produced);
        if (engine.GetTemplate(room.templateId) is not { } template)
            return Unknown;

        room.storedResources = (int)Math.Min(template.OutputAt(room.level).Storage, room.storedResources + extra);
        return room.storedResources - before;
    }
}
