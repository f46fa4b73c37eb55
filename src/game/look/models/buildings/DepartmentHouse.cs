using System.Numerics;
using static Orvanta.Kinetra.Look.Symmetry;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>What the roof prop of a department has to fit: the walls below it and the roof it stands on.</summary>
readonly record struct HouseFrame(float Width, float Roof, float PropScale);

/// <summary>
/// The house that the resource departments share. One hue for each resource, so that color alone tells them apart;
/// every level adds something that can be seen from the other end of the street.
/// </summary>
static class DepartmentHouse
{
    const float Foot = .35f, Middle = -1;

    public static HouseFrame Build(MeshBuilder mesh, string sign, Paint hue, int level)
    {
        Vector3 walls = level switch
        {
            1 => new(8.2f, 3.9f, 6.4f),
            2 => new(9.4f, 4.3f, 7.4f),
            _ => new(10.6f, 4.6f, 8.2f),
        };
        var trim = level == 5 ? Gold : hue;
        AddWalls(mesh, walls, hue, trim);
        AddFront(mesh, walls, hue, sign, level);
        foreach (var side in Sides)
        {
            using (mesh.At(side * walls.X / 2, Foot, Middle, side * 90))
                mesh.WindowRow(level < 3 ? 2 : 3, 1.35f, walls.Z * .62f, 1.3f, walls.Y - 3, White);
            if (level >= 2)
                mesh.Pot(side * 3.9f, walls.Z / 2 + .2f);
        }

        float terrace = walls.Y + .6f, roof = terrace;
        if (level >= 3)
            mesh.Vent(4.3f, terrace, -4.1f);
        if (level >= 4)
            roof = AddStudioFloor(mesh, terrace, hue, trim);
        if (level == 5)
            AddPremiereLights(mesh, terrace, hue);
        // The prop that comes next tells what is made here, by night too.
        mesh.Matte = Surface.Spotlit;
        return new HouseFrame(walls.X, roof, level switch { 1 => .66f, 2 => .84f, 3 => 1, _ => .94f });
    }

    static void AddWalls(MeshBuilder mesh, Vector3 size, Paint hue, Paint trim)
    {
        mesh.Box(new(0, 0, Middle), new(size.X + .5f, Foot, size.Z + .5f), Sand.Dim(.1f));
        mesh.Box(new(0, Foot, Middle), size, Cream, .28f, Sand);
        mesh.Box(new(0, Foot, Middle), new(size.X + .12f, 1, size.Z + .12f), hue, .12f);
        mesh.Box(new(0, size.Y + .1f, Middle), new(size.X + .35f, .5f, size.Z + .35f), trim, .14f, Sand.Dim(.06f));
    }

    static void AddFront(MeshBuilder mesh, Vector3 walls, Paint hue, string sign, int level)
    {
        using var front = mesh.At(0, Foot, Middle + walls.Z / 2);
        var awningTop = walls.Y - 1.2f;
        mesh.Door(0, 2, 2.45f, hue.Dim(.12f), White);
        mesh.Awning(0, awningTop, level == 1 ? 2.6f : 3.4f, 1.5f, hue, White, level == 1 ? 5 : 7);
        foreach (var side in Sides)
            mesh.Window(side * walls.X * .33f, 1.35f, walls.X * .2f, walls.Y - 3, White, hasBars: true);
        if (level < 4)
            mesh.NameBoard(sign, awningTop + .25f, hue.Dim(.28f));
        else
            AddMarquee(mesh, walls.Y + .1f, sign, hue);
    }

    /// <summary>The name in large letters above the edge of the roof, between two rows of bulbs.</summary>
    static void AddMarquee(MeshBuilder mesh, float y, string sign, Paint hue)
    {
        const float height = 1.5f;
        mesh.NameBoard(sign, y, hue.Dim(.28f), height);
        var half = sign.Length * height * .35f;
        mesh.Bulbs(-half, y, half, y, 9, .15f);
        mesh.Bulbs(-half, y + height, half, y + height, 9, .05f);
    }

    /// <summary>Beams from the terrace and flags above them: tonight is always a premiere.</summary>
    static void AddPremiereLights(MeshBuilder mesh, float terrace, Paint hue)
    {
        foreach (var side in Sides)
        {
            mesh.SkyLight(side * 4.5f, terrace, 2.2f, side * 30, Plum);
            mesh.Flag(side * 4.9f, terrace, .6f, hue, 3.6f);
        }
    }

    /// <summary>A floor of studios, set back so that the roof becomes a terrace.</summary>
    static float AddStudioFloor(MeshBuilder mesh, float roof, Paint hue, Paint trim)
    {
        const float width = 7.4f, depth = 5.4f, height = 2.1f, middle = -1.4f;
        mesh.Box(new(0, roof, middle), new(width, height, depth), Cream, .22f, Sand);
        mesh.Box(new(0, roof + height - .1f, middle), new(width + .3f, .35f, depth + .3f), trim, .1f, Sand.Dim(.06f));
        using (mesh.At(0, roof, middle + depth / 2))
            mesh.WindowRow(4, .45f, 5.4f, 1.1f, 1.15f, hue, hasSill: false);
        using (mesh.At(width / 2, roof, middle, 90))
            mesh.WindowRow(3, .45f, 3.5f, 1, 1.15f, hue, hasSill: false);
        return roof + height + .25f;
    }
}
