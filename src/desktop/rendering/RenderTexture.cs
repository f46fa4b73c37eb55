using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>An offscreen render target, for color or depth.</summary>
sealed unsafe class RenderTexture : IDisposable
{
    RenderTexture(uint texture, FramebufferAttachType content, int width, int height)
    {
        (Texture, Width, Height) = (texture, width, height);
        Framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(Framebuffer, texture, content, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.EnableFramebuffer(Framebuffer);
        if (content == FramebufferAttachType.Depth)
            OpenGl.UseNoColors();
        Rlgl.DisableFramebuffer();
    }

    public uint Texture { get; }

    public uint Framebuffer { get; }

    public int Width { get; }

    public int Height { get; }

    public static RenderTexture OfColor(int width, int height) =>
        new(CreateTexture(width, height), FramebufferAttachType.ColorChannel0, width, height);

    /// <summary>Two channels, which shaders write as red and green and read as red and alpha.</summary>
    public static RenderTexture OfPairs(int side) =>
        new(CreateTexture(side, side, PixelFormat.UncompressedGrayAlpha), FramebufferAttachType.ColorChannel0, side, side);

    public static RenderTexture OfDepth(int side) =>
        new(Rlgl.LoadTextureDepth(side, side, false), FramebufferAttachType.Depth, side, side);

    /// <summary>An empty texture with linear filtering, clamped at its edges.</summary>
    public static uint CreateTexture(int width, int height, PixelFormat format = PixelFormat.UncompressedR8G8B8A8)
    {
        var texture = Rlgl.LoadTexture(null, width, height, format, 1);
        Rlgl.TextureParameters(texture, OpenGl.MagFilter, OpenGl.Linear);
        Rlgl.TextureParameters(texture, OpenGl.MinFilter, OpenGl.Linear);
        Rlgl.TextureParameters(texture, OpenGl.WrapX, OpenGl.ClampToEdge);
        Rlgl.TextureParameters(texture, OpenGl.WrapY, OpenGl.ClampToEdge);
        return texture;
    }

    /// <summary>Binds this target until another one is bound.</summary>
    public void Begin()
    {
        Rlgl.EnableFramebuffer(Framebuffer);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    /// <summary>Binds the window's framebuffer again.</summary>
    public static void End()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    public void Dispose()
    {
        Rlgl.UnloadFramebuffer(Framebuffer);
        Rlgl.UnloadTexture(Texture);
    }
}
