using System.Diagnostics;

namespace Orvanta.Game.Tests.Data.Save;

public sealed class KilledSaveTests
{
    /// <summary>The argument that makes this program a <see cref="SaveIn">game that saves</see> instead of running its tests.</summary>
    internal const string SaveUntilKilled = "--save-until-killed";

    const int Studios = 10;

    /// <summary>Saves all studios side by side and says which saves are finished. It ends by itself when the test is gone.</summary>
    internal static void SaveIn(string folder)
    {
        foreach (var studio in Enumerable.Range(0, Studios))
            new Thread(() => SaveOn(studio, folder)) { IsBackground = true }.Start();
        Console.In.ReadToEnd();
    }

    [Fact]
    public void Whoever_kills_the_game_while_it_saves_finds_the_last_finished_save_each_time()
    {
        var folder = Directory.CreateTempSubdirectory("kinetra-save-").FullName;
        var random = new Random(1);
        for (var kill = 1; kill <= 10; kill++)
        {
            var lastFinished = KillWhileSaving(folder, random);
            for (var studio = 0; studio < Studios; studio++)
            {
                var found = new LocalSaves(FolderOf(studio, folder)).Found;
                Assert.True(found.IsWhole, $"Kill {kill} left a broken save.");
                Assert.InRange(found.timestamp, lastFinished[studio], lastFinished[studio] + 2);
            }
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Waits until every studio has been saved, and a moment longer.</summary>
    static int[] KillWhileSaving(string folder, Random random)
    {
        using var game = Process.Start(
            new ProcessStartInfo("dotnet", [typeof(KilledSaveTests).Assembly.Location, SaveUntilKilled, folder])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
            })!;
        var lastFinished = new int[Studios];
        while (lastFinished.Contains(0))
            Note(game.StandardOutput.ReadLine());
        Thread.Sleep(random.Next(30));
        game.Kill();
        // The last line may be cut off.
        foreach (var line in game.StandardOutput.ReadToEnd().Split('\n')[..^1])
            Note(line);
        return lastFinished;

        void Note(string? line)
        {
            var words = line!.Split(' ');
            lastFinished[int.Parse(words[0])] = int.Parse(words[1]);
        }
    }

    static void SaveOn(int studio, string folder)
    {
        var saves = new LocalSaves(FolderOf(studio, folder));
        while (true)
            Console.WriteLine($"{studio} {saves.SaveTwice()}");
    }

    static string FolderOf(int studio, string folder) => Path.Combine(folder, $"studio{studio}");
}
