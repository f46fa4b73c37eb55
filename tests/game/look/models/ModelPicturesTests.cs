/*
 * Renders the catalogue into one picture sheet per group of models, and a whole sample lot into a
 * further picture. ModelSheet does the drawing and saving, and Folder finds where the files go.
 * Only the lot picture is also checked by an assertion; the sheets pass once they are drawn and
 * saved.
 */
using System.Numerics;
using Orvanta.Kinetra.Look;

namespace Orvanta.Game.Tests;

/// <summary>Draws every model at every level to artifacts/pictures/, to be looked at.</summary>
public sealed class ModelPicturesTests
{
    static readonly ModelCatalogue catalogue = new();

    [Fact]
    public void Every_model_has_its_picture()
    {
        foreach (var (sheet, names) in catalogue.Names.GroupBy(SheetOf).Select(group => (group.Key, group)))
        {
            var models = names.SelectMany(name =>
                Enumerable.Range(1, catalogue.LevelsOf(name)).Select(level => (name, level)));
            ModelSheet.Save(Path.Combine(Folder, sheet + ".png"), catalogue, models);
        }
    }

    [Fact]
    public void A_busy_lot_fills_the_picture()
    {
        var lot = new SampleLot(catalogue).Build();

        using var picture = LotPicture.Draw(lot, new LotCamera(new Vector3(4, 0, 2), 44, 16 / 9f), 960, 540);

        ModelSheet.Save(Path.Combine(Folder, "lot.png"), picture);
        // An empty or nearly plain picture has few colors; this one must show over 10,000 among
        // its 518,400 pixels.
        Assert.True(picture.Pixels.Distinct().Count() > 10_000);
    }

    static string SheetOf(string name) => catalogue.KindOf(name) switch
    {
        ModelKind.Building when catalogue.LevelsOf(name) == 5 => "buildings",
        var kind => kind.ToString().ToLowerInvariant(),
    };

    static string Folder
    {
        get
        {
            var folder = new DirectoryInfo(AppContext.BaseDirectory);
            // Climbs from the test binaries to the folder that holds the solution file, so the
            // tests must run from somewhere below it.
            while (!File.Exists(Path.Combine(folder.FullName, "kinetra.slnx")))
                folder = folder.Parent!;
            return Path.Combine(folder.FullName, "artifacts", "pictures");
        }
    }
}
