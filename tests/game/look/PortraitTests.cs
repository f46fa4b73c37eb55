/*
 * Paints people in many variants for a look at them, and pins down how names and expressions turn
 * into faces and moods. The picture sheets assert nothing and fail only when painting throws; the
 * other tests check drawings, faces and moods by value.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests.Look;

public class PortraitTests
{
    [Fact]
    public void Everybody_can_be_painted()
    {
        string[] seeds = [.. Enumerable.Range(1, 8).Select(number => number.ToString())];
        // Every role with seeds 1 to 8, such as "Director 3"; the seed is also the label on the
        // sheet.
        var people = Enum.GetValues<Role>().SelectMany(role => seeds.Select(seed => (Role: role, Seed: $"{role} {seed}"))).ToList();
        PictureSheet.Save("portraits", people, new SKSize(110, 110), person => person.Seed, (canvas, bounds, person) =>
            canvas.Picture(Portraits.GetHead(Casting.Cast(person.Seed, person.Role)), bounds));

        var face = Casting.Cast("Ada", Role.Director);
        var plain = new Face(SkinTone.Light, HairStyle.Short, HairColor.Brown, Outfit.TShirt, Cloth.Blue);
        // Each sheet varies a single part: the with expression copies the face and leaves the rest
        // alone, so differences between cells come from that part.
        Save("moods", Enum.GetValues<Mood>(), mood => Portraits.GetSticker(face with { Mood = mood }));
        Save("outfits", Enum.GetValues<Outfit>(), outfit => Portraits.Get(face with { Outfit = outfit }));
        Save("hair", Enum.GetValues<HairStyle>(), hair => Portraits.Get(plain with { Hair = hair }));
        Save("extras", Enum.GetValues<Extras>(), extra => Portraits.Get(plain with { Extras = extra }));

        static void Save<T>(string sheet, T[] parts, Func<T, SKPicture> portrait) => PictureSheet.Save(
            sheet, parts, new SKSize(200, 225), part => $"{part}", (canvas, bounds, part) => canvas.Picture(portrait(part), bounds));
    }

    [Fact]
    public void Everything_that_people_wear_is_drawn()
    {
        // Built from the enums, so a new member without a drawing fails the test. None is left
        // out, as there is nothing to draw for it.
        string[] parts =
        [
            .. Enum.GetNames<HairStyle>().Select(name => $"hair_{name}"),
            .. Enum.GetNames<Outfit>().Select(name => $"outfit_{name}"),
            .. Enum.GetNames<Mood>().Select(name => $"mood_{name}"),
            .. Enum.GetNames<Extras>().Where(name => name != nameof(Extras.None)).Select(name => $"extra_{name}"),
        ];

        // Drawings are named in lower case: HairStyle.Short becomes "hair_Short" and then
        // "hair_short".
        Assert.All(parts, part => Assert.True(Icons.Exists(part.ToLowerInvariant()), part));
    }

    [Fact]
    public void Somebody_already_known_to_the_player_never_changes_looks()
    {
        // A path in front and "_thumbnail" behind must not change who is meant.
        var thumbnail = Casting.OfSprite("icon_actor_beginner_3_thumbnail");

        // The face is written out in full, so any change to the casting that alters this person
        // fails here.
        Assert.Equal(Casting.OfSprite("UI/Characters/actor_beginner/icon_actor_beginner_3"), thumbnail);
        Assert.Equal(
            new Face(SkinTone.Brown, HairStyle.Short, HairColor.Dark, Outfit.Leather, Cloth.Violet, Extras.Beard | Extras.Sunglasses),
            thumbnail);
    }

    /// <summary>
    /// A number after the underscore does not matter, and a bare number gives the happy mood.
    /// </summary>
    [Theory]
    [InlineData("TALK_01", Mood.Talking)]
    [InlineData("ANGRY", Mood.Angry)]
    [InlineData("SMILE_02", Mood.Happy)]
    [InlineData("3", Mood.Happy)]
    public void Expressions_of_dialog_scripts_are_moods(string expression, Mood mood) =>
        Assert.Equal(mood, Moods.FromExpression(expression));
}
