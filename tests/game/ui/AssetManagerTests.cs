/*
 * Checks how AssetManager finds assets by name in atlases, templates and downloaded bundles, and
 * when it lets them go. The constructor sets up one source of each kind, with a FakeWeb that
 * serves a single bundle packed in memory. Answers from the web are posted to the engine's main
 * thread, so a bundle arrives only after a Step.
 */
using System.IO.Compression;
using NSubstitute;
using Orvanta.Core;
using Orvanta.Core.Analytics;
using Orvanta.Kinetra.Game;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests.UI;

public sealed class AssetManagerTests : IDisposable
{
    readonly List<string> log = [];
    readonly FakeWeb web;
    readonly GameEngine engine;
    readonly MessageBus bus = new();
    readonly AssetManager assets;

    public AssetManagerTests()
    {
        // Web and engine need each other. The lambda reads the engine field only when an answer is
        // posted, and by then it is set.
        web = new FakeWeb(action => engine!.MainThread.Post(action));
        engine = new GameEngine(new EngineServices { Web = web });
        engine.Log.Written += entry => log.Add(entry.Message);
        engine.Templates.Register("Lamp", () => new SceneObject());
        // The same name appears twice, the second time without a sprite, and the empty entry must
        // not hide the good one.
        engine.Templates.Register(AssetManager.AtlasName, () => new SceneObject
        {
            new Atlas { spritesData = [new("by_hand", new PictureSprite(Kinetra.Look.Icons.Get("coin"))), new("by_hand", null!)] },
        });
        var design = new KinetraGameStaticModel(
            engine.Preferences, Substitute.For<IAnalyticsProvider>(), Substitute.For<IJsonSystem>(), engine.Log);
        var (file, crc) = Pack("icons/star.txt", "a star");
        web.Files["http://cloud/gold"] = file;
        design.bundles["gold"] = new BundleModel("gold", "http://cloud", "01", crc.ToString());
        // Tells which bundle holds the asset. The key is in lower case while the test asks for
        // "Icons/Star", so the lookup must ignore case.
        engine.Preferences.SetString("icons/star", "gold");
        assets = new AssetManager(bus, design, new CustomAtlasSettings { Atlases = new([new StudioAtlas()]) }, engine);
    }

    public void Dispose() => engine.Dispose();

    /// <summary>
    /// The checksum covers the whole bundle file, not the text in it. Zipping the file once more
    /// lets ZipArchive compute it.
    /// </summary>
    static (byte[] File, uint Crc) Pack(string name, string text)
    {
        var file = Zip(name, System.Text.Encoding.UTF8.GetBytes(text));
        return (file, new ZipArchive(new MemoryStream(Zip("file", file))).Entries[0].Crc32);
    }

    static byte[] Zip(string name, byte[] content)
    {
        using var zip = new MemoryStream();
        // The archive writes its directory when disposed, so this block must end before the bytes
        // are taken.
        using (var archive = new ZipArchive(zip, ZipArchiveMode.Create))
        {
            using var entry = archive.CreateEntry(name).Open();
            entry.Write(content);
        }
        return zip.ToArray();
    }

    [Fact]
    public void An_asset_is_found_wherever_it_is()
    {
        Assert.Equal("icon_money", assets.ProvideResourceByName<Sprite>("icon_money")!.Name);
        Assert.NotNull(assets.ProvideResourceByName<Sprite>("by_hand"));
        Assert.NotNull(assets.ProvideSpriteFromAtlasByName("by_hand"));
        Assert.Equal("Lamp", assets.ProvideResourceByName<Template>("Lamp")!.Name);
        Assert.Empty(log);

        // A template of that name exists, but the type must match too. Asking twice may log only
        // once.
        Assert.Null(assets.ProvideResourceByName<Sprite>("Lamp"));
        Assert.Null(assets.ProvideResourceByName<Sprite>("Lamp"));
        Assert.Equal("#AssetManager# There is no Sprite named \"Lamp\".", Assert.Single(log));
    }

    [Fact]
    public void A_bundle_is_fetched_when_it_is_needed_and_let_go_with_its_last_asset()
    {
        Assert.Null(assets.ProvideResourceByName<string>("Icons/Star"));
        engine.Step(.1f);
        Assert.Equal("a star", assets.ProvideResourceByName<string>("Icons/Star"));
        // Asked for as MANUAL, the asset outlives the scene's end, so the first unload still finds
        // something to release.
        assets.ProvideResourceByName<string>("Icons/Star", cleanType: CleanType.MANUAL);

        bus.Notify(new ExitSceneEvent());
        Assert.True(assets.UnloadResource("Icons/Star"));
        Assert.False(assets.UnloadResource("Icons/Star"));

        // With closeBundle the asset is handed out but not kept, which leaves nothing to unload,
        // and no second download is made.
        Assert.Equal("a star", assets.ProvideResourceByName<string>("Icons/Star", closeBundle: true));
        Assert.False(assets.UnloadResource("Icons/Star"));
        Assert.Single(web.Asked);
    }
}
