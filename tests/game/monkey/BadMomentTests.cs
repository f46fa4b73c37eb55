/*
 * Replays collisions between two events, each test in a studio of its own. A test starts something
 * slow, such as a closing menu, a camera move or a login, and brings in the second event before
 * the first is over. It then lets time pass and asserts what is left on the screen. The short
 * plays between the two events are what makes them collide: if one is lengthened, the first event
 * may end in time and the test passes without having met the case.
 */
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Guidance;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.GachaOpening;
using Orvanta.Kinetra.Modules.ResourcesEffects;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>Two things that happen at once, as random play has found them.</summary>
public sealed class BadMomentTests
{
    /// <summary>
    /// Durations written as multiples of this are counts of frames: 6 * Frame is six frames, or a
    /// tenth of a second.
    /// </summary>
    const float Frame = 1 / 60f;

    [Fact]
    public void A_restart_stops_the_menu_that_is_closing()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.Click("QuestsButton");
        var isClosed = false;
        // The callback tells whether the old menu got to the end of its closing. The restart has
        // to drop it, so the flag must still be false afterwards.
        studio.Game.Get<QuestsPopupController>().HideMenu().OnComplete(() => isClosed = true);

        // No frame is played between the hiding and the absence, so the menu is still at the start
        // of its closing when the restart comes.
        studio.StayMinimized(TimeSpan.FromMinutes(2));
        studio.Game.Play(10 * Frame, Frame);
        studio.WaitUntilOpen();

        Assert.False(isClosed);
        Assert.Empty(studio.Game.Complaints);
        studio.AssertPlayable("After the restart");
    }

    [Fact]
    public void A_warning_that_comes_up_with_the_click_does_not_keep_the_welcome_open_for_good()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        studio.Reopen(after: TimeSpan.FromHours(1));
        player.Wait(2);

        // The listener is called directly, with no frame played after the warning, so that both
        // fall into the same moment.
        studio.Game.Get<ErrorPopupController>().Show("");
        studio.Game.Get<IWelcomeMenuEventsListener>().OnContinueButtonClicked();
        player.Wait(1);
        // The warning is accepted first. After that the welcome's own button has to work still, or
        // the menu would stay in the list below.
        player.Click("AcceptButton");
        player.Click("ContinueButton", secondsAfter: 3);

        Assert.Empty(studio.OpenMenus);
    }

    [Fact]
    public void A_reward_in_the_air_does_not_outlive_its_scene()
    {
        using var studio = new OpenedStudio();
        var hasArrived = false;
        // The last argument runs on arrival. The studio sleeps before a single frame is played, so
        // the reward has only just set out.
        studio.Game.Get<IResourcesEffectsService>().AddMoneyAnimated(100, Vector2.Zero, "", default, () => hasArrived = true);

        studio.Clock.Sleep(TimeSpan.FromMinutes(2));
        // Two seconds are 120 frames, time in which a reward left over from before the sleep could
        // still land and set the flag.
        studio.Game.Play(2, Frame);

        Assert.False(hasArrived);
    }

    [Fact]
    public void The_login_error_bears_an_early_click_and_a_restart_behind_it()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        // The server goes away before the start, so that the login fails and brings up the button
        // that the loop waits for.
        studio.Server.IsAway = true;
        studio.Start();
        while (!studio.Shows("RetryButton"))
            studio.Game.Play(Frame, Frame);
        // A tenth of a second after the button is first there, the click comes early.
        studio.Game.Play(6 * Frame, Frame);

        // Down and up follow each other with no frame between them, the shortest click there can
        // be.
        player.Engine.Input.PointerDown(player.Engine.PixelOf("RetryButton"));
        player.Engine.Input.PointerUp(player.Engine.PixelOf("RetryButton"));
        player.Wait(3);
        studio.StayMinimized(TimeSpan.FromMinutes(2));
        player.Wait(3);
        studio.Server.IsAway = false;
        // The server is back by now, so this retry can succeed, provided that neither the early
        // click nor the restart has spoilt the button.
        player.Click("RetryButton");

        studio.WaitUntilOpen();
        Assert.Empty(studio.Game.Complaints);
    }

    [Fact]
    public void The_login_error_goes_when_the_game_opens_by_itself_since_a_retry_would_open_it_twice()
    {
        using var studio = new OpenedStudio();
        studio.Server.IsAway = true;
        studio.Start();
        while (!studio.Shows("RetryButton"))
            studio.Game.Play(Frame, Frame);
        studio.Game.Play(1);

        studio.Server.IsAway = false;
        studio.StayMinimized(TimeSpan.FromMinutes(2));
        // Nobody clicks here: the scene has to be loaded by the restart alone, and the button must
        // be gone in the frame that first finds it loaded.
        while (!studio.Game.Engine.Scenes.IsLoaded(KernelScene.GameSceneName))
            studio.Game.Play(Frame, Frame);

        Assert.False(studio.Shows("RetryButton"));
    }

    [Theory]
    [InlineData(.05f)]
    [InlineData(.15f)]
    public void A_second_click_on_what_closes_a_menu_does_not_go_through_to_the_building_behind(float pause)
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.Click("SettingsButton");
        // The place of the building on the screen, taken while the settings cover it. The first
        // click there closes the menu, and the second would hit the building if nothing held it
        // back.
        var behind = player.Engine.World.Camera!.ToScreen(((KinetraZoneView)studio.Zone("F01_R_PHOTO").View!).Transform.Position);

        // The second press begins .08 s plus the pause after the first: .13 s in one case and .23
        // s in the other.
        for (var click = 0; click < 2; click++)
        {
            player.Engine.Input.PointerDown(behind);
            studio.Game.Play(.08f, Frame);
            player.Engine.Input.PointerUp(behind);
            studio.Game.Play(pause, Frame);
        }
        player.Wait(1);

        Assert.Empty(studio.OpenMenus);
    }

    [Fact]
    public void The_camera_gives_up_its_way_back_from_a_building_when_it_is_sent_elsewhere()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        var set = ((KinetraZoneView)studio.Zone("F01_LOCAL_1").View!).Transform.Position;
        player.Visit(studio.Zone("F01_R_PHOTO"));
        player.Engine.Input.KeyDown(Key.Escape);
        player.Wait(.3f);

        // The camera has had .3 s for its way back and is given a new goal. The move takes .6 s,
        // so the second waited below leaves .4 s in which an old movement could still pull it
        // away.
        studio.Game.Get<ICameraService>().CenterOn(set, duration: .6f);
        player.Wait(1);

        Assert.InRange(Vector2.Distance(player.Sees("F01_LOCAL_1"), new Vector2(.5f)), 0, .05f);
    }

    [Fact]
    public void No_building_opens_between_the_welcome_and_the_tutorial_that_follows_it()
    {
        using var studio = new OpenedStudio(isBeginner: true);
        var player = new Playtester(studio);
        studio.Reopen(after: TimeSpan.FromHours(1));
        player.Wait(1);
        player.Click("ContinueButton", secondsAfter: .1f);
        // Stops at the first frame of the tutorial. Two frames later the tap comes, before the
        // player could have been shown anything.
        while (!new Pupil(studio).IsInTutorial)
            studio.Game.Play(Frame, Frame);
        studio.Game.Play(2 * Frame, Frame);

        player.Tap("F01_R_PHOTO");

        Assert.Empty(studio.OpenMenus);
    }

    [Theory]
    [InlineData(-6, 1280, 720)]
    [InlineData(-6, 720, 1280)]
    public void What_a_tutorial_points_at_stays_in_reach_of_a_player_who_turns_the_wheel_and_the_window(int steps, int width, int height)
    {
        using var studio = new OpenedStudio(isBeginner: true);
        var engine = studio.Game.Engine;
        engine.Screen.Resize(width, height);

        new Pupil(studio) { BeforeClick = Meddle }.FollowWithoutMishap();

        void Meddle()
        {
            // Needs a target that can be clicked at this moment: without one there is no pixel,
            // and reading the value throws.
            engine.Input.Wheel(new Pupil(studio).FindNextPixel()!.Value, steps);
            studio.Game.Play(.1f);
            // Swaps the sides, so a window of 1280 by 720 stands upright for this click and lies
            // flat again for the next.
            engine.Screen.Resize(engine.Screen.Height, engine.Screen.Width);
            studio.Game.Play(.5f);
        }
    }

    [Fact]
    public void The_player_cannot_fling_the_view_away_from_where_a_script_has_just_brought_it()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        var middle = player.Engine.Screen.Size / 2;
        studio.Game.Get<DialogFromFileSystem>().Launch("{CAMERA CENTER F01_LOCAL_1 0,6}\n{WAIT 5}", null, "Test");
        player.Wait(1);

        player.Drag(middle, middle + new Vector2(200));
        player.Wait(1);

        Assert.InRange(Vector2.Distance(player.Sees("F01_LOCAL_1"), new Vector2(.5f)), 0, .05f);
    }

    [Fact]
    public void A_late_box_waits_while_one_menu_gives_way_to_the_next()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.Click("QuestsButton");
        // The draft is owed before the menu begins to close, so its box is ready to use the first
        // gap between menus.
        studio.Game.Get<OwedDrafts>().Add(["PREMIUM_BASIC_ACTOR"]);

        // The settings are shown only when the quests have gone, which leaves a moment with
        // neither open. The box must not slip in there, so the settings have to be alone at the
        // end.
        studio.Game.Get<QuestsPopupController>().HideMenu().OnComplete(studio.Game.Get<SettingsPopupController>().Show);
        player.Wait(1);

        Assert.Equal([nameof(SettingsPopup)], studio.OpenMenus);
    }
}
