namespace Orvanta.Core;

/// <summary>Where a bundle comes from and how it is known.</summary>
public sealed class RepositoryConfig
{
    /// <summary>Runs the download; it must stand in a scene.</summary>
    public required Component monoB;

    public string bundleName = "";
    public string url = "";
    public UInt128 hash;
    public uint version;
    public uint crc;
    public Action<object>? taskOnError;
}
