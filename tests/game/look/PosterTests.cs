/*
 * Paints posters for many themes and genres, and checks on the pixels that the two lines of text
 * do not touch. The sheet is for the eye and asserts nothing; the second test draws a poster at
 * its own size and searches the lower half for two ink colors.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests.Look;

public class PosterTests
{
    [Fact]
    public void Every_theme_gives_a_poster_in_the_light_of_its_genre()
    {
        (string Theme, string Genre, string Title)[] films =
        [
            ("western", "action", "Dust & Dynamite"), ("spy", "thriller", "The Third Umbrella"),
            ("ghost", "comedy", "Boo, Sorry"), ("vacation", "romance", "Sand in My Heart"),
            ("werewolf", "horror", "Full Moon Friday"), ("military", "drama", "A Tank Named Rosa"),
            ("super_heroes", "action", "Captain Lunch"), ("alien_invasion", "comedy", "They Came for the Cows"),
            ("hell", "horror", "Hot Water"), ("zombies", "romance", "Love Never Dies"),
            ("assassin", "thriller", "Knife"), ("police", "comedy", "Siren Song"),
            ("crime", "thriller", "The Vault"), ("medieval", "adventure", "Sir Nobody"),
            ("samurai", "drama", "Last Cherry Blossom"), ("space", "adventure", "Orbit"),
            ("city", "drama", "Nine Million Windows"), ("market", "romance", "Two Lemons"),
            ("nature", "adventure", "The Temple of Ferns"), ("road_trip", "comedy", "Are We There Yet"),
            ("university", "drama", "Electroencefalografista"), ("hospital", "romance", "Visiting Hours"),
            ("unknown", "unknown", "Untitled"), ("space", "comedy", ""),
        ];
        // The films include an unknown theme and genre, one very long word and an empty title, so
        // these must paint without throwing as well.
        PictureSheet.Save("posters", films, new SKSize(220, 272), film => $"{film.Theme}, {film.Genre}", (canvas, bounds, film) =>
            new Poster(film.Theme, film.Genre, film.Title, "A Lark picture").Paint(canvas, bounds));
    }
    [Theory]
    [InlineData("El Niño")]
    [InlineData("The Ångström")]
    [InlineData("Français Übermut")]
    public void Accents_and_tails_in_a_title_keep_clear_of_the_other_line(string title)
    {
        using var bitmap = new SKBitmap(300, 400);
        // The canvas is disposed before the pixels are read, so the drawing is finished by then.
        using (var canvas = new SKCanvas(bitmap))
            canvas.DrawPicture(new Poster("ghost", "drama", title).Picture);

        // The lowest row of the first color must lie above the highest of the second. Max and Min
        // throw on an empty sequence, so the test also fails when either color is absent.
        Assert.True(RowsOf(new SKColor(0xFFFFF8EC)).Max() < RowsOf(new SKColor(0xFFFFD056)).Min());

        // Looks at rows 200 to 399 and counts only exact matches, so blended pixels at the edges
        // of letters are passed over.
        IEnumerable<int> RowsOf(SKColor ink) =>
            Enumerable.Range(200, 200).Where(y => Enumerable.Range(0, bitmap.Width).Any(x => bitmap.GetPixel(x, y) == ink));
    }
}
