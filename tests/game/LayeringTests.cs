/*
 * Searches the game's source text with regular expressions, without compiling it, for feature
 * types named in the foundation folders. The test first looks up which namespaces outside the
 * shared folders declare a type name, then collects words in foundation files that match such a
 * name and whose namespace is in scope there. Whatever is not listed in known fails the test.
 */
using System.Text.RegularExpressions;

namespace Orvanta.Game.Tests;

/// <summary>The folders that every feature builds on don't know the features in turn.</summary>
public sealed partial class LayeringTests
{
    static readonly string[] foundations = ["kernel/", "look/", "world/", "ui/kit/"];

    /// <summary>These put the features together and start them.</summary>
    static readonly string[] composition = ["kernel/game/", "kernel/startup/", "kernel/settings/"];

    static readonly string[] shared = [.. foundations, "data/", "ui/framework/", "ui/shell/"];

    /// <summary>Uses from before this rule. The list may only get shorter.</summary>
    static readonly string[] known =
    [
        "kernel/input/SelectServiceEventsListener.cs IFilmInProcessWidget",
        "kernel/input/SelectServiceEventsListener.cs IKinetraZonesEventsListener",
        "kernel/input/SelectServiceEventsListener.cs ILocalReadyWidget",
        "kernel/input/SelectServiceEventsListener.cs KinetraZoneController",
        "world/cities/CityPersistentModel.cs CurrencySaveModel",
    ];

    [Fact]
    public void The_foundations_gain_no_new_use_of_a_feature()
    {
        // Two features may declare the same name in different namespaces, so a name leads to a
        // list of them. A name that no feature declares leads to an empty list and drops out
        // below.
        var featureTypes = (
            from file in Repository.GameCode
            where file.Key.Contains('/') && !IsIn(shared, file.Key)
            from type in TopLevelType().Matches(file.Value)
            select (Name: type.Groups[1].Value, Space: NamespaceOf(file.Value))).ToLookup(type => type.Name, type => type.Space);
        var uses =
            from file in Repository.GameCode
            where IsIn(foundations, file.Key) && !IsIn(composition, file.Key)
            from name in TypeName().Matches(file.Value).Select(word => word.Value).Distinct()
            where featureTypes[name].Any(space => IsInScope(space, file.Value))
            select $"{file.Key} {name}";

        // Entries are compared as whole strings, so moving a file listed in known makes its uses
        // count as new.
        var added = uses.Except(known).Order().ToList();
        Assert.True(added.Count == 0, "Pass an interface or a value down instead:\n" + string.Join('\n', added));
    }

    static bool IsIn(string[] folders, string path) => folders.Any(folder => path.StartsWith(folder, StringComparison.Ordinal));

    /// <summary>
    /// Code also sees the namespaces that enclose its own. The added dots keep A.B from passing as
    /// a parent of A.Bc, while A.B itself and A.B.C still match.
    /// </summary>
    static bool IsInScope(string space, string code) =>
        code.Contains($"using {space};") || $"{NamespaceOf(code)}.".StartsWith($"{space}.", StringComparison.Ordinal);

    static string NamespaceOf(string code) => Namespace().Match(code).Groups[1].Value;

    [GeneratedRegex(@"^namespace ([\w.]+)", RegexOptions.Multiline)]
    private static partial Regex Namespace();

    /// <summary>
    /// Nested types are indented and so don't match at the start of a line.
    /// </summary>
    [GeneratedRegex(@"^(?:\w+ )*(?:class|interface|struct|record|enum) (\w+)", RegexOptions.Multiline)]
    private static partial Regex TopLevelType();

    /// <summary>A word that is neither a member after a dot, nor one that is being set, nor in a string.</summary>
    [GeneratedRegex(@"(?<![\w.""])e?[A-Z]\w*\b(?! =|"")")]
    private static partial Regex TypeName();
}
