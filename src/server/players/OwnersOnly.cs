namespace Orvanta.Kinetra.Server;

/// <summary>
/// The players' logins are nobody else's business. A folder that was there before may hold anything, and stays as open as it is: only
/// what the server makes is closed to others.
/// </summary>
static class OwnersOnly
{
    const UnixFileMode ForFiles = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    public static void CreateFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            Directory.CreateDirectory(path);
        else
            Directory.CreateDirectory(path, ForFiles | UnixFileMode.UserExecute);
    }

    public static FileStream CreateFile(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = ForFiles;
        return new FileStream(path, options);
    }

    /// <summary>Closes a file that something else has made. One that belongs to somebody else stays as it is.</summary>
    public static void Close(string path)
    {
        if (OperatingSystem.IsWindows())
            return;
        try
        {
            File.SetUnixFileMode(path, ForFiles);
        }
        catch (UnauthorizedAccessException) { }
    }
}
