using System.Text.RegularExpressions;
using Newtonsoft.Json.Linq;
using Orvanta.Kinetra.Look;

namespace Orvanta.Game.Tests;

/// <summary>
/// Every text, picture and sound that the code or the design data spells out exists. A string that is only part of a name is passed
/// over when it ends in "_", or is a constant with "prefix" or "suffix" in its name. Names that are put together while the game runs
/// are checked by <see cref="Kernel.PlayedGame"/>, in every test that plays it.
/// </summary>
public sealed partial class NamedContentTests
{
    [Theory]
    [InlineData("en")]
    [InlineData("es")]
    public void Every_text_key_exists(string language)
    {
        var keys = Directory.GetFiles(Path.Combine(DesignData.ContentFolder, "texts", language))
            .SelectMany(file => JObject.Parse(File.ReadAllText(file)).Properties())
            .Select(text => text.Name)
            .ToHashSet();

        AssertAllExist([.. InCode(TextKey()), .. InData(TextKey(), keys.Contains)], keys.Contains);
    }

    [Fact]
    public void Every_picture_exists()
    {
        AssertAllExist([.. InCode(PictureName()), .. InData(PictureName(), _ => false)], Exists);

        static bool Exists(string name) => Icons.Exists(name) || Casting.OfSprite(name) is not null;
    }

    [Fact]
    public void Every_sound_exists()
    {
        var library = new AudioLibrary(Path.Combine(DesignData.ContentFolder, "sounds"), new EngineLog());
        var sounds = library.Effects.Select(clip => clip.Name).ToHashSet();
        var constants = typeof(Core.Audio.Sounds).GetFields()
            .Select(field => (Name: field.GetValue(null) as string ?? "_", Place: "Sounds." + field.Name))
            .Where(constant => !constant.Name.EndsWith('_'));

        AssertAllExist([.. constants, .. InCode(SoundName()), .. InData(SoundName(), sounds.Contains)], sounds.Contains);
    }

    static void AssertAllExist(List<(string Name, string Place)> uses, Func<string, bool> exists)
    {
        Assert.NotEmpty(uses);
        var missing = uses.Distinct().Where(use => !exists(use.Name)).Select(use => $"{use.Name} in {use.Place}").ToList();
        Assert.True(missing.Count == 0, "Missing:\n" + string.Join('\n', missing));
    }

    static IEnumerable<(string Name, string Place)> InCode(Regex pattern) =>
        from file in Repository.GameCode
        from match in pattern.Matches(NamePart().Replace(file.Value, ""))
        select (match.Groups["name"].Value, file.Key);

    /// <summary>Values that look like such a name, and all values of a field most of whose values are known ones.</summary>
    static IEnumerable<(string Name, string Place)> InData(Regex pattern, Func<string, bool> isKnown) =>
        from kind in DesignData.ReadAll().Properties()
        from value in kind.Descendants().OfType<JValue>()
        where value.Value is string { Length: > 0 }
        group (string)value! by $"{kind.Name}.json, {value.Ancestors().OfType<JProperty>().First().Name}" into field
        let holdsNames = field.Count(isKnown) * 2 > field.Count()
        from name in field
        where holdsNames || pattern.IsMatch($"\"{name}\"")
        select (name, field.Key);

    [GeneratedRegex(@"\w*(?i:prefix|suff?ix)\w* = ""[^""]*""|""[^""\n]*"" \+ |\+ ""[^""\n]*""")]
    private static partial Regex NamePart();

    [GeneratedRegex(@"(""(?=UI_|CM_)|\b(Text\.\w+|[Tt]exts\.Get|new (TitleBar|Reason))\("")(?<name>\w*[A-Za-z0-9])""")]
    private static partial Regex TextKey();

    [GeneratedRegex(
        @"(""(?=icon_|scene_|sprite_)|\b(new (Icon|Picture)|Icon\.Glyph|(Icons|Sprites)\.Get|ByName<Sprite>)\(""|\b(icon|glyph): "")"
        + @"(?<name>\w*[A-Za-z0-9])""")]
    private static partial Regex PictureName();

    [GeneratedRegex(@"(""(?=ui_|voice_)|\bPlaySound\("")(?<name>\w*[A-Za-z0-9])""")]
    private static partial Regex SoundName();
}
