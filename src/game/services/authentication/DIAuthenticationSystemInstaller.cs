/*
 * Registers the local games account, the Android sign-in that runs on it, and the server link that
 * uses the sign-in.
 */
using Autofac;
using Orvanta.Core;

namespace orvanta.authentication;

public sealed class DIAuthenticationSystemInstaller : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindSingle<IGamesAccount, LocalGamesAccount>();
        builder.BindSingle<IAuthenticationSystem, AndroidAuthenticationSystem>();
        builder.BindNew<GamesAccountLink>();
    }
}
