/*
 * Registers with Autofac the services that SaveService<T> is built from, for one model type and
 * one data folder.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Saves;

/// <summary>Binds everything that keeps a save of this kind.</summary>
/// <param name="dataFolder">The player's data folder.</param>
public sealed class SaveCoreInstaller<T>(string dataFolder) : Module where T : GamePersistentModelBase, new()
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindInstance(new SaveFolder(dataFolder));
        // Its constructor also takes an IPersistentModelGeneratorService<T>, SaveSettings and a
        // FileWriter, which this module doesn't bind.
        builder.BindSingle<SaveService<T>>();
        builder.BindSingle<ISaveRemoteService, SaveRemoteServiceCore>();
        builder.BindSingle<ISaveTimeReader, SaveTimeReaderCore>();
        builder.BindSingle<GameSaveSerializerService<T>>();
        builder.BindSingle<RejectedSaves>();
        builder.BindSingle<SaveCoreAdapter>();
    }
}
