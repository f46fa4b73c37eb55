/*
 * Ties each name to one costume, from which both the models and the colors of a person are made.
 * RecipeOf turns a costume into a recipe whose levels are its variations, Dress picks the colors
 * that fill the model's dyes, and FromAfar swaps both for a simple body when the person is tiny.
 * Colors given to a piece of gear are part of the model, whereas Top, Bottom and Skin reach it
 * only through the look. A name that is not in the table makes these lookups throw.
 */
using static Orvanta.Kinetra.Look.Headwear;
using static Orvanta.Kinetra.Look.WorldPalette;

namespace Orvanta.Kinetra.Look;

/// <summary>Everyone who walks the lot, by name. The roles are an actor's costumes, one for each film theme.</summary>
public static class Wardrobe
{
    /// <summary>The level in the catalogue at which a role is played by a woman.</summary>
    public const int WithLongHair = 2;

    /// <summary>
    /// These must stay above the costumes: static fields are set in the order they are written, and
    /// entries such as Top = orange read them at once. Lower down, they would still be unset.
    /// </summary>
    static readonly Paint orange = 0xF3752B, jeans = 0x3D5A8C, leather = 0xB97A47, olive = 0x7F9A55;
    /// <summary>
    /// Used for gear as well as for clothes: the ghost's hood, coat, top and bottom all need the
    /// same sheet to look like one piece.
    /// </summary>
    static readonly Paint sheet = 0xF4F0FF, spaceSuit = 0xEAF0FA, armour = 0xC9C6DA, alien = 0x8FD67A;

    /// <summary>
    /// Each entry gives head, body and hand in that order, with null for an empty place. The
    /// lambdas run only when a model is built. A color left out falls back to the person's own, and
    /// Hat should repeat the color of the headpiece, because it is all that remains of it from
    /// afar. The prefix "role_" is more than a label: RecipeOf reads it to decide on a second
    /// level.
    /// </summary>
    static readonly Dictionary<string, Costume> costumes = new()
    {
        ["walker"] = new(ShortHair),
        ["walker_long_hair"] = new(LongHair),
        ["walker_bun"] = new(Bun),
        ["walker_curls"] = new(Curls),
        ["visitor"] = new(mesh => BaseballCap(mesh, Coral), mesh => Gear.Backpack(mesh, Teal), Gear.Camera) { Hat = Coral },
        ["visitor_sun_hat"] = new(mesh => BrimmedHat(mesh, Sand, Coral, .56f), mesh => Gear.Backpack(mesh, Gold))
        { Hat = Sand, HasBrim = true },

        ["builder"] = new(mesh => Helmet(mesh, Gold), mesh => Gear.Belt(mesh, White), Gear.Hammer)
        { Top = orange, Bottom = jeans, Hat = Gold, HasBrim = true },
        ["guard"] = new(mesh => PeakedCap(mesh, Plum, Gold), mesh => Gear.Belt(mesh, Gold, .74f))
        { Top = Plum.Lift(.12f), Bottom = Ink, Hat = Plum },
        ["hq_employee"] = new(Bun, mesh => Gear.Tie(mesh, Coral), Gear.Briefcase) { Top = Plum.Lift(.1f), Bottom = Plum },
        ["local_employee"] = new(mesh => BaseballCap(mesh, Ink), mesh => Gear.Belt(mesh, Amber, .74f), Gear.Clapper)
        { Top = 0x4A4468, Bottom = jeans, Hat = Ink },
        ["warehouse_employee"] = new(mesh => BaseballCap(mesh, Teal), mesh => Gear.Belt(mesh, Gold), Gear.Wrench)
        { Top = Teal, Bottom = 0x2F6E70, Hat = Teal },
        ["research_employee"] = new(Curls, mesh => Gear.Coat(mesh, White), Gear.Flask) { Top = Mint, Bottom = 0x2F6E70, Glasses = Ink },
        ["marketing_employee"] = new(Curls, mesh => Gear.Tie(mesh, Gold), Gear.Megaphone) { Top = Brick, Bottom = Plum },
        ["photo_employee"] = new(mesh => BaseballCap(mesh, Blue), mesh => Gear.Belt(mesh, SkyBlue, 1.1f), Gear.Camera)
        { Top = Blue, Bottom = Ink, Hat = Blue },
        ["sound_employee"] = new(Headphones, null, Gear.Microphone) { Top = Violet, Bottom = Ink },
        ["script_employee"] = new(ShortHair, mesh => Gear.Belt(mesh, White, 1.15f), Gear.Clipboard)
        { Top = Amber, Bottom = 0x6E4A3A, Glasses = Ink },
        ["fx_employee"] = new(Headband, mesh => Gear.Belt(mesh, Ink, .8f), Gear.Wrench) { Top = Magenta, Bottom = Ink, Glasses = SkyBlue },

        ["director"] = new(ShortHair, null, Gear.Megaphone) { IsLikeness = true },
        ["actor"] = new(ShortHair, mesh => Gear.Belt(mesh, Gold, 1.25f)) { IsLikeness = true },
        ["manager"] = new(ShortHair, mesh => Gear.Coat(mesh, Gold)) { IsLikeness = true },
        ["star"] = new(ShortHair, mesh => Gear.Cape(mesh, Gold)) { IsLikeness = true },

        ["role_western"] = new(mesh => BrimmedHat(mesh, Cream, Red), mesh => Gear.Belt(mesh, leather, .78f))
        { Top = Teal, Bottom = jeans, Hat = Cream, HasBrim = true },
        ["role_spy"] = new(mesh => BrimmedHat(mesh, Ink.Lift(.15f), Steel, .5f), mesh => Gear.Tie(mesh, Ink), Gear.Briefcase)
        { Top = Ink, Bottom = Ink, Hat = Ink, HasBrim = true, Glasses = Ink },
        ["role_ghost"] = new(mesh => Hood(mesh, sheet), mesh => Gear.Coat(mesh, sheet)) { Top = sheet, Bottom = sheet, Hat = sheet },
        ["role_vacation"] = new(mesh => BrimmedHat(mesh, Gold.Lift(.3f), Coral), mesh => Gear.Belt(mesh, Gold, 1.1f))
        { Top = SkyBlue, Bottom = Coral, Hat = Gold, HasBrim = true, Glasses = Ink },
        ["role_werewolf"] = new(mesh => Horns(mesh, DarkWood, .14f, .3f)) { Bottom = 0x6E4A3A, Skin = 0xA9744E },
        ["role_military"] = new(mesh => Helmet(mesh, olive), mesh => Gear.Backpack(mesh, olive.Dim(.15f)))
        { Top = olive.Lift(.15f), Bottom = olive.Dim(.15f), Hat = olive },
        ["role_super_heroes"] = new(ShortHair, mesh => Gear.Cape(mesh, Red)) { Top = Blue, Bottom = Blue, Glasses = Red },
        ["role_alien_invasion"] = new(mesh => Antennae(mesh, Magenta), mesh => Gear.Belt(mesh, Steel))
        { Top = Violet, Bottom = Violet, Skin = alien, Hat = alien },
        ["role_hell"] = new(mesh => Horns(mesh, Cream, .1f, .38f), mesh => Gear.Cape(mesh, Ink))
        { Top = Red, Bottom = Ink, Skin = 0xE0664E },
        ["role_zombies"] = new(Curls, mesh => Gear.Belt(mesh, Brick, 1)) { Top = 0x8A8F78, Bottom = 0x5F6A70, Skin = 0x9CC07A },
        ["role_assassin"] = new(mesh => Hood(mesh, White), mesh => Gear.Belt(mesh, Red, .8f), Gear.Sword)
        { Top = White, Bottom = 0xD8CBBE, Hat = White },
        ["role_police"] = new(mesh => PeakedCap(mesh, Blue, Gold), mesh => Gear.Belt(mesh, Ink, .76f))
        { Top = SkyBlue, Bottom = 0x2B4A80, Hat = Blue },
        ["role_crime"] = new(mesh => MaskedCap(mesh, Ink, Ink), mesh => Gear.Belt(mesh, White, 1.05f), Gear.Briefcase)
        { Top = Ink, Bottom = Ink, Hat = Ink },
        ["role_medieval"] = new(KnightHelmet, mesh => Gear.Cape(mesh, Coral), Gear.Sword) { Top = armour, Bottom = armour, Hat = armour },
        ["role_samurai"] = new(SamuraiHelmet, mesh => Gear.Belt(mesh, Gold, .8f), Gear.Sword)
        { Top = Red, Bottom = Plum, Hat = Red, HasBrim = true },
        ["role_space"] = new(SpaceHelmet, mesh => Gear.Backpack(mesh, spaceSuit))
        { Top = spaceSuit, Bottom = spaceSuit.Dim(.08f), Hat = spaceSuit },
        ["role_city"] = new(Headphones, mesh => Gear.Backpack(mesh, Magenta)) { Top = 0x5E8FD0, Bottom = Ink },
        ["role_market"] = new(mesh => BrimmedHat(mesh, Red, Gold, .38f), mesh => Gear.Coat(mesh, Cream))
        { Top = Teal, Bottom = Sand, Hat = Red },
        ["role_nature"] = new(mesh => Helmet(mesh, Sand), mesh => Gear.Backpack(mesh, DarkWood))
        { Top = 0xD8C08A, Bottom = 0xB99A66, Hat = Sand, HasBrim = true },
        ["role_road_trip"] = new(mesh => BaseballCap(mesh, Red), mesh => Gear.Belt(mesh, Ink, 1.1f))
        { Top = DarkWood, Bottom = jeans, Hat = Red, Glasses = Ink },
        ["role_university"] = new(GraduationCap, mesh => Gear.Coat(mesh, Plum), Gear.Clipboard) { Hat = Plum, HasBrim = true },
        ["role_hospital"] = new(mesh => MaskedCap(mesh, Mint, White), mesh => Gear.Coat(mesh, White), Gear.Clipboard)
        { Top = Mint, Bottom = Mint, Hat = Mint },
    };

    /// <summary>
    /// Roles with a single level, so no long hair is added below their headgear. The names must
    /// match the keys above exactly; a misspelt one is simply not found, and that role gets its
    /// long-haired level after all.
    /// </summary>
    static readonly string[] rolesThatHideHair =
        ["role_spy", "role_ghost", "role_alien_invasion", "role_assassin", "role_medieval", "role_samurai", "role_space"];

    public static IReadOnlyCollection<string> Names => costumes.Keys;

    /// <summary>Colors for one person: the uniform's where it has them, the person's own otherwise.</summary>
    public static FigureLook Dress(string name, Random random)
    {
        // Draws all four colors even when a uniform replaces some, so each call takes the same
        // number of draws from the random, whatever the costume. A werewolf, for example, gets
        // skin and bottom from the costume but keeps a top and hair of their own.
        var own = FigureLook.Any(random);
        var costume = costumes[name];
        return new FigureLook(costume.Skin ?? own.Skin, costume.Top ?? own.Top, costume.Bottom ?? own.Bottom, own.Hair);
    }

    /// <summary>Monsters hide the skin of whoever plays them.</summary>
    public static bool HasMakeUp(string name) => costumes[name].Skin is not null;

    /// <summary>
    /// A person too small to make out: one of two simple bodies, by its name in the catalogue, whose hair has the hat's color.
    /// </summary>
    public static (string Model, FigureLook Look) FromAfar(string name, in FigureLook look)
    {
        // The distant bodies paint hat and hair alike with the hair dye, so the hat's color
        // travels in Hair. A builder becomes "person_far_hat" with gold on top; a walker has no
        // Hat and stays "person_far" with their own hair.
        var costume = costumes[name];
        return (costume.HasBrim ? "person_far_hat" : "person_far", look with { Hair = costume.Hat ?? look.Hair });
    }

    /// <summary>The models of one outfit: directors and actors have heads of their own, and roles are for men and for women.</summary>
    internal static ModelRecipe RecipeOf(string name)
    {
        var costume = costumes[name];
        // Must come first: Vary replaces the head and glasses of the entry, so for these the
        // ShortHair in the table is never built. Variants count from 1, and even ones wear
        // glasses: 1 is short hair without them, 2 the same with them.
        if (costume.IsLikeness)
            return new(ModelKind.Person, Likeness.Variants, (mesh, variant) => Likeness.Vary(costume, variant).Build(mesh));
        // Adding delegates makes one that calls both in turn on the same mesh, the headpiece
        // first. The with expression copies, so the costume in the table stays as it is.
        var women = costume with { Head = costume.Head + HairDown };
        // Gives role_western two levels, role_spy one because it is listed above, and visitor one
        // because it is no role.
        var levels = name.StartsWith("role_", StringComparison.Ordinal) && !rolesThatHideHair.Contains(name) ? WithLongHair : 1;
        // Runs later, once for a level; any level but 2 builds the plain costume.
        return new(ModelKind.Person, levels, (mesh, level) => (level == WithLongHair ? women : costume).Build(mesh));
    }

    /// <summary>
    /// Joins two pieces into one, as a costume has room for a single head action. The colors are
    /// separate: ink on ink for crime, mint and white for the hospital.
    /// </summary>
    static void MaskedCap(MeshBuilder mesh, Paint cap, Paint mask)
    {
        BaseballCap(mesh, cap);
        Mask(mesh, mask);
    }
}
