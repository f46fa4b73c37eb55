/*
 * Drives SaveService<TestSave> through saves and restarts in a temporary folder, with a fake web
 * for the cloud and server copies and a clock that stands still. SaveAt makes a save of a chosen
 * time and waits for the disk; Load starts the service again and lets it choose a save. The
 * service reports to this class as its listener, and the reports gather in heard, which Load
 * empties first. Tests damage files or fill replies between the two calls and then compare heard
 * with the timestamp that was kept.
 */
using Autofac;
using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Data.Save;

public sealed class SaveServiceTests : IDisposable, ISaveDataEventListener
{
    /// <summary>
    /// The folders are the growing beginnings of the digits in the user id index12345: 1, 12, 123,
    /// 1234. The id set in the constructor has to match.
    /// </summary>
    const string CloudCopy = "http://cloud/index/user_data/1/12/123/1234/index12345/Save";
    const string ServerCopy = "Save/LoadData";
    const string ServerSave = "Save/SaveData";

    readonly string folder = Directory.CreateTempSubdirectory("kinetra-save-").FullName;
    readonly TestSaveGenerator generator = new();
    readonly Dictionary<string, string> replies = [];
    readonly List<string> heard = [];
    readonly TestStudio studio;

    public SaveServiceTests()
    {
        studio = new TestStudio(services: builder =>
        {
            builder.RegisterModule(new SaveCoreInstaller<TestSave>(folder));
            builder.BindInstance(new SaveSettings());
            builder.BindInstance(generator);
            builder.RegisterInstance<TimeProvider>(new StoppedClock());
        });
        studio.User.id_user = "index12345";
        // The replies are looked up at each question, so a test can still add one after the studio
        // is built. A question without a reply counts as an unreachable place.
        studio.Web.Answer = question => replies.TryGetValue(question, out var text) ? new(false, 200, text) : FakeWeb.NoAnswer;
        Saves.Initialize();
    }

    /// <summary>Only what the server says moves the time.</summary>
    sealed class StoppedClock : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch;
    }

    SaveService<TestSave> Saves => studio.Get<SaveService<TestSave>>();

    string LocalFile => folder + "/Save/LocalSave.json";

    public void Dispose()
    {
        studio.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    void ISaveDataEventListener.OnSaveDataLoadFinished(GamePersistentModelBase saveModel) => heard.Add($"read {saveModel.timestamp}");

    void ISaveDataEventListener.OnSaveDataLoadFailed() => heard.Add("failed");

    void ISaveDataEventListener.OnSaveDataSaveFinished() => heard.Add("saved");

    void ISaveDataEventListener.OnSaveDataSaveFailed() => heard.Add("not saved");

    void SaveAt(int time)
    {
        // The generator counts up before it makes a save, so it has to start one lower to stamp
        // this one with the given time.
        generator.Time = time - 1;
        // The timestamp in the save comes from the generator, but the service measures its waiting
        // times by the server clock, so both are set.
        studio.Get<ServerTimeController>().ServerReferenceTime = time;
        studio.Play(() => Saves.Save(this), frames: 60);
        // The write is only queued until here; without the wait a test could read or damage a file
        // that is not there yet.
        studio.Get<FileWriter>().Finish();
    }

    /// <summary>A new start of the program, up to the point where the save is there.</summary>
    void Load()
    {
        heard.Clear();
        Saves.Initialize();
        studio.Play(() => Saves.Load(this), frames: 60);
    }

    string Pack(int time) => ZipWrapper.CompressString(studio.Get<IJsonSystem>().SerializeObject(TestSave.At(time)));

    /// <summary>What a remote place answers: a save of that time, or something else.</summary>
    string Body(string copy) => copy switch
    {
        "page" => "<html><body>Log in to the hotel's network.</body></html>",
        "half" => Pack(9000)[..40],
        "other" => """{"status":"busy"}""",
        _ => Pack(int.Parse(copy)),
    };

    /// <summary>
    /// "here" is the time of the local save, 0 for none, and "knownToServer" the time that the
    /// user's data announce. With 1000 here and 1000 announced, a cloud copy of 1300 is left alone.
    /// With 1300 announced the cloud is asked first and the server after it if the cloud gives
    /// nothing readable. If both fail, the outcome is "failed", yet the local save of 1000 stays in
    /// play.
    /// </summary>
    [Theory]
    [InlineData(1000, 1000, "1300", "1300", 1000, "read 1000")]
    [InlineData(1000, 1300, "1300", "away", 1300, "read 1300")]
    [InlineData(1000, 1300, "1000", "away", 1000, "read 1000")]
    [InlineData(1000, 1300, "page", "1300", 1300, "read 1300")]
    [InlineData(1000, 1300, "half", "1300", 1300, "read 1300")]
    [InlineData(1000, 1300, "other", "page", 1000, "failed")]
    [InlineData(1000, 1300, "away", "away", 1000, "failed")]
    [InlineData(0, 1300, "1300", "away", 1300, "read 1300")]
    [InlineData(0, 1300, "other", "1300", 1300, "read 1300")]
    [InlineData(0, 1300, "away", "half", 0, "failed")]
    [InlineData(0, 0, "1300", "1300", 0, "failed")]
    public void The_newest_save_that_can_be_read_is_played_on(
        int here, int knownToServer, string cloud, string server, int kept, string outcome)
    {
        if (here > 0)
            SaveAt(here);
        studio.User.data_save_time = knownToServer;
        if (cloud != "away")
            replies[CloudCopy] = Body(cloud);
        // The server wraps its copy in a reply, but a login page comes bare. The body is put in
        // unescaped, so it must not contain quotation marks; packed saves are Base64 and have
        // none.
        if (server != "away")
            replies[ServerCopy] = server == "page" ? Body(server) : $$"""{"result":1,"errorCode":99,"body":"{{Body(server)}}"}""";

        Load();

        Assert.Equal([outcome], heard);
        Assert.Equal(kept, Saves.PersistentModel!.timestamp);
        // A new model has no pages and does not count as whole, so it is left out.
        Assert.True(kept == 0 || Saves.PersistentModel.IsWhole);
    }

    /// <summary>
    /// A cut at 50 bytes ends inside a 16-byte cipher block and one at 64 ends between two, where
    /// the length alone gives nothing away. "overwritten" keeps the full length but leaves only
    /// zeros.
    /// </summary>
    [Theory]
    [InlineData("emptied")]
    [InlineData("cut")]
    [InlineData("cut between two blocks")]
    [InlineData("overwritten")]
    [InlineData("deleted")]
    public void The_save_before_is_found_when_the_last_file_is(string damage)
    {
        SaveAt(1000);
        SaveAt(1001);
        var content = File.ReadAllBytes(LocalFile);
        if (damage == "deleted")
            File.Delete(LocalFile);
        else
            File.WriteAllBytes(LocalFile, damage switch
            {
                "emptied" => [],
                "cut" => content[..50],
                "cut between two blocks" => content[..64],
                _ => new byte[content.Length],
            });

        Load();

        Assert.Equal(["read 1000"], heard);
        Assert.True(Saves.PersistentModel!.IsWhole);
    }

    [Fact]
    public void The_last_save_is_found_when_another_program_kept_it_from_its_place()
    {
        SaveAt(1000);
        var older = File.ReadAllBytes(LocalFile);
        SaveAt(1001);
        // This is the state after a write whose last step, the move to the final name, did not
        // happen: the newer save is complete under ".new" and the older one still has the place.
        File.Move(LocalFile, LocalFile + ".new");
        File.WriteAllBytes(LocalFile, older);

        Load();

        Assert.Equal(["read 1001"], heard);
    }

    [Fact]
    public void The_first_start_of_a_new_studio_warns_of_nothing()
    {
        var lines = new List<LogEntry>();
        studio.Get<EngineLog>().Written += entry => lines.Add(entry);

        Load();

        Assert.All(lines, entry => Assert.Equal(LogLevel.Info, entry.Level));
    }

    [Fact]
    public void What_a_full_disk_has_refused_is_played_on_unless_the_player_wants_an_earlier_save()
    {
        SaveAt(1000);
        // A folder under the name of the temporary file makes the write fail, as a full disk
        // would.
        Directory.CreateDirectory(LocalFile + ".new");
        SaveAt(1001);

        Load();
        Assert.Equal(["read 1001"], heard);
        Assert.True(Saves.HasLocalSaveFailed);

        // Until this call, Load goes on with the refused save of 1001; afterwards it falls back to
        // the 1000 on the disk.
        Saves.RejectLoadedCopy();
        Load();
        Assert.Equal(["read 1000"], heard);
    }

    [Fact]
    public void A_save_catches_up_on_preferences_that_a_full_disk_has_refused()
    {
        var path = folder + "/preferences.json";
        Directory.CreateDirectory(path + ".new");
        var preferences = new FilePreferences(path, studio.Get<FileWriter>(), studio.Get<EngineLog>());
        preferences.SetInt("length", 3);
        preferences.Save();
        SaveAt(1000);
        // Nothing stands in the way of the save's own file; the refused preferences, which share
        // the FileWriter, are enough to raise the flag.
        Assert.True(Saves.HasLocalSaveFailed);

        Directory.Delete(path + ".new");
        // Preferences.Save is not called again, so it is this save that brings the waiting
        // preferences to the disk.
        SaveAt(1001);

        Assert.False(Saves.HasLocalSaveFailed);
        Assert.Contains("length", File.ReadAllText(path));
    }

    [Fact]
    public void A_save_that_cannot_be_written_down_leaves_the_last_one_alone()
    {
        SaveAt(1000);
        heard.Clear();
        // The next save refers to itself and cannot be serialized, so it fails before the file of
        // 1000 is touched.
        generator.IsBroken = true;
        SaveAt(1001);
        Assert.Equal(["not saved"], heard);

        Load();

        Assert.Equal(["read 1000"], heard);
    }

    [Fact]
    public void The_server_gets_a_copy_every_two_minutes_and_the_next_try_follows_a_failure()
    {
        foreach (var time in (int[])[5000, 5001])
            SaveAt(time);
        // Nobody answers, so each of the two saves asks three times.
        Assert.Equal(6, Count());

        replies[ServerSave] = """{"result":1,"errorCode":99}""";
        // 5002 is sent at once because the try before it failed. 5060 and 5122 are 58 and 120
        // seconds later and still wait; 5123, at 121 seconds, is sent.
        foreach (var time in (int[])[5002, 5060, 5122, 5123])
            SaveAt(time);
        Assert.Equal(8, Count());
        Assert.Contains("\"data_time\":\"5123\"", studio.Web.Forms[^1][0].Value);

        // The computer's clock was an hour fast until now.
        SaveAt(1500);
        // A time earlier than the last copy does not hold the next one back until 5123 is reached
        // again.
        Assert.Equal(9, Count());

        int Count() => studio.Web.Asked.Count(question => question == ServerSave);
    }

    [Fact]
    public void Saves_wait_until_the_city_is_there()
    {
        var game = new KinetraSaveService(Saves);
        // Load takes back a permission given before it, so the first Save writes nothing and
        // EnableSave has to follow the loading.
        game.EnableSave();
        game.Load(this);
        game.Save();
        studio.Get<FileWriter>().Finish();
        Assert.False(File.Exists(LocalFile));

        game.EnableSave();
        game.Save();
        studio.Get<FileWriter>().Finish();
        Assert.True(File.Exists(LocalFile));
    }
}
