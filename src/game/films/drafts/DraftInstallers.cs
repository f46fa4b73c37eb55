/*
 * Wires the castings into Autofac: one module binds the system and its saving, the other the
 * source of the designs, which DraftSystem takes in its constructor, so a container needs both.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Kinetra.Game;

namespace Orvanta.Kinetra.Modules.Drafts;

public interface IDraftStaticModelsService
{
    IReadOnlyDictionary<string, DraftStaticModel> Drafts { get; }
}

public sealed class DraftStaticModelsService(KinetraGameStaticModel design) : IDraftStaticModelsService
{
    /// <summary>
    /// Read from the game data at each access; no copy is held here.
    /// </summary>
    public IReadOnlyDictionary<string, DraftStaticModel> Drafts => design.drafts;
}

public sealed class DraftModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IDraftSystem, DraftSystem>();
        builder.BindSingle<IDraftPersistenceService, DraftPersistenceService>();
    }
}

public sealed class DraftGameInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IDraftStaticModelsService, DraftStaticModelsService>();
}
