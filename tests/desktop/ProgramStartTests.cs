/*
 * Starts the built program with dotnet as a process of its own and judges it by its exit code, its
 * output and the files it leaves. Launch takes the assembly and two environment variables from
 * fields, which a test may change before it starts the program; xUnit makes a new instance for
 * each test, so no change reaches another. Start waits for the end and returns the error output,
 * while tests that act on a running program call Launch and follow its narration with Hear. Tests
 * that need a screen skip themselves through NoScreen.
 */
using System.Diagnostics;
using System.Net.Sockets;
using Orvanta.Kinetra.Desktop;

namespace Orvanta.Desktop.Tests;

/// <summary>The program as the player starts it, where something stands in its way.</summary>
public sealed class ProgramStartTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-start-").FullName;
    /// <summary>
    /// CopyProgram's result takes its place in tests that need an incomplete program.
    /// </summary>
    string assembly = typeof(LaunchOptions).Assembly.Location;
    /// <summary>
    /// Null where the variable isn't set, and then the program doesn't get it either.
    /// </summary>
    string? openGlVersion = Environment.GetEnvironmentVariable("MESA_GL_VERSION_OVERRIDE");
    string? soundServer = Environment.GetEnvironmentVariable("PULSE_SERVER");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task Without_a_screen_it_says_so_in_one_line_and_fails()
    {
        var (exitCode, output) = await Start(screen: "", "--data", folder);

        Assert.NotEqual(0, exitCode);
        Assert.StartsWith("There is no screen", output, StringComparison.Ordinal);
        Assert.Single(output.Trim().Split('\n'));
    }

    [Fact]
    public async Task Without_OpenGL_3_3_it_says_so_in_one_line_and_fails()
    {
        Assert.SkipWhen(NoScreen, "needs a screen");
        // Makes Mesa claim an older version than the game needs.
        openGlVersion = "2.1";

        // One frame is enough: if the driver ignores the override, the program starts, ends by
        // itself with 0 and the test is skipped.
        var (exitCode, output) = await Start(Environment.GetEnvironmentVariable("DISPLAY"), "--data", folder, "--frames", "1");

        Assert.SkipWhen(exitCode == 0, "needs a driver of Mesa");
        Assert.Equal(1, exitCode);
        Assert.StartsWith("The game needs OpenGL 3.3", Assert.Single(output.Trim().Split('\n')), StringComparison.Ordinal);
    }

    [Fact]
    public async Task A_folder_that_cannot_be_written_is_named_in_one_line()
    {
        Assert.SkipWhen(NoScreen, "needs a screen");
        // A plain file stands where a parent folder should be, so "saves" can't be created
        // whatever the user's rights are.
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");

        var (exitCode, output) = await Start(Environment.GetEnvironmentVariable("DISPLAY"), "--data", Path.Combine(file, "saves"));

        Assert.NotEqual(0, exitCode);
        Assert.Contains(file, Assert.Single(output.Trim().Split('\n')), StringComparison.Ordinal);
    }

    [Fact]
    public async Task A_studio_that_is_open_already_is_left_alone()
    {
        Assert.SkipWhen(NoScreen, "needs a screen");
        // The test itself plays the studio that is open, and holds the folder until the end of the
        // method.
        using var open = new DataFolder(folder);

        var (exitCode, output) = await Start(Environment.GetEnvironmentVariable("DISPLAY"), "--data", folder);

        Assert.NotEqual(0, exitCode);
        Assert.StartsWith("This studio is open already", Assert.Single(output.Trim().Split('\n')), StringComparison.Ordinal);
        // Only the holder's own file is there, so the second start has written nothing.
        Assert.Equal([".playing"], Directory.GetFileSystemEntries(folder).Select(Path.GetFileName));
    }

    [Fact]
    public async Task Preferences_that_cannot_be_read_are_named_in_one_line()
    {
        Assert.SkipWhen(NoScreen, "needs a screen");
        var file = Path.Combine(folder, "preferences.json");
        // Held open without sharing while the program runs, so that its attempt to open the file
        // fails.
        using var taken = new FileStream(file, FileMode.Create, FileAccess.ReadWrite, FileShare.None);

        var (exitCode, output) = await Start(Environment.GetEnvironmentVariable("DISPLAY"), "--data", folder);

        Assert.Equal(1, exitCode);
        Assert.StartsWith(file, Assert.Single(output.Trim().Split('\n')), StringComparison.Ordinal);
    }

    [Fact]
    public async Task A_failure_that_nobody_foresaw_leaves_a_report_and_says_where_it_is()
    {
        Assert.SkipWhen(NoScreen || OperatingSystem.IsWindows(), "needs a screen and symbolic links");
        // The missing fonts stand for a failure without a message of its own. The studio lies
        // beside the copied program, not in it.
        assembly = CopyProgram(without: "fonts");
        var studio = Path.Combine(folder, "studio");

        var (exitCode, output) = await Start(Environment.GetEnvironmentVariable("DISPLAY"), "--data", studio);

        Assert.Equal(1, exitCode);
        var report = Path.Combine(studio, CrashReport.FileName);
        Assert.Contains(report, Assert.Single(output.Trim().Split('\n')), StringComparison.Ordinal);
        Assert.Contains(".ttf is missing", await File.ReadAllTextAsync(report, TestContext.Current.CancellationToken));
    }

    /// <summary>It was once the save that got the blame.</summary>
    [Fact]
    public async Task A_damaged_icon_keeps_nobody_out_of_the_studio()
    {
        Assert.SkipWhen(NoScreen || OperatingSystem.IsWindows(), "needs a screen and symbolic links");
        // The path of the icon, by its parts, as each folder on the way has to be rebuilt.
        string[] way = ["content", "icons", "goods", "gems.svg"];
        assembly = CopyProgram(without: way[0]);
        var copy = Path.GetDirectoryName(assembly)!;
        // A link to a whole folder would lead back to the real icon. So depth 1 makes "content"
        // without "icons", depth 2 "icons" without "goods", and depth 3 "goods" without
        // "gems.svg".
        for (var depth = 1; depth < way.Length; depth++)
            LinkAll(Path.Combine([AppContext.BaseDirectory, .. way[..depth]]), Path.Combine([copy, .. way[..depth]]), without: way[depth]);
        // A new file, since the loop left out its link; writing through a link would damage the
        // icon of the build.
        File.WriteAllText(Path.Combine([copy, .. way]), "<svg");

        using var program = Launch(Environment.GetEnvironmentVariable("DISPLAY"), ["--data", Path.Combine(folder, "studio"), "--narrate"]);
        await Hear(" City", program);
        // The city has been reached, which is all that is asked, and the program wouldn't end by
        // itself. Its end is awaited before Dispose deletes the folder.
        program.Kill();
        await program.WaitForExitAsync(TestContext.Current.CancellationToken);
    }

    [Fact]
    public void A_report_holds_no_secret()
    {
        // As long as ServerSecret.BucketName, which is cut to 32 characters.
        var bucket = new string('a', 32);
        var failure = new InvalidOperationException($$"""{"session":"s3cret"} from http://localhost/cloud/{{bucket}}/Save""");

        var message = CrashReport.Write(failure, folder);

        // The returned message and the file are both checked. The word "session" must survive, so
        // that only the value is blotted out and not the whole text.
        Assert.All([message, File.ReadAllText(Path.Combine(folder, CrashReport.FileName))], text =>
        {
            Assert.Contains("session", text, StringComparison.Ordinal);
            Assert.DoesNotContain("s3cret", text, StringComparison.Ordinal);
            Assert.DoesNotContain(bucket, text, StringComparison.Ordinal);
        });
    }

    [Fact]
    public async Task Closing_its_terminal_closes_the_game_in_good_order()
    {
        Assert.SkipWhen(NoScreen || OperatingSystem.IsWindows(), "needs a screen and a shell");

        Assert.Equal(0, await StartAndHangUp());
    }

    [Fact]
    public async Task A_sound_server_that_never_answers_holds_up_neither_the_start_nor_the_end()
    {
        // The start and the end together must take less than this.
        const int SecondsOfItsClients = 30;
        Assert.SkipWhen(NoScreen || OperatingSystem.IsWindows(), "needs a screen and a shell");
        using var server = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        // The assignment inside the call also hands the path to Launch, which passes it on as
        // PULSE_SERVER.
        server.Bind(new UnixDomainSocketEndPoint(soundServer = Path.Combine(folder, "sound")));
        // Nothing ever accepts: a client can connect, and then waits for an answer in vain.
        server.Listen();
        var clock = Stopwatch.StartNew();

        Assert.Equal(0, await StartAndHangUp());

        Assert.InRange(clock.Elapsed.TotalSeconds, 0, SecondsOfItsClients);
    }

    /// <summary>On Linux, logging off does that.</summary>
    [Fact]
    public async Task The_end_of_its_X_server_finds_the_studio_saved()
    {
        Assert.SkipUnless(File.Exists("/usr/bin/Xvfb"), "needs Xvfb");
        // Xvfb picks a free display and writes its number to the given descriptor, here its
        // output, once it can be used.
        using var screen = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1"]) { RedirectStandardOutput = true })!;
        var number = await screen.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken);
        using var program = Launch($":{number}", ["--data", folder, "--narrate"]);
        // Where to click follows only once the game runs.
        await Hear(" City ", program);

        var studio = Path.Combine(folder, "Save", "LocalSave.json");
        // Deleted while the game runs, so a file that is there afterwards was written after this
        // point.
        File.Delete(studio);
        screen.Kill();
        await program.WaitForExitAsync(TestContext.Current.CancellationToken);

        Assert.True(File.Exists(studio));
    }

    [Fact]
    public async Task A_message_that_cannot_be_printed_aborts_nothing()
    {
        Assert.SkipUnless(File.Exists("/dev/full"), "needs a disk that is always full");
        // In sh -c the argument after the script is $0, here the assembly. Thanks to exec the exit
        // code is that of dotnet, and each write to /dev/full fails.
        using var program = Process.Start(new ProcessStartInfo(
            "sh", ["-c", "exec dotnet \"$0\" --no-such-option >/dev/full 2>&1", typeof(LaunchOptions).Assembly.Location]))!;

        await program.WaitForExitAsync(TestContext.Current.CancellationToken);

        // An unhandled exception would abort the process with another code.
        Assert.Equal(1, program.ExitCode);
    }

    [Fact]
    public async Task The_rule_cases_need_no_screen()
    {
        using var program = Launch(screen: "", ["--rule-cases"]);
        // Read to its end before the wait, as a full pipe would keep the program from ending.
        var report = await program.StandardOutput.ReadToEndAsync(TestContext.Current.CancellationToken);
        await program.WaitForExitAsync(TestContext.Current.CancellationToken);

        // The count is part of the text, so a rule case that is added or removed changes this line
        // too.
        Assert.EndsWith("61 tests, 0 failed, 61 succeeded", report.TrimEnd(), StringComparison.Ordinal);
        Assert.Equal(0, program.ExitCode);
    }

    static bool NoScreen
    {
        get
        {
            try
            {
                // Tries the screen in the test's own process. Only an ObstacleException counts as
                // having none; any other failure reaches the test.
                ScreenCheck.Run();
                return false;
            }
            catch (ObstacleException)
            {
                return true;
            }
        }
    }

    /// <summary>A program whose folder lacks something. All but the assembly itself, by which .NET finds the folder, are links.</summary>
    string CopyProgram(string without)
    {
        var copy = Path.Combine(folder, "program");
        LinkAll(AppContext.BaseDirectory, copy, without);
        var copied = Path.Combine(copy, Path.GetFileName(assembly));
        // LinkAll has put a link here, and File.Copy refuses a target that exists.
        File.Delete(copied);
        File.Copy(assembly, copied);
        return copied;
    }

    static void LinkAll(string from, string to, string without)
    {
        Directory.CreateDirectory(to);
        // Goes one level deep: a subfolder becomes a single link, and only a part directly in this
        // folder can be left out.
        foreach (var part in new DirectoryInfo(from).GetFileSystemInfos().Where(part => part.Name != without))
            File.CreateSymbolicLink(Path.Combine(to, part.Name), part.FullName);
    }

    /// <summary>Waits until the program has told this.</summary>
    static async Task Hear(string news, Process program)
    {
        var told = "";
        // Gives up after 300 lines, or at the end of the output, where the line is null; the
        // assertion below then fails. Lines that were read are gone for a later call.
        for (var lines = 0; lines < 300 && told?.Contains(news) == false; lines++)
            told = await program.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken);
        Assert.Contains(news, told);
    }

    async Task<(int ExitCode, string Output)> Start(string? screen, params string[] arguments)
    {
        using var program = Launch(screen, arguments);
        // Only the error output is returned, and it is read before the wait so that a full pipe
        // can't block the program.
        var output = await program.StandardError.ReadToEndAsync(TestContext.Current.CancellationToken);
        await program.WaitForExitAsync(TestContext.Current.CancellationToken);
        return (program.ExitCode, output);
    }

    async Task<int> StartAndHangUp()
    {
        using var program = Launch(Environment.GetEnvironmentVariable("DISPLAY"), ["--data", folder, "--narrate"]);
        // The first narrated line shows that the program is up; an earlier signal might end it
        // before it can react.
        await program.StandardOutput.ReadLineAsync(TestContext.Current.CancellationToken);
        // SIGHUP is what a closing terminal sends.
        using var hangUp = Process.Start("kill", ["-HUP", $"{program.Id}"]);
        await program.WaitForExitAsync(TestContext.Current.CancellationToken);
        return program.ExitCode;
    }

    /// <summary>
    /// The three variables are set on top of the inherited environment. An empty screen sets
    /// DISPLAY to nothing, which hides the developer's own.
    /// </summary>
    Process Launch(string? screen, string[] arguments) =>
        Process.Start(new ProcessStartInfo("dotnet", [assembly, .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DISPLAY"] = screen, ["MESA_GL_VERSION_OVERRIDE"] = openGlVersion, ["PULSE_SERVER"] = soundServer },
        })!;
}
