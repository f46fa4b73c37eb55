namespace Orvanta.Engine;

/// <summary>Atomic file writes: to a temporary file first, then renamed, so that a crash leaves one of the two whole.</summary>
/// <remarks>Only their owner may read the files, since they hold secrets and the player's login.</remarks>
public static class SafeFile
{
    const string Draft = ".new";
    const string Previous = ".old";

    /// <summary>Where to look for a file that is missing or damaged: the latest first, drafts that may be incomplete among them.</summary>
    public static string[] Copies(string path) => [path, path + Draft, path + Previous];

    /// <param name="keepPrevious">Keeps the old file as a backup.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, bool keepPrevious = false)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using (var file = new FileStream(path + Draft, ForItsOwner()))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (keepPrevious && File.Exists(path))
            File.Move(path, path + Previous, overwrite: true);
        File.Move(path + Draft, path, overwrite: true);
    }

    static FileStreamOptions ForItsOwner()
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}
