using static Orvanta.Kinetra.Look.Headwear;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Everyone who walks the lot, by name. The roles are an actor's costumes, one for each film theme.</summary>
public static class Wardrobe
{
    static readonly Paint orange = 0xF3752B, spaceWhite = 0xEAF0FA, armour = 0xC9C6DA;

    static readonly Dictionary<string, Costume> outfits = new()
    {
        ["walker"] = new(ShortHair),
        ["walker_long_hair"] = new(LongHair),
        ["walker_bun"] = new(Bun),
        ["walker_curls"] = new(Curls),
        ["visitor"] = new(mesh => BaseballCap(mesh, Coral), mesh => Gear.Backpack(mesh, Teal), Gear.Camera),
        ["visitor_sun_hat"] = new(mesh => BrimmedHat(mesh, Sand, Coral, .56f), mesh => Gear.Backpack(mesh, Gold)) { HasHat = true },

        ["builder"] = new(mesh => Helmet(mesh, Gold), mesh => Gear.Belt(mesh, White), Gear.Hammer, orange, 0x3D5A8C) { HasHat = true },
        ["guard"] = new(mesh => PeakedCap(mesh, Plum, Gold), mesh => Gear.Belt(mesh, Gold, .74f), null, Plum.Lift(.12f), Ink) { HasHat = true },
        ["hq_employee"] = new(Bun, mesh => Gear.Tie(mesh, Coral), Gear.Briefcase, Plum.Lift(.1f), Plum),
        ["local_employee"] = new(mesh => BaseballCap(mesh, Ink), mesh => Gear.Belt(mesh, Amber, .74f), Gear.Clapper, 0x4A4468, 0x3D5A8C),
        ["warehouse_employee"] = new(mesh => BaseballCap(mesh, Teal), mesh => Gear.Belt(mesh, Gold), Gear.Wrench, Teal, 0x2F6E70),
        ["research_employee"] = new(LabHead, mesh => Gear.Coat(mesh, White), Gear.Flask, Mint, 0x2F6E70),
        ["marketing_employee"] = new(Curls, mesh => Gear.Tie(mesh, Gold), Gear.Megaphone, Brick, Plum),
        ["photo_employee"] = new(mesh => BaseballCap(mesh, Blue), mesh => Gear.Belt(mesh, SkyBlue, 1.1f), Gear.Camera, Blue, Ink),
        ["sound_employee"] = new(Headphones, null, Gear.Microphone, Violet, Ink),
        ["script_employee"] = new(WriterHead, mesh => Gear.Belt(mesh, White, 1.15f), Gear.Clipboard, Amber, 0x6E4A3A),
        ["fx_employee"] = new(GoggleHead, mesh => Gear.Belt(mesh, Ink, .8f), Gear.Wrench, Magenta, Ink),

        ["director"] = new(mesh => Beret(mesh, Red), mesh => Gear.Belt(mesh, Cream, 1.25f), Gear.Megaphone, null, Ink) { HasHat = true },
        ["actor"] = new(ShortHair, mesh => Gear.Belt(mesh, Gold, 1.25f)),
        ["actor_long_hair"] = new(LongHair, mesh => Gear.Belt(mesh, Gold, 1.25f)),
        ["star"] = new(StarHead, mesh => Gear.Tie(mesh, Gold), null, Plum, Plum),
        ["star_long_hair"] = new(LongStarHead, mesh => Gear.Cape(mesh, Magenta), null, Gold, Gold),

        ["role_western"] = new(mesh => BrimmedHat(mesh, 0xB97A47, Red), mesh => Gear.Belt(mesh, DarkWood, .78f)) { HasHat = true },
        ["role_spy"] = new(SpyHead, mesh => Gear.Tie(mesh, Ink), Gear.Briefcase, Ink, Ink) { HasHat = true },
        ["role_ghost"] = new(mesh => Hood(mesh, 0xF4F0FF), mesh => Gear.Coat(mesh, 0xF4F0FF), null, 0xF4F0FF, 0xDCD4F0),
        ["role_vacation"] = new(BeachHead, mesh => Gear.Belt(mesh, Gold, 1.1f), null, SkyBlue, Coral) { HasHat = true },
        ["role_werewolf"] = new(mesh => Horns(mesh, DarkWood, .14f, .3f), null, null, null, 0x6E4A3A, 0xA9744E),
        ["role_military"] = new(mesh => Helmet(mesh, 0x7F9A55), mesh => Gear.Backpack(mesh, 0x6B7F48), null, 0x93A866, 0x6B7F48),
        ["role_super_heroes"] = new(HeroHead, mesh => Gear.Cape(mesh, Red), null, Blue, Blue),
        ["role_alien_invasion"] = new(mesh => Antennae(mesh, Magenta), mesh => Gear.Belt(mesh, Steel), null, Violet, Violet, 0x8FD67A),
        ["role_hell"] = new(mesh => Horns(mesh, Cream, .1f, .38f), mesh => Gear.Cape(mesh, Ink), null, Red, Ink, 0xE0664E),
        ["role_zombies"] = new(Curls, mesh => Gear.Belt(mesh, Brick, 1), null, 0x8A8F78, 0x5F6A70, 0x9CC07A),
        ["role_assassin"] = new(mesh => Hood(mesh, White), mesh => Gear.Belt(mesh, Red, .8f), Gear.Sword, White, 0xD8CBBE),
        ["role_police"] = new(mesh => PeakedCap(mesh, Blue, Gold), mesh => Gear.Belt(mesh, Ink, .76f), null, SkyBlue, 0x2B4A80) { HasHat = true },
        ["role_crime"] = new(ThiefHead, mesh => Gear.Belt(mesh, White, 1.05f), Gear.Briefcase, Ink, Ink),
        ["role_medieval"] = new(KnightHelmet, mesh => Gear.Cape(mesh, Coral), Gear.Sword, armour, armour),
        ["role_samurai"] = new(SamuraiHelmet, mesh => Gear.Belt(mesh, Gold, .8f), Gear.Sword, Red, Plum) { HasHat = true },
        ["role_space"] = new(SpaceHelmet, mesh => Gear.Backpack(mesh, 0xD8DDF0), null, spaceWhite, 0xD8DDF0),
        ["role_city"] = new(Headphones, mesh => Gear.Backpack(mesh, Magenta), null, 0x5E8FD0, Ink),
        ["role_market"] = new(mesh => BrimmedHat(mesh, Red, Gold, .38f), mesh => Gear.Coat(mesh, Cream), null, Teal, Sand),
        ["role_nature"] = new(mesh => Helmet(mesh, Sand), mesh => Gear.Backpack(mesh, DarkWood), null, 0xD8C08A, 0xB99A66) { HasHat = true },
        ["role_road_trip"] = new(RoadHead, mesh => Gear.Belt(mesh, Ink, 1.1f), null, DarkWood, 0x3D5A8C),
        ["role_university"] = new(GraduationCap, mesh => Gear.Coat(mesh, Plum), Gear.Clipboard) { HasHat = true },
        ["role_hospital"] = new(DoctorHead, mesh => Gear.Coat(mesh, White), Gear.Clipboard, Mint, Mint),
    };

    public static IReadOnlyCollection<string> Names => outfits.Keys;

    internal static IReadOnlyDictionary<string, Costume> Outfits => outfits;

    /// <summary>Which of the two distant bodies stands for this one.</summary>
    public static bool HasHat(string name) => outfits[name].HasHat;

    /// <summary>Colours for one person: the uniform's where it has them, the person's own otherwise.</summary>
    public static FigureLook Dress(string name, Random random)
    {
        var own = FigureLook.Any(random);
        var outfit = outfits[name];
        return new FigureLook(outfit.Skin ?? own.Skin, outfit.Top ?? own.Top, outfit.Bottom ?? own.Bottom, own.Hair);
    }

    static void LabHead(MeshBuilder mesh) => With(mesh, Curls, Ink);

    static void WriterHead(MeshBuilder mesh) => With(mesh, ShortHair, Ink);

    static void StarHead(MeshBuilder mesh) => With(mesh, ShortHair, Ink);

    static void LongStarHead(MeshBuilder mesh) => With(mesh, LongHair, Ink);

    static void HeroHead(MeshBuilder mesh) => With(mesh, ShortHair, Red);

    static void GoggleHead(MeshBuilder mesh)
    {
        With(mesh, ShortHair, SkyBlue);
        mesh.Cylinder(new(0, 1.88f, -.03f), .4f, .1f, BodyParts.Fixed(Ink), sides: 9, caps: Caps.None);
    }

    static void SpyHead(MeshBuilder mesh) => With(mesh, head => BrimmedHat(head, Ink.Lift(.15f), Steel, .5f), Ink);

    static void BeachHead(MeshBuilder mesh) => With(mesh, head => BrimmedHat(head, Gold.Lift(.3f), Coral), Ink);

    static void RoadHead(MeshBuilder mesh) => With(mesh, head => BaseballCap(head, Red), Ink);

    static void ThiefHead(MeshBuilder mesh)
    {
        BaseballCap(mesh, Ink);
        Mask(mesh, Ink);
    }

    static void DoctorHead(MeshBuilder mesh)
    {
        BaseballCap(mesh, Mint);
        Mask(mesh, White);
    }

    static void With(MeshBuilder mesh, Action<MeshBuilder> hair, Paint glasses)
    {
        hair(mesh);
        Glasses(mesh, glasses);
    }
}
