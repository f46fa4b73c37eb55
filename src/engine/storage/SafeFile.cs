namespace Orvanta.Engine;

/// <summary>Writes files that must survive: beside the old one first, then swapped in, so that a crash leaves one of the two whole.</summary>
/// <remarks>They are for their owner's eyes: among them are passwords, and the account by which the player logs in.</remarks>
public static class SafeFile
{
    const string Draft = ".new";
    const string Previous = ".old";

    /// <summary>Where to look for a file that is missing or damaged: the latest first, drafts that may be incomplete among them.</summary>
    public static string[] Copies(string path) => [path, path + Draft, path + Previous];

    /// <param name="keepPrevious">Leaves the file as it was beside the new one.</param>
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
