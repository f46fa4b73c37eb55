namespace Orvanta.Kinetra.Game;

/// <summary>What the program around the game tells it at the start.</summary>
public sealed record GameOptions
{
    /// <summary>Where the game keeps its saves.</summary>
    public required string DataFolder { get; init; }

    /// <summary>Base address of the game server, ending in "/".</summary>
    public required string ServerUrl { get; init; }

    /// <summary>Where game data and cloud saves are read, below <see cref="ServerUrl"/>; ends in "/".</summary>
    public string CloudPath { get; init; } = "cloud/";

    /// <summary>What calls to the server are signed with.</summary>
    public string ServerSecret { get; init; } = "";

    /// <summary>Whether cheats, overlays and demo scenes can be reached.</summary>
    public bool IsDevelopment { get; init; }

    /// <summary>In development mode, the name of a scene that opens instead of the city.</summary>
    public string? DeveloperScene { get; init; }
}
