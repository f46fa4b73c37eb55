namespace Orvanta.Engine;

/// <summary>A file is there but can't be opened: it belongs to somebody else, or its disk fails.</summary>
public sealed class LockedFileException(string path, Exception cause) : IOException(cause.Message, cause)
{
    public string Path => path;
}
