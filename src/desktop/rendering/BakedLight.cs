using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Baked lighting of the static models, updated only where the lot changes. The shadow map shades the models; the ground has a light
/// map with soft shadows, ambient occlusion and the pools of street lamps.
/// </summary>
sealed class BakedLight
{
    const int ShadowSize = 3072, OverheadSize = 1024, GroundSize = 2048;

    /// <summary>The maps keep an empty border, so that a clamped lookup outside them is unshadowed.</summary>
    const int Rim = 2;

    static readonly Vector3 center = Vector3.Zero;

    static readonly LitArea lot = new(
        center.X - LotLight.ShadowReach, center.Z - LotLight.ShadowReach, center.X + LotLight.ShadowReach, center.Z + LotLight.ShadowReach);

    readonly ShaderProgram depth = new("depth"), light = new("square", "groundlight"), soften = new("square", "soften");
    readonly ShaderProgram lampPool = new("square", "lamppool");
    readonly RenderTexture shadow = RenderTexture.OfDepth(ShadowSize), overhead = RenderTexture.OfDepth(OverheadSize);
    readonly RenderTexture rough = RenderTexture.OfPairs(GroundSize), ground = RenderTexture.OfColor(GroundSize, GroundSize);
    readonly uint noCorners = Rlgl.LoadVertexArray();

    /// <summary>Dirty areas of the light map.</summary>
    readonly List<LitArea> stale = [];

    public BakedLight()
    {
        Rlgl.EnableDepthMask();
        Rlgl.ClearColor(255, 255, 255, 255);
        foreach (var map in (RenderTexture[])[shadow, overhead, rough, ground])
        {
            map.Begin();
            Rlgl.ClearScreenBuffers();
        }
        RenderTexture.End();
        CompareShadow(true);
    }

    public static Matrix4x4 WorldToShadow { get; } = LotLight.ShadowMatrix(center);

    /// <summary>For the shaders: center of the lit ground, and one over half its side.</summary>
    public static Vector3 LitSquare { get; } = new(center.X, center.Z, 1 / LotLight.ShadowReach);

    public uint ShadowMap => shadow.Texture;

    public uint GroundLight => ground.Texture;

    /// <summary>Marks an area as dirty.</summary>
    public void Change(LitArea area) => stale.AddRange(area.Within(lot).Pieces());

    /// <summary>Rebakes the dirty areas: those in view at once, the others one tile per frame.</summary>
    /// <returns>Whether anything was baked.</returns>
    public bool Follow(View view, StandingModels models)
    {
        if (stale.Count == 0)
            return false;
        Light(PiecesDue(view), models);
        return true;
    }

    List<LitArea> PiecesDue(View view)
    {
        var shown = stale.FindAll(piece => view.Shows(piece.Center, piece.Radius));
        return shown.Count > 0 ? shown : stale[^1..];
    }

    void Light(List<LitArea> pieces, StandingModels models)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableColorBlend();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        var area = pieces.Aggregate((all, piece) => all.Join(piece)).WithSurroundings;
        DrawHeights(shadow, WorldToShadow, area, models);
        DrawHeights(overhead, LotLight.OverheadMatrix(center), area, models);

        Rlgl.DisableDepthTest();
        Rlgl.EnableVertexArray(noCorners);
        CompareShadow(false);
        pieces.ForEach(PaintLight);
        pieces.ForEach(PaintSoftened);
        PaintLampPools(pieces, models);
        CompareShadow(true);
        Rlgl.DisableVertexArray();
        Rlgl.DisableScissorTest();
        Rlgl.DisableShader();
        RenderTexture.End();
        Rlgl.EnableColorBlend();
        stale.RemoveAll(pieces.Contains);
    }

    void DrawHeights(RenderTexture map, Matrix4x4 worldToMap, LitArea area, StandingModels models)
    {
        map.Begin();
        LimitTo(area, map.Width);
        Rlgl.ClearScreenBuffers();
        depth.Use();
        depth.Set("worldToPicture", worldToMap);
        models.DrawCasters(area);
    }

    void PaintLight(LitArea piece)
    {
        rough.Begin();
        LimitTo(piece, GroundSize, margin: 1);
        light.Use();
        light.SetTexture("shadowMap", 0, shadow.Texture);
        light.SetTexture("overheadMap", 1, overhead.Texture);
        light.Set("measure", new Vector2(LotLight.ShadowHeight, 1 / (LotLight.ShadowReach * 2)));
        Rlgl.DrawVertexArray(0, 3);
    }

    void PaintSoftened(LitArea piece)
    {
        ground.Begin();
        LimitTo(piece, GroundSize);
        soften.Use();
        soften.SetTexture("rough", 0, rough.Texture);
        soften.Set("texel", new Vector2(1f / GroundSize));
        Rlgl.DrawVertexArray(0, 3);
    }

    /// <summary>Where two of them meet, it never gets brighter than in their middles.</summary>
    void PaintLampPools(List<LitArea> pieces, StandingModels models)
    {
        // Another mode draws Raylib's own batch first, which leaves no shader and no corners bound.
        Rlgl.SetBlendMode(BlendMode.Multiplied);
        Rlgl.EnableColorBlend();
        Rlgl.EnableVertexArray(noCorners);
        lampPool.Use();
        foreach (var (middle, reach) in models.LampPools)
        {
            var lit = LitArea.Around(middle, reach);
            var corner = new Vector2(middle.X - lot.Left, middle.Z - lot.Back) / (LotLight.ShadowReach * 2);
            lampPool.Set("pool", new Vector3(corner, LotLight.ShadowReach * 2 / reach));
            foreach (var piece in pieces.Where(lit.Touches))
            {
                LimitTo(lit.Within(piece), GroundSize);
                Rlgl.DrawVertexArray(0, 3);
            }
        }
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    /// <summary>Sets the scissor to an area, without the map's border.</summary>
    static void LimitTo(LitArea area, int size, int margin = 0)
    {
        var (left, back) = (PixelOf(area.Left - center.X, -margin), PixelOf(area.Back - center.Z, -margin));
        var (right, front) = (PixelOf(area.Right - center.X, margin), PixelOf(area.Front - center.Z, margin));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, back, right - left, front - back);

        int PixelOf(float meters, int more) =>
            Math.Clamp((int)((meters / LotLight.ShadowReach + 1) / 2 * size) + more, Rim, size - Rim);
    }

    /// <summary>The lot's shaders sample the shadow map with depth comparison and 2x2 filtering; baking reads raw depths.</summary>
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
