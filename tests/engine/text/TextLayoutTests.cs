/*
 * Checks how TextLayout fits text into a box by shrinking, wrapping or cutting it, and how it
 * paints color tags and partly shown text. The tests on fitting read Fits, the font size and the
 * lines, and use ranges where the exact result hangs on the font. The tests on painting draw into
 * a small white bitmap and look at its pixels, because colors and hidden characters do not show in
 * the lines.
 */
using SkiaSharp;

namespace Orvanta.Engine.Tests.Text;

public class TextLayoutTests
{
    /// <summary>
    /// Stays on one line, so its means of fitting is a smaller size, starting from 34.
    /// </summary>
    static readonly TextStyle label = new(34, FontWeight.Bold);
    static readonly TextStyle paragraph = label with { Wraps = true };

    [Fact]
    public void A_long_translation_shrinks_into_its_box()
    {
        var layout = new TextLayout("Configuración de notificaciones", label, new SKSize(200, 60));

        Assert.True(layout.Fits);
        Assert.InRange(layout.FontSize, 10, 20);
    }

    [Fact]
    public void A_paragraph_breaks_between_words_and_loses_none()
    {
        const string Text = "The Wild West set is ready, boss!\nShoot something loud there.";

        var layout = new TextLayout(Text, paragraph, new SKSize(300, 400));

        Assert.True(layout.Fits);
        Assert.Equal(34, layout.FontSize);
        // A break swallows the space or line feed it stands for, so joining the lines with spaces
        // gives the text back when no word is lost or split.
        Assert.Equal(Text.Replace('\n', ' '), string.Join(' ', layout.Lines.Select(line => line.Text)));
        Assert.Contains(layout.Lines, line => line.Text.StartsWith("Shoot", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("/home/ann/.local/share/Kinetra/Save/LocalSave.json")]
    [InlineData(@"C:\Users\ann\AppData\Local\Kinetra\Save\LocalSave.json")]
    public void A_path_that_is_wider_than_the_box_breaks_behind_its_folders(string path)
    {
        var layout = new TextLayout($"Open {path} first.", paragraph, new SKSize(300, 400));

        Assert.True(layout.Fits);
        Assert.Equal(34, layout.FontSize);
        // Joined without anything in between, a path that runs over several lines is whole again
        // only if breaking it added and dropped no character.
        Assert.Contains(path, string.Concat(layout.Lines.Select(line => line.Text)));
    }

    [Fact]
    public void A_paragraph_shrinks_until_its_longest_word_and_all_its_lines_fit()
    {
        var layout = new TextLayout("Extraordinariamente cinematográfico estreno", paragraph, new SKSize(180, 70));

        Assert.True(layout.Fits);
    }

    /// <summary>
    /// One case runs out of lines and the other out of width on its single line; both must end in
    /// the dots.
    /// </summary>
    [Theory]
    [InlineData(true, 80)]
    [InlineData(false, 44)]
    public void A_text_that_may_not_shrink_ends_with_dots(bool wraps, float height)
    {
        var style = label with { Wraps = wraps, Overflow = TextOverflow.Ellipsis };

        var layout = new TextLayout("A very long film title that no poster could ever hold", style, new SKSize(240, height));

        Assert.True(layout.Fits);
        Assert.EndsWith("…", layout.Lines[^1].Text);
    }

    [Fact]
    public void Color_tags_color_the_text_and_are_not_read()
    {
        var layout = new TextLayout("<color=#FF0000>3</color>/5", label);

        // The tags do not count, which leaves the three characters of "3/5".
        Assert.Equal(3, layout.Length);
        using var picture = Paint(layout, 3);
        // First and Last throw when no column has the color, so a color that is missing altogether
        // fails the test too.
        int firstBlue = Columns(picture).First(x => Holds(picture, x, SKColors.Blue));
        int lastRed = Columns(picture).Last(x => Holds(picture, x, SKColors.Red));
        // The red 3 stands to the left of the rest, which takes the blue passed to Paint.
        Assert.InRange(lastRed, 1, firstBlue);
    }

    [Fact]
    public void Hidden_characters_keep_their_place_in_the_line()
    {
        var layout = new TextLayout("MMMM", label);

        using var typed = Paint(layout, 2);
        using var whole = Paint(layout, 4);

        // Four equal letters put the border between the second and the third at half the width.
        int half = (int)layout.Size.Width / 2;
        Assert.Equal(Marked(whole, 0, half), Marked(typed, 0, half));
        // Two columns are left out, as the smoothed edge of the second letter may reach over the
        // border.
        Assert.Equal(0, Marked(typed, half + 2, typed.Width));
    }

    [Fact]
    public void An_empty_text_is_one_empty_line()
    {
        // A box without width must not make the layout shrink or break for ever.
        var layout = new TextLayout("", label, new SKSize(0, 100));

        Assert.Single(layout.Lines);
        Assert.Equal(0, layout.Size.Width);
    }

    /// <summary>
    /// Paints the first characters, as many as visible says. The bitmap belongs to the caller, who
    /// has to dispose it.
    /// </summary>
    static SKBitmap Paint(TextLayout layout, int visible)
    {
        var bitmap = new SKBitmap(200, 60);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        layout.Paint(canvas, new SKRect(0, 0, 200, 60), SKColors.Blue, visible);
        return bitmap;
    }

    static IEnumerable<int> Columns(SKBitmap picture) => Enumerable.Range(0, picture.Width);

    /// <summary>
    /// Compares for the exact color, so smoothed edges, which mix with the white, do not count.
    /// </summary>
    static bool Holds(SKBitmap picture, int x, SKColor color) =>
        Enumerable.Range(0, picture.Height).Any(y => picture.GetPixel(x, y) == color);

    /// <summary>
    /// Counts every pixel that is not pure white, smoothed edges included, from the first column up
    /// to but without the last.
    /// </summary>
    static int Marked(SKBitmap picture, int from, int to)
    {
        int count = 0;
        for (int x = from; x < to; x++)
            for (int y = 0; y < picture.Height; y++)
                count += picture.GetPixel(x, y) == SKColors.White ? 0 : 1;
        return count;
    }
}
