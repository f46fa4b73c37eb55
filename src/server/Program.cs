/*
 * Runs the game server from the command line until SIGINT or SIGTERM completes the stop task. Bad
 * arguments and a failed start both arrive as ServerStartException and end with exit code 1.
 */
using System.Runtime.InteropServices;
using Orvanta.Kinetra.Server;

const string Usage = "Say where to listen and where to keep the players: --port N --data DIR (port 0 takes a free one).";

// Without this option, the shutdown after the await could run inside the signal handler.
var stop = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);

try
{
    await using var server = await GameServer.StartAsync(ReadOptions(args));
    Console.WriteLine($"The game server answers at {server.Url} until Ctrl+C.");
    await stop.Task;
    return 0;
}
catch (ServerStartException obstacle)
{
    Console.Error.WriteLine(obstacle.Message);
    return 1;
}

static GameServerOptions ReadOptions(string[] args)
{
    var (port, folder) = args switch
    {
        ["--port", var number, "--data", var path] => (number, path),
        ["--data", var path, "--port", var number] => (number, path),
        _ => throw new ServerStartException(Usage),
    };
    // Parsing as ushort admits 0 to 65535; "-1" or "70000" gets the usage line.
    return ushort.TryParse(port, out var parsed)
        ? new GameServerOptions { Port = parsed, DataFolder = folder }
        : throw new ServerStartException(Usage);
}

void Stop(PosixSignalContext signal)
{
    // Keeps the signal from ending the process at once, so that the server is still disposed.
    signal.Cancel = true;
    stop.TrySetResult();
}
