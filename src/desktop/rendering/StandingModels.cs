/*
 * Mirrors the world's standing renderers as cached models, in batches by mesh and rotation, with
 * ground apart from the rest. Renderers that the world reports, or whose transform has moved,
 * gather in a set. Update takes each out of its batch and adds it again if it is still to be
 * shown; the draw methods then go through the batches.
 */
using System.Numerics;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>All static models, batched for drawing. It tracks which ground needs rebaking.</summary>
sealed class StandingModels
{
    readonly MeshBuffers meshes;
    readonly Dictionary<ModelRenderer, StandingModel> models = [];
    readonly Dictionary<(Mesh, int?), ModelBatch> houses = [], ground = [];
    readonly HashSet<ModelRenderer> changed;

    public StandingModels(World world, MeshBuffers meshes)
    {
        this.meshes = meshes;
        // Every renderer starts out as changed, so the first Update builds all models.
        changed = [.. world.Standing];
        world.StandingChanged += model => changed.Add(model);
    }

    public IEnumerable<(Vector3 Middle, float Reach)> LampPools => models.Values.SelectMany(model => model.LampPools);

    /// <summary>Applies the changes since the last frame, and tells whether there were any.</summary>
    /// <param name="area">Where the light is now dirty.</param>
    public bool Update(out LitArea? area)
    {
        var hasSwollen = false;
        foreach (var (renderer, model) in models)
        {
            // Moved renderers are only noted here, because adding to the dictionary during its
            // enumeration would make the loop throw.
            if (model.HasMoved)
                changed.Add(renderer);
            // This operator evaluates its right side even when the left is already true, so no
            // model misses its update.
            hasSwollen |= model.FollowSwelling();
        }

        var hasChanged = hasSwollen || changed.Count > 0;
        area = null;
        foreach (var renderer in changed)
        {
            if (models.Remove(renderer, out var before))
            {
                // The old model still has its former mesh and rotation, which lead to the batch
                // that it was put in.
                BatchOf(before).Models.Remove(before);
                // Old and new ground are joined: a house that moves leaves light behind and brings
                // shade along. A model without a shaded area leaves the result as it was.
                area = before.ShadedArea?.Join(area) ?? area;
            }
            // An inactive renderer, or one without a mesh, stays removed.
            if (renderer is not { IsActiveAndEnabled: true, Mesh: not null })
                continue;
            var now = new StandingModel(renderer);
            models.Add(renderer, now);
            BatchOf(now).Models.Add(now);
            area = now.ShadedArea?.Join(area) ?? area;
        }
        changed.Clear();
        return hasChanged;
    }

    public void Clear()
    {
        foreach (var batch in houses.Values.Concat(ground.Values))
            batch.Dispose();
        houses.Clear();
        ground.Clear();
    }

    public void Draw(View view, MeshPart part) => Draw(houses, view, part);

    public void DrawGround(View view)
    {
        Draw(ground, view, MeshPart.Firm);
        // No wind moves what is painted on the ground.
        Draw(ground, view, MeshPart.Leaves);
    }

    public void DrawCasters(LitArea area)
    {
        // Ground batches are left out, since ground models have no shaded area.
        foreach (var batch in houses.Values)
            batch.DrawCasters(area);
    }

    static void Draw(Dictionary<(Mesh, int?), ModelBatch> batches, View view, MeshPart part)
    {
        foreach (var batch in batches.Values)
            batch.Draw(view, part);
    }

    ModelBatch BatchOf(StandingModel model)
    {
        var batches = model.IsGround ? ground : houses;
        // Models that are not axis-aligned share the key with null, and their batch draws the
        // whole mesh.
        var key = (model.Mesh, model.QuarterTurns);
        if (!batches.TryGetValue(key, out var batch))
            batches.Add(key, batch = new ModelBatch(meshes.Get(model.Mesh), model.QuarterTurns));
        return batch;
    }
}
