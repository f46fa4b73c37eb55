using Orvanta.Kinetra.Server;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The server that this start plays on: one inside the program, unless the player names another.</summary>
sealed class ServerLink : IDisposable
{
    readonly Uri? other;
    readonly GameServerOptions settings;
    readonly Task<GameServer>? opening;

    /// <summary>The server opens its door while the window is being built.</summary>
    public ServerLink(LaunchOptions options)
    {
        other = options.Server;
        settings = new GameServerOptions { DataFolder = options.DataFolder };
        if (other is null)
            opening = Task.Run(() => GameServer.StartAsync(settings));
    }

    /// <summary>Waits until the server answers, and tells where and what it must be called with.</summary>
    public (string Url, string Secret) Connect()
    {
        if (opening is null)
            return (other!.AbsoluteUri.TrimEnd('/') + "/", GameServer.SecretFor(settings));
        var server = opening.GetAwaiter().GetResult();
        return (server.Url, server.Secret);
    }

    /// <summary>Lets the last save arrive.</summary>
    public void Dispose()
    {
        if (opening is { IsFaulted: false })
            opening.GetAwaiter().GetResult().DisposeAsync().AsTask().GetAwaiter().GetResult();
    }
}
