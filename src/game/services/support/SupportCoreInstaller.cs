/*
 * Binds the support chain as singles: the help system calls the provider, which calls the library
 * that opens the game's own help pages.
 */
using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Support;

public sealed class SupportCoreInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<ISupportLibrary, LocalSupportLibrary>();
        builder.BindSingle<IHelpProviderService, SupportProvider>();
        builder.BindSingle<IHelpSystem, SupportSystem>();
    }
}
