using System.Text.RegularExpressions;

namespace Orvanta.Game.Tests;

/// <summary>The checkout that the tests were built from, for tests that read the code itself.</summary>
static partial class Repository
{
    public static string Root { get; } = FindRoot();

    /// <summary>The code of src/game without comment lines, by paths such as "ui/kit/Sheet.cs".</summary>
    public static IReadOnlyDictionary<string, string> GameCode => field ??= ReadCode(Path.Combine(Root, "src", "game"));

    static string FindRoot()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "kinetra.slnx")))
            folder = Path.GetDirectoryName(folder) ?? throw new DirectoryNotFoundException("The tests run outside the repository.");
        return folder;
    }

    static Dictionary<string, string> ReadCode(string project) => Directory.EnumerateFiles(project, "*.cs", SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(project, file).Replace('\\', '/'))
        .Where(path => path.Split('/')[0] is not ("bin" or "obj"))
        .ToDictionary(path => path, path => CommentLine().Replace(File.ReadAllText(Path.Combine(project, path)), ""));

    [GeneratedRegex(@"^ *//.*", RegexOptions.Multiline)]
    private static partial Regex CommentLine();
}
