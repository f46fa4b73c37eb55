using Raylib_cs;
using SkiaSharp;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Lets Skia paint on the graphics card between Raylib's own drawing. Each of them believes that it alone sets the card up,
/// so whatever one leaves behind is put right before the other goes on.
/// </summary>
sealed class SkiaPainter : IDisposable
{
    const int CacheBytes = 48 << 20;
    const int TextureSlots = 4;

    readonly GRGlInterface driver = GRGlInterface.Create();

    public SkiaPainter()
    {
        Context = GRContext.CreateGl(driver)
            ?? throw new ObstacleException("This graphics driver can't paint the menus: OpenGL 3.3 is needed. Update the driver.");
        Context.SetResourceCacheLimit(CacheBytes);
        GiveBack();
    }

    public GRContext Context { get; }

    public void Begin()
    {
        Rlgl.DrawRenderBatchActive();
        Context.ResetContext();
    }

    public void End()
    {
        Context.Flush();
        GiveBack();
    }

    public void Dispose()
    {
        Context.Dispose();
        driver.Dispose();
    }

    static void GiveBack()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        OpenGl.Disable(OpenGl.StencilTest);
        OpenGl.Disable(OpenGl.ScissorTest);
        OpenGl.Enable(OpenGl.Multisampling);
        for (var slot = 0; slot < TextureSlots; slot++)
            OpenGl.BindSampler(slot, 0);
        OpenGl.PixelStore(OpenGl.UnpackRowLength, 0);
        OpenGl.PixelStore(OpenGl.UnpackAlignment, 4);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
        Rlgl.ColorMask(true, true, true, true);
        Rlgl.EnableDepthMask();

        // Raylib remembers the mode that it set last and skips the call for the same one.
        Rlgl.SetBlendMode(BlendMode.Additive);
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }
}
