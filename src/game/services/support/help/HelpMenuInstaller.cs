/*
 * Binds the help menu and its controller to the interface it is given.
 */
using Autofac;

namespace Orvanta.Kinetra.UI;

public sealed class HelpMenuInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindMenu<HelpMenu, HelpMenuController>(screen);
}
