using System.Runtime.InteropServices;
using Orvanta.Kinetra.Server;

const string Usage = "Say where to listen and where to keep the players: --port N --data DIR (port 0 takes a free one).";

try
{
    await using var server = await GameServer.StartAsync(ReadOptions(args));
    Console.WriteLine($"The game server answers at {server.Url} until Ctrl+C.");
    await AskedToStop();
    return 0;
}
catch (ServerStartException obstacle)
{
    Console.Error.WriteLine(obstacle.Message);
    return 1;
}

static GameServerOptions ReadOptions(string[] args)
{
    var given = args.Chunk(2).Where(pair => pair.Length == 2).ToLookup(pair => pair[0], pair => pair[1]);
    if (args.Length != 4 || !ushort.TryParse(given["--port"].FirstOrDefault(), out var port) || given["--data"].FirstOrDefault() is not { } folder)
        throw new ServerStartException(Usage);
    return new GameServerOptions { Port = port, DataFolder = folder };
}

static async Task AskedToStop()
{
    var asked = new TaskCompletionSource();
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
    await asked.Task;

    void Stop(PosixSignalContext signal)
    {
        signal.Cancel = true;
        asked.TrySetResult();
    }
}
