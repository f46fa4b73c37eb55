using Autofac;

namespace Orvanta.Core.Game.UI;

/// <summary>Binds the menus of a scene that needs no more than a stack of them.</summary>
public sealed class DIUIInstaller(UISystem uiSystem) : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindInstance(uiSystem).As<UISystem>().ExternallyOwned();
}
