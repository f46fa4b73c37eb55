/*
 * Runs dialog scripts line by line and checks what the player sees, what may be clicked and how
 * faults are handled. Play, from DialogStage, launches the lines, counts the end of the script in
 * Finished and lets a second pass. Tests that need the first frames, or their own callback, launch
 * through DialogFromFileSystem instead. Lines in square brackets direct characters, those in
 * braces are commands, and bare keys are spoken lines.
 */
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Guidance;

public sealed class DialogScriptTests : DialogStage
{
    /// <summary>
    /// The name of the object that the script currently lets the player click.
    /// </summary>
    string Allowed => Get<ISelectService>().ObjectNameFilter;

    [Fact]
    public void The_first_click_shows_a_line_whole_and_the_second_dismisses_it()
    {
        Play("# A comment.", "[ENTER ADA]", Line, "[NONE]", OtherLine, "{dialog hide}", "{UNLOCK_INPUT}");
        // After the second that Play waits, the line is still being written: some letters show,
        // but not all.
        Assert.InRange(Message.VisibleCharacters, 1, Message.Length - 1);
        Assert.Equal(DialogPopup.BackgroundButtonName, Allowed);

        ClickDialog();
        Assert.Equal((Engine.Texts.Get(Line, "DIALOG"), Message.Length), (Message.Text, Message.VisibleCharacters));
        ClickDialog();
        Assert.Equal((Engine.Texts.Get(OtherLine, "DIALOG"), Palette.White), (Message.Text, Message.Color));
        // [NONE] takes the speaker away, so the title is transparent.
        Assert.Equal(0, Engine.Scenes.Find<DialogTitleWidget>()!.Get<CanvasGroup>()!.Alpha);
        // OtherLine also takes two clicks, one to complete it and one to dismiss it; the hiding
        // and unlocking follow by themselves.
        ClickDialog();
        ClickDialog();

        Assert.Equal((1, false, ""), (Finished, Get<IDialogService>().IsVisible, Allowed));
        Assert.Empty(Portraits);
    }

    [Fact]
    public void A_character_keeps_place_and_face_from_line_to_line_but_not_the_focus()
    {
        Play("[ENTER OTIS right FLIPPED LAUGH]", "[ENTER ADA]", "[OTIS LOST_FOCUS]", "{IMAGE clapper}", "[ADA]", Line);
        player.Wait(4);

        // OTIS was given his side, flip and face once, on entering; the later lines that name him
        // or ADA must not reset them. ADA, named last, has the focus.
        Assert.Equal(
            [new("OTIS", "LAUGH", false, true, eCharacterAlignment.Right, eCharacterAlignment.Right), new("ADA", "TALK_01", focus: true)],
            Portraits.Select(portrait => portrait.CurrentData));
        // Without the focus a portrait shrinks to .95, and the flip turns the sign of X.
        Assert.Equal(new(-.95f, .95f, .95f), Portraits[0].Transform.LocalScale);
        Assert.Equal(DialogLook.Unfocused, Portraits[0].Object.GetInChildren<Image>()!.Color);
        Assert.Empty(player.SaveWideAndTall("dialog"));

        Play("[EXIT OTIS]");
        Assert.Equal("ADA", Assert.Single(Portraits).CurrentData!.characterId);
        Assert.Null(Get<IDialogService>().GetActiveCharacterData("OTIS"));

        Play("[ENTER MINA CENTER]");
        // The newest portrait is the last in the list.
        var portrait = (UIObject)Portraits[^1].Object;
        Assert.Equal(portrait.Middle, ((UIObject)portrait.Find("DialogDisplayer")!).Middle);
    }

    /// <summary>As when a session begins: the popup is drawn for the first time, and that takes long.</summary>
    [Fact]
    public void The_speaker_of_the_first_line_is_seen_after_a_slow_frame()
    {
        // Launched without Play, whose second of waiting would pass before the slow frame could be
        // staged.
        Get<DialogFromFileSystem>().Launch($"[ENTER ADA]\n{Line}", null, "Test");
        studio.Game.Play(.05f, .025f);
        studio.Game.Play(.4f, .4f);
        player.Wait(1);

        Assert.Equal("ADA", Assert.Single(Portraits).CurrentData!.characterId);
    }

    [Fact]
    public void A_line_brings_the_popup_in_by_itself_in_the_nearest_box()
    {
        // No line shows the popup here, and there is no box 7, so the nearest one, the
        // announcement, is used.
        Play("{BOX 7}", "[NONE]", Line);
        player.Wait(4);

        Assert.Equal(DialogLook.Announcement, Message.Style);
        Assert.Empty(player.SaveWideAndTall("dialog-narrator"));
        // By now the line is written out, so one click dismisses it and ends the script.
        ClickDialog();
        Assert.Equal(1, Finished);
    }

    [Fact]
    public void Pictures_in_a_row_take_turns_and_the_last_one_stays()
    {
        // Launched without Play, so that the sampling below starts at once and misses no picture.
        Get<DialogFromFileSystem>().Launch("{DIALOG SHOW}\n{IMAGE coin}\n{IMAGE gems}\n{IMAGE heart}\n{IMAGE HIDE}", null, "Test");
        var picture = Popup.Object.Find("ExtraImage")!;
        var seen = new List<string?>();
        for (var frame = 0; frame < 30; frame++)
        {
            player.Wait(.1f);
            // Null while no picture is up; OfType drops these and Distinct the repeats, which
            // leaves the order of appearance.
            seen.Add(picture.GetInChildren<Image>()?.Sprite?.Name);
        }
        Assert.Equal(["coin", "gems", "heart"], seen.OfType<string>().Distinct());
        // HIDE in capitals has not put the picture away: it is still at full scale, and the
        // lower-case hide below brings it to 0.
        Assert.Equal(1, picture.Transform.LocalScale.X);

        Play("{IMAGE hide}");
        Assert.Equal(0, picture.Transform.LocalScale.X);
    }

    /// <summary>
    /// With a point, 2.5 is not read as a number and the wait is 0. The camera rows end .1 later
    /// than the seconds written in them.
    /// </summary>
    [Theory]
    [InlineData("{WAIT 2,5}", 2.5f)]
    [InlineData("{WAIT 2.5}", 0)]
    [InlineData("{CAMERA ZOOM 0,5 2}", 2.1f)]
    [InlineData("{CAMERA CENTER F01_R_PHOTO 1,5}", 1.6f)]
    public void Seconds_are_written_with_a_comma(string line, float seconds)
    {
        var (start, end) = (Engine.Time.Now, 0d);

        Get<DialogFromFileSystem>().Launch(line, () => end = Engine.Time.Now, "Test");
        // Longer than the longest row, so that the callback has set end before it is read.
        player.Wait(3);

        Assert.InRange(end - start, seconds - .01, seconds + .11);
    }

    [Theory]
    [InlineData("{JUMP}", "Not recognized command on dialog. Command {JUMP}")]
    [InlineData("{ WAIT 9}", "Not recognized command")]
    [InlineData("{WAIT_EVENT}", "Word 1 is missing")]
    [InlineData("[ENTER]", "Word 1 is missing")]
    [InlineData("{POINT QuestsButton (1,2)}", "is no vector")]
    [InlineData("{DIALOG MAYBE}", "can only SHOW or HIDE")]
    [InlineData("{CAMERA LOCK Nobody}", "No active object is named Nobody")]
    [InlineData("{CAMERA SPIN}", "Invalid camera command")]
    [InlineData("{PARTICLE PLAY Smoke QuestsButton}", "no particle effect at Smoke")]
    [InlineData("{CUSTOM Magic}", "no custom action named Magic")]
    [InlineData("[STRANGER]", "no character named STRANGER")]
    public void A_faulty_line_is_reported_and_the_script_goes_on(string line, string report)
    {
        var money = player.Money;

        // The second line is the proof: money rises by 7 only if the script got past the faulty
        // one. An obeyed wait of 9 would also leave Finished at 0.
        Play(line, "{ADD_MONEY 7}");

        Assert.Contains(studio.Game.Log, logged => logged.Contains(report));
        Assert.Equal((1, money + 7), (Finished, player.Money));
    }

    /// <summary>
    /// Unlike a faulty line, a click whose target is missing stops the script: the end is reported
    /// once, but the money line after it does not run.
    /// </summary>
    [Fact]
    public void A_click_that_never_becomes_possible_ends_the_script()
    {
        var money = player.Money;

        Play("{CLICK Nobody}", "{ADD_MONEY 7}");
        player.Wait(2);

        Assert.Contains("#Dialog# No active object is named Nobody.", studio.Game.Log);
        Assert.Equal((1, money), (Finished, player.Money));
    }

    [Theory]
    [InlineData("Dialogs/Missing")]
    [InlineData("Dialogs/../README")]
    public void A_missing_script_is_an_empty_one(string path)
    {
        var isFinished = false;

        Get<DialogFromFileSystem>().LaunchFromFile(path, () => isFinished = true);

        // No frame is played before this, so the callback has to run within the call itself.
        Assert.True(isFinished);
        Assert.Contains("ERROR LOADING DIALOG FROM FILE " + path, studio.Game.Log);
    }

    [Fact]
    public void A_guided_click_lets_only_its_target_through_and_waits_for_its_event()
    {
        var tag = Engine.FindOnScreen("SettingsButton").AddComponent<DialogTag>();
        // CLICK takes a target, then the event to wait for; the underscore holds that second place
        // so that NO_POINTER can follow.
        Play("{CLICK F01_R_PHOTO F01_R_PHOTO_CLICKED}", "{WAIT_EVENT MENU_OPEN/ZoneMenu}", "{FILTER CloseButton}",
            "{WAIT_EVENT ALL_MENU_CLOSED}", "{CLICK SettingsButton _ NO_POINTER}");

        // Neither the button nor the building is the target, so no menu may open.
        player.Click("QuestsButton");
        player.Tap("F01_HEADQUARTERS");
        Assert.Null(Get<KinetraUISystem>().CurrentMenu);
        // The right tap sends the event and opens the menu, which carries the script through
        // WAIT_EVENT to the filter.
        player.Tap("F01_R_PHOTO");
        Assert.Equal("CloseButton", Allowed);
        player.Click("CloseButton");
        // The script now waits at its last click, where NO_POINTER keeps both pointers off the
        // screen.
        Assert.Equal((0, null, null), (Finished, Engine.Scenes.FindObject("ScreenPointer"), Engine.Scenes.FindObject("WorldPointer")));
        player.Click(tag.Object.Name);

        Assert.Equal(1, Finished);
    }

    [Fact]
    public void A_new_script_stops_the_old_one_and_thaws_its_list()
    {
        var list = new ScrollArea { new ActionButton("Entry") };
        Engine.FindOnScreen("Guidance").Add(list);
        Play("{CLICK Entry}", "{ADD_MONEY 5000}");
        // While an entry is the target, its list is frozen so that it cannot be scrolled away.
        Assert.False(list.Get<ScrollView>()!.IsEnabled);

        Play("{WAIT 0}");
        // This is what the first script was waiting for. Were it still alive, it would go on and
        // pay 5000.
        Get<IDialogEventService>().SendEvent("Entry");
        player.Wait(1);

        // Finished is 1 for the new script; the stopped one does not report an end.
        Assert.Equal((1, true), (Finished, list.Get<ScrollView>()!.IsEnabled));
        Assert.InRange(player.Money, 0, 4999);
    }

    [Fact]
    public void The_camera_follows_a_target_until_the_input_is_unlocked()
    {
        Play("{CAMERA LOCK F01_R_PHOTO}");
        Assert.Equal("F01_R_PHOTO", ((CameraService)Get<ICameraService>()).ElementLockedOn!.Name);

        // The script has no camera command for the release: unlocking the input does it.
        Play("{UNLOCK_INPUT}");

        Assert.Null(((CameraService)Get<ICameraService>()).ElementLockedOn);
    }

    [Fact]
    public void The_custom_action_finishes_the_ghost_research_only_while_it_runs()
    {
        studio.Erect("F01_R_SCRIPT", "F01_RESEARCH_1");
        var ghosts = Get<IInvestigationsService>().Find(DialogCommandCustomMethod.GhostInvestigationId)!;
        // The research has not been started, so the action must leave its level at 0.
        Play("{CUSTOM T6_FinishInvestigation}");
        Assert.Equal(0, ghosts.Model.Level);

        ghosts.StartLevelUp();
        Play("{CUSTOM T6_FinishInvestigation}");

        Assert.Equal((1, false), (ghosts.Model.Level, ghosts.Model.IsLeveling));
    }

    [Fact]
    public void A_listener_that_was_added_twice_hears_twice_until_it_is_removed_once()
    {
        // The log holds each call as text ending in the event's name, so its last letter tells
        // which event was heard.
        var (channel, heard) = (new DialogEventService(), new List<string>());
        var listener = CallLog.Substitute<IEventDialogCommand>(heard);
        channel.AddListener(listener);
        channel.AddListener(listener);

        channel.SendEvent("A");
        // Takes away one of the two registrations, so A is heard twice and B once.
        channel.RemoveListener(listener);
        channel.SendEvent("B");

        Assert.Equal("AAB", string.Concat(heard.Select(call => call[^1])));
    }
}
