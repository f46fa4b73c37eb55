using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Orvanta.Game.Tests.Data.Save;

public sealed class KilledSaveTests
{
    const string FolderVariable = "KINETRA_SAVE_UNTIL_KILLED";

    /// <summary>
    /// This program, started again by the test below, does nothing but save and say which saves are finished. It ends by itself
    /// when the test is gone.
    /// </summary>
    [ModuleInitializer]
    internal static void SaveUntilKilled()
    {
        if (Environment.GetEnvironmentVariable(FolderVariable) is not { } folder)
            return;
        var saves = new LocalSaves(folder);
        for (var begun = Stopwatch.StartNew(); begun.Elapsed.TotalSeconds < 10;)
            Console.WriteLine(saves.Save());
        Environment.Exit(0);
    }

    [Fact]
    public Task Whoever_kills_the_game_a_hundred_times_while_it_saves_finds_the_last_finished_save_each_time() =>
        Task.WhenAll(Enumerable.Range(1, 4).Select(KillOften));

    static async Task KillOften(int seed)
    {
        var folder = Directory.CreateTempSubdirectory("kinetra-save-").FullName;
        var random = new Random(seed);
        for (var kill = 1; kill <= 25; kill++)
        {
            var lastFinished = await KillWhileSaving(folder, random);

            var found = new LocalSaves(folder).Found;
            Assert.True(found.IsWhole, $"Kill {kill} left a broken save.");
            Assert.InRange(found.timestamp, lastFinished, lastFinished + 1);
        }
        Directory.Delete(folder, recursive: true);
    }

    static async Task<int> KillWhileSaving(string folder, Random random)
    {
        using var game = Process.Start(new ProcessStartInfo("dotnet", [typeof(KilledSaveTests).Assembly.Location])
        {
            Environment = { [FolderVariable] = folder },
            RedirectStandardOutput = true,
        })!;
        var first = await game.StandardOutput.ReadLineAsync();
        await Task.Delay(TimeSpan.FromMilliseconds(random.NextDouble() * 30));
        game.Kill();
        var rest = await game.StandardOutput.ReadToEndAsync();
        return rest.Split('\n')[..^1].Prepend(first!).Max(int.Parse);
    }
}
