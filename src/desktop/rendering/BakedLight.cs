using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>
/// Sun and shade of everything that stands on the lot, worked out when the lot changes and only where it does.
/// The shadow map shades houses; the ground has a map of its own with soft shadows and the shade between buildings.
/// </summary>
sealed class BakedLight
{
    const int ShadowSize = 3072, OverheadSize = 1024, GroundSize = 2048;

    /// <summary>Nothing is drawn at the rim of the maps: a look-up beyond it finds open sky.</summary>
    const int Rim = 2;

    static readonly Vector3 centre = Vector3.Zero;

    static readonly LitArea lot = new(
        centre.X - LotLight.ShadowReach, centre.Z - LotLight.ShadowReach, centre.X + LotLight.ShadowReach, centre.Z + LotLight.ShadowReach);

    readonly StandingModels models;
    readonly ShaderProgram depth = new("depth"), light = new("square", "groundlight"), soften = new("square", "soften");
    readonly RenderTexture shadow = RenderTexture.OfDepth(ShadowSize), overhead = RenderTexture.OfDepth(OverheadSize);
    readonly RenderTexture rough = RenderTexture.OfPairs(GroundSize), ground = RenderTexture.OfPairs(GroundSize);
    readonly uint noCorners = Rlgl.LoadVertexArray();

    /// <summary>Ground whose light is out of date.</summary>
    readonly List<LitArea> stale = [];

    public BakedLight(StandingModels models)
    {
        this.models = models;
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

    public static Matrix4x4 WorldToShadow { get; } = LotLight.ShadowMatrix(centre);

    /// <summary>For the shaders: centre of the lit ground, and one over half its side.</summary>
    public static Vector3 LitSquare { get; } = new(centre.X, centre.Z, 1 / LotLight.ShadowReach);

    public uint ShadowMap => shadow.Texture;

    public uint GroundLight => ground.Texture;

    /// <summary>Something has changed that shades a part of the lot.</summary>
    public void Change(LitArea area) => stale.AddRange(area.Within(lot).Pieces());

    /// <summary>Lights the lot anew where it has changed: at once what is in view, and one piece a frame of all else.</summary>
    public void Follow(View view)
    {
        if (stale.Count > 0)
            Light(PiecesDue(view));
    }

    List<LitArea> PiecesDue(View view)
    {
        var shown = stale.FindAll(piece => view.Shows(piece.Centre, piece.Radius));
        return shown.Count > 0 ? shown : stale[^1..];
    }

    void Light(List<LitArea> pieces)
    {
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableColorBlend();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        var area = pieces.Aggregate((all, piece) => all.Join(piece)).WithSurroundings;
        DrawHeights(shadow, WorldToShadow, area);
        DrawHeights(overhead, LotLight.OverheadMatrix(centre), area);

        Rlgl.DisableDepthTest();
        Rlgl.EnableVertexArray(noCorners);
        CompareShadow(false);
        pieces.ForEach(PaintLight);
        pieces.ForEach(PaintSoftened);
        CompareShadow(true);
        Rlgl.DisableVertexArray();
        Rlgl.DisableScissorTest();
        Rlgl.DisableShader();
        RenderTexture.End();
        Rlgl.EnableColorBlend();
        stale.RemoveAll(pieces.Contains);
    }

    void DrawHeights(RenderTexture map, Matrix4x4 worldToMap, LitArea area)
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

    /// <summary>Keeps what is drawn next inside an area, and off the map's rim.</summary>
    static void LimitTo(LitArea area, int size, int margin = 0)
    {
        var (left, back) = (PixelOf(area.Left - centre.X, -margin), PixelOf(area.Back - centre.Z, -margin));
        var (right, front) = (PixelOf(area.Right - centre.X, 1 + margin), PixelOf(area.Front - centre.Z, 1 + margin));
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, back, right - left, front - back);

        int PixelOf(float metres, int more) =>
            Math.Clamp((int)((metres / LotLight.ShadowReach + 1) / 2 * size) + more, Rim, size - Rim);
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
