namespace Orvanta.Engine;

/// <summary>A bundle download. A routine can yield it.</summary>
public sealed class BundleRequest : Wait
{
    /// <summary>0 to 1.</summary>
    public float Progress { get; internal set; }

    /// <summary>Null when the download has failed.</summary>
    public AssetBundle? Bundle { get; internal set; }

    /// <summary>Why it has failed.</summary>
    public string Error { get; internal set; } = "";

    internal bool IsDone { get; set; }

    internal override bool IsOver(GameTime time) => IsDone;
}

/// <summary>Downloads bundles, and caches each version by its hash.</summary>
public sealed class AssetBundles(IWebClient web, Templates templates)
{
    readonly Dictionary<UInt128, byte[]> cache = [];

    /// <param name="crc">The CRC-32 of the file; one that differs is refused.</param>
    public BundleRequest Request(string url, UInt128 hash, uint crc)
    {
        var request = new BundleRequest();
        if (cache.TryGetValue(hash, out var known))
            Open(known);
        else
            web.GetFile(url, progress => request.Progress = progress, Take);
        return request;

        void Take(byte[]? content, string error)
        {
            if (content is null)
                Fail(error);
            else if (Crc32(content) != crc)
                Fail("The bundle has arrived damaged.");
            else
                Open(content);
        }

        void Open(byte[] content)
        {
            try
            {
                request.Bundle = new AssetBundle(content, templates);
                request.IsDone = true;
                cache[hash] = content;
            }
            catch (InvalidDataException)
            {
                Fail("The file is no bundle.");
            }
        }

        void Fail(string error) => (request.Error, request.IsDone) = (error, true);
    }

    static uint Crc32(ReadOnlySpan<byte> content)
    {
        var crc = uint.MaxValue;
        foreach (var value in content)
        {
            crc ^= value;
            for (var bit = 0; bit < 8; bit++)
                crc = (crc >> 1) ^ (0xEDB88320 & (0 - (crc & 1)));
        }
        return ~crc;
    }
}
