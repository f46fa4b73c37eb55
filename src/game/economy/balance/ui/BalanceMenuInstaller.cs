/*
 * Hands the balance menu, its controller and the given screen to BindMenu.
 */
using Autofac;

namespace Orvanta.Kinetra.UI;

public sealed class BalanceMenuInstaller(KinetraInterface screen) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindMenu<BalanceMenu, BalanceMenuController>(screen);
}
