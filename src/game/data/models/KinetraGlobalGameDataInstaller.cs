using Autofac;
using Orvanta.Core;

namespace Orvanta.Kinetra.Game;

/// <summary>Binds the game's design data and the player's data from the server, once for the whole program.</summary>
public sealed class KinetraGlobalGameDataInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<KinetraGameStaticModel>().AutoActivate();
        builder.BindSingle<KinetraGameDynamicModel>().AutoActivate();
    }
}
