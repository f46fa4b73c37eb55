/*
 * Checks that FilePreferences brings back what was saved when the file is damaged, held by another
 * program or hindered by a leftover draft. Each test has a temporary folder of its own, saves
 * through the file writer of a TestGame and then opens the preferences anew, so that the values
 * come from the disk and not from memory. Warnings in the log are collected, as a rescue from the
 * older copy should be silent and a total loss should not.
 */
namespace Orvanta.Engine.Tests.Storage;

public sealed class FilePreferencesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-preferences-").FullName;
    readonly TestGame game = new();
    readonly List<string> warnings = [];

    public FilePreferencesTests() => game.Engine.Log.Written += entry => warnings.Add(entry.Message);

    public void Dispose()
    {
        // The game goes first, as it may still have files to write in the folder.
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Hides the Path class of System.IO, hence its full name here.
    /// </summary>
    string Path => System.IO.Path.Combine(folder, "preferences.json");

    FilePreferences Open() => new(Path, game.Engine.Files, game.Engine.Log);

    void Save(string account, int volume)
    {
        var preferences = Open();
        preferences.SetString("account", account);
        preferences.SetInt("volume", volume);
        preferences.Save();
        // Waits until the file is written, so that a test can damage or hold it right after.
        game.Engine.Files.Finish();
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"account\": \"ind")]
    [InlineData("\0\0\0\0")]
    public void The_player_keeps_the_account_when_the_file_is_damaged(string damage)
    {
        Save("index10001", volume: 3);
        // The second save makes the first one the older copy. With the newer file damaged, the
        // volume comes back as 3, not 5.
        Save("index10001", volume: 5);
        File.WriteAllText(Path, damage);

        var preferences = Open();

        Assert.Equal(("index10001", 3), (preferences.GetString("account"), preferences.GetInt("volume")));
        Assert.Empty(warnings);
    }

    [Fact]
    public void The_start_waits_for_another_program_that_holds_the_file_for_a_moment()
    {
        Save("index10001", volume: 3);
        var held = File.Open(Path, FileMode.Open, FileAccess.Read, FileShare.None);
        // Lets go once after 200 milliseconds, from another thread, while Open is still trying.
        using var release = new Timer(_ => held.Dispose(), null, 200, Timeout.Infinite);

        Assert.Equal("index10001", Open().GetString("account"));
    }

    [Fact]
    public void A_draft_that_cannot_be_opened_keeps_nobody_from_the_file()
    {
        Save("index10001", volume: 3);
        // Reading needs the file and not the draft beside it, so a held draft must not matter.
        using var held = File.Open(Path + ".new", FileMode.Create, FileAccess.Write, FileShare.None);

        Assert.Equal("index10001", Open().GetString("account"));
    }

    /// <summary>Tests may run as root, whom no owner stops, but a link to a folder does.</summary>
    [Fact]
    public void A_draft_that_cannot_be_written_to_is_replaced()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "needs symbolic links");
        // Opening the draft for writing follows the link to a folder and fails, so saving has to
        // remove the link first.
        File.CreateSymbolicLink(Path + ".new", folder);

        Save("index10001", volume: 3);

        Assert.Equal("index10001", Open().GetString("account"));
        // Neither the draft nor an older copy is left, as there was nothing before the first save.
        Assert.Equal([Path], Directory.GetFileSystemEntries(folder));
    }

    [Fact]
    public void Preferences_of_which_no_copy_can_be_read_start_afresh_and_say_so()
    {
        File.WriteAllText(Path, "{");

        Assert.False(Open().Has("account"));
        Assert.Contains(Path, Assert.Single(warnings));
    }
}
