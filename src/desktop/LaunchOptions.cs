/*
 * Turns the command line into an immutable record that the rest of the start reads. Read begins
 * with the defaults and replaces the record with a changed copy for each option, so a repeated
 * option takes its last value. Options with a value fetch it through Value, and the Read helpers
 * check it. Whatever is unknown, missing or out of range ends in an ObstacleException, whose
 * message Program shows before it exits with code 1.
 */
using System.Globalization;
using Orvanta.Kinetra.DevTools;

namespace Orvanta.Kinetra.Desktop;

/// <summary>The command-line options.</summary>
sealed record LaunchOptions
{
    public const string Help = """
        Kinetra: own a film studio in a living city.

          --data DIR      keep the studio in this folder instead of your profile
          --server URL    play on this game server instead of the one inside the program; set the same
                          KINETRA_SERVER_SECRET for both, or give both the same data folder
          --size WxH      size of the window in pixels, for example 720x1280
          --help          show this text

        For those who work on the game:
          --dev           development mode: cheats and the debug editor
          --narrate       print what is on the screen and where a tutorial points, for scripts that play the game
          --scene NAME    with --dev, open this scene instead of the city: walk, machines, dialog, example, buildings or inventory
          --frames N      play so many frames of the open city or scene, close and tell how long they took
          --shot FILE     save the last of these frames as a picture (PNG)
          --rule-cases    run the self-test of the building rules without a window; the exit code is 0 if all cases succeed
        """;

    /// <summary>In the user's profile, even if its application data folder doesn't exist yet.</summary>
    public string DataFolder { get; private init; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Kinetra");

    /// <summary>Null for the in-process server.</summary>
    public Uri? Server { get; private init; }

    /// <summary>
    /// BackgroundStart also gives the engine's screen this size while no window exists and Size is
    /// null.
    /// </summary>
    public static (int Width, int Height) UsualSize => (1280, 800);

    /// <summary>Of the window, in pixels; null for the <see cref="UsualSize"/>, scaled as the screen is.</summary>
    public (int Width, int Height)? Size { get; private init; }

    public bool ShowsHelp { get; private init; }

    /// <summary>
    /// Besides allowing Scene, this makes BackgroundStart print log entries that are neither
    /// warnings nor errors.
    /// </summary>
    public bool IsDevelopment { get; private init; }

    /// <summary>A developer scene; null for the city.</summary>
    public string? Scene { get; private init; }

    public bool RunsRuleCases { get; private init; }

    public bool Narrates { get; private init; }

    /// <summary>
    /// Null plays without a FrameMeter; with a number, closing the window before that many frames
    /// is reported as a failure.
    /// </summary>
    public int? Frames { get; private init; }

    public string? Shot { get; private init; }

    public static LaunchOptions Read(string[] args)
    {
        var options = new LaunchOptions();
        for (var i = 0; i < args.Length; i++)
        {
            // Reading goes on after --help, so a wrong option behind it still throws instead of
            // showing the help.
            options = args[i] switch
            {
                "--help" or "-h" => options with { ShowsHelp = true },
                "--data" => options with { DataFolder = Path.GetFullPath(Value(ref i)) },
                "--server" => options with { Server = ReadServer(Value(ref i)) },
                "--size" => options with { Size = ReadSize(Value(ref i)) },
                "--dev" => options with { IsDevelopment = true },
                "--scene" => options with { Scene = ReadScene(Value(ref i)) },
                "--rule-cases" => options with { RunsRuleCases = true },
                "--narrate" => options with { Narrates = true },
                "--frames" => options with { Frames = ReadNumber(Value(ref i)) },
                "--shot" => options with { Shot = Path.GetFullPath(Value(ref i)) },
                _ => throw new ObstacleException($"There is no option {args[i]}. See --help."),
            };
        }
        // Combinations are checked only after the loop, so that --scene may stand before --dev. If
        // both rules are broken, only the first is reported.
        return options switch
        {
            { Shot: not null, Frames: null } => throw new ObstacleException("--shot takes its picture after --frames N. See --help."),
            { Scene: not null, IsDevelopment: false } => throw new ObstacleException("--scene works in development mode only: add --dev."),
            _ => options,
        };

        // Moves the loop's own index onto the value, so the loop doesn't read it as an option. The
        // next argument is taken whatever it looks like: "--data --dev" names a folder "--dev". At
        // the end of the array, args[at - 1] is still the option to name in the message.
        string Value(ref int at) => ++at < args.Length && args[at] != ""
            ? args[at]
            : throw new ObstacleException($"{args[at - 1]} needs a value. See --help.");
    }

    /// <summary>
    /// The scheme check also refuses text that parses as another kind of absolute address: in
    /// "localhost:8080", "localhost" counts as the scheme.
    /// </summary>
    static Uri ReadServer(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var url) && url.Scheme is "http" or "https"
            ? url
            : throw new ObstacleException($"\"{text}\" is no address of a game server, such as http://localhost:8080/.");

    static string ReadScene(string name) =>
        DeveloperScenes.Names.Contains(name)
            ? name
            : throw new ObstacleException($"There is no scene \"{name}\": choose one of {string.Join(", ", DeveloperScenes.Names)}.");

    /// <summary>
    /// "720x1280" gives (720, 1280). "720" or "1x2x3" has the wrong number of parts and fails here,
    /// while "720x" fails in ReadNumber on its empty half.
    /// </summary>
    static (int, int) ReadSize(string text) =>
        text.Split('x') is [var width, var height]
            ? (ReadNumber(width), ReadNumber(height))
            : throw new ObstacleException($"\"{text}\" is no size, such as 720x1280.");

    /// <summary>
    /// NumberStyles.None takes digits only, without signs, spaces or separators. Numbers too large
    /// for an int fail to parse, and 0 or 16385 falls outside the range, which holds for --frames
    /// as well as for both sides of --size.
    /// </summary>
    static int ReadNumber(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number is > 0 and <= 16_384
            ? number
            : throw new ObstacleException($"\"{text}\" is not what this option takes. See --help.");
}
