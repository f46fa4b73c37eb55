/*
 * Serves a zip made in memory to BundleRepositories and checks which assets come out, when the web
 * is asked again and which error is told. The constructor puts the zip under Url. Fetch creates a
 * repository, runs its task on the engine's main thread and steps the engine, because the fake web
 * posts its answers to that thread. The tests then look at the shared repositories, errors and
 * web.
 */
using System.IO.Compression;
using Orvanta.Core;
using SkiaSharp;

namespace Orvanta.Game.Tests.Data;

public sealed class BundleRepositoriesTests : IDisposable
{
    const string Url = "http://cloud/bundles/gold";

    readonly BundleRepositories repositories = new();
    readonly List<string> errors = [];
    readonly FakeWeb web;
    readonly GameEngine engine;
    readonly TaskService stage = new();

    public BundleRepositoriesTests()
    {
        // The engine needs the web and the web needs the engine. The lambda reads the field only
        // when it is called, so the web can be built first.
        web = new FakeWeb(action => engine!.MainThread.Post(action));
        engine = new GameEngine(new EngineServices { Web = web });
        engine.Scenes.Lasting.Add(new SceneObject("Stage") { stage });
        // A template file in the zip holds just a name such as Tokens/Gold, and the object comes
        // from this registration. Only Gold carries a TaskService, which lets a search by
        // component tell the two apart.
        engine.Templates.Register("Tokens/Gold", () => new SceneObject { new TaskService() });
        engine.Templates.Register("Tokens/Plain", () => new SceneObject());
        web.Files[Url] = Zip(
            ("coin.png", Picture()), ("token.template", "Tokens/Gold"u8.ToArray()), ("plain.template", "Tokens/Plain"u8.ToArray()),
            ("text.txt", "¡oro!"u8.ToArray()));
    }

    public void Dispose() => engine.Dispose();

    static byte[] Zip(params (string Name, byte[] Content)[] files)
    {
        using var zip = new MemoryStream();
        // The archive writes its directory when it is disposed, so this block has to end before
        // the bytes are taken.
        using (var archive = new ZipArchive(zip, ZipArchiveMode.Create))
            foreach (var (name, content) in files)
            {
                using var entry = archive.CreateEntry(name).Open();
                entry.Write(content);
            }
        return zip.ToArray();
    }

    /// <summary>Zip files note the checksum of what they hold.</summary>
    static uint Crc(byte[] file) => new ZipArchive(new MemoryStream(Zip(("file", file)))).Entries[0].Crc32;

    static byte[] Picture()
    {
        using var bitmap = new SKBitmap(3, 2);
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    /// <summary>
    /// The name must be new, as a second repository of the same name is refused with null. The
    /// repository is returned whether or not the fetch worked, so callers check that themselves.
    /// </summary>
    BundleRepository Fetch(string name, uint crc, byte version = 1)
    {
        var repository = repositories.CreateNewBundleRepositoryWithConfig(new RepositoryConfig
        {
            monoB = stage, bundleName = name, url = Url, hash = version, crc = crc,
            taskOnError = error => errors.Add(((Exception)error).Message),
        })!;
        engine.MainThread.Run(repository.InitializeRepositoryTask().Run);
        for (var i = 0; i < 5; i++)
            engine.Step(.02f);
        return repository;
    }

    [Fact]
    public void A_fetched_bundle_gives_its_assets_by_name_and_kind()
    {
        var gold = Fetch("gold", Crc(web.Files[Url]));

        Assert.True(repositories.IsRepositoryInitializated("gold"));
        Assert.Equal(["coin", "token", "plain", "text"], gold.GetAssetNames());
        Assert.Equal(new(3, 2), repositories.GetResourceFromBundle<Sprite>("gold", "coin")!.Size);
        Assert.Equal("¡oro!", repositories.GetResourceFromBundle<string>("gold", "text"));
        Assert.NotNull(repositories.GetResourceFromBundle("gold", "token")!.Create().Get<TaskService>());
        // The coin is there, but as a picture. Without a type the call looks for an object, so the
        // right name is not enough.
        Assert.Null(repositories.GetResourceFromBundle("gold", "coin"));
        Assert.Equal("Gold", Assert.Single(repositories.GetResourcesFromBundleWithComponent<TaskService>("gold")).Name);
        Assert.Null(repositories.CreateNewBundleRepositoryWithConfig(new RepositoryConfig { monoB = stage, bundleName = "gold" }));

        // Freeing takes the assets away but not the repository, which can still be unloaded
        // afterwards.
        repositories.FreeBundlesResources();
        Assert.Null(repositories.GetResourcesFromBundle<Sprite>("gold"));
        Assert.True(repositories.UnloadRepository("gold"));
    }

    [Fact]
    public void The_same_version_is_fetched_once()
    {
        var crc = Crc(web.Files[Url]);
        Fetch("gold", crc);
        Fetch("gold again", crc);
        // The second fetch has the address and version of the first and needs no download. Only
        // version 2 goes to the web again, so three fetches make two questions.
        Fetch("new gold", crc, version: 2);

        Assert.True(repositories.IsRepositoryInitializated("gold again"));
        Assert.Equal(2, web.Asked.Count);
    }

    [Theory]
    [InlineData("away", "nobody there")]
    [InlineData("damaged", "The bundle has arrived damaged.")]
    [InlineData("no bundle", "The file is no bundle.")]
    public void A_bundle_that_cannot_be_had_is_told(string fault, string reason)
    {
        // Taken before the damage, so that one changed byte no longer fits it. The html gets a
        // checksum of its own, passes that check and fails only as a zip.
        var crc = Crc(web.Files[Url]);
        if (fault == "away")
            web.Files.Clear();
        else if (fault == "damaged")
            web.Files[Url][50]++;
        else
            crc = Crc(web.Files[Url] = "<html>"u8.ToArray());

        Fetch("gold", crc);

        Assert.Equal([$"WWW download had an error:{reason} (url:{Url})"], errors);
        Assert.False(repositories.IsRepositoryInitializated("gold"));
        Assert.Empty(repositories.GetResourcesFromBundleWithComponent<TaskService>("gold"));
    }
}
