using Autofac;
using Orvanta.Kinetra.UI;

namespace Orvanta.Core;

/// <summary>Binds the pictures and colours of all screens.</summary>
public sealed class DIBundleInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ISpriteAtlas, StudioAtlas>();
        builder.BindSingle<AssetManager>();
        builder.BindSingle<IColorLibrary, ColorLibrary>();
    }
}
