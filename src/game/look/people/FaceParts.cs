namespace Orvanta.Kinetra.Look;

public enum SkinTone { Light, Tan, Brown, Dark }

/// <summary>Each style is a drawing "hair_…" in content/icons/people.</summary>
public enum HairStyle { Parted, Long, Quiff, Bun, Bald, Curls, Bob, Ponytail, Short, Spikes, Afro, Braids, Waves }

public enum HairColor { Black, Dark, Brown, Auburn, Red, Blond, Silver, Pink }

/// <summary>Each outfit is a drawing "outfit_…" in content/icons/people.</summary>
public enum Outfit { Jacket, Hoodie, Pearls, Turtleneck, TShirt, Overalls, LabCoat, Gown, Leather }

/// <summary>The main color of the clothes.</summary>
public enum Cloth { Teal, Gold, Coral, Pink, Violet, Plum, Blue, Green }

/// <summary>What a person wears on the head and in the face; each is a drawing "extra_…" in content/icons/people.</summary>
[Flags]
public enum Extras
{
    None = 0,
    Stubble = 1 << 0,
    Goatee = 1 << 1,
    Beard = 1 << 2,
    Moustache = 1 << 3,
    Earrings = 1 << 4,
    Glasses = 1 << 5,
    Sunglasses = 1 << 6,
    Flower = 1 << 7,
    Bandana = 1 << 8,
    Headset = 1 << 9,
    Beret = 1 << 10,
    Cap = 1 << 11,
    Helmet = 1 << 12,
    Cowboy = 1 << 13,
    Fedora = 1 << 14,
    Crown = 1 << 15,
}
