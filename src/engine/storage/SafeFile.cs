using System.Diagnostics;

namespace Orvanta.Engine;

/// <summary>Atomic file writes: to a temporary file first, then renamed, so that a crash leaves one of the two whole.</summary>
/// <remarks>
/// Only their owner may read the files and the folders made for them, since they hold secrets and the player's login. A folder that was
/// there before stays as it is.
/// </remarks>
public static class SafeFile
{
    const string Draft = ".new";
    const string Previous = ".old";

    /// <summary>Virus scanners and backups are mostly done within a second.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(2);

    /// <summary>
    /// Where to look for a file, the latest first. A draft that was left behind was cut short by a crash, or it is whole, and another
    /// program kept it from its place until the game had ended.
    /// </summary>
    public static string[] Copies(string path) => [path + Draft, path, path + Previous];

    /// <returns>Null when there is no such file, or when it is a draft that can't be opened, beside the file itself.</returns>
    /// <exception cref="LockedFileException">It is there, but can't be opened.</exception>
    public static byte[]? Read(string path)
    {
        try
        {
            return OnceFree(() => File.ReadAllBytes(path));
        }
        catch (Exception missing) when (missing is FileNotFoundException or DirectoryNotFoundException)
        {
            return null;
        }
        catch (Exception refused) when (refused is IOException or UnauthorizedAccessException)
        {
            // Most drafts that were left behind were cut short: none keeps the player from the file itself.
            if (path.EndsWith(Draft, StringComparison.Ordinal) && File.Exists(path[..^Draft.Length]))
                return null;
            throw new LockedFileException(path, refused);
        }
    }

    /// <inheritdoc cref="Read"/>
    public static string? ReadText(string path)
    {
        if (Read(path) is not { } bytes)
            return null;
        using var text = new StreamReader(new MemoryStream(bytes));
        return text.ReadToEnd();
    }

    /// <param name="keepPrevious">Keeps the old file as a backup.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, bool keepPrevious = false)
    {
        CreateFolder(Path.GetDirectoryName(Path.GetFullPath(path))!);
        // Network disks over their quota, and failing ones, refuse only when they are sent what was written. On Linux and macOS, .NET
        // keeps quiet about that when it flushes, but not when it writes through.
        using (var file = BeginDraft(path + Draft))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        if (keepPrevious && File.Exists(path))
            Rename(path, path + Previous);
        Rename(path + Draft, path);
    }

    /// <summary>Adds to a file, which a crash may leave with half of the addition.</summary>
    public static void Append(string path, ReadOnlySpan<byte> content)
    {
        using var file = new FileStream(path, ForItsOwner(FileMode.Append));
        file.Write(content);
    }

    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    /// <summary>A draft that somebody else has left there can't be written to, but whoever owns the folder may remove it.</summary>
    static FileStream BeginDraft(string path)
    {
        var manner = ForItsOwner(FileMode.Create, FileOptions.WriteThrough);
        try
        {
            return OnceFree(() => new FileStream(path, manner));
        }
        catch (UnauthorizedAccessException)
        {
            File.Delete(path);
            return new FileStream(path, manner);
        }
    }

    /// <summary>Windows refuses for as long as another program holds the file.</summary>
    static T OnceFree<T>(Func<T> open)
    {
        for (var clock = Stopwatch.StartNew(); ; Thread.Sleep(50))
        {
            try
            {
                return open();
            }
            catch (IOException held) when (held is not (FileNotFoundException or DirectoryNotFoundException) && clock.Elapsed < patience) { }
        }
    }

    /// <summary>Windows refuses for as long as another program reads one of the two files.</summary>
    static void Rename(string from, string to)
    {
        for (var clock = Stopwatch.StartNew(); ; Thread.Sleep(50))
        {
            try
            {
                File.Move(from, to, overwrite: true);
                return;
            }
            catch (Exception refused) when (refused is IOException or UnauthorizedAccessException && clock.Elapsed < patience) { }
        }
    }

    static FileStreamOptions ForItsOwner(FileMode mode, FileOptions manner = FileOptions.None)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write, Options = manner };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return options;
    }
}
