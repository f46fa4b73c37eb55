using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests.Look;

public class PortraitTests
{
    [Fact]
    public void Everybody_can_be_painted()
    {
        string[] seeds = [.. Enumerable.Range(1, 8).Select(number => number.ToString())];
        var people = Enum.GetValues<Role>().SelectMany(role => seeds.Select(seed => (Role: role, Seed: $"{role} {seed}"))).ToList();
        PictureSheet.Save("portraits", people, new SKSize(110, 110), person => person.Seed, (canvas, bounds, person) =>
            Portraits.PaintRound(canvas, bounds, Casting.Cast(person.Seed, person.Role), Casting.Ground(person.Seed)));

        var face = Casting.Cast("Ada", Role.Director);
        PictureSheet.Save("moods", Enum.GetValues<Mood>(), new SKSize(220, 250), mood => mood.ToString(), (canvas, bounds, mood) =>
            canvas.Picture(Portraits.GetSticker(face with { Mood = mood }), bounds));
        PictureSheet.Save("outfits", Enum.GetValues<Outfit>(), new SKSize(220, 250), outfit => outfit.ToString(), (canvas, bounds, outfit) =>
            canvas.Picture(Portraits.Get(face with { Outfit = outfit }), bounds));
        PictureSheet.Save("hair", Enum.GetValues<HairStyle>(), new SKSize(180, 200), hair => hair.ToString(), (canvas, bounds, hair) =>
            canvas.Picture(Portraits.Get(new Face(SkinTone.Tan, hair, HairColour.Auburn, Outfit.TShirt, Cloth.Teal)), bounds));
        PictureSheet.Save("extras", Enum.GetValues<Extras>(), new SKSize(180, 200), extra => extra.ToString(), (canvas, bounds, extra) =>
            canvas.Picture(Portraits.Get(new Face(SkinTone.Light, HairStyle.Short, HairColour.Brown, Outfit.TShirt, Cloth.Blue, extra)), bounds));
    }
}
