/*
 * Checks the text sheets under content/texts without starting the game: languages must agree in
 * keys and placeholders, no key may stand twice in a sheet, and no text may end in a lone number
 * that a line break could cut off. Read turns one language folder into a sorted set of "file key
 * placeholders" lines, which two tests compare or take apart; the third reads the files of all
 * languages itself.
 */
using System.Text.RegularExpressions;
using Newtonsoft.Json;

namespace Orvanta.Game.Tests;

public sealed partial class TextsTests
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "content", "texts");

    [Fact]
    public void Every_language_has_every_text_with_the_same_places_for_values()
    {
        var english = Read("en");
        foreach (var language in Directory.GetDirectories(folder).Select(path => Path.GetFileName(path)!).Where(code => code != "en"))
            Assert.Equal(english, Read(language));
    }

    [Fact]
    public void No_text_is_written_in_two_files_of_a_sheet()
    {
        // Splits each line back into file, key and placeholders. The sheet is the file name up to
        // its first dot, so a key in both shop.json and shop.more.json gives two files for one
        // group and fails.
        var twice = Read("en").Select(text => text.Split(' '))
            .GroupBy(text => $"{text[0].Split('.')[0]} {text[1]}", text => text[0])
            .Where(files => files.Count() > 1)
            .Select(files => $"{files.Key}: {string.Join(", ", files)}");

        Assert.Empty(twice);
    }

    [Fact]
    public void No_sentence_leaves_its_last_number_alone_on_a_line()
    {
        var lone = Directory.GetFiles(folder, "*.json", SearchOption.AllDirectories)
            .SelectMany(file => JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(file))!.Values)
            .Where(text => LoneNumber().IsMatch(text));

        Assert.Empty(lone);
    }

    /// <summary>For each text, its sheet and key with the values that it takes.</summary>
    static SortedSet<string> Read(string language)
    {
        var texts = new SortedSet<string>(StringComparer.Ordinal);
        foreach (var file in Directory.GetFiles(Path.Combine(folder, language), "*.json"))
            foreach (var (key, text) in JsonConvert.DeserializeObject<Dictionary<string, string>>(File.ReadAllText(file))!)
            {
                Assert.False(string.IsNullOrWhiteSpace(text), $"{language}: {key} is empty.");
                // Distinct and sorted, so a translation may repeat or reorder {0} and {1}, while
                // {0:N0} in place of {0} counts as a difference.
                var values = Value().Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal);
                texts.Add($"{Path.GetFileName(file)} {key} {string.Join(' ', values)}");
            }
        return texts;
    }

    [GeneratedRegex(@"\{\d[^}]*\}")]
    private static partial Regex Value();

    /// <summary>
    /// Matches an ordinary space before the closing number, as in "Reach level 12."; a no-break
    /// space there does not match.
    /// </summary>
    [GeneratedRegex(@" \d+\.$")]
    private static partial Regex LoneNumber();
}
