using Orvanta.Kinetra.Server;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The game server to use: the in-process one, unless the command line names another.</summary>
sealed class ServerLink : IDisposable
{
    readonly Task<Link> linking;

    /// <summary>The in-process server starts in the background; the game may send requests as soon as it has the address.</summary>
    /// <exception cref="ObstacleException">The other server would refuse every call.</exception>
    public ServerLink(LaunchOptions options) => linking = options.Server is { } other
        ? Task.FromResult(Find(other, options.DataFolder))
        : Task.Run(() => Open(options.DataFolder));

    public string Url => Linked.Url;

    /// <summary>The secret that signs requests.</summary>
    public string Secret => Linked.Secret;

    /// <summary>Where game data and cloud saves are read, below <see cref="Url"/>.</summary>
    public string CloudPath => Linked.CloudPath;

    /// <exception cref="ServerStartException">The in-process server has no port or no secret.</exception>
    Link Linked => linking.GetAwaiter().GetResult();

    /// <exception cref="ServerStartException">The in-process server failed to start.</exception>
    public void WaitUntilReady() => Linked.Own?.WhenReady().GetAwaiter().GetResult();

    /// <summary>Waits for pending requests, such as the last save.</summary>
    public void Dispose()
    {
        Task.WaitAny(linking);
        if (linking.IsCompletedSuccessfully)
            Linked.Own?.DisposeAsync().AsTask().GetAwaiter().GetResult();
    }

    static Link Open(string folder)
    {
        var own = GameServer.Open(new GameServerOptions { DataFolder = folder });
        return new Link(own.Url, own.Secret, own);
    }

    static Link Find(Uri other, string folder) => new(
        GameServer.UrlAt(other),
        GameServer.FindSecret(new GameServerOptions { DataFolder = folder }) ?? throw new ObstacleException(
            $"The server at {other} answers only those who know its secret: set KINETRA_SERVER_SECRET for both, or share its folder with "
            + "--data DIR."));

    sealed record Link(string Url, string Secret, GameServer? Own = null)
    {
        /// <summary>Worked out at once, because the first hash loads the system's crypto library.</summary>
        public string CloudPath { get; } = GameServer.CloudPathFor(Secret);
    }
}
