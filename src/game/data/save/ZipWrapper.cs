using System.IO.Compression;
using System.Text;

namespace Orvanta.Saves;

/// <summary>Packs saves for their way to the server.</summary>
public static class ZipWrapper
{
    /// <summary>One final block without content; the library writes nothing at all for no input.</summary>
    const string EmptyStream = "AwA=";

    public static string CompressString(string s)
    {
        if (s == "")
            return EmptyStream;

        using var packed = new MemoryStream();
        using (var packer = new DeflateStream(packed, CompressionLevel.SmallestSize))
            packer.Write(Encoding.UTF8.GetBytes(s));
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>A text that was never packed comes back as it is.</summary>
    public static string DecompressToString(string s)
    {
        try
        {
            using var unpacker = new DeflateStream(new MemoryStream(Convert.FromBase64String(s)), CompressionMode.Decompress);
            using var unpacked = new MemoryStream();
            unpacker.CopyTo(unpacked);
            return Encoding.UTF8.GetString(unpacked.ToArray());
        }
        catch (Exception error) when (error is FormatException or InvalidDataException)
        {
            return s;
        }
    }
}
