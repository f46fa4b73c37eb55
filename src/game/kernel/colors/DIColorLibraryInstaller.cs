/*
 * Makes a ColorLibrary that was built beforehand available from the container as IColorLibrary.
 */
using Autofac;
using Orvanta.Core.Game.Utils;

namespace Orvanta.Game.Installers;

public sealed class DIColorLibraryInstaller(ColorLibrary colorLibrary) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterInstance<IColorLibrary>(colorLibrary);
}
