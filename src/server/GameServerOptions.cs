namespace Orvanta.Kinetra.Server;

/// <summary>What a game server needs before it can open its door.</summary>
public sealed record GameServerOptions
{
    /// <summary>Where to listen on this machine; 0 takes a free port.</summary>
    public int Port { get; init; }

    /// <summary>Where the players are kept; made when it is missing.</summary>
    public required string DataFolder { get; init; }

    public string ContentFolder { get; init; } = Path.Combine(AppContext.BaseDirectory, "content", "data");

    /// <summary>Signs every call. Without one, the server makes its own and keeps it in the data folder.</summary>
    public string? Secret { get; init; } = Environment.GetEnvironmentVariable("KINETRA_SERVER_SECRET");

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Draws the rewards that are left to chance.</summary>
    public Random Random { get; init; } = Random.Shared;

    /// <summary>Hears only of what went wrong inside the server.</summary>
    public Action<string> Log { get; init; } = Console.Error.WriteLine;
}
