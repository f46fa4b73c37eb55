using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Draws the lot in two steps: the scenery, which looks the same from frame to frame, and the life in it.</summary>
sealed class WorldRenderer
{
    /// <summary>Baking waits until the lot stops changing, but at most this many frames.</summary>
    const int LongestWait = 30;

    readonly World world;
    readonly MeshBuffers meshes = new();
    readonly StandingModels standing;
    readonly MovingModels moving;
    readonly Figures figures;
    readonly BakedLight light;
    readonly InstanceBuffer<SoftShadow> shadows = new(VertexField.OfPlacement);
    readonly ShaderProgram models, people, ground, softShadows;
    readonly MeshBuffer square = new(MeshBuilder.Build(builder =>
        builder.Quad(new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1), new(-1, 0, -1), 0xFFFFFF)));

    LitArea? staleLight;
    bool isLit;
    int waited;

    public WorldRenderer(World world, LotShading shading)
    {
        this.world = world;
        standing = new StandingModels(world, meshes);
        moving = new MovingModels(world, meshes);
        figures = new Figures(world, meshes);
        (models, people, ground, softShadows, light) = (shading.Models, shading.People, shading.Ground, shading.SoftShadows, shading.Light);
    }

    /// <summary>Follows the changes of the lot and lights it anew where that is needed.</summary>
    /// <returns>Whether something may stand or be shaded differently than in the last frame.</returns>
    public bool Update(View view)
    {
        var hasChanged = standing.Update(out var changed);
        if (world is { Standing.Count: 0, Moving.Count: 0, Figures.Count: 0 })
            Clear();
        staleLight = changed?.Join(staleLight) ?? staleLight;
        if (staleLight is { } area && (!isLit || changed is null || waited++ >= LongestWait))
        {
            light.Change(area);
            (staleLight, isLit, waited) = (null, true, 0);
        }
        return light.Follow(view, standing) || hasChanged;
    }

    /// <summary>Houses and trunks, then the ground, much of which is hidden by then.</summary>
    public void DrawScenery(View view)
    {
        BeginSolids(view);
        standing.Draw(view, MeshPart.Firm);
        PrepareOnGround(ground, view);
        ground.Set("underLamps", LotLight.Lamplight / world.Light.Sky);
        standing.DrawGround(view);
        End();
    }

    /// <summary>Leaves, vehicles and people, and the soft shadows below them.</summary>
    public void DrawLife(View view)
    {
        shadows.Clear();
        moving.Gather(view, shadows);
        figures.Gather(view, shadows);

        BeginSolids(view);
        standing.Draw(view, MeshPart.Leaves);
        moving.Draw();
        PrepareOnGround(people, view);
        figures.Draw();

        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        PrepareOnGround(softShadows, view);
        square.Draw(shadows);
        End();
    }

    void BeginSolids(View view)
    {
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableColorBlend();
        Prepare(models, view);
        models.Set("worldToShadow", BakedLight.WorldToShadow);
        models.SetTexture("shadowMap", 0, light.ShadowMap);
    }

    /// <summary>Back to the state that Raylib draws in.</summary>
    static void End()
    {
        Rlgl.EnableColorBlend();
        Rlgl.EnableDepthMask();
        Rlgl.DisableShader();
        Rlgl.DisableTexture();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
    }

    /// <summary>The city was unloaded: frees its GPU resources.</summary>
    void Clear()
    {
        standing.Clear();
        moving.Clear();
        figures.Clear();
        meshes.Clear();
    }

    void PrepareOnGround(ShaderProgram shader, View view)
    {
        Prepare(shader, view);
        shader.SetTexture("groundLight", 0, light.GroundLight);
    }

    void Prepare(ShaderProgram shader, View view)
    {
        shader.Use();
        shader.Set("worldToPicture", view.WorldToPicture);
        shader.Set("toSun", LotLight.ToSun);
        shader.Set("sunColor", world.Light.Sun);
        shader.Set("skyColor", world.Light.Sky);
        shader.Set("bounceColor", world.Light.Bounce);
        shader.Set("hazeColor", world.Light.Haze);
        shader.Set("lamplight", LotLight.Lamplight);
        shader.Set("filmLight", LotLight.FilmLight);
        shader.Set("lamps", world.Light.Lamps);
        shader.Set("haze", new Vector3(LotLight.HazeStart * view.Distance, 1 / (LotLight.HazeLength * view.Distance), LotLight.HazeLimit));
        shader.Set("litSquare", BakedLight.LitSquare);
    }
}
