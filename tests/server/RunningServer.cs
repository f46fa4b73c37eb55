using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

/// <summary>A server with its own empty data folder, shared by the tests of one class.</summary>
public sealed class RunningServer : IAsyncLifetime
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kinetra");

    GameServer server = null!;

    public string Url => server.Url;

    public string Secret => server.Secret;

    internal TestClock Clock { get; } = new();

    public async ValueTask InitializeAsync() => server = await GameServer.StartAsync(new GameServerOptions
    {
        DataFolder = Path.Combine(folder.FullName, "data"),
        ContentFolder = TestContent.Write(Path.Combine(folder.FullName, "content")),
        Clock = Clock,
        Secret = null,
        Log = fault => TestContext.Current.TestOutputHelper?.WriteLine(fault),
    });

    public async Task Restart()
    {
        await server.DisposeAsync();
        await InitializeAsync();
    }

    internal Task<StudioClient> NewPlayer() => StudioClient.Registered(Url, Secret);

    public async ValueTask DisposeAsync()
    {
        await server.DisposeAsync();
        folder.Delete(recursive: true);
    }
}

/// <summary>The server's clock, moved by hand.</summary>
sealed class TestClock : TimeProvider
{
    int waiting;

    public DateTimeOffset Now { get; set; } = new(2030, 5, 1, 12, 0, 0, TimeSpan.Zero);

    /// <summary>While it is reset, reading the time blocks: this simulates a slow server.</summary>
    public ManualResetEventSlim Answers { get; } = new(true);

    /// <summary>Waits until a command of the server is blocked.</summary>
    public async Task UntilSomebodyWaits()
    {
        while (Volatile.Read(ref waiting) == 0)
            await Task.Delay(5, TestContext.Current.CancellationToken);
    }

    public override DateTimeOffset GetUtcNow()
    {
        Interlocked.Increment(ref waiting);
        Answers.Wait();
        Interlocked.Decrement(ref waiting);
        return Now;
    }
}
