namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>All standing models of one mesh that are turned the same way, drawn together.</summary>
sealed class ModelBatch(MeshBuffer mesh, int? quarterTurns) : IDisposable
{
    readonly InstanceBuffer<Placement> copies = new(VertexField.OfPlacement);

    public List<StandingModel> Models { get; } = [];

    public void Draw(View view, MeshPart part)
    {
        if (!mesh.Has(part))
            return;
        copies.Clear();
        foreach (var model in Models)
            if (model.IsIn(view))
                copies.Add(part == MeshPart.Leaves ? model.At(view.Now) : model.Shown);
        mesh.Draw(copies, part, quarterTurns);
    }

    /// <summary>Draws every side of all that shades a piece of ground.</summary>
    public void DrawCasters(LitArea area)
    {
        copies.Clear();
        foreach (var model in Models)
            if (model.ShadedArea is { } shaded && shaded.Touches(area))
                copies.Add(model.Place);
        mesh.Draw(copies);
    }

    public void Dispose() => copies.Dispose();
}
