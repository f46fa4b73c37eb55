using System.Diagnostics;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The folder in which everything lasting is kept. One game at a time plays there: two would save over each other.</summary>
sealed class DataFolder : IDisposable
{
    /// <summary>A game that has just been closed still saves for a moment.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(4);

    /// <summary>Enough bytes for what an evening adds to saves and accounts.</summary>
    const int RoomNeeded = 1 << 20;

    readonly FileStream claim;

    /// <summary>Makes the folder, and sees to it that the studio can be saved before anybody plays.</summary>
    /// <exception cref="ObstacleException">Nothing can be saved there, or another game does so.</exception>
    public DataFolder(string path)
    {
        try
        {
            Directory.CreateDirectory(path);
            MakeSureOfRoom(path);
            claim = Claim(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new ObstacleException($"The game can't write to {path}: make room on its disk, or choose another folder with --data DIR.");
        }
    }

    public void Dispose() => claim.Dispose();

    static void MakeSureOfRoom(string path)
    {
        using var probe = new FileStream(
            Path.Combine(path, ".probe"), FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0, FileOptions.DeleteOnClose);
        probe.Write(new byte[RoomNeeded]);
    }

    /// <summary>The system gives the file free when the game ends, however that happens.</summary>
    static FileStream Claim(string path)
    {
        for (var clock = Stopwatch.StartNew(); ; Thread.Sleep(50))
        {
            try
            {
                return new FileStream(Path.Combine(path, ".playing"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (clock.Elapsed < patience) { }
            catch (IOException)
            {
                throw new ObstacleException(
                    $"This studio is open already: go back to its window, or found another one with --data DIR. It is kept in {path}.");
            }
        }
    }
}
