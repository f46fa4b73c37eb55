using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// The lot's offscreen framebuffer. Its multisampling can be switched at any time, and behind a full-screen menu its last image is
/// reused.
/// </summary>
sealed class WorldPicture
{
    const int Samples = 4;

    readonly Dictionary<ImageEffect, Shader> effects = [];
    RenderTexture? picture;
    uint smoothFramebuffer, colors, depths;
    bool isSmooth;

    public void Begin(int width, int height, bool smooth)
    {
        Rlgl.DrawRenderBatchActive();
        if (picture?.Width != width || picture.Height != height || isSmooth != smooth)
            Create(width, height, smooth);
        Rlgl.EnableFramebuffer(smooth ? smoothFramebuffer : picture!.Framebuffer);
        Rlgl.Viewport(0, 0, width, height);
        Rlgl.EnableDepthMask();
        var haze = LotLight.Haze * 255;
        Rlgl.ClearColor((byte)haze.X, (byte)haze.Y, (byte)haze.Z, 255);
        Rlgl.ClearScreenBuffers();
    }

    public void End()
    {
        if (isSmooth)
            OpenGl.Resolve(smoothFramebuffer, picture!.Framebuffer, picture.Width, picture.Height);
        RenderTexture.End();
    }

    /// <summary>Fills the window with the picture, if the lot was drawn yet.</summary>
    public void Show(int width, int height, ImageEffect? effect)
    {
        if (picture is null)
            return;
        if (effect is null && (picture.Width, picture.Height) == (width, height))
        {
            // With a software renderer, a blit is much cheaper than a textured quad.
            OpenGl.Resolve(picture.Framebuffer, 0, width, height);
            RenderTexture.End();
            return;
        }
        var texture = new Texture2D
        {
            Id = picture.Texture,
            Width = picture.Width,
            Height = picture.Height,
            Mipmaps = 1,
            Format = PixelFormat.UncompressedR8G8B8A8,
        };
        var upright = new Rectangle(0, 0, picture.Width, -picture.Height);
        if (effect is not null)
            Raylib.BeginShaderMode(ShaderOf(effect));
        Raylib.DrawTexturePro(texture, upright, new Rectangle(0, 0, width, height), default, 0, Color.White);
        if (effect is not null)
            Raylib.EndShaderMode();
    }

    Shader ShaderOf(ImageEffect effect)
    {
        if (!effects.TryGetValue(effect, out var shader))
            effects[effect] = shader = Raylib.LoadShaderFromMemory(null!, $$"""
                #version 330
                in vec2 fragTexCoord;
                uniform sampler2D texture0;
                out vec4 finalColor;
                vec4 effect(vec4 color, vec2 place) { {{effect.Code}} }
                void main() { finalColor = effect(texture(texture0, fragTexCoord), fragTexCoord); }
                """);
        return shader;
    }

    void Create(int width, int height, bool smooth)
    {
        Release();
        isSmooth = smooth;
        picture = RenderTexture.OfColor(width, height);
        depths = OpenGl.CreateRenderbuffer(smooth ? Samples : 0, OpenGl.Depth24, width, height);
        picture.Begin();
        if (smooth)
        {
            smoothFramebuffer = Rlgl.LoadFramebuffer();
            Rlgl.EnableFramebuffer(smoothFramebuffer);
            colors = OpenGl.CreateRenderbuffer(Samples, OpenGl.Rgba8, width, height);
            OpenGl.AttachRenderbuffer(OpenGl.ColorPoint, colors);
        }
        OpenGl.AttachRenderbuffer(OpenGl.DepthPoint, depths);
    }

    void Release()
    {
        if (picture is null)
            return;
        picture.Dispose();
        OpenGl.DeleteRenderbuffer(depths);
        if (!isSmooth)
            return;
        OpenGl.DeleteRenderbuffer(colors);
        Rlgl.UnloadFramebuffer(smoothFramebuffer);
    }
}
