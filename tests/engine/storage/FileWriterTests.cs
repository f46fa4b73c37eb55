/*
 * Checks the file writer of the engine: it works beside the game, merges requests for the same
 * file, reports each outcome and leaves nothing unwritten at the end. The tests hold it up with a
 * gate inside the code that makes the content, and make a write fail by putting a folder where a
 * file has to go. Callbacks note what they hear in one list. Finish waits for the pending writes
 * and delivers these callbacks, so the tests look at the files and the list after it.
 */
using System.Text;

namespace Orvanta.Engine.Tests.Storage;

public sealed class FileWriterTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-files-").FullName;
    /// <summary>
    /// Begins closed, so writes that use it hang until a test or Dispose opens it.
    /// </summary>
    readonly ManualResetEventSlim disk = new();
    readonly TestGame game = new();
    readonly List<string> heard = [];

    public void Dispose()
    {
        // Must come before the game is disposed, which waits for all writes and would hang at a
        // closed gate.
        disk.Set();
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    string PathOf(string file) => Path.Combine(folder, file);

    /// <summary>The disk is busy until it is set free.</summary>
    void Write(string file, string content) => game.Engine.Files.Write(
        PathOf(file),
        () =>
        {
            disk.Wait();
            return Encoding.UTF8.GetBytes(content);
        },
        failure => heard.Add(failure is null ? content : "failed"),
        keepPrevious: true);

    [Fact]
    public void The_game_plays_on_while_the_disk_is_busy_and_only_the_latest_content_is_written()
    {
        // Keeps the writer busy, so that the three requests for the second file pile up behind it.
        Write("first", "1");
        foreach (var content in (string[])["2", "3", "4"])
            Write("second", content);
        game.Step(10);
        Assert.Empty(heard);

        disk.Set();
        game.Engine.Files.Finish();

        // The contents 2 and 3 never reach the disk, but their callers hear of success with the 4
        // that replaced them. Sorted, as the order is not part of the promise.
        Assert.Equal(["1", "2", "3", "4"], heard.Order());
        Assert.Equal(("1", "4"), (File.ReadAllText(PathOf("first")), File.ReadAllText(PathOf("second"))));
    }

    [Fact]
    public void Whoever_asks_hears_when_the_disk_is_done_and_knows_by_then_what_has_failed()
    {
        void Ask() => game.Engine.Files.WhenDone(() => heard.Add("done"));
        // A folder under the name of the file makes the write to it fail.
        Directory.CreateDirectory(PathOf("taken"));
        Write("free", "1");
        Write("taken", "2");
        Ask();
        game.Step(10);
        Assert.Empty(heard);

        disk.Set();
        game.Engine.Files.Finish();
        // The two writes may end in either order, but "done" has to come after both.
        Assert.Equal(["1", "failed"], heard[..2].Order());
        Assert.Equal("done", heard[2]);

        // With nothing left to write, the answer comes with the next step.
        Ask();
        game.Step(1);
        Assert.Equal("done", heard[3]);
    }

    [Fact]
    public void The_version_before_stays_when_the_same_is_written_twice()
    {
        disk.Set();
        foreach (var content in (string[])["1", "2", "2"])
        {
            Write("file", content);
            game.Engine.Files.Finish();
        }

        // Copies names the current file first and the older one after it. Writing 2 again must not
        // push out the 1, or both copies would be the same.
        Assert.Equal(["2", "1"], from copy in SafeFile.Copies(PathOf("file")) where File.Exists(copy) select File.ReadAllText(copy));
    }

    /// <summary>To keep one, the file is missing for a moment: a crash then would take the password of the saves.</summary>
    [Fact]
    public void What_a_full_disk_has_refused_is_written_later_with_no_backup_that_nobody_wants()
    {
        var path = PathOf("file");
        File.WriteAllText(path, "1");
        // A folder in the place of the draft plays the full disk. Removing it below makes room.
        Directory.CreateDirectory(path + ".new");
        game.Engine.Files.Write(path, () => "2"u8.ToArray(), failure => heard.Add(failure is null ? "written" : "failed"));
        game.Engine.Files.Finish();
        Assert.Equal(["failed"], heard);

        Directory.Delete(path + ".new");
        // The refused content was kept, so it needs no new Write.
        game.Engine.Files.RetryRefused();
        game.Engine.Files.Finish();

        Assert.Equal("2", File.ReadAllText(path));
        Assert.Equal([path], Directory.GetFiles(folder));
    }

    /// <summary>Elsewhere than on Windows no program keeps others from a file, but an empty folder does.</summary>
    [Theory]
    [InlineData("file")]
    [InlineData("file.old")]
    public void What_another_program_holds_for_a_moment_is_saved_all_the_same(string held)
    {
        disk.Set();
        Write("file", "1");
        game.Engine.Files.Finish();
        // Does nothing when there is no such file yet, as with the older copy after a single save.
        File.Delete(PathOf(held));
        Directory.CreateDirectory(PathOf(held));

        Write("file", "2");
        // Gives the writer time to run into the folder and try again before the way is free.
        Thread.Sleep(200);
        Directory.Delete(PathOf(held));
        game.Engine.Files.Finish();

        Assert.Equal(["1", "2"], heard);
        Assert.Equal("2", File.ReadAllText(PathOf("file")));
    }

    [Fact]
    public void The_game_ends_only_when_everything_is_written_or_has_failed()
    {
        Directory.CreateDirectory(PathOf("taken"));
        Write("taken", "1");
        Write("free", "2");
        // Opened before the end of the game, which waits for both writes.
        disk.Set();

        game.Engine.Dispose();

        Assert.Equal(["2", "failed"], heard.Order());
        Assert.Equal("2", File.ReadAllText(PathOf("free")));
    }

    /// <summary>The disk makes room only when it has refused the last save.</summary>
    [Fact]
    public void What_the_disk_refuses_while_the_game_ends_is_offered_to_it_once_more()
    {
        var path = PathOf("file");
        Directory.CreateDirectory(path + ".new");
        game.Scene.Add(new SceneObject("Saver")
        {
            new QuitListener(() => game.Engine.Files.Write(path, MakeSlowly, _ => Directory.Delete(path + ".new"))),
        });

        game.Engine.Dispose();

        Assert.Equal("1", File.ReadAllText(path));

        static byte[] MakeSlowly()
        {
            // Keeps the write going until the game is already ending, so its refusal falls into
            // that time.
            Thread.Sleep(100);
            return [.. "1"u8];
        }
    }

    sealed class QuitListener(Action onQuit) : Component, IApplicationListener
    {
        public void OnQuit() => onQuit();
    }
}
