using System.Numerics;
using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Draws the lot: houses and trees, vehicles, people, then the ground, which is mostly hidden by then.</summary>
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
    readonly ShaderProgram models = new("model"), people = new("figure"), ground = new("ground"), softShadows = new("softshadow");
    readonly MeshBuffer square = new(MeshBuilder.Build(builder =>
        builder.Quad(new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1), new(-1, 0, -1), 0xFFFFFF)));

    LitArea? staleLight;
    bool isLit;
    int waited;

    public WorldRenderer(World world)
    {
        this.world = world;
        standing = new StandingModels(world, meshes);
        moving = new MovingModels(world, meshes);
        figures = new Figures(world, meshes);
        light = new BakedLight(standing);
    }

    /// <summary>Follows the changes of the lot and lights it anew where that is needed.</summary>
    public void Update(View view)
    {
        var changed = standing.Update();
        if (world is { Standing.Count: 0, Moving.Count: 0, Figures.Count: 0 })
            Clear();
        staleLight = changed?.Join(staleLight) ?? staleLight;
        if (staleLight is { } area && (!isLit || changed is null || waited++ >= LongestWait))
        {
            light.Change(area);
            (staleLight, isLit, waited) = (null, true, 0);
        }
        light.Follow(view);
    }

    public void Draw(View view)
    {
        shadows.Clear();
        moving.Gather(view, shadows);
        figures.Gather(view, shadows);

        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.DisableColorBlend();
        Prepare(models, view);
        models.Set("worldToShadow", BakedLight.WorldToShadow);
        models.SetTexture("shadowMap", 0, light.ShadowMap);
        standing.Draw(view);
        moving.Draw();
        PrepareOnGround(people, view);
        figures.Draw();
        PrepareOnGround(ground, view);
        standing.DrawGround(view);

        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        PrepareOnGround(softShadows, view);
        square.Draw(shadows);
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

    static void Prepare(ShaderProgram shader, View view)
    {
        shader.Use();
        shader.Set("worldToPicture", view.WorldToPicture);
        shader.Set("toSun", LotLight.ToSun);
        shader.Set("sunColor", LotLight.Sun);
        shader.Set("skyColor", LotLight.Sky);
        shader.Set("bounceColor", LotLight.Bounce);
        shader.Set("hazeColor", LotLight.Haze);
        shader.Set("haze", new Vector3(LotLight.HazeStart * view.Distance, 1 / (LotLight.HazeLength * view.Distance), LotLight.HazeLimit));
        shader.Set("litSquare", BakedLight.LitSquare);
    }
}
