using System.Runtime.CompilerServices;

namespace Orvanta.Engine;

/// <summary>A named look that a whole model can take on, such as the pale ghost of a house that could be built.</summary>
/// <param name="tint">Changes each color of the model; without one the model keeps its own.</param>
public sealed class Material(string name, Func<Paint, Paint>? tint = null)
{
    readonly ConditionalWeakTable<Mesh, Mesh> painted = [];

    public string Name { get; } = name;

    /// <summary>The mesh in this material's colors; cached and shared.</summary>
    public Mesh On(Mesh model) => tint is null ? model : painted.GetValue(model, Repaint);

    Mesh Repaint(Mesh model)
    {
        var vertices = model.Vertices.ToArray();
        foreach (ref var vertex in vertices.AsSpan())
        {
            var paint = tint!(new Paint(vertex.R, vertex.G, vertex.B, (Surface)vertex.Surface));
            (vertex.R, vertex.G, vertex.B, vertex.Surface) = (paint.R, paint.G, paint.B, (byte)paint.Surface);
        }
        return new Mesh(vertices, model.Indices.ToArray());
    }
}
