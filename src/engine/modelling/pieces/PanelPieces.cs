namespace Orvanta.Engine;

/// <summary>Flat rectangles, the cheapest piece: painted stripes, panes and paving.</summary>
public static class PanelPieces
{
    /// <summary>Upright and facing +z: centered on x, standing on y, in the plane z. It may fade to another color upwards.</summary>
    public static void Panel(
        this MeshBuilder mesh, float x, float y, float z, float width, float height, Paint paint, Paint? top = null)
    {
        float left = x - width / 2, right = x + width / 2, upper = y + height;
        mesh.Quad(new(left, y, z), new(right, y, z), new(right, upper, z), new(left, upper, z), paint, top);
    }

    /// <summary>Lying on the ground, its middle at x and z.</summary>
    public static void Floor(this MeshBuilder mesh, float x, float y, float z, float width, float depth, Paint paint)
    {
        float left = x - width / 2, right = x + width / 2, front = z + depth / 2, back = z - depth / 2;
        mesh.Quad(new(left, y, front), new(right, y, front), new(right, y, back), new(left, y, back), paint);
    }
}
