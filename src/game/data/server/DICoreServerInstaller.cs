/*
 * Registers the parts of the server connection in the Autofac container: the settings as the given
 * instance, the engine with its scheduler, signer and reply reader, the user controllers, and the
 * command types. Autofac calls Load while the container is built, so BindUserModel must have its
 * value before then.
 */
using Autofac;
using orvanta.coreserver.controllers;
using orvanta.security;
using Orvanta.Core.Server.Calls;

namespace Orvanta.Core.Server;

/// <summary>Binds everything that talks to the game server, and every command that there is.</summary>
public sealed class DICoreServerInstaller(CoreServerSettings settings) : Module
{
    /// <summary>Off in a program that binds the player's account by itself.</summary>
    public bool BindUserModel { get; init; } = true;

    protected override void Load(ContainerBuilder builder)
    {
        builder.BindInstance(settings);
        builder.BindSingle<ServerTimeController>();
        builder.BindSingle<WebCallDefaultScheduler>();
        builder.BindSingle<ReplyReader>();
        builder.BindSingle<WebCallJsonEngine>();
        builder.BindSingle<WebCallJsonEngineEventsHandler>();
        builder.BindSingle<CallSecuritySigner>();
        builder.BindSingle<GenericDownloader>();
        builder.BindSingle<CallFactory>();
        builder.BindSingle<CallServices>();
        builder.BindSingle<LoginServices>();
        builder.BindSingle<GameDataCache>();
        builder.BindSingle<CallUserController>();
        // Commands are found by reflection, so a new public subclass of CallBase is registered
        // without a line here, while an internal one is missed.
        builder.RegisterTypes([.. ThisAssembly.GetExportedTypes().Where(type => type.IsSubclassOf(typeof(CallBase)))]);
        builder.BindSingle<CallGeoIp>();
        builder.BindSingle<Device>();
        builder.BindSingle<UserController>();
        if (BindUserModel)
            builder.BindSingle<UserModel>();
    }
}
