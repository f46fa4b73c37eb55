/*
 * Plays the scripted test dialog twice by clicking through its four lines, and checks that its
 * start button is hidden meanwhile and returns afterwards. A second test resolves the loader
 * factory and asks it for a template registered under folder plus prefix plus name.
 */
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.StateMachines;

namespace Orvanta.Game.Tests.DevTools;

public sealed class DialogSceneTests() : PlayedScene("dialog")
{
    const string Button = "TestDialogButton";

    [Fact]
    public void The_button_is_gone_while_the_script_plays_and_can_play_it_again()
    {
        // The second round proves that the script can start over after it has reached its end.
        for (var round = 0; round < 2; round++)
        {
            Player.Click(Button);
            foreach (var key in (string[])["TEST_GREETING", "TEST_ANSWER", "TEST_PICTURE", "TEST_END"])
            {
                Player.Wait(5);
                Assert.False(Shows(Button));
                Assert.Contains(Engine.Texts.Get(key, "DIALOG"), TextsOf(nameof(DialogPopup)));
                Player.Click(DialogPopup.BackgroundButtonName);
            }
            Player.Wait(1);
            Assert.True(Shows(Button));
        }
    }

    [Fact]
    public void A_loader_is_made_with_its_folder_and_prefix()
    {
        // "Talks" and "Talk_" joined with "Hello" must give exactly this path, or Exists finds
        // nothing.
        Engine.Templates.Register("Talks/Talk_Hello", () => new SceneObject());

        var loader = Studio.Game.Get<SubFSMLoader.Factory>()("Talks", "Talk_", Engine.FindOnScreen(Button));

        Assert.True(loader.Exists("Hello"));
    }
}
