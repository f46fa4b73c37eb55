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
                Enumerable.Range(1, catalogue.LevelsOf(name)).Select(level => (catalogue.Get(name, level), catalogue.KindOf(name))));
            ModelSheet.Save(Path.Combine(Folder, sheet + ".png"), models);
        }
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
            while (!File.Exists(Path.Combine(folder.FullName, "kinetra.slnx")))
                folder = folder.Parent!;
            return Path.Combine(folder.FullName, "artifacts", "pictures");
        }
    }
}
