/*
 * Registers the relations, their values and their save service, which is defined here too. Saving
 * writes down the unlocked relations by type and members, and loading has RelationsSystem unlock
 * them again, so the system must be initialized before a save is loaded.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Relations;

public sealed class RelationsGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IRelationsSystem, RelationsSystem>();
        builder.BindSingle<IRelationsSystemPersistenceService, RelationsSystemPersistenceService>();
        builder.BindSingle<IRelationsValuesProvider, RelationsValuesProvider>();
    }
}

public sealed class RelationsSystemPersistenceService(IRelationsSystem system) : IRelationsSystemPersistenceService
{
    public RelationsSystemPersistentModel GeneratePersistentData() =>
        new() { relations = [.. system.UnlockedRelations.Values.SelectMany(ofType => ofType).Select(ToRecord)] };

    public void LoadPersistentData(RelationsSystemPersistentModel? systemPersistentModel)
    {
        // Without saved data nothing is unlocked, and the relations stay as Initialize left them.
        if (systemPersistentModel is not null)
            system.Load(systemPersistentModel);
    }

    static RelationPersistentModel ToRecord(RelationModel relation) =>
        new() { relationType = (int)relation.relationType, firstImplied = relation.firstImplied, secondImplied = relation.secondImplied };
}
