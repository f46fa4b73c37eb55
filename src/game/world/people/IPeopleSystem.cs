namespace Orvanta.People;

/// <summary>Knows everybody in the city.</summary>
public interface IPeopleSystem
{
    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    /// <summary>An id for the next person; it is taken only when that person is made.</summary>
    int GenerateUniqueId();

    /// <summary>The person of that id; made when there is none. It is seen once it is spawned in the world.</summary>
    PeopleController? Spawn(int id, string templateId);

    void Despawn(int id);

    PeopleController? Find(int id);

    List<PeopleController> Find(Predicate<PeopleController> filter);

    PeopleController? FindFirst(Predicate<PeopleController> filter);
}
