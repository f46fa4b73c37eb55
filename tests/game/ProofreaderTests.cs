/*
 * Shows Proofreader one well-built screen and three with a single defect each. Each row pairs a
 * part of the expected message, or null for no fault, with a function that builds the screen once
 * the fixture exists.
 */
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests;

public sealed class ProofreaderTests : IDisposable
{
    const string Long = "A title that nobody can read in so narrow a place";

    readonly GameFixture game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// In the last screen the inner column is only 80 high, so its content spills over the text
    /// that follows.
    /// </summary>
    public static TheoryData<string?, Func<UIObject>> Screens => new()
    {
        { null, () => new Column { Say("Title"), Say("Subtitle") }.AtTop(400) },
        { "has shrunk to", () => new Row { Say(Long).Wide(200) }.AtTop(400) },
        { "leaves the window", () => new Column { Say("Title") }.AtTop(400, down: -300) },
        {
            "lie one over the other",
            () => new Column { new Column { new Icon("reel"), Say("Title"), Say("Subtitle") }.High(80), Say("Text") }.AtTop(400)
        },
    };

    /// <summary>
    /// Functions can't be serialized as test data, so the rows are listed only when the test runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Screens), DisableDiscoveryEnumeration = true)]
    public void It_finds_what_a_player_could_not_read(string? fault, Func<UIObject> build)
    {
        game.Add(build());
        var found = game.Engine.FindCrampedTexts().ToList();
        if (fault is null)
            Assert.Empty(found);
        else
            Assert.Contains(fault, Assert.Single(found));
    }

    static Text Say(string words)
    {
        var text = Text.Head().As(out Label label);
        label.Text = words;
        return text;
    }
}
