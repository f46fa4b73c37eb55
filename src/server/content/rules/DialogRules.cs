/*
 * Reads each dialog script line by line and reports what can't be played, with the script and the
 * line number. The first character of a line decides how FindFaults treats it: a remark, a command
 * in braces, a speaker in brackets, or else spoken text. Commands are matched against a table of
 * argument patterns, while speakers and spoken lines must have a text in each language.
 */
using System.Text.RegularExpressions;

namespace Orvanta.Kinetra.Server;

/// <summary>Demands on dialog scripts. The game would skip a faulty line, and leave a tutorial without its point.</summary>
static class DialogRules
{
    /// <summary>
    /// This speaker is accepted without looking for a text.
    /// </summary>
    const string Narrator = "NONE";
    const string Name = @"\S+";
    /// <summary>
    /// Takes a decimal comma: "1,5" matches, "1.5" doesn't.
    /// </summary>
    const string Number = @"-?\d+(,\d+)?";
    /// <summary>
    /// Here commas separate the three parts, so fractions take a point and spaces aren't allowed:
    /// "(0,1.5,-2)".
    /// </summary>
    const string Offset = @"\(-?[\d.]+,-?[\d.]+,-?[\d.]+\)";

    public static readonly ContentRule[] All = [ScriptsCanBePlayed];

    /// <summary>For each command word, its arguments as a pattern and in words.</summary>
    static readonly Dictionary<string, (string Pattern, string Usage)> Commands = new(StringComparer.OrdinalIgnoreCase)
    {
        ["IMAGE"] = (Name, "a picture or HIDE"),
        ["BOX"] = (@"\d+", "the number of a box"),
        ["DIALOG"] = ("(?i:SHOW|HIDE)", "SHOW or HIDE"),
        ["CAMERA"] = ($"UNLOCK|LOCK {Name}|CENTER {Name}( {Number})?|ZOOM {Number}( {Number})?",
            "UNLOCK, LOCK target, CENTER target [seconds] or ZOOM factor [seconds], with a decimal comma"),
        ["WAIT"] = (Number, "seconds, with a decimal comma"),
        ["WAIT_EVENT"] = (Name, "an event"),
        ["PLAY_SOUND"] = (Name, "a sound"),
        ["PARTICLE"] = ($"PLAY {Name} {Name}( {Offset})?", "PLAY effect target [(x,y,z)]"),
        ["CLICK"] = ($"{Name}( {Name}( {Name}( {Offset})?)?)?", "target [event] [NO_POINTER] [(x,y,z)]"),
        ["FILTER"] = (Name, "a target"),
        ["POINT"] = ($"{Name}( {Offset})?", "HIDE, or target [(x,y,z)]"),
        ["UNLOCK_INPUT"] = ("", "no argument"),
        ["ADD_MONEY"] = (@"-?\d+", "a whole amount"),
        ["CUSTOM"] = ("T6_FinishInvestigation", "T6_FinishInvestigation"),
        ["FOCUS"] = (Name, "a target or HIDE"),
    };

    /// <summary>
    /// Blank lines are left out first, because FindFaults reads the first character.
    /// </summary>
    static IEnumerable<string> ScriptsCanBePlayed(GameContent content)
        => from script in content.Dialogs.Scripts
           from line in script.Value.Index()
           where !string.IsNullOrWhiteSpace(line.Item)
           from fault in FindFaults(line.Item, content.Dialogs)
           select $"dialogs/{script.Key}: line {line.Index + 1}: {fault}";

    /// <summary>
    /// ENTER and EXIT are skipped to find the speaker: "[ENTER BOB]" looks up BOB. A line that
    /// starts with a space counts as spoken text.
    /// </summary>
    static IEnumerable<string> FindFaults(string line, DialogScripts dialogs) => line[0] switch
    {
        '#' => [],
        '{' => FindCommandFaults(line.Replace("{", "").Replace("}", "").Split(' ', 2)),
        '[' => line.Replace("[", "").Replace("]", "").Split(' ').SkipWhile(word => word is "ENTER" or "EXIT").FirstOrDefault() switch
        {
            null or "" => ["the name of a character is missing"],
            Narrator => [],
            var speaker => FindMissingTexts(dialogs, DialogScripts.SpeakersSheet, speaker),
        },
        _ => FindMissingTexts(dialogs, DialogScripts.LinesSheet, line),
    };

    static IEnumerable<string> FindCommandFaults(string[] wordAndArguments)
    {
        // "{CAMERA ZOOM 1,5}" gives CAMERA and "ZOOM 1,5"; a word alone gets empty arguments.
        var (word, given) = (wordAndArguments[0], wordAndArguments.ElementAtOrDefault(1) ?? "");
        if (!Commands.TryGetValue(word, out var arguments))
            return [$"\"{word}\" is no command"];
        // The brackets make ^ and $ hold for each alternative; without them, "UNLOCK door" would
        // pass for CAMERA.
        return Regex.IsMatch(given, $"^({arguments.Pattern})$") ? [] : [$"{word} takes {arguments.Usage}"];
    }

    /// <summary>
    /// Gives one message per language that lacks the key.
    /// </summary>
    static IEnumerable<string> FindMissingTexts(DialogScripts dialogs, string sheet, string key)
        => from language in dialogs.Keys
           where !language.Value.Contains((sheet, key))
           select $"texts/{language.Key}/{sheet}.json lacks \"{key}\"";
}
