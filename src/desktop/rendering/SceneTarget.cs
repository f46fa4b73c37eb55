using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>An offscreen framebuffer with color and depth that can be drawn into and copied, but not sampled.</summary>
sealed class SceneTarget : IDisposable
{
    readonly uint colors, depths;

    /// <param name="samples">0 for no multisampling.</param>
    public SceneTarget(int width, int height, int samples)
    {
        Framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(Framebuffer);
        colors = OpenGl.CreateRenderbuffer(samples, OpenGl.Rgba8, width, height);
        depths = OpenGl.CreateRenderbuffer(samples, OpenGl.Depth24, width, height);
        OpenGl.AttachRenderbuffer(OpenGl.ColorPoint, colors);
        OpenGl.AttachRenderbuffer(OpenGl.DepthPoint, depths);
    }

    public uint Framebuffer { get; }

    public void Dispose()
    {
        OpenGl.DeleteRenderbuffer(colors);
        OpenGl.DeleteRenderbuffer(depths);
        Rlgl.UnloadFramebuffer(Framebuffer);
    }
}
