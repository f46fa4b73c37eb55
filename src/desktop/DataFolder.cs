using System.Diagnostics;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The folder for all persistent data, locked for one process at a time: two games would overwrite each other's saves.</summary>
sealed class DataFolder : IDisposable
{
    /// <summary>A game that was just closed holds the lock until its last save is written.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(4);

    /// <summary>The free space, in bytes, that a long session needs for saves and accounts.</summary>
    const int RoomNeeded = 1 << 20;

    readonly FileStream claim;

    /// <summary>Creates and locks the folder, and checks that it is writable before the game starts.</summary>
    /// <exception cref="ObstacleException">Nothing can be saved there, or another game does so.</exception>
    public DataFolder(string path)
    {
        try
        {
            SafeFile.CreateFolder(path);
            MakeSureOfRoom(path);
            claim = Claim(path);
        }
        catch (UnauthorizedAccessException)
        {
            throw new ObstacleException(
                $"The game may not write to {path}: make yourself the owner of it and its files, or choose another one with --data DIR.");
        }
        catch (IOException)
        {
            throw new ObstacleException(
                $"The game can't write to {path}: make room on its disk, or choose another folder with --data DIR.");
        }
    }

    public void Dispose() => claim.Dispose();

    static void MakeSureOfRoom(string path)
    {
        using var probe = new FileStream(
            Path.Combine(path, ".probe"), FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0,
            FileOptions.DeleteOnClose | FileOptions.WriteThrough);
        probe.Write(new byte[RoomNeeded]);
    }

    /// <summary>The OS releases the lock when the process ends, also after a crash.</summary>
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
