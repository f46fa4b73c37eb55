namespace Orvanta.People;

public interface IPeopleModelFactory
{
    /// <summary>Nothing for a template that isn't known.</summary>
    PeopleModel? CreateModel(int id, string templateId);
}

public interface IPeopleControllerFactory
{
    PeopleController? CreateController(PeopleModel model);
}

/// <summary>Lends the figures in which people are seen.</summary>
public interface IPeopleViewsPoolService
{
    void Initialize();

    void Dispose();

    /// <summary>A figure for a kind of people, or nothing when there are none of that kind.</summary>
    IPeopleView? Spawn(string peopleType);

    void Despawn(IPeopleView view);
}

public interface IPeopleStaticModelsService
{
    PeopleStaticModel? FindPeopleStaticModel(string id);
}
