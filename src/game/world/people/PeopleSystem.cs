/*
 * Keeps the people by id, from Spawn until Despawn, and ticks them. Spawn has one factory make the
 * model and another the controller, registers the person and initializes it; showing it in the
 * world is a separate call on the controller.
 */
namespace Orvanta.People;

public sealed class PeopleSystem(
    IPeopleModelFactory modelFactory, IPeopleControllerFactory controllerFactory, IPeopleViewsPoolService viewsPool, EngineLog log)
    : IPeopleSystem
{
    /// <summary>
    /// Found by id, yet also reachable by index, which Tick relies on.
    /// </summary>
    readonly OrderedDictionary<int, PeopleController> peopleInScene = [];

    public int LastGeneratedId { get; set; }

    public void Initialize() => viewsPool.Initialize();

    public void Dispose()
    {
        viewsPool.Dispose();
        // Works on a copy of the keys, since Despawn removes entries.
        foreach (var id in peopleInScene.Keys.ToArray())
            Despawn(id);
    }

    /// <summary>People may come and go meanwhile.</summary>
    public void Tick(float deltaTime)
    {
        // An index loop survives changes to the collection, where an enumerator would throw;
        // somebody added during the pass is still ticked in it.
        for (var i = 0; i < peopleInScene.Count; i++)
            peopleInScene.GetAt(i).Value.Tick(deltaTime);
    }

    /// <summary>
    /// Reserves nothing: after 7, two calls both give 8, until Spawn(8) moves the count on.
    /// </summary>
    public int GenerateUniqueId() => LastGeneratedId + 1;

    public PeopleController? Spawn(int id, string templateId)
    {
        if (!peopleInScene.TryGetValue(id, out var person))
        {
            if (modelFactory.CreateModel(id, templateId) is not { } model)
                return null;
            person = controllerFactory.CreateController(model);
            if (person is null)
            {
                log.Error("Failed to create controller for people of type " + templateId);
                return null;
            }
            peopleInScene.Add(id, person);
            LastGeneratedId = id;
        }
        person.Initialize();
        return person;
    }

    public void Despawn(int id)
    {
        if (!peopleInScene.TryGetValue(id, out var person))
            return;
        // Disposed before removal, so the person can still be found by id while its hooks run.
        person.Dispose();
        peopleInScene.Remove(id);
    }

    public PeopleController? Find(int id) => peopleInScene.GetValueOrDefault(id);

    public List<PeopleController> Find(Predicate<PeopleController> filter) =>
        [.. peopleInScene.Values.Where(person => filter(person))];

    public PeopleController? FindFirst(Predicate<PeopleController> filter) =>
        peopleInScene.Values.FirstOrDefault(person => filter(person));
}
