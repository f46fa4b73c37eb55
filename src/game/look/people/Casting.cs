using System.Text.RegularExpressions;
using Orvanta.Core;
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>Finds a face for everybody. The same seed gives the same face on every day and every machine.</summary>
public static partial class Casting
{
    /// <summary>Those who speak in dialogs look as content/icons/people/cast.json says.</summary>
    static readonly Lazy<Dictionary<string, Face>> speakers = new(LoadSpeakers);

    static readonly HairStyle[] womensHair =
    [
        HairStyle.Long, HairStyle.Bun, HairStyle.Curls, HairStyle.Bob,
        HairStyle.Ponytail, HairStyle.Afro, HairStyle.Braids, HairStyle.Waves,
    ];

    static readonly HairStyle[] mensHair =
    [
        HairStyle.Parted, HairStyle.Quiff, HairStyle.Short, HairStyle.Spikes,
        HairStyle.Bald, HairStyle.Parted, HairStyle.Short, HairStyle.Afro,
    ];

    static readonly HairColor[] lightHair =
    [
        HairColor.Black, HairColor.Brown, HairColor.Auburn, HairColor.Red, HairColor.Blond, HairColor.Blond, HairColor.Silver,
    ];

    static readonly HairColor[] darkHair = [HairColor.Black, HairColor.Dark, HairColor.Dark, HairColor.Brown, HairColor.Silver];
    static readonly Extras[] beards = [Extras.None, Extras.None, Extras.Stubble, Extras.Beard, Extras.Goatee, Extras.Moustache];
    static readonly Mood[] moods = [Mood.Happy, Mood.Happy, Mood.Calm, Mood.Laughing, Mood.Wink];

    /// <param name="seed">Any text that stays with the person, such as the name of a visual or a player's id.</param>
    public static Face Cast(string seed, Role role = Role.Visitor)
    {
        var luck = new Random(Hash(seed));
        var isWoman = luck.Next(2) == 0;
        var skin = (SkinTone)luck.Next(4);
        var hair = Pick(luck, isWoman ? womensHair : mensHair);
        var hairColor = Pick(luck, skin <= SkinTone.Tan ? lightHair : darkHair);
        var cloth = (Cloth)luck.Next(8);
        var extras = FaceExtras(luck, isWoman);
        return Dress(new Face(skin, hair, hairColor, Outfit.TShirt, cloth, extras, Pick(luck, moods), isWoman), role, luck);
    }

    /// <summary>The face of somebody who speaks in dialogs, by the name that scripts use; a stranger is cast.</summary>
    public static Face Speaker(string name) => speakers.Value.GetValueOrDefault(name) ?? Cast(name);

    /// <summary>
    /// The face behind a picture's name, such as "icon_actor_beginner_3", its thumbnail or "sprite_character_sound_1";
    /// null when the name is not about a person.
    /// </summary>
    public static Face? OfSprite(string name)
    {
        var person = PersonName().Match(name);
        return person.Success && Enum.TryParse(person.Groups["role"].Value, true, out Role role)
            ? Cast(person.Groups["seed"].Value, role)
            : null;
    }

    /// <summary>A soft ground for a round portrait, always the same for the same seed.</summary>
    public static SKColor Ground(string seed)
    {
        SKColor[] grounds = [new(0xFF8FD9C4), new(0xFFFFD98A), new(0xFFFFB8CC), new(0xFFA8DDF5), new(0xFFD5C2F5), new(0xFFC5E59A)];
        return grounds[(uint)Hash(seed) % grounds.Length];
    }

    static Dictionary<string, Face> LoadSpeakers() =>
        ContentFile.Read<Dictionary<string, Face>>(Path.Combine(Icons.Folder, "people", "cast.json"));

    static Extras FaceExtras(Random luck, bool isWoman)
    {
        var extras = isWoman ? Pick(luck, Extras.None, Extras.Earrings, Extras.Earrings, Extras.Flower) : Pick(luck, beards);
        return luck.Next(4) == 0 ? extras | Extras.Glasses : extras;
    }

    static Face Dress(Face face, Role role, Random luck) => role switch
    {
        Role.Actor when face.IsWoman => face with { Outfit = Pick(luck, Outfit.Gown, Outfit.Pearls, Outfit.Leather) },
        Role.Actor => Add(face with { Outfit = Pick(luck, Outfit.Leather, Outfit.Jacket, Outfit.Turtleneck) }, luck, Extras.Sunglasses),
        Role.Director =>
            Add(face with { Outfit = Pick(luck, Outfit.Turtleneck, Outfit.Jacket) }, luck, Extras.Beret, Extras.Cap, Extras.Fedora),
        Role.Headquarters or Role.Manager => face with { Outfit = Outfit.Jacket },
        Role.Critic => face with
        {
            Outfit = Pick(luck, Outfit.Turtleneck, Outfit.Jacket, face.IsWoman ? Outfit.Pearls : Outfit.Hoodie),
            Extras = face.Extras | Extras.Glasses,
        },
        Role.Warehouse or Role.Local => face with { Outfit = Outfit.Overalls, Extras = Bare(face.Extras) | Extras.Helmet },
        Role.Research => face with { Outfit = Outfit.LabCoat, Extras = face.Extras | Extras.Glasses },
        Role.Marketing => face with { Outfit = Pick(luck, Outfit.Hoodie, Outfit.Jacket), Cloth = Cloth.Coral },
        Role.Photo => face with { Outfit = Outfit.Hoodie, Cloth = Cloth.Blue, Extras = Bare(face.Extras) | Extras.Cap },
        Role.Sound => face with { Outfit = Outfit.Hoodie, Cloth = Cloth.Violet, Extras = Bare(face.Extras) | Extras.Headset },
        Role.Script => face with { Outfit = Outfit.Turtleneck, Cloth = Cloth.Gold, Extras = face.Extras | Extras.Glasses },
        Role.Fx => face with { Outfit = Outfit.TShirt, Cloth = Cloth.Pink, Extras = Bare(face.Extras) | Extras.Bandana },
        _ => face with { Outfit = Pick(luck, Outfit.TShirt, Outfit.Hoodie, Outfit.Overalls, Outfit.Turtleneck) },
    };

    /// <summary>Every third one gets one of these things, in place of what is already on the head.</summary>
    static Face Add(Face face, Random luck, params Extras[] things) =>
        luck.Next(3) > 0 ? face : face with { Extras = (Bare(face.Extras) & ~Extras.Glasses) | Pick(luck, things) };

    static Extras Bare(Extras extras) => extras & ~Extras.Flower;

    static T Pick<T>(Random luck, params T[] choices) => choices[luck.Next(choices.Length)];

    /// <summary>The runtime's own text hash differs from start to start; this one (FNV-1a) never does.</summary>
    static int Hash(string seed)
    {
        var hash = 2166136261;
        foreach (var letter in seed)
            hash = (hash ^ letter) * 16777619;
        return (int)(hash & int.MaxValue);
    }

    [GeneratedRegex(
        @"(^|/)(icon_)?(?<seed>(?<role>actor|director|manager)_\w*?\d+)(_thumbnail)?$" +
        @"|^sprite_character_(?<seed>(?<role>[a-z]+)_\w+)$")]
    private static partial Regex PersonName();
}
