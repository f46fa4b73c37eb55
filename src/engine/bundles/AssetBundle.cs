using System.IO.Compression;
using System.Text;
using SkiaSharp;

namespace Orvanta.Engine;

/// <summary>
/// A package of assets that a game fetches instead of bringing it along: a zip file. The name of an asset is that of its file
/// without the ending.
/// </summary>
/// <remarks>
/// A ".png" is a <see cref="Sprite"/>, a ".txt" a text, and a ".template" the path of a <see cref="Template"/>: a bundle brings no
/// code, only new ways to use what the program has.
/// </remarks>
public sealed class AssetBundle
{
    readonly List<(string Name, object Asset)> assets = [];

    /// <exception cref="InvalidDataException">The content is no bundle.</exception>
    public AssetBundle(byte[] content, Templates templates)
    {
        using var archive = new ZipArchive(new MemoryStream(content));
        foreach (var entry in archive.Entries)
            if (Read(entry, templates) is { } asset)
                assets.Add((Path.ChangeExtension(entry.FullName, null), asset));
    }

    public string[] GetAllAssetNames() => [.. assets.Select(each => each.Name)];

    public T? LoadAsset<T>(string name) where T : class =>
        assets.Where(each => each.Name == name).Select(each => each.Asset).OfType<T>().FirstOrDefault();

    public T[] LoadAllAssets<T>() where T : class => [.. assets.Select(each => each.Asset).OfType<T>()];

    static object? Read(ZipArchiveEntry entry, Templates templates)
    {
        using var content = new MemoryStream();
        using (var packed = entry.Open())
            packed.CopyTo(content);
        return Path.GetExtension(entry.Name) switch
        {
            ".png" => ReadPicture(content.ToArray()),
            ".txt" => Encoding.UTF8.GetString(content.ToArray()),
            ".template" => templates.Load(Encoding.UTF8.GetString(content.ToArray()).Trim()),
            _ => null,
        };
    }

    static PictureSprite ReadPicture(byte[] png)
    {
        using var image = SKImage.FromEncodedData(png) ?? throw new InvalidDataException();
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(image.Width, image.Height))
            .DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        return new PictureSprite(recorder.EndRecording());
    }
}
