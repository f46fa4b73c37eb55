using System.Net;
using System.Net.Sockets;

namespace Orvanta.Kinetra.Server;

/// <summary>The back office of every studio: it knows the players, keeps their saves and hands out the game's design data.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>Where the game asks for the player's country, below <see cref="Url"/>.</summary>
    public const string CountryPath = "country";

    const string BasePath = "/orvy-server/";

    /// <summary>More than a call may have: what is too long is skipped to its end, so that the game hears why it was refused.</summary>
    const long LargestBody = 64 * 1024 * 1024;

    /// <summary>A call that takes longer than this to arrive doesn't keep the program from ending.</summary>
    static readonly TimeSpan PatienceAtClosing = TimeSpan.FromSeconds(2);

    readonly Socket door;
    readonly Task opening;
    PlayerStore? players;
    WebApplication? web;

    GameServer(GameServerOptions options)
    {
        var secret = ServerSecret.From(options);
        door = TakePort(options.Port);
        Secret = secret.Text;
        Url = $"http://{door.LocalEndPoint}{BasePath}";
        opening = Task.Run(() => OpenAsync(options, secret));
    }

    /// <summary>The base address, ending in "/"; the commands stand below it under "index.php/".</summary>
    public string Url { get; }

    /// <summary>What the game must sign its calls with.</summary>
    public string Secret { get; }

    /// <summary>Takes the port and opens behind it: the game can call at once, and is answered as soon as everything is ready.</summary>
    /// <exception cref="ServerStartException">The port or the folder stands in the way.</exception>
    public static GameServer Open(GameServerOptions options) => new(options);

    /// <summary>Opens a server and waits until it is ready.</summary>
    /// <exception cref="ServerStartException">The port, the folder or the game data stands in the way.</exception>
    public static async Task<GameServer> StartAsync(GameServerOptions options)
    {
        var server = Open(options);
        try
        {
            await server.WhenReady();
            return server;
        }
        catch
        {
            await server.DisposeAsync();
            throw;
        }
    }

    /// <summary>
    /// What a game must sign its calls with when its server runs in another process: both have the same secret in their
    /// settings, or the same data folder. Nothing when neither holds one.
    /// </summary>
    public static string? FindSecret(GameServerOptions options) => ServerSecret.Find(options);

    /// <summary>Where game data and cloud saves are read, below <see cref="Url"/>. Only who knows the secret can work it out.</summary>
    public static string CloudPathFor(string secret) => $"cloud/{new ServerSecret(secret).BucketName}/";

    /// <summary>The base address of a server of which only the machine and the port may be known.</summary>
    public static string UrlAt(Uri address) =>
        address.AbsolutePath == "/" ? new Uri(address, BasePath).AbsoluteUri : address.AbsoluteUri.TrimEnd('/') + "/";

    /// <exception cref="ServerStartException">The folder or the game data stands in the way.</exception>
    public Task WhenReady() => opening;

    /// <summary>Lets the command under way finish, which may be the last save of the evening.</summary>
    public async ValueTask DisposeAsync()
    {
        await opening.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        if (web is not null)
        {
            await web.StopAsync();
            await web.DisposeAsync();
        }
        players?.Dispose();
        door.Dispose();
    }

    static Socket TakePort(int port)
    {
        var door = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
        try
        {
            door.Bind(new IPEndPoint(IPAddress.Loopback, port));
            door.Listen();
            return door;
        }
        catch (SocketException closed)
        {
            door.Dispose();
            throw new ServerStartException($"Port {port} is taken or not open to you: choose another one, or 0 for a free one.", closed);
        }
    }

    async Task OpenAsync(GameServerOptions options, ServerSecret secret)
    {
        var reading = Task.Run(() => GameContent.LoadChecked(options.ContentFolder));
        players = PlayerStore.Open(options.DataFolder);
        var building = Build();
        var content = await reading;
        var commands = new CommandProcessor(secret, players, content, options);
        Map(building, new CommandEndpoint(commands), new CloudEndpoint(players, content));
        await building.StartAsync();
        web = building;
    }

    WebApplication Build()
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions { ContentRootPath = AppContext.BaseDirectory });
        builder.WebHost.UseKestrelCore().UseSockets(sockets => sockets.CreateBoundListenSocket = _ => door).ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LargestBody;
            kestrel.Listen((IPEndPoint)door.LocalEndPoint!);
        });
        builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, SilentLifetime>();
        builder.Services.Configure<HostOptions>(host => host.ShutdownTimeout = PatienceAtClosing);
        return builder.Build();
    }

    void Map(WebApplication web, CommandEndpoint commands, CloudEndpoint cloud)
    {
        var bucket = BasePath + CloudPathFor(Secret);
        web.Use(RefuseWebPages);
        web.MapPost(BasePath + AccountId.Entry + ".php/{**command}", commands.AnswerAsync);
        web.MapGet(bucket + GameContent.BundleName, cloud.SendGameDataAsync);
        web.MapGet(bucket + "{**path}", cloud.SendSaveAsync);
        web.MapGet(BasePath + CountryPath, CountryEndpoint.AnswerAsync);
    }

    /// <summary>
    /// Any web page can call this machine. Its browser says where it comes from, or else the page's own name has been pointed here (DNS
    /// rebinding).
    /// </summary>
    static Task RefuseWebPages(HttpContext http, RequestDelegate next)
    {
        var (request, host) = (http.Request, http.Request.Host.Host);
        var isLoopback = IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address);
        if (!isLoopback && !host.Equals("localhost", StringComparison.OrdinalIgnoreCase))
            http.Response.StatusCode = StatusCodes.Status421MisdirectedRequest;
        else if (request.Headers.Origin is { Count: > 0 } origin && origin != $"{request.Scheme}://{request.Host}")
            http.Response.StatusCode = StatusCodes.Status403Forbidden;
        else
            return next(http);
        return Task.CompletedTask;
    }

    /// <summary>The program around the server decides when to stop; the server listens to no signals of its own.</summary>
    sealed class SilentLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
