using Orvanta.Kinetra.Server;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The game server to use: the in-process one, unless the command line names another.</summary>
sealed class ServerLink : IDisposable
{
    readonly GameServer? own;

    /// <summary>The in-process server starts in the background; the game may already send requests.</summary>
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

    /// <summary>The secret that signs requests.</summary>
    public string Secret { get; }

    /// <summary>Where game data and cloud saves are read, below <see cref="Url"/>.</summary>
    public string CloudPath => GameServer.CloudPathFor(Secret);

    /// <exception cref="ServerStartException">The in-process server failed to start.</exception>
    public void WaitUntilReady() => own?.WhenReady().GetAwaiter().GetResult();

    /// <summary>Waits for pending requests, such as the last save.</summary>
    public void Dispose() => own?.DisposeAsync().AsTask().GetAwaiter().GetResult();
}
