using Raylib_cs;

namespace Orvanta.Kinetra.Desktop.Rendering;

/// <summary>A vertex attribute: its shader location and its place in a buffer.</summary>
readonly record struct VertexField(uint Location, int Offset, int Count = 4, int Type = OpenGl.Float, bool IsFraction = false)
{
    /// <summary>The corners of a model, as <see cref="MeshVertex"/> lays them out.</summary>
    public static readonly VertexField[] OfCorner =
    [
        new(0, 0, Count: 3),
        new(1, 12, Type: OpenGl.Byte),
        new(2, 16, Type: OpenGl.UnsignedByte, IsFraction: true),
    ];

    /// <summary><see cref="Placement"/>, and <see cref="SoftShadow"/> likewise.</summary>
    public static readonly VertexField[] OfPlacement = [new(3, 0), new(4, 16)];

    /// <summary><see cref="FigureInstance"/>.</summary>
    public static readonly VertexField[] OfFigure =
    [
        new(3, 0), new(4, 16), new(5, 32), new(6, 48),
        new(7, 64, Type: OpenGl.UnsignedByte, IsFraction: true), new(8, 68, Type: OpenGl.UnsignedByte, IsFraction: true),
        new(9, 72, Type: OpenGl.UnsignedByte, IsFraction: true), new(10, 76, Type: OpenGl.UnsignedByte, IsFraction: true),
    ];

    /// <summary>Sets the attribute pointers of the bound vertex array to the bound buffer.</summary>
    public static void Describe(VertexField[] fields, int size, bool oncePerCopy = false)
    {
        foreach (var field in fields)
        {
            Rlgl.EnableVertexAttribute(field.Location);
            Rlgl.SetVertexAttribute(field.Location, field.Count, field.Type, field.IsFraction, size, field.Offset);
            if (oncePerCopy)
                Rlgl.SetVertexAttributeDivisor(field.Location, 1);
        }
    }
}
