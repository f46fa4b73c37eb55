namespace Orvanta.Kinetra.Server;

/// <summary>Why the server can't open, in one line that tells the reader what to do about it.</summary>
public sealed class ServerStartException(string whatToDo, Exception? cause = null) : Exception(whatToDo, cause)
{
    internal static ServerStartException InUse(string path, Exception cause)
        => new($"{path} is in use by another program: close that one, and start again.", cause);

    internal static ServerStartException CannotStoreIn(string folder, Exception cause)
        => new($"Nothing can be stored in {folder}: make room on its disk, or choose a folder that you may write to.", cause);
}
