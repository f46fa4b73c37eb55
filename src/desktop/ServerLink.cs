using Orvanta.Kinetra.Server;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The server that this start plays on: one inside the program, unless the player names another.</summary>
sealed class ServerLink : IDisposable
{
    readonly GameServer? own;

    /// <summary>The program's own server opens in the background; the game can call it already.</summary>
    /// <exception cref="ObstacleException">The other server would refuse every call.</exception>
    public ServerLink(LaunchOptions options)
    {
        var settings = new GameServerOptions { DataFolder = options.DataFolder };
        if (options.Server is { } other)
        {
            Url = GameServer.UrlAt(other);
            Secret = GameServer.FindSecret(settings) ?? throw new ObstacleException(
                $"The server at {other} answers only those who know its secret: set KINETRA_SERVER_SECRET for both, or share its folder with --data DIR.");
            return;
        }
        own = GameServer.Open(settings);
        (Url, Secret) = (own.Url, own.Secret);
    }

    public string Url { get; }

    /// <summary>What the server must be called with.</summary>
    public string Secret { get; }

    /// <summary>Where game data and cloud saves are read, below <see cref="Url"/>.</summary>
    public string CloudPath => GameServer.CloudPathFor(Secret);

    /// <exception cref="ServerStartException">The server can't open after all.</exception>
    public void WaitUntilReady() => own?.WhenReady().GetAwaiter().GetResult();

    /// <summary>Lets the last save arrive.</summary>
    public void Dispose() => own?.DisposeAsync().AsTask().GetAwaiter().GetResult();
}
