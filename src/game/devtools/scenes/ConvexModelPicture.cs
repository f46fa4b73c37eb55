/*
 * Projects a mesh flat onto the canvas, without perspective, and shades it per corner. LateUpdate
 * watches the renderer's mesh and rotation and asks for a repaint when either changes; Paint then
 * draws from that remembered pair. No depth sorting is needed, since the front faces of a convex
 * body don't cover each other.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Kinetra.DevTools;

/// <summary>
/// Paints a convex model into the interface, turned about any axis. The window's renderer turns models about the vertical only.
/// </summary>
sealed class ConvexModelPicture(ModelRenderer model) : Graphic, ILateUpdated
{
    const float Ambient = .6f;

    static readonly Quaternion toView = Quaternion.Inverse(LotCamera.TowardsEye.ToLookRotation());
    static readonly Vector3 toLight = Vector3.Normalize(new Vector3(-.4f, .8f, .5f));

    (Mesh? Mesh, Quaternion Rotation) shown;

    public override void Paint(SKCanvas canvas, SKRect bounds)
    {
        if (shown.Mesh is not { } mesh)
            return;
        // The mesh's radius fills half the shorter side: bounds of 200 by 100 and a radius of 2
        // give a scale of 25.
        var (turn, scale) = (toView * shown.Rotation, Math.Min(bounds.Width, bounds.Height) / 2 / mesh.Radius);
        List<SKPoint> points = [];
        List<SKColor> colors = [];
        foreach (var index in mesh.Indices)
        {
            var corner = mesh.Vertices[index];
            var normal = Vector3.Transform(corner.Normal, turn);
            // The faces are flat, so this drops whole triangles.
            if (normal.Z <= 0)
                continue;
            var place = Vector3.Transform(corner.Position, turn) * scale;
            // Light is measured after the turn, so it stays fixed while the model rotates. A dot
            // product of .5 gives a brightness of .8.
            var color = corner.Color * float.Lerp(Ambient, 1, Math.Max(0, Vector3.Dot(normal, toLight)));
            // Y is subtracted because the canvas counts downwards.
            points.Add(new SKPoint(bounds.MidX + place.X, bounds.MidY - place.Y));
            colors.Add((SKColor)new SKColorF(color.X, color.Y, color.Z));
        }
        using var white = new SKPaint { Color = SKColors.White };
        canvas.DrawVertices(SKVertexMode.Triangles, [.. points], [.. colors], white);
    }

    void ILateUpdated.LateUpdate(float delta)
    {
        var now = (model.Mesh, model.Transform.Rotation);
        if (now == shown)
            return;
        shown = now;
        ((UIObject)Object).Repaint();
    }
}
