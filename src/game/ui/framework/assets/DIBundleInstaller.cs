/*
 * Registers the game's picture sources: one StudioAtlas, no bundle atlases, and AssetManager to
 * serve them.
 */
using Autofac;

namespace Orvanta.Core;

public sealed class DIBundleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterModule(new CustomAtlasSettings { Atlases = new([new StudioAtlas()]) });
        builder.BindSingle<AssetManager>();
    }
}
