/*
 * Paints the icon drawings onto sheets and checks that picture names lead to something. The engine
 * log is the witness: from construction to Dispose, Listen gathers messages about icons in
 * problems, and two of the tests assert on that list. Painting a broken drawing therefore fails a
 * test through what is logged, even where nothing is thrown.
 */
using Orvanta.Kinetra.Look;
using SkiaSharp;

namespace Orvanta.Game.Tests.Look;

/// <summary>Runs alone: the log to which it listens is that of whichever game began last.</summary>
[CollectionDefinition(nameof(IconTests), DisableParallelization = true)]
[Collection(nameof(IconTests))]
public sealed class IconTests : IDisposable
{
    /// <summary>A color that nobody else paints with, so that every drawing is read anew.</summary>
    static readonly SKColor ink = new(0xFF2E2149);

    /// <summary>
    /// Found in subfolders too but kept without folder or extension, since icons are asked for by
    /// bare name.
    /// </summary>
    static readonly string[] drawings =
    [
        .. Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, "content", "icons"), "*.svg", SearchOption.AllDirectories)
            .Select(file => Path.GetFileNameWithoutExtension(file)),
    ];

    readonly List<string> problems = [];

    public IconTests() => Debug.EngineLog.Written += Listen;

    public void Dispose() => Debug.EngineLog.Written -= Listen;

    [Fact]
    public void Every_drawing_can_be_painted()
    {
        // Scenes have a sheet of their own below, and the parts of people, such as hair or mood,
        // are on neither.
        Save("icons", new SKSize(130, 110), name => !IsOf(name, "scene", "hair", "outfit", "mood", "extra", "head"));
        Save("scenes", new SKSize(225, 300), name => IsOf(name, "scene"));

        Assert.Empty(problems);

        static void Save(string sheet, SKSize cell, Func<string, bool> belongs) => PictureSheet.Save(
            sheet, [.. drawings.Where(belongs).Order()], cell, name => name,
            (canvas, bounds, name) => Icons.Paint(canvas, bounds, name, ink));
    }

    [Fact]
    public void Every_name_that_the_game_asks_for_has_a_picture()
    {
        string[] names = [.. SpriteCatalogue.Names];
        PictureSheet.Save(
            "sprites", names, new SKSize(130, 100), name => name, (canvas, bounds, name) => canvas.Picture(Sprites.Get(name), bounds));

        // A name may be a drawing or a person from Casting; it is also the message, so a failure
        // tells which one is missing.
        Assert.All(names, name => Assert.True(Icons.Exists(name) || Casting.OfSprite(name) != null, name));
    }

    [Fact]
    public void A_missing_icon_is_reported_once_and_still_painted()
    {
        var first = Icons.Get("no_such_icon");
        var second = Icons.Get("no_such_icon", SKColors.White);

        // Another color makes no difference to a missing icon: the same picture returns and
        // nothing more is logged.
        Assert.Same(first, second);
        Assert.Equal(["The icon \"no_such_icon\" is missing."], problems);
    }

    void Listen(LogEntry entry)
    {
        if (entry.Message.Contains(" icon "))
            problems.Add(entry.Message);
    }

    /// <summary>
    /// The family is what stands before the first underscore, "hair" for "hair_short"; a name
    /// without one is its own family.
    /// </summary>
    static bool IsOf(string name, params string[] families) => families.Contains(name.Split('_')[0]);
}
