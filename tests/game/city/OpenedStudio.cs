using Autofac;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.Server;
using Orvanta.Saves;
using Orvanta.Zones;

namespace Orvanta.Game.Tests.City;

/// <summary>
/// The whole game with its real data and its real server, played until the city is open. It can be closed or killed, and opened
/// again on the same folder, preferences and account.
/// </summary>
sealed class OpenedStudio : IDisposable
{
    readonly Action<ContainerBuilder>? overrides;
    readonly bool isDevelopment;
    readonly bool isBeginner;
    string? developerScene;
    Preferences preferences = new();
    bool isOpen;

    /// <param name="save">The text of the local save; null for a new player.</param>
    /// <param name="overrides">Registered last, at every start.</param>
    /// <param name="open">False leaves the first start to the test.</param>
    /// <param name="isBeginner">Whether tutorials come; otherwise all count as had.</param>
    /// <param name="content">Other design data than the game's own.</param>
    public OpenedStudio(
        string? save = null, Action<ContainerBuilder>? overrides = null, bool isDevelopment = false, bool open = true,
        bool isBeginner = false, GameContent? content = null)
    {
        (this.overrides, this.isDevelopment, this.isBeginner) = (overrides, isDevelopment, isBeginner);
        Server = new InProcessServer(Clock, content);
        if (save is not null)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(SavePath)!);
            File.WriteAllText(SavePath, save);
        }
        if (open)
            Reopen();
    }

    /// <summary>The program as --dev --scene NAME opens it.</summary>
    public static OpenedStudio InScene(string name)
    {
        var studio = new OpenedStudio(isDevelopment: true, open: false) { developerScene = name };
        studio.Reopen();
        return studio;
    }

    /// <summary>The program that was started last. Every start makes new services: ask for them again.</summary>
    public PlayedGame Game { get; private set; } = null!;

    public InProcessServer Server { get; }

    /// <summary>The time of both game and server.</summary>
    public PlayedClock Clock { get; } = new();

    public string Folder { get; } = Directory.CreateTempSubdirectory("kinetra-city-").FullName;

    public string SavePath => Path.Combine(Folder, "Save", "LocalSave.json");

    /// <summary>Whether the city is on the screen, and not the start.</summary>
    public bool ShowsCity => KinetraGame.IsOpen(Game.Engine);

    public IPreferences StoredPreferences => preferences;

    /// <summary>While true, writing the save fails.</summary>
    public bool IsDiskFull
    {
        set
        {
            if (value)
                Directory.CreateDirectory(SavePath + ".new");
            else
                Directory.Delete(SavePath + ".new");
        }
    }

    public IReadOnlyDictionary<string, KinetraZoneStaticModel> Designs => Game.Get<KinetraGameStaticModel>().zones;

    public List<KinetraZoneController> Zones => Game.Get<IZonesSystem>().Find<KinetraZoneController>(_ => true);

    public KinetraZoneController Zone(string id) => (KinetraZoneController)Game.Get<IZonesSystem>().Find(id)!;

    /// <summary>The text of the local save, decrypted.</summary>
    public string ReadSave() =>
        new AESDataEncoder(new SaveFolder(Folder).GetPassword(new SaveSettings())).DecodeData(File.ReadAllBytes(SavePath));

    /// <summary>Until the next start. Passers-by and traffic have no part in the game, but would take most of a long test's time.</summary>
    public void ClearTheStreets()
    {
        foreach (var name in (string[])["PassersBy", "Car"])
            while (Game.Engine.Scenes.FindObject(name) is { } found)
                found.IsActive = false;
    }

    /// <summary>Ends the program as the window's cross does.</summary>
    public void Close()
    {
        if (isOpen)
            Game.Dispose();
        isOpen = false;
    }

    /// <summary>Ends the program without warning: only what it had written or sent by now is kept.</summary>
    public void Kill()
    {
        Game.Engine.Files.Finish();
        var files = Directory.GetFiles(Folder, "*", SearchOption.AllDirectories).ToDictionary(path => path, File.ReadAllBytes);
        var wasAway = Server.IsAway;
        preferences = preferences.Copy();
        Server.IsAway = true;
        Close();
        Server.IsAway = wasAway;
        foreach (var path in Directory.GetFiles(Folder, "*", SearchOption.AllDirectories))
            File.Delete(path);
        foreach (var (path, content) in files)
            File.WriteAllBytes(path, content);
    }

    /// <summary>Plays up to the frame in which something happens, and kills the program before its preferences are written.</summary>
    public void KillWithStalePreferences(Func<bool> hasHappened)
    {
        var written = preferences.Copy();
        for (var patience = 200; !hasHappened(); patience--)
        {
            Assert.True(patience > 0, "It doesn't happen.");
            written = preferences.Copy();
            Game.Play(PlayedGame.ShortFrame);
        }
        Kill();
        preferences = written;
    }

    /// <summary>The same on a disk so slow that a save is written only when the game waits for it, standing still or not.</summary>
    public void KillWithStaleSave(Func<bool> hasHappened)
    {
        const int FramesOfWaiting = 20;
        using var release = new ManualResetEventSlim();
        var (written, isStalled) = (Array.Empty<byte>(), false);
        if (!File.Exists(SavePath))
            Game.Get<IKinetraSaveService>().Save();
        Stall();
        for (var frame = 1; !hasHappened(); frame++)
        {
            Assert.True(frame < 200, "It doesn't happen.");
            Game.Engine.Step(PlayedGame.ShortFrame);
            if (frame % FramesOfWaiting == 0)
                release.Set();
            if (release.IsSet || !Volatile.Read(ref isStalled))
                Stall();
        }
        var known = preferences.Copy();
        release.Set();
        Kill();
        preferences = known;
        File.WriteAllBytes(SavePath, written);

        void Stall()
        {
            Game.Engine.Files.Finish();
            (written, isStalled) = (File.ReadAllBytes(SavePath), true);
            release.Reset();
            Game.Engine.Files.Enqueue(SavePath, () => Volatile.Write(ref isStalled, release.Wait(TimeSpan.FromSeconds(1))));
        }
    }

    /// <summary>Closes the program if it still runs, lets the time pass, and plays a new start until the city is open.</summary>
    public void Reopen(TimeSpan after = default)
    {
        Start(after);
        WaitUntilOpen();
    }

    /// <summary>Like <see cref="Reopen"/>, but plays no frame: for starts that go wrong.</summary>
    public void Start(TimeSpan after = default)
    {
        var size = Game?.Engine.Screen.Size;
        Close();
        Clock.Sleep(after);
        var options = new GameOptions
        {
            DataFolder = Folder, ServerUrl = InProcessServer.Url, ServerSecret = InProcessServer.Secret, IsDevelopment = isDevelopment,
            DeveloperScene = developerScene,
        };
        Game = new PlayedGame(options, preferences, Server.Connect, Clock, overrides, isBeginner);
        isOpen = true;
        if (size is { } window)
            Game.Engine.Screen.Resize((int)window.X, (int)window.Y);
    }

    /// <summary>Minimizes the window and restores it later; after a minute or more the game restarts, which is waited for.</summary>
    public void Minimize(TimeSpan time)
    {
        StayMinimized(time);
        Game.Play(.5f);
        WaitUntilOpen();
    }

    /// <summary>Like <see cref="Minimize"/>, but plays no frame.</summary>
    public void StayMinimized(TimeSpan time)
    {
        Game.Engine.SetFocus(false);
        Game.Engine.SetPaused(true);
        Clock.Sleep(time);
        Game.Engine.SetPaused(false);
        Game.Engine.SetFocus(true);
    }

    /// <summary>Plays until the start screen has gone; the game runs then, unless a menu that greets the player holds it up.</summary>
    public void WaitUntilOpen()
    {
        for (var patience = 100; !ShowsCity; patience--)
        {
            Assert.True(patience > 0, "The city doesn't open: " + string.Join("\n", Game.Log.Concat(Server.Log)));
            Game.Play(.5f);
        }
        for (var frames = 20; frames > 0 && developerScene is null && !Game.IsRunning; frames--)
            Game.Play(.1f);
    }

    public void Dispose()
    {
        Close();
        Server.Dispose();
        Directory.Delete(Folder, recursive: true);
    }

    sealed class Preferences : MemoryPreferences
    {
        public Preferences Copy() => new() { Values = new(Values) };
    }
}
