/*
 * Registers with Autofac the generator that SaveService<T> asks for new and current models, and
 * the game's own save service.
 */
using Autofac;
using Orvanta.Core;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game;

/// <summary>Tells the save service what the studio's save consists of.</summary>
public sealed class SaveGameInstaller : Module
{
    /// <summary>
    /// Serves SaveService&lt;T&gt; only where T is GamePersistentModel.
    /// </summary>
    protected override void Load(ContainerBuilder builder) =>
        builder.BindSingle<IPersistentModelGeneratorService<GamePersistentModel>, PersistentModelGeneratorService>();
}

public sealed class KinetraSaveModuleInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<IKinetraSaveService, KinetraSaveService>();
}
