using System.Diagnostics;
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

/// <summary>The server as its own program, as a developer starts it.</summary>
sealed class ServerProgram : IDisposable
{
    public const string Secret = "a secret of the tests";

    readonly Process process;

    public ServerProgram(params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(GameServer).Assembly.Location, .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["KINETRA_SERVER_SECRET"] = Secret },
        };
        process = Process.Start(start)!;
    }

    /// <summary>The address, out of the line that the program greets with.</summary>
    public async Task<string> Url()
        => (await process.StandardOutput.ReadLineAsync())!.Split(' ').Single(word => word.StartsWith("http://", StringComparison.Ordinal));

    public async Task<(int ExitCode, string Errors)> End()
    {
        var errors = await process.StandardError.ReadToEndAsync();
        await process.WaitForExitAsync();
        return (process.ExitCode, errors);
    }

    public void Kill()
    {
        process.Kill();
        process.WaitForExit();
    }

    public void Dispose()
    {
        Kill();
        process.Dispose();
    }
}
