/*
 * Sorts the moving models in view into one instance buffer per mesh, then draws each buffer with a
 * single call. Draw shows what the last Gather collected, so Gather has to run first. The buffers
 * are emptied and refilled by each Gather, until Clear releases them.
 */
namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>Cars, cranes and all else that moves without limbs.</summary>
sealed class MovingModels(World world, MeshBuffers meshes)
{
    readonly Dictionary<Mesh, InstanceBuffer<Placement>> inView = [];

    public void Gather(View view, InstanceBuffer<SoftShadow> shadows)
    {
        foreach (var copies in inView.Values)
            copies.Clear();
        foreach (var renderer in world.Moving)
        {
            if (renderer.Mesh is not { } mesh)
                continue;
            var place = renderer.Place;
            // A model out of view is skipped before its shadow is added.
            if (!view.Shows(place.Position, mesh.Radius * place.Scale))
                continue;
            if (!inView.TryGetValue(mesh, out var copies))
                inView.Add(mesh, copies = new InstanceBuffer<Placement>(VertexField.OfPlacement));
            copies.Add(place);
            if (renderer.CastsShadow)
                shadows.Add(SoftShadow.Of(mesh, place));
        }
    }

    public void Clear()
    {
        foreach (var copies in inView.Values)
            copies.Dispose();
        // Disposed buffers must not stay here, or the next Gather would fill them again.
        inView.Clear();
    }

    public void Draw()
    {
        foreach (var (mesh, copies) in inView)
            meshes.Get(mesh).Draw(copies);
    }
}
