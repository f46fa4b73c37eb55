/*
 * Puts one faulty line into an otherwise good dialog script and expects ContentCheck to report it
 * with file, line number and reason. The script and the few texts it may use are passed in memory
 * as the Dialogs of a GameContent.
 */
using Orvanta.Kinetra.Server;

namespace Orvanta.Server.Tests;

public sealed class DialogRulesTests
{
    [Theory]
    [InlineData("{JUMP 3}", "\"JUMP\" is no command")]
    [InlineData("{ WAIT 3}", "\"\" is no command")]
    [InlineData("{WAIT}", "WAIT takes seconds, with a decimal comma")]
    [InlineData("{wait 2.5}", "wait takes seconds, with a decimal comma")]
    [InlineData("{CLICK}", "CLICK takes target [event] [NO_POINTER] [(x,y,z)]")]
    [InlineData("{POINT Door (1,2)}", "POINT takes HIDE, or target [(x,y,z)]")]
    [InlineData("{DIALOG MAYBE}", "DIALOG takes SHOW or HIDE")]
    [InlineData("[ENTER]", "the name of a character is missing")]
    [InlineData("[ENTER NOBODY LEFT]", "texts/en/CHARACTERS.json lacks \"NOBODY\"")]
    [InlineData("HELLO ", "texts/en/DIALOG.json lacks \"HELLO \"")]
    public void A_faulty_line_is_named_with_its_file_and_number(string line, string fault)
    {
        // The faulty line is the sixth because comments and blank lines count too, so the number
        // fits what an editor shows.
        string[] script = ["# Fine so far.", "", "[ENTER ADA HAPPY]", "HELLO", "[NONE]", line, "{UNLOCK_INPUT}"];
        var dialogs = new DialogScripts(
            new Dictionary<string, string[]> { ["Intro.txt"] = script },
            new Dictionary<string, HashSet<(string, string)>> { ["en"] = [("CHARACTERS", "ADA"), ("DIALOG", "HELLO")] });

        // Comparing the whole list also proves the other six lines good. Texts are looked up
        // unchanged, so "HELLO " with its trailing space is not HELLO.
        Assert.Equal([$"dialogs/Intro.txt: line 6: {fault}"],
            ContentCheck.FindFaults(new GameContent(TestContent.Maps) { Dialogs = dialogs }));
    }
}
