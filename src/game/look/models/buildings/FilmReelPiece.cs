/*
 * Stacks discs along z into a reel centered on the origin: a back flange, a plum core, a front
 * flange with holes cut by Wheel, and a hub.
 */
using SkiaSharp;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>The studio's emblem: a film reel standing on its rim, facing +z.</summary>
static class FilmReelPiece
{
    const int Holes = 5;

    public static void FilmReel(this MeshBuilder mesh, float radius, float depth)
    {
        const float flange = .14f;
        var wheel = Wheel(radius);
        using (mesh.At(0, 0, depth / 2))
            mesh.Plate(wheel, flange, Gold, Amber.Dim(.1f));
        // Wider than the reach of the holes, .56 + .255 = .815 of the radius, so plum shows
        // through each of them.
        using (mesh.At(0, 0, -depth / 2))
            mesh.Plate(Shapes.Disc(0, 0, radius * .86f), depth, Plum, Plum);
        using (mesh.At(0, 0, -depth / 2 - flange))
            mesh.Plate(Shapes.Disc(0, 0, radius), flange, Gold, Amber.Dim(.1f), hasBack: true);
        using (mesh.At(0, 0, depth / 2 + flange))
            mesh.Plate(Shapes.Disc(0, 0, radius * .2f), .1f, Coral);
    }

    static SKPath Wheel(float radius)
    {
        var wheel = Shapes.Disc(0, 0, radius);
        for (var hole = 0; hole < Holes; hole++)
        {
            // The quarter turn puts the first hole at the top.
            var (sine, cosine) = MathF.SinCos(hole * MathF.Tau / Holes + MathF.PI / 2);
            wheel = wheel.Without(Shapes.Disc(cosine * radius * .56f, sine * radius * .56f, radius * .255f));
        }

        return wheel;
    }
}
