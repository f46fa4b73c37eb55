using System.Numerics;

namespace Orvanta.Engine;

/// <summary>
/// Collects pieces into one model. Lengths are meters, angles degrees; +y is up and fronts look towards +z.
/// <see cref="At"/> moves and turns all that is added inside its scope.
/// </summary>
public sealed class MeshBuilder
{
    readonly List<MeshVertex> vertices = [];
    readonly List<ushort> indices = [];
    readonly List<MeshMark> marks = [];
    readonly Stack<Matrix4x4> outerPlaces = [];
    Matrix4x4 place = Matrix4x4.Identity;

    /// <summary>The limb that the next pieces belong to.</summary>
    public Limb Limb { get; set; }

    /// <summary>What matte paint becomes on the next pieces.</summary>
    public Surface Matte { get; set; } = Surface.Matte;

    public int VertexCount => vertices.Count;

    public static Mesh Build(Action<MeshBuilder> model)
    {
        var builder = new MeshBuilder();
        model(builder);
        return builder.Build();
    }

    public Mesh Build()
    {
        if (vertices.Count > ushort.MaxValue)
            throw new InvalidOperationException($"A model may have {ushort.MaxValue} corners, this one has {vertices.Count}.");
        return new Mesh([.. vertices], [.. indices]) { Marks = [.. marks] };
    }

    /// <summary>Turns about z (roll), x (pitch) and y (yaw), then moves, until the result is disposed.</summary>
    public Scope At(float x, float y, float z, float yaw = 0, float pitch = 0, float roll = 0, float scale = 1)
    {
        outerPlaces.Push(place);
        place = Matrix4x4.CreateScale(scale)
            * Matrix4x4.CreateRotationZ(float.DegreesToRadians(roll))
            * Matrix4x4.CreateRotationX(float.DegreesToRadians(pitch))
            * Matrix4x4.CreateRotationY(float.DegreesToRadians(yaw))
            * Matrix4x4.CreateTranslation(x, y, z)
            * place;
        return new Scope(this);
    }

    /// <summary>Notes where something else can be put on the model.</summary>
    public void Mark(string name, Vector3 position, Vector3 size, Paint paint) =>
        marks.Add(new MeshMark(name, Vector3.Transform(position, place), size, paint));

    /// <summary>Adds a corner and returns its number.</summary>
    public int Add(Vector3 position, Vector3 normal, Paint paint)
    {
        var turned = Vector3.Normalize(Vector3.TransformNormal(normal, place)) * 127;
        vertices.Add(new MeshVertex
        {
            Position = Vector3.Transform(position, place),
            NormalX = (sbyte)MathF.Round(turned.X),
            NormalY = (sbyte)MathF.Round(turned.Y),
            NormalZ = (sbyte)MathF.Round(turned.Z),
            Limb = (sbyte)Limb,
            R = paint.R,
            G = paint.G,
            B = paint.B,
            Surface = (byte)(paint.Surface == Surface.Matte ? Matte : paint.Surface),
        });
        return vertices.Count - 1;
    }

    /// <summary>Counter-clockwise seen from outside. A triangle without any area is left out.</summary>
    public void Triangle(int a, int b, int c)
    {
        var corner = vertices[a].Position;
        if (Vector3.Cross(vertices[b].Position - corner, vertices[c].Position - corner).LengthSquared() < 1e-12f)
            return;
        indices.Add((ushort)a);
        indices.Add((ushort)b);
        indices.Add((ushort)c);
    }

    /// <summary>A flat triangle of its own, counter-clockwise seen from outside.</summary>
    public void Triangle(Vector3 a, Vector3 b, Vector3 c, Paint paint)
    {
        var normal = Vector3.Cross(b - a, c - a);
        Triangle(Add(a, normal, paint), Add(b, normal, paint), Add(c, normal, paint));
    }

    /// <summary>Four corners counter-clockwise seen from outside; the last two may have another color than the first.</summary>
    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Paint paint, Paint? farPaint = null)
    {
        var normal = Vector3.Cross(c - a, d - b);
        var far = farPaint ?? paint;
        int first = Add(a, normal, paint), second = Add(b, normal, paint), third = Add(c, normal, far), fourth = Add(d, normal, far);
        Triangle(first, second, third);
        Triangle(first, third, fourth);
    }

    /// <summary>Joins four corners that exist already, turned to the side that their normals look at.</summary>
    internal void Patch(int a, int b, int c, int d)
    {
        var normal = Vector3.Cross(vertices[c].Position - vertices[a].Position, vertices[d].Position - vertices[b].Position);
        var outside = vertices[a].Normal + vertices[b].Normal + vertices[c].Normal + vertices[d].Normal;
        if (Vector3.Dot(normal, outside) < 0)
            (b, d) = (d, b);
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>Ends a change of place; made by <see cref="At"/>.</summary>
    public readonly struct Scope(MeshBuilder builder) : IDisposable
    {
        public void Dispose() => builder.place = builder.outerPlaces.Pop();
    }
}
