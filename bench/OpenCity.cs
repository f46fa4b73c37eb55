using System.Text.RegularExpressions;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Server;

namespace Orvanta.Bench;

/// <summary>The real game without a window: a new player's studio, on its own server, with as many people in the streets as wanted.</summary>
sealed class OpenCity : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-bench-").FullName;
    readonly GameServer server;

    public OpenCity(int passersBy)
    {
        server = GameServer.Open(new GameServerOptions { DataFolder = folder });
        Engine = new GameEngine(new EngineServices { ContentFolder = CopyContent(passersBy), Random = new Random(1) });
        Engine.Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Error)
                Console.Error.WriteLine(entry.Message);
        };
        var options = new GameOptions
        {
            DataFolder = folder, ServerUrl = server.Url, ServerSecret = server.Secret, CloudPath = GameServer.CloudPathFor(server.Secret),
        };
        Engine.MainThread.Run(() => KinetraGame.Start(Engine, options));
        for (; !KinetraGame.IsOpen(Engine); Thread.Sleep(1))
            Engine.Step(1 / 60f);
    }

    public GameEngine Engine { get; }

    public void Dispose()
    {
        Engine.Dispose();
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>All that the game reads, with another number in the plans of the cities.</summary>
    string CopyContent(int passersBy)
    {
        var original = Path.Combine(AppContext.BaseDirectory, "content");
        var copy = Path.Combine(folder, "content");
        foreach (var file in Directory.EnumerateFiles(original, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(copy, Path.GetRelativePath(original, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        foreach (var plan in Directory.EnumerateFiles(Path.Combine(copy, "cities")))
            File.WriteAllText(plan, Regex.Replace(File.ReadAllText(plan), "(\"passersBy\": )\\d+", "${1}" + passersBy));
        return copy;
    }
}
