using System.Net;
using System.Net.Sockets;

namespace Orvanta.Kinetra.Server;

/// <summary>The back office of every studio: it knows the players, keeps their saves and hands out the game's design data.</summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>Where game data and cloud saves are read, below <see cref="Url"/>.</summary>
    public const string CloudPath = "cloud/";

    /// <summary>Where the game asks for the player's country, below <see cref="Url"/>.</summary>
    public const string CountryPath = "country";

    const string BasePath = "/orvy-server/";

    /// <summary>More than any command reads: what is too long is let in to the end, so that the game hears why it was refused.</summary>
    const long LargestBody = 64 * 1024 * 1024;

    readonly WebApplication web;
    readonly PlayerStore players;

    GameServer(WebApplication web, PlayerStore players, string secret)
    {
        this.web = web;
        this.players = players;
        Secret = secret;
        Url = web.Urls.First() + BasePath;
    }

    /// <summary>The base address, ending in "/"; the commands stand below it under "index.php/".</summary>
    public string Url { get; }

    /// <summary>What the game must sign its calls with.</summary>
    public string Secret { get; }

    /// <exception cref="ServerStartException">The port, the folder or the game data stands in the way.</exception>
    public static async Task<GameServer> StartAsync(GameServerOptions options)
    {
        var reading = Task.Run(() => GameContent.LoadChecked(options.ContentFolder));
        var players = PlayerStore.Open(options.DataFolder);
        try
        {
            var secret = ServerSecret.From(options);
            var web = Build(options.Port);
            var content = await reading;
            Map(web, new CommandEndpoint(secret, players, content, options), new CloudEndpoint(players, content));
            await Listen(web, options.Port);
            return new GameServer(web, players, secret.Text);
        }
        catch
        {
            players.Dispose();
            throw;
        }
    }

    /// <summary>What a game must sign its calls with when its server, on the same data folder, runs in another process.</summary>
    public static string SecretFor(GameServerOptions options) => ServerSecret.From(options).Text;

    /// <summary>Lets the command under way finish, which may be the last save of the evening.</summary>
    public async ValueTask DisposeAsync()
    {
        await web.StopAsync();
        await web.DisposeAsync();
        players.Dispose();
    }

    static WebApplication Build(int port)
    {
        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions { ContentRootPath = AppContext.BaseDirectory });
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LargestBody;
            kestrel.Listen(IPAddress.Loopback, port);
        });
        builder.Services.AddRoutingCore().AddSingleton<IHostLifetime, SilentLifetime>();
        return builder.Build();
    }

    static void Map(WebApplication web, CommandEndpoint commands, CloudEndpoint cloud)
    {
        web.MapPost(BasePath + AccountId.Entry + ".php/{**command}", commands.AnswerAsync);
        web.MapGet(BasePath + CloudPath + GameContent.BundleName, cloud.SendGameDataAsync);
        web.MapGet(BasePath + CloudPath + "{**path}", cloud.SendSaveAsync);
        web.MapGet(BasePath + CountryPath, CountryEndpoint.AnswerAsync);
    }

    static async Task Listen(WebApplication web, int port)
    {
        try
        {
            await web.StartAsync();
        }
        catch (Exception closed) when (closed is IOException or SocketException)
        {
            await web.DisposeAsync();
            throw new ServerStartException($"Port {port} is taken or not open to you: choose another one, or 0 for a free one.", closed);
        }
    }

    /// <summary>The program around the server decides when to stop; the server listens to no signals of its own.</summary>
    sealed class SilentLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
