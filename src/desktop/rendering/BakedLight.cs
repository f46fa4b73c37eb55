using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Sun and shade of everything that stands on the lot, worked out when the lot changes and only where it does.
/// The shadow map shades houses; the ground has a map of its own with soft shadows and the shade between buildings.
/// </summary>
sealed class BakedLight
{
    const int ShadowSize = 2048, OverheadSize = 1024, GroundSize = 2048;

    /// <summary>Nothing is drawn at the rim of the maps: a look-up beyond it finds open sky.</summary>
    const int Rim = 2;

    static readonly Vector3 centre = Vector3.Zero;

    readonly StandingModels models;
    readonly ShaderProgram depth = new("depth"), light = new("square", "groundlight"), soften = new("square", "soften");
    readonly RenderTexture shadow = RenderTexture.OfDepth(ShadowSize), overhead = RenderTexture.OfDepth(OverheadSize);
    readonly RenderTexture rough = RenderTexture.OfColour(GroundSize), ground = RenderTexture.OfColour(GroundSize);
    readonly uint noCorners = Rlgl.LoadVertexArray();

    public BakedLight(StandingModels models) => this.models = models;

    public static Matrix4x4 WorldToShadow { get; } = LotLight.ShadowMatrix(centre);

    /// <summary>For the shaders: centre of the lit ground, and one over half its side.</summary>
    public static Vector3 LitSquare { get; } = new(centre.X, centre.Z, 1 / LotLight.ShadowReach);

    public uint ShadowMap => shadow.Texture;

    public uint GroundLight => ground.Texture;

    /// <summary>Works out the light of a piece of ground, or of all.</summary>
    public void Bake(LitArea? area)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableColorBlend();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        DrawHeights(shadow, WorldToShadow, area);
        DrawHeights(overhead, LotLight.OverheadMatrix(centre), area);

        Rlgl.DisableDepthTest();
        Rlgl.EnableVertexArray(noCorners);
        CompareShadow(false);
        PaintLight(area);
        PaintSoftened(area);
        CompareShadow(true);
        Rlgl.DisableVertexArray();
        Rlgl.DisableScissorTest();
        Rlgl.DisableShader();
        Rlgl.DisableFramebuffer();
        Rlgl.EnableColorBlend();
    }

    void DrawHeights(RenderTexture map, Matrix4x4 worldToMap, LitArea? area)
    {
        map.Begin();
        if (area is null)
            Rlgl.ClearScreenBuffers();
        LimitTo(area, map.Width);
        if (area is not null)
            Rlgl.ClearScreenBuffers();
        depth.Use();
        depth.Set("worldToPicture", worldToMap);
        models.DrawCasters(area);
        Rlgl.DisableScissorTest();
    }

    void PaintLight(LitArea? area)
    {
        Begin(rough, area);
        LimitTo(area, GroundSize);
        light.Use();
        light.SetTexture("shadowMap", 0, shadow.Texture);
        light.SetTexture("overheadMap", 1, overhead.Texture);
        light.Set("measure", new Vector2(LotLight.ShadowHeight, 1 / (LotLight.ShadowReach * 2)));
        Rlgl.DrawVertexArray(0, 3);
    }

    void PaintSoftened(LitArea? area)
    {
        Begin(ground, area);
        LimitTo(area, GroundSize);
        soften.Use();
        soften.SetTexture("rough", 0, rough.Texture);
        soften.Set("texel", new Vector2(1f / GroundSize));
        Rlgl.DrawVertexArray(0, 3);
    }

    /// <summary>There is full light on the rim, which nobody paints.</summary>
    static void Begin(RenderTexture map, LitArea? area)
    {
        map.Begin();
        if (area is not null)
            return;
        Rlgl.DisableScissorTest();
        Rlgl.ClearColor(255, 255, 255, 255);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>Keeps what is drawn next inside an area, and off the map's rim.</summary>
    static void LimitTo(LitArea? area, int size)
    {
        var (left, bottom, right, top) = (Rim, Rim, size - Rim, size - Rim);
        if (area is { } part)
        {
            left = Math.Clamp(PixelOf(part.Left - centre.X), left, right);
            bottom = Math.Clamp(PixelOf(part.Back - centre.Z), bottom, top);
            right = Math.Clamp(PixelOf(part.Right - centre.X) + 1, left, right);
            top = Math.Clamp(PixelOf(part.Front - centre.Z) + 1, bottom, top);
        }
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, right - left, top - bottom);

        int PixelOf(float metres) => (int)((metres / LotLight.ShadowReach + 1) / 2 * size);
    }

    /// <summary>The lot's shaders ask the shadow map whether a height is lit and get a blend of four answers; baking reads the heights.</summary>
    void CompareShadow(bool compares)
    {
        var filter = compares ? OpenGl.Linear : OpenGl.Nearest;
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(shadow.Texture);
        OpenGl.TexParameter(OpenGl.MagFilter, filter);
        OpenGl.TexParameter(OpenGl.MinFilter, filter);
        OpenGl.TexParameter(OpenGl.CompareMode, compares ? OpenGl.CompareToReference : OpenGl.None);
        OpenGl.TexParameter(OpenGl.CompareFunction, OpenGl.LessOrEqual);
        Rlgl.DisableTexture();
    }
}
