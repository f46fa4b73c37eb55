/*
 * Plays dialogs that are built as state machines, and checks the popup and the animated character
 * that they rely on. The first test registers a machine as a template, starts it through
 * DialogShortcuts and follows it to its end, twice. The other two call the popup and the character
 * directly. Studio, player and helpers such as Play and ClickDialog come from DialogStage.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;

namespace Orvanta.Game.Tests.Guidance;

public sealed class DialogMachineTests : DialogStage
{
    [Fact]
    public void A_state_machine_leads_a_whole_dialog_and_can_be_played_again()
    {
        // DialogShortcuts gets just "Hello"; the template must carry the full path with the
        // Dialog_ prefix to be found. The lambda builds a new object and graph whenever it is
        // called.
        Engine.Templates.Register("DialogMachines/Dialog_Hello", () => new SceneObject { new DialogFsm(Greeting()) });
        var shortcuts = new DialogShortcuts("Hello");
        Get<Scene>().Add(new SceneObject { shortcuts });

        for (var round = 1; round <= 2; round++)
        {
            shortcuts.EnableTestDialogFsm();
            player.Wait(5);
            Assert.Equal("Level 3", Message.Text);
            // ADA alone is left, with the last value of each change made in TALK. OTIS is hidden
            // before his focus is changed, and that late change must not bring him back.
            Assert.Equal(
                new DialogCharacterData("ADA", "WINK", focus: false, alignment: eCharacterAlignment.Center, offset: new(5, 0)),
                Assert.Single(Portraits).CurrentData);
            ClickDialog();

            Assert.Equal((false, ""), (Get<IDialogService>().IsVisible, Get<ISelectService>().ObjectNameFilter));
            // The log is kept over both rounds, so the count equals the round if each play reports
            // once.
            Assert.Equal(round, studio.Game.Log.Count(line => line == "#Dialog# Test dialog worked!"));
            Assert.Null(Get<DialogFsmController>().CurrentFsm);
        }
        // Two plays leave one child, so the machines do not pile up.
        Assert.Single(Get<DialogFsmController>().Object.Children);
        Assert.Null(Get<IDialogService>().LoadDialog("Missing"));
    }

    [Fact]
    public void A_popup_that_is_shown_again_while_it_leaves_stays()
    {
        var (closed, shown) = (0, 0);
        // Both the event and the callback of Hide raise the same counter, so 0 at the end rules
        // out either.
        Popup.OnClose += () => closed++;
        Play("{DIALOG SHOW}");

        Popup.Hide(() => closed++);
        // Short enough that the popup is still leaving when it is shown again.
        player.Wait(.1f);
        Popup.Show(() => shown++);
        player.Wait(1);
        // The popup is already in place here, yet the callback must still run, which makes shown
        // 2.
        Popup.Show(() => shown++);

        Assert.Equal((0, 2, true, false), (closed, shown, Popup.IsVisible, Popup.IsChangingVisibility));
    }

    [Fact]
    public void An_animated_character_plays_the_state_of_its_expression()
    {
        var animator = new Animator(new AnimatorState("IDLE"), new AnimatorState("WAVE"));
        var character = new DialogCharacter3D(animator) { id = "ROBOT", expressions = [new("IDLE", null, []), new("WAVE", null, [])] };
        Get<Scene>().Add(new SceneObject { animator, character });

        // The expression has no picture of its own; its id has to equal the name of an animator
        // state.
        character.Show("WAVE", focus: true);

        Assert.Equal("WAVE", animator.State.Name);
    }

    /// <summary>
    /// A state is left when an action sends the event named in its On, so both names must match or
    /// the machine stands still. In TALK just the message carries such an event: the actions before
    /// it run in order, and the player's click on the message leads on to GO.
    /// </summary>
    static StateMachineGraph Greeting() => new StateMachineGraph()
        .State("COME").Do(_ => new ShowDialogPopup { finishedEvent = "SHOWN" }).On("SHOWN", "TALK")
        .State("TALK")
            .Do(_ => new ShowDialogCharacter { characterId = "ADA", expression = "HAPPY", focus = true })
            .Do(_ => new ShowDialogCharacter { characterId = "OTIS", expression = "HAPPY" })
            .Do(_ => new HideDialogCharacter { characterId = "OTIS" })
            .Do(_ => new ChangeDialogCharacterFocus { characterId = "OTIS", focus = true })
            .Do(_ => new ChangeDialogCharacterFocus { characterId = "ADA", focus = false })
            .Do(_ => new ChangeDialogCharacterExpression { characterId = "ADA", expression = "WINK" })
            .Do(_ => new ChangeDialogCharacterAlignment
            {
                characterId = "ADA", alignment = eCharacterAlignment.Center, offset = new System.Numerics.Vector2(5, 0),
            })
            .Do(_ => new ShowDialogExtraImage { imageName = "coin" })
            .Do(_ => new ShowDialogMessage
            {
                messageKey = "UI_LEVEL_X", messageSheet = "UI", messageFormatVariable = "3", finishedEvent = "READ",
            })
            .On("READ", "GO")
        .State("GO")
            .Do<HideDialogExtraImage>()
            .Do<DialogStepReached>()
            .Do(_ => new HideDialogPopup { unlockInputOnExit = true, unlockCameraOnExit = true, finishEvent = "GONE" })
            .On("GONE", "END")
        .State("END").Do<FinishDialog>();
}
