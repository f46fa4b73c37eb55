using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>How somebody in the studio looks: enough to paint a portrait and to dress the same person on the lot.</summary>
public sealed record Face(
    SkinTone Skin,
    HairStyle Hair,
    HairColor HairColor,
    Outfit Outfit,
    Cloth Cloth,
    Extras Extras = Extras.None,
    Mood Mood = Mood.Happy,
    bool IsWoman = false)
{
    /// <summary>The person alone: the same face for everybody who would pass for them in other clothes.</summary>
    public Face Features => new(Skin, Hair, HairColor, default, default, IsWoman: IsWoman);

    public SKColor SkinTint => Skin switch
    {
        SkinTone.Light => new SKColor(0xFFF5CBA4),
        SkinTone.Tan => new SKColor(0xFFDDA678),
        SkinTone.Brown => new SKColor(0xFFA06A45),
        _ => new SKColor(0xFF74462E),
    };

    public SKColor HairTint => HairColor switch
    {
        HairColor.Black => new SKColor(0xFF33264F),
        HairColor.Dark => new SKColor(0xFF3A2430),
        HairColor.Brown => new SKColor(0xFF6A3A22),
        HairColor.Auburn => new SKColor(0xFF8A3B22),
        HairColor.Red => new SKColor(0xFFC9582E),
        HairColor.Blond => new SKColor(0xFFE0A03C),
        HairColor.Silver => new SKColor(0xFFC9C3D6),
        _ => new SKColor(0xFFE4608E),
    };

    public SKColor ClothTint => Cloth switch
    {
        Cloth.Teal => new SKColor(0xFF0E8A85),
        Cloth.Gold => new SKColor(0xFFF5A524),
        Cloth.Coral => new SKColor(0xFFF0624A),
        Cloth.Pink => new SKColor(0xFFD03570),
        Cloth.Violet => new SKColor(0xFF8450C8),
        Cloth.Plum => new SKColor(0xFF4B3678),
        Cloth.Blue => new SKColor(0xFF2D6FD0),
        _ => new SKColor(0xFF43A06B),
    };

    /// <summary>Ties, badges and spectacle frames stand out from the clothes.</summary>
    public SKColor AccentTint => Cloth is Cloth.Gold or Cloth.Coral or Cloth.Pink ? new SKColor(0xFF3A63C4) : new SKColor(0xFFE0453C);

    bool HasDarkHair => HairColor is HairColor.Black or HairColor.Dark;

    /// <summary>How many of the things that catch the eye are the same: with two of them, people side by side pass for siblings.</summary>
    public int GetLikeness(Face other)
    {
        ReadOnlySpan<bool> shared =
        [
            Skin == other.Skin, Hair == other.Hair, HairColor == other.HairColor || (HasDarkHair && other.HasDarkHair),
            Outfit == other.Outfit, Cloth == other.Cloth, (Extras & other.Extras) != Extras.None,
        ];
        return shared.Count(true);
    }
}
