using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// The lot's offscreen framebuffer. Its multisampling can be switched at any time, and behind a full-screen menu its last image is
/// reused. While the camera rests, a frame starts from a copy of the scenery instead of drawing it again.
/// </summary>
sealed class WorldPicture
{
    const int Samples = 4;

    readonly Dictionary<ImageEffect, Shader> effects = [];
    RenderTexture? picture;
    SceneTarget? smooth, scenery;
    uint depths;
    bool isSceneryKept;

    uint Framebuffer => smooth?.Framebuffer ?? picture!.Framebuffer;

    /// <summary>Whether the last image was drawn for a window of another size.</summary>
    public bool IsOutgrown(int width, int height) => picture is not null && (picture.Width != width || picture.Height != height);

    public void Begin(int width, int height, bool isSmooth)
    {
        Rlgl.DrawRenderBatchActive();
        if (picture?.Width != width || picture.Height != height || isSmooth != smooth is not null)
            Create(width, height, isSmooth);
        Rlgl.EnableFramebuffer(Framebuffer);
        Rlgl.Viewport(0, 0, width, height);
        Rlgl.EnableDepthMask();
    }

    /// <summary>Starts from nothing, and forgets the kept scenery.</summary>
    public void Clear(Vector3 color)
    {
        isSceneryKept = false;
        color *= 255;
        Rlgl.ClearColor((byte)color.X, (byte)color.Y, (byte)color.Z, 255);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>Keeps the colors and depths of what has been drawn so far, where they can be copied.</summary>
    public void KeepScenery()
    {
        if (scenery is null)
            return;
        Copy(Framebuffer, scenery.Framebuffer);
        isSceneryKept = true;
    }

    /// <summary>Starts from the kept scenery, if there is one.</summary>
    public bool TryRestoreScenery()
    {
        if (isSceneryKept)
            Copy(scenery!.Framebuffer, Framebuffer);
        return isSceneryKept;
    }

    public void End()
    {
        if (smooth is not null)
            OpenGl.Blit(smooth.Framebuffer, picture!.Framebuffer, picture.Width, picture.Height);
        RenderTexture.End();
    }

    /// <summary>Fills the window with the picture, or with black until the lot has been drawn.</summary>
    public void Show(int width, int height, ImageEffect? effect)
    {
        if (effect is null && picture?.Width == width && picture.Height == height)
        {
            // With a software renderer, a blit is much cheaper than a textured quad.
            OpenGl.Blit(picture.Framebuffer, 0, width, height);
            RenderTexture.End();
            return;
        }
        Raylib.ClearBackground(Color.Black);
        if (picture is null)
            return;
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

    void Copy(uint from, uint to)
    {
        OpenGl.Blit(from, to, picture!.Width, picture.Height, withDepth: true);
        Rlgl.EnableFramebuffer(Framebuffer);
    }

    void Create(int width, int height, bool isSmooth)
    {
        Release();
        picture = RenderTexture.OfColor(width, height);
        // Apple's driver is said not to copy multisampled depths: trees, people and cars would be full of holes.
        if (!isSmooth || !OperatingSystem.IsMacOS())
            scenery = new SceneTarget(width, height, isSmooth ? Samples : 0);
        if (isSmooth)
        {
            smooth = new SceneTarget(width, height, Samples);
            return;
        }
        depths = OpenGl.CreateRenderbuffer(0, OpenGl.Depth24, width, height);
        picture.Begin();
        OpenGl.AttachRenderbuffer(OpenGl.DepthPoint, depths);
    }

    void Release()
    {
        picture?.Dispose();
        smooth?.Dispose();
        scenery?.Dispose();
        OpenGl.DeleteRenderbuffer(depths);
        (smooth, scenery, depths, isSceneryKept) = (null, null, 0, false);
    }
}
