using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>A texture for the picture of a canvas, which may use only its upper left part.</summary>
readonly record struct LayerTexture(uint Id, SKSizeI Size);

/// <summary>
/// Hands out the textures of canvases. Allocating a large one can take longer than a frame, so large pictures get pages: textures a
/// little larger than the window, which are made ahead and used again.
/// </summary>
/// <remarks>
/// All sides are odd. A software renderer compiles another shader, in the middle of a frame, for a side that is a power of two.
/// </remarks>
sealed unsafe class LayerTextures : IDisposable
{
    /// <summary>What a menu needs as it opens: one for its sheet, one for its list.</summary>
    const int FewestSparePages = 2;

    /// <summary>Enough for a menu on a menu.</summary>
    const int MostSparePages = 4;

    /// <summary>A picture is large if no more of its kind fit on a page.</summary>
    const int LargePerPage = 5;

    /// <summary>The first waits for the end of the start, or of a resize.</summary>
    const int FramesToFirstPage = 60, FramesBetweenPages = 8;

    readonly Stack<LayerTexture> spare = [];
    int pagesToMake, framesToWait;

    public LayerTextures()
    {
        White = Create(new SKSizeI(3, 3));
        fixed (uint* pixels = Enumerable.Repeat(uint.MaxValue, 9).ToArray())
            Rlgl.UpdateTexture(White.Id, 0, 0, 3, 3, PixelFormat.UncompressedR8G8B8A8, pixels);
        Filter(White, isOn: false);
    }

    /// <summary>For quads of a plain color.</summary>
    public LayerTexture White { get; }

    /// <summary>The pixels by which a page reaches beyond each edge of the window, at least.</summary>
    public int Margin { get; private set; }

    public SKSizeI PageSize { get; private set; }

    public bool LacksPages => spare.Count < FewestSparePages;

    /// <summary>Where each texel meets one pixel, filtering changes nothing, and costs a software renderer much.</summary>
    public static void Filter(LayerTexture texture, bool isOn)
    {
        Rlgl.TextureParameters(texture.Id, OpenGl.MagFilter, isOn ? OpenGl.Linear : OpenGl.Nearest);
        Rlgl.TextureParameters(texture.Id, OpenGl.MinFilter, isOn ? OpenGl.Linear : OpenGl.Nearest);
    }

    /// <summary>Called every frame. Once the window has kept its size for a while, pages are made for it, one a frame.</summary>
    public void Follow(SKSizeI window)
    {
        Margin = Math.Max(window.Width, window.Height) / 20;
        var more = 2 * Margin + LayerPicture.SizeStep + 2;
        var page = new SKSizeI(window.Width + more | 1, window.Height + more | 1);
        if (page != PageSize)
        {
            DropPages();
            (PageSize, pagesToMake, framesToWait) = (page, MostSparePages, FramesToFirstPage);
        }
        if (pagesToMake == 0 || --framesToWait > 0)
            return;
        (pagesToMake, framesToWait) = (pagesToMake - 1, FramesBetweenPages);
        if (spare.Count < MostSparePages)
            spare.Push(Create(PageSize));
    }

    /// <summary>A texture with at least one more row and column than the picture has.</summary>
    public LayerTexture Take(SKSizeI picture)
    {
        var isPage = picture.Width < PageSize.Width && picture.Height < PageSize.Height
            && picture.Width * picture.Height * LargePerPage > PageSize.Width * PageSize.Height;
        if (!isPage)
            return Create(new SKSizeI(picture.Width + 1 | 1, picture.Height + 1 | 1));
        return spare.TryPop(out var page) ? page : Create(PageSize);
    }

    public void Return(LayerTexture texture)
    {
        if (texture.Size == PageSize && spare.Count < MostSparePages)
            spare.Push(texture);
        else
            Rlgl.UnloadTexture(texture.Id);
    }

    public void Dispose()
    {
        DropPages();
        Rlgl.UnloadTexture(White.Id);
    }

    static LayerTexture Create(SKSizeI size) => new(RenderTexture.CreateTexture(size.Width, size.Height), size);

    void DropPages()
    {
        while (spare.TryPop(out var page))
            Rlgl.UnloadTexture(page.Id);
    }
}
