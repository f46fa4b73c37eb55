using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

/// <summary>How the server opens, and what it says when it can't.</summary>
public sealed class ServerStartTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra").FullName;

    string Players => Path.Combine(folder, "players.db");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task Killed_while_it_writes_it_opens_again_with_the_last_finished_save()
    {
        for (var round = 0; round < 3; round++)
        {
            var finished = 0;
            using (var server = new ServerProgram("--port", "0", "--data", folder))
            {
                using var player = new StudioClient(await server.Url(), ServerProgram.Secret);
                await player.Login("index10001");
                var busy = new TaskCompletionSource();
                var killing = busy.Task.ContinueWith(_ => server.Kill(), TaskScheduler.Default);
                try
                {
                    while (true)
                    {
                        await player.Call("Save/SaveData", Save(finished + 1));
                        if (++finished == 5 + round)
                            busy.SetResult();
                    }
                }
                catch (HttpRequestException)
                {
                    await killing;
                }
            }

            using var again = new ServerProgram("--port", "0", "--data", folder);
            using var back = new StudioClient(await again.Url(), ServerProgram.Secret);
            var time = (int)(await back.Login("index10001"))["player"]!["data_save_time"]!;
            // The save under way may have been finished without an answer.
            Assert.InRange(time, finished, finished + 1);
            Assert.Equal(Body(time), (string?)(await back.Call("Save/LoadData", """{"data_name":"Save"}"""))["body"]);
        }

        static string Save(int time) => $$"""{"data_time":"{{time}}","data_name":"Save","body":"{{Body(time)}}"}""";

        static string Body(int time) => time + new string('x', 200_000);
    }

    [Theory]
    [InlineData("--port N")]
    [InlineData("--port N", "--data", "DIR")]
    [InlineData("--port N", "--port", "many", "--data", "DIR")]
    [InlineData("--port N", "--port", "70000", "--data", "DIR")]
    [InlineData("choose another one", "--port", "TAKEN", "--data", "DIR")]
    [InlineData("choose a folder", "--port", "0", "--data", "DIR/file/below")]
    [InlineData("is damaged", "--port", "0", "--data", "DIR/damaged")]
    public async Task Says_in_one_line_what_stands_in_its_way(string advice, params string[] arguments)
    {
        using var taken = new TcpListener(IPAddress.Loopback, 0);
        taken.Start();
        File.WriteAllText(Path.Combine(folder, "file"), "");
        Directory.CreateDirectory(Path.Combine(folder, "damaged"));
        File.WriteAllText(Path.Combine(folder, "damaged", "players.db"), new string('?', 5000));
        var port = ((IPEndPoint)taken.LocalEndpoint).Port.ToString();

        using var server = new ServerProgram([.. arguments.Select(word => word.Replace("DIR", folder).Replace("TAKEN", port))]);
        var (exitCode, errors) = await server.End();

        Assert.NotEqual(0, exitCode);
        Assert.Contains(advice, errors);
        Assert.Single(errors.TrimEnd().Split('\n'));
    }

    [Fact]
    public async Task A_call_that_never_ends_does_not_keep_it_from_closing()
    {
        var server = await GameServer.StartAsync(new GameServerOptions { DataFolder = folder });
        using var caller = new TcpClient();
        await caller.ConnectAsync(IPAddress.Loopback, new Uri(server.Url).Port);
        await caller.GetStream().WriteAsync(
            "POST /orvy-server/index.php/User/Login HTTP/1.1\r\nHost: localhost\r\nContent-Length: 9\r\n\r\nd"u8.ToArray());
        await Task.Delay(100);

        await server.DisposeAsync().AsTask().WaitAsync(TimeSpan.FromMinutes(1));
    }

    [Fact]
    public async Task Makes_its_secret_once_and_lets_only_its_owner_read_it()
    {
        var options = new GameServerOptions { DataFolder = folder, Secret = null };
        string made;
        await using (var server = await GameServer.StartAsync(options))
            made = server.Secret;

        await using var again = await GameServer.StartAsync(options);

        Assert.Matches("^[0-9a-f]{64}$", made);
        Assert.Equal(made, again.Secret);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Path.Combine(folder, "server.secret")));
    }

    [Fact]
    public async Task What_it_makes_is_closed_to_others_and_a_folder_that_was_there_stays_open()
    {
        if (OperatingSystem.IsWindows())
            return;
        const UnixFileMode Open = (UnixFileMode)0b111_101_101;
        const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        File.SetUnixFileMode(folder, Open);
        var made = Path.Combine(folder, "made");

        foreach (var place in (string[])[folder, made])
        {
            await using var server = await GameServer.StartAsync(new GameServerOptions { DataFolder = place, Secret = null });
            foreach (var file in Directory.GetFiles(place))
                Assert.Equal((file, OwnerOnly), (file, File.GetUnixFileMode(file)));
        }

        Assert.Equal(Open, File.GetUnixFileMode(folder));
        Assert.Equal(OwnerOnly | UnixFileMode.UserExecute, File.GetUnixFileMode(made));
    }

    [Fact]
    public async Task Players_survive_the_deletion_of_the_folder_while_it_runs()
    {
        var options = new GameServerOptions { DataFolder = Path.Combine(folder, "data") };
        string id;
        await using (var first = await GameServer.StartAsync(options))
        {
            using var player = await StudioClient.Registered(first.Url, first.Secret);
            id = player.Id;
            Directory.Delete(options.DataFolder, recursive: true);
            await player.Call("Save/SaveData", """{"data_time":"5","data_name":"Save","body":"x"}""");
        }

        await using var server = await GameServer.StartAsync(options);
        using var again = new StudioClient(server.Url, server.Secret);

        Assert.Equal(5, (int)(await again.Login(id))["player"]!["data_save_time"]!);
    }

    [Fact]
    public async Task Players_are_found_again_when_their_disk_was_away_for_a_while()
    {
        var disk = Path.Combine(folder, "disk");
        await using var server = await GameServer.StartAsync(new GameServerOptions { DataFolder = disk });
        using var player = await StudioClient.Registered(server.Url, server.Secret);

        Directory.Move(disk, disk + ".away");
        File.WriteAllText(disk, "");
        for (var tries = 0; tries < 2; tries++)
            Assert.NotEqual(1, (int)(await player.Login(player.Id))["result"]!);

        File.Delete(disk);
        Directory.Move(disk + ".away", disk);
        Assert.Equal(1, (int)(await player.Login(player.Id))["result"]!);
    }

    /// <summary>What was opened on a disk that went away can neither be read nor written any more, though the files are there again.</summary>
    [Fact]
    public async Task Players_can_be_written_again_when_another_mount_has_brought_their_disk_back()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "needs a list of the open files");
        await using var server = await GameServer.StartAsync(new GameServerOptions { DataFolder = folder, Log = _ => { } });
        using var player = await StudioClient.Registered(server.Url, server.Secret);
        const string Save = """{"data_time":"5","data_name":"Save","body":"x"}""";

        DisconnectPlayers();

        Assert.NotEqual(1, (int)(await player.Call("Save/SaveData", Save))["result"]!);
        Assert.Equal(1, (int)(await player.Call("Save/SaveData", Save))["result"]!);
        Assert.Equal(5, (int)(await player.Login(player.Id))["player"]!["data_save_time"]!);
    }

    [Fact]
    public async Task Refuses_to_open_with_data_that_would_stall_the_game()
    {
        var content = TestContent.Write(Path.Combine(folder, "content"));
        File.WriteAllText(Path.Combine(content, "leveling.json"), """{ "OTHER": { "curve": [0] } }""");

        var refusal = await Assert.ThrowsAsync<ServerStartException>(
            () => GameServer.StartAsync(new GameServerOptions { DataFolder = Path.Combine(folder, "data"), ContentFolder = content }));

        Assert.Contains("characters.json: MAIN_PLAYER: hp_curve names \"FLAT\", which leveling.json lacks", refusal.Message);
    }

    [Theory]
    [InlineData("UPDATE accounts SET record = '{\"Player\":'")]
    [InlineData("UPDATE accounts SET record = 'null'")]
    [InlineData(null)]
    public async Task A_damaged_record_or_page_is_named_and_a_new_account_is_the_way_on(string? damage)
    {
        var options = new GameServerOptions { DataFolder = folder, Log = _ => { } };
        await using (var first = await GameServer.StartAsync(options))
            (await StudioClient.Registered(first.Url, first.Secret)).Dispose();
        Damage(damage);

        await using var server = await GameServer.StartAsync(options);
        using var player = new StudioClient(server.Url, server.Secret);
        (await player.Login("index10001")).AssertHas("""{"result":2,"errorCode":400}""");

        using var anew = await StudioClient.Registered(server.Url, server.Secret);
        (await anew.Login(anew.Id)).AssertHas("""{"result":1}""");
    }

    /// <summary>Otherwise the game would start, and hear from every command only that the server can't be reached.</summary>
    [Theory]
    [InlineData("ALTER TABLE saves ADD COLUMN time INTEGER", "comes from a newer version")]
    [InlineData(null, "can only be read")]
    public async Task Players_that_it_could_not_write_are_named(string? change, string advice)
    {
        var options = new GameServerOptions { DataFolder = folder };
        await (await GameServer.StartAsync(options)).DisposeAsync();
        Change(change ?? "");
        if (change is null)
        {
            // In the header, this is the version of SQLite's format that one must know to write the file.
            Overwrite(position: 18, 3);
        }

        var refusal = await Assert.ThrowsAsync<ServerStartException>(() => GameServer.StartAsync(options));

        Assert.StartsWith($"{Players} {advice}", refusal.Message);
    }

    /// <summary>Network disks have none.</summary>
    [Fact]
    public async Task Its_players_need_no_shared_memory()
    {
        await using var server = await GameServer.StartAsync(new GameServerOptions { DataFolder = folder });

        Assert.False(File.Exists(Players + "-shm"));
    }

    [Fact]
    public async Task Players_that_another_program_holds_are_named()
    {
        var options = new GameServerOptions { DataFolder = folder };
        await (await GameServer.StartAsync(options)).DisposeAsync();
        using var other = new SqliteConnection($"Data Source={Players};Pooling=false");
        other.Open();
        using var work = other.BeginTransaction();

        var refusal = await Assert.ThrowsAsync<ServerStartException>(() => GameServer.StartAsync(options));

        Assert.StartsWith($"{Players} is in use by another program", refusal.Message);
    }

    /// <param name="sql">Null overwrites the page of the accounts, which is the file's second.</param>
    void Damage(string? sql)
    {
        const int PageSize = 4096;
        Change(sql ?? "");
        if (sql is null)
            Overwrite(PageSize, [.. Enumerable.Repeat((byte)'?', PageSize)]);
    }

    /// <summary>Leaves everything in the one file.</summary>
    void Change(string sql)
    {
        using var database = new SqliteConnection($"Data Source={Players};Pooling=false");
        database.Open();
        using var command = new SqliteCommand($"{sql}; PRAGMA wal_checkpoint(TRUNCATE)", database);
        command.ExecuteNonQuery();
    }

    /// <summary>Leaves the server with open files that are none.</summary>
    void DisconnectPlayers()
    {
        using var nothing = File.OpenHandle("/dev/null");
        foreach (var open in Directory.GetFiles("/proc/self/fd"))
        {
            if (new FileInfo(open).LinkTarget?.StartsWith(Players) == true)
                _ = dup2((int)nothing.DangerousGetHandle(), int.Parse(Path.GetFileName(open)));
        }

        [DllImport("libc")]
        static extern int dup2(int from, int to);
    }

    void Overwrite(int position, params byte[] content)
    {
        using var file = File.OpenWrite(Players);
        file.Position = position;
        file.Write(content);
    }
}
