/*
 * Strings beads along a token's arc behind it. Build assembles them once, Reset dresses and hides
 * them before a flight, Follow shows and places them at each step, and Hide ends the trail.
 */
using System.Numerics;
using SkiaSharp;

namespace Orvanta.Kinetra.Modules.Zones;

/// <summary>The glowing beads behind a token, in the color of its department.</summary>
sealed class ResourceTokenTrail
{
    const int Length = 5;
    const float MetersBetweenBeads = 1.1f;

    readonly SceneObject root = new("Trail");
    readonly Dictionary<SKColor, Material> dyes = [];
    readonly ModelRenderer[] beads =
        [.. Enumerable.Range(0, Length).Select(_ => new ModelRenderer { IsMoving = true, CastsShadow = false })];

    public SceneObject Build()
    {
        foreach (var (index, bead) in beads.Index())
        {
            root.Add(new SceneObject("Bead") { bead });
            // Each bead is a fifth smaller than the first one's size: 1, 0.8, 0.6, 0.4, 0.2.
            bead.Transform.LocalScale = new Vector3(1 - (float)index / Length);
        }
        return root;
    }

    public void Reset(Mesh shape, SKColor color)
    {
        // Materials are kept by color, so a later flight in the same color makes no new one.
        if (!dyes.TryGetValue(color, out var dye))
            dyes[color] = dye = new Material("trail", _ => new Paint(color.Red, color.Green, color.Blue, Surface.Glow).Lift(.25f));
        foreach (var bead in beads)
            (bead.Mesh, bead.Material) = (shape, dye);
        Hide();
    }

    /// <param name="arc">The token's way.</param>
    /// <param name="distance">How far the token has come.</param>
    public void Follow(BezierData arc, float distance)
    {
        root.IsActive = true;
        // The beads trail by 1.65 to 6.05 meters. PointAt clamps distances below 0, so at first
        // they wait at the start.
        for (var i = 0; i < beads.Length; i++)
            beads[i].Transform.Position = arc.PointAt(distance - (i + 1.5f) * MetersBetweenBeads);
    }

    public void Hide() => root.IsActive = false;
}
