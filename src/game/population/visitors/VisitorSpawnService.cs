/*
 * Makes a visitor from the VISITOR template through the people system and puts it in the world, or
 * removes it by its id.
 */
using Orvanta.Kinetra.Modules.People;
using Orvanta.People;

namespace Orvanta.Kinetra.Modules.Visitors;

/// <summary>Brings visitors into the world, and takes them out of it for good.</summary>
public interface IVisitorSpawnService
{
    VisitorPeopleController Spawn();

    void Despawn(VisitorPeopleController visitor);
}

public sealed class VisitorSpawnService(IPeopleSystem people) : IVisitorSpawnService
{
    public VisitorPeopleController Spawn()
    {
        var template = eKinetraPeopleType.VISITOR.ToStaticModelID();
        // Null and a person of another kind both fail here, before anything is spawned in the
        // world.
        if (people.Spawn(people.GenerateUniqueId(), template) is not VisitorPeopleController visitor)
            throw new InvalidDataException($"The people template {template} makes no visitor.");
        visitor.SpawnInWorld();
        return visitor;
    }

    public void Despawn(VisitorPeopleController visitor) => people.Despawn(visitor.model.id);
}
