namespace Orvanta.Core.Server;

/// <summary>Which game server the studio talks to, and the session that is open there.</summary>
public sealed class CoreServerSettings
{
    public enum eSelectedServer { local, development, production, localhost, workstation }

    /// <summary>Base addresses, each ending in "/".</summary>
    public Dictionary<eSelectedServer, string> serverList { get; init; } = [];

    /// <summary>The server of development builds.</summary>
    public eSelectedServer selectedServer { get; init; } = eSelectedServer.localhost;

    /// <summary>The server of released builds.</summary>
    public eSelectedServer productionServer { get; init; } = eSelectedServer.localhost;

    /// <summary>Where game data and cloud saves are read; ends in "/".</summary>
    public string S3URL { get; init; } = "";

    /// <summary>Where the player's country is asked for.</summary>
    public string GeoIpURL { get; init; } = "";

    /// <summary>Name of the server's script; account ids begin with it.</summary>
    public string EntryPoint { get; init; } = "index";

    /// <summary>The secret that signs every call; the deployment hands it over, the game holds none of its own.</summary>
    public string serverHash { get; init; } = "";

    /// <summary>Whether the game was started in development mode, which has its own server and its own cloud folder.</summary>
    public bool isDebugBuild { get; init; }

    public bool isCoreDebug { get; init; }

    /// <summary>Leaves the games account alone; only development builds may.</summary>
    public bool AvoidSocialLinking
    {
        get => field && isDebugBuild;
        init;
    }

    /// <summary>Empty until the first login; each login brings a new one.</summary>
    public string session { get; set; } = "";

    /// <summary>Where commands go: the base address, the entry point and ".php/".</summary>
    public string serverURL => serverList[isDebugBuild ? selectedServer : productionServer] + EntryPoint + ".php/";
}
