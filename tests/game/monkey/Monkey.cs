/*
 * Plays the game at random from a seed and has it inspected as it goes. The constructor chooses a
 * career and prepares the studio; Play then alternates calm and wild stretches, drawing each move
 * by weight from a repertoire. Curiosity finds what to click, Inspector looks after every move,
 * and each move writes a line into the story. At the end the server is made sound and the accounts
 * must balance. One Random serves all choices, so adding or removing a draw changes the whole game
 * that a seed stands for.
 */
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Economy;
using Orvanta.Game.Tests.Films;
using Orvanta.Game.Tests.Guidance;
using Orvanta.Game.Tests.Kernel;
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Monkeys;

/// <summary>Only the beginner has tutorials. The heir has a new studio, and the money to build it up.</summary>
enum Career { Beginner, FreePlay, Grown, Heir }

/// <summary>Plays by the dice, and is inspected after every move. The same seed plays the same game.</summary>
sealed class Monkey : IDisposable
{
    const int MovesTold = 40;
    const float FineFrame = 1 / 60f;
    /// <summary>
    /// Run compares with this value to tell the slow computer, so the frame must be set from this
    /// constant.
    /// </summary>
    const float SlowFrame = .4f;

    static readonly string[] commands =
    [
        "User/Login", "User/UsePremium", "User/RefundPremium", "User/DroneKill", "User/DroneClaim", "OfficeRoom/ClaimPrize",
        "Quests/Claim", "Buy/InApp", "Buy/InGame", "Save/SaveData",
    ];

    static readonly Vector2[] windows = [new(1280, 800), new(720, 1280), new(1920, 1080), new(450, 800), new(800, 800), new(1600, 600)];

    readonly int seed;
    readonly Career career;
    readonly Random luck;
    readonly OpenedStudio studio;
    readonly Inspector inspector;
    readonly Curiosity curiosity;
    readonly List<string> story = [];
    /// <summary>
    /// Weights are relative and needn't add up to anything: the calm ones make 135, so ClickCalmly
    /// comes in about 74 of 100 draws.
    /// </summary>
    readonly (double Weight, Action Make)[] calmMoves, wildMoves;
    float frame = PlayedGame.ShortFrame;

    /// <param name="seed">Chooses the career too: they take turns.</param>
    public Monkey(int seed)
    {
        (this.seed, career, luck) = (seed, (Career)(seed % Enum.GetValues<Career>().Length), new Random(seed));
        // The lambda reads the inspector when it is called, not here. With open false the first
        // start waits for Reopen, after the field is set; opening at once would find null.
        studio = new OpenedStudio(overrides: builder => inspector!.Install(builder), open: false, isBeginner: career == Career.Beginner);
        (inspector, curiosity) = (new Inspector(studio), new Curiosity(studio, luck));
        studio.Reopen();
        if (career == Career.Grown)
        {
            studio.Grow();
            // Announced before it is given, as the gem book expects, or the 2000 would count as
            // gems without a source.
            inspector.Gems.NoteGift(2000);
            studio.GiveGems(2000);
        }
        if (career == Career.Heir)
        {
            studio.Own(3_000_000, ideaPoints: 300);
            studio.Erect("F01_RESEARCH_1", "F01_MARKETING");
            studio.Reopen();
        }
        calmMoves =
            [(100, ClickCalmly), (3, DoubleClick), (4, Ambush), (2, Drag), (4, Scroll), (9, LookAtBuilding), (3, Wait), (5, RecoverServer),
            (1, ReadAllTabs), (2, LeaveInAHurry), (2, WriteTitle)];
        wildMoves =
        [
            (40, Click), (15, DoubleClick), (8, Tap), (5, Drag), (4, Scroll), (8, PressEscape), (3, Fidget), (1, Type), (2, Resize),
            (3, LookAtBuilding), (3, Wait), (1, SkipTime), (1, Minimize), (.7, Close), (1, Kill), (.3, Doze), (3, LoseReplies),
            (1, LoseServer), (3, RecoverServer), (.7, GoHome), (.5, DozeBehindAnotherWindow), (.5, CorrectClock), (.5, FillDisk),
            (2, SlowServer), (2, ReadAllTabs), (5, LeaveInAHurry), (2, WriteTitle),
        ];
    }

    /// <summary>How deep the play went.</summary>
    public string Report => $"{Name}: {story.Count} moves, {inspector.Report}; menus {string.Join(' ', curiosity.MenusSeen)}";

    string Name => $"Seed {seed} ({career})";

    GameEngine Engine => studio.Game.Engine;

    /// <summary>
    /// The loading popup counts only as the first in the list, which is the topmost menu. The start
    /// counts as busy too.
    /// </summary>
    bool IsBusy => !studio.ShowsCity || Engine.Input.isFilterEnabled || studio.OpenMenus is [nameof(LoadingPopup), ..];

    /// <summary>Calm stretches get things done, so that wild ones have something to break.</summary>
    public void Play(int moves)
    {
        try
        {
            // Counts lines of the story, not draws: some moves write several lines and some none.
            // It is checked between rounds only, so a game may run past the number.
            while (story.Count < moves)
            {
                if (luck.Next(4) > 0)
                    LeaveMenus();
                curiosity.Renew();
                // Other things coincide on a fast computer than on a slow one.
                frame = luck.Pick(FineFrame, SlowFrame, PlayedGame.ShortFrame, PlayedGame.ShortFrame, PlayedGame.ShortFrame);
                // From 0 to 39 moves, so a round may have no calm stretch at all.
                MakeMoves(calmMoves, luck.Next(40));
                // A film takes many clicks, so an open film menu gets 30 more calm moves two times
                // in three. Otherwise few films would be finished before the wild stretch.
                if (studio.ShowsCity && studio.OpenMenus is [.., nameof(CreateAFilmMenu)] && luck.Next(3) > 0)
                    MakeMoves(calmMoves, 30);
                MakeMoves(wildMoves, luck.Next(20));
            }
            // The order matters: the first way home brings the server back and settles what is
            // open, the restart shows that it was kept, and the second way home lets the new start
            // settle before the books must balance.
            GoHome();
            Close();
            GoHome();
            inspector.AssertAllPaid();
        }
        catch (Exception fault)
        {
            // The picture has to be taken while the studio still stands. The new message carries
            // the seed and the last moves, enough to play the game again.
            Engine.SavePicture($"monkey-{seed}");
            throw new InvalidOperationException($"{Name}: {fault.Message}\n{string.Join('\n', story.TakeLast(MovesTold))}", fault);
        }
    }

    public void Dispose() => studio.Dispose();

    void MakeMoves((double Weight, Action Make)[] repertoire, int count)
    {
        for (; count > 0; count--)
        {
            luck.Pick(repertoire, move => move.Weight).Make();
            inspector.Look();
            // A move may have asked the game to quit. It is then closed and started again, since
            // later moves need a running game.
            if (!Engine.Application.IsQuitRequested)
                continue;
            Close();
            inspector.Look();
        }
    }

    void LeaveMenus()
    {
        // Five tries at most: a menu that doesn't go on Escape is no fault here, and the moves
        // that follow deal with it.
        for (var tries = 5; tries > 0 && studio.ShowsCity && studio.OpenMenus is not []; tries--)
        {
            Engine.Input.KeyDown(Key.Escape);
            Pass("leave", .5f);
            inspector.Look();
        }
    }

    void Click() => Click(times: 1);

    /// <summary>Waits while menus move or the server is asked, which has to end. Tutorials and the start take their own time.</summary>
    void ClickCalmly()
    {
        Click();
        for (var frames = 0; IsBusy; frames++)
        {
            // After ten steps of .1 s the start and tutorials may go on by themselves; anything
            // else has up to 300 steps before it counts as stuck.
            if (frames >= 10 && (!studio.ShowsCity || new Pupil(studio).IsInTutorial))
                return;
            Assert.True(frames < 300, "The game takes no clicks any more.");
            Run(.1f);
        }
    }

    void DoubleClick() => Click(times: luck.Pick(2, 2, 3));

    void Click(int times)
    {
        if (curiosity.Choose() is not var (target, pixel))
        {
            Pass("look", .5f);
            return;
        }
        Note($"click {target}, {times} times");
        // For three clicks this loop makes two with short pauses, and the last follows below, with
        // a pause that may be longer.
        for (; times > 1; times--)
            Press(pixel, pause: luck.Pick(.03f, .1f, .25f));
        Press(pixel, pause: luck.Pick(.03f, .1f, .2f, .5f));
    }

    /// <summary>Clicks twice on what closes the menu: the second click must not go through to the city.</summary>
    void LeaveInAHurry()
    {
        var wayOut = luck.Pick("CloseButton", "Backdrop", "NextButton", "SelectButton");
        if (!studio.ShowsCity || studio.OpenMenus is [] || studio.Game.Get<GuidanceTargets>().FindClickablePixel(wayOut) is not { } pixel)
            return;
        Note("click twice on " + wayOut);
        Press(pixel, pause: luck.Pick(.03f, .1f));
        // Taken between the clicks. Only if the menu is still moving and the list is already empty
        // does the second click threaten the city; in other cases a building may rightly open.
        var (isMoving, isInCity) = (Engine.Input.isFilterEnabled, studio.OpenMenus is []);
        Press(pixel, pause: .5f);
        Assert.False(isMoving && isInCity && studio.OpenMenus is [nameof(ZoneMenu) or nameof(BuildMenu)], "The click has gone through.");
    }

    void ReadAllTabs()
    {
        if (!studio.ShowsCity || studio.Game.Get<KinetraUISystem>().CurrentMenu is not { } menu)
            return;
        foreach (var tab in menu.Object.GetAllInChildren<SubsectionNavigationButton>())
        {
            Note("read " + tab.Object.Name);
            Press(Engine.PixelOf((UIObject)tab.Object), pause: .2f);
        }
    }

    void WriteTitle()
    {
        if (!studio.ShowsCity || studio.Game.Get<GuidanceTargets>().FindClickablePixel("NameField") is not { } field)
            return;
        Press(field, pause: .1f);
        // The click may have hit the field without putting it into writing, and Escape would then
        // close the menu itself.
        if (Engine.Scenes.Find<TextField>() is not { IsWriting: true })
            return;
        Engine.Input.Type('a');
        // Escape has to end the writing only, so the film menu must still be open.
        PressEscape();
        Assert.Contains(nameof(CreateAFilmMenu), studio.OpenMenus);
    }

    /// <summary>Something else happens while a click is still taking effect.</summary>
    void Ambush()
    {
        if (curiosity.Choose() is not var (target, pixel))
            return;
        Note($"click {target}, and at once");
        // Between 1 and 24 frames of 1/60 s, so the next event strikes up to .4 s into the effect
        // of the click.
        Press(pixel, pause: luck.Next(1, 25) * FineFrame);
        // Looks in between, so that a fault of the click isn't put down to what follows.
        inspector.Look();
        // Repeating a name raises its chance: Click has 3 of 12 and PressEscape 2 of 12.
        luck.Pick<Action>(Kill, Close, Minimize, Doze, SkipTime, LoseServer, PressEscape, PressEscape, Tap, Click, Click, Click)();
    }

    void Tap()
    {
        var pixel = luck.Anywhere(Engine);
        Note($"tap {pixel:0}");
        Press(pixel, pause: .2f);
    }

    void Press(Vector2 pixel, float pause)
    {
        Engine.Input.PointerDown(pixel);
        // Some time passes while the button is down, so that the game sees the press and the
        // release in different frames.
        Run(.03f);
        Engine.Input.PointerUp(pixel);
        Run(pause);
    }

    /// <summary>Sometimes things happen while the button is held, and sometimes it comes up where it went down.</summary>
    void Drag()
    {
        var from = curiosity.Choose()?.Pixel ?? luck.Anywhere(Engine);
        // Half the time the end is the start, which makes a long press instead of a drag.
        var to = luck.Pick(luck.Anywhere(Engine), from);
        Note($"drag {from:0} to {to:0}");
        Engine.Input.PointerDown(from);
        Run(.1f);
        // Half the time something happens before the button comes up. The release still follows,
        // whatever has become of the thing that was pressed.
        if (luck.Next(2) == 0)
            luck.Pick<Action>(PressEscape, PressEscape, Resize, Wait, SkipTime)();
        Engine.Input.PointerMove(to);
        Run(.1f);
        Engine.Input.PointerUp(to);
        Run(.2f);
    }

    void Scroll()
    {
        // The upper bound is left out, so the steps run from -6 to 4, and 0 is possible.
        var (pixel, steps) = (curiosity.Choose()?.Pixel ?? luck.Anywhere(Engine), luck.Next(-6, 5));
        Engine.Input.Wheel(pixel, steps);
        Pass($"wheel {steps} at {pixel:0}", .3f);
    }

    void PressEscape()
    {
        Engine.Input.KeyDown(Key.Escape);
        Pass("escape", luck.Pick(.03f, .2f, .5f));
    }

    void Fidget()
    {
        luck.Fidget(Engine);
        Pass("fidget", .1f);
    }

    void Type()
    {
        // Texts that could upset formatting, markup, quoting or the font. They are typed letter by
        // letter, as a keyboard would.
        foreach (var letter in luck.Pick("a", " ", "{0}", "<b>", "\"\\", "ñ中"))
            Engine.Input.Type(letter);
        Engine.Input.KeyDown(luck.Pick(Key.Backspace, Key.Delete, Key.Home, Key.Enter));
        Pass("type", .1f);
    }

    void Resize()
    {
        var size = luck.Pick(windows);
        Engine.Screen.Resize(size.X, size.Y);
        Pass($"resize to {size}", .1f);
    }

    /// <summary>Stands for the many drags that it would take, so only where the player could drag.</summary>
    void LookAtBuilding()
    {
        if (!studio.ShowsCity || studio.OpenMenus is not [] || new Pupil(studio).IsInTutorial)
            return;
        // With a film in production, half the looks go to the marketing building, which a draw
        // among all buildings would seldom hit.
        var wantsCampaign = studio.Films.FilmsInProduction.Count > 0 && luck.Next(2) == 0;
        var building = wantsCampaign
            ? studio.Zone("F01_MARKETING")
            : luck.Pick(studio.Zones.FindAll(zone => zone.Hierarchy.ParentZone is null));
        studio.Game.Get<ICameraService>().CenterOn(((KinetraZoneView)building.View!).Transform.Position, duration: 0);
        Pass("look at " + building.model.id, .2f);
    }

    void Wait()
    {
        var seconds = luck.Pick(1, 2, 5, 15, 40, 180);
        Note($"wait {seconds} s");
        // Long waits take coarser frames: 15 s gives .375 s a frame, and 180 s would give 4.5 but
        // is held at 1. The present frame is the least, so a slow computer doesn't become faster
        // by waiting.
        studio.Game.Play(seconds, frame: Math.Clamp(seconds / 40f, frame, 1));
    }

    void SkipTime()
    {
        var time = TimeSpan.FromMinutes(luck.Pick(1, 10, 90));
        studio.Clock.Skip(time);
        Pass($"skip {time}", .1f);
    }

    void Minimize()
    {
        var time = Absence();
        Note($"minimize for {time}");
        studio.StayMinimized(time);
        PlayIntoTheStart();
    }

    void Doze()
    {
        var time = Absence();
        Note($"the computer sleeps for {time}");
        studio.Clock.Sleep(time);
        PlayIntoTheStart();
    }

    /// <summary>For a long while only the game itself sees to it that anything is saved.</summary>
    void DozeBehindAnotherWindow()
    {
        var minutes = luck.Pick(1, 10, 30);
        Note($"play {minutes} minutes behind another window");
        Engine.SetFocus(false);
        // Frames of a whole second: 30 minutes are 1800 of them.
        studio.Game.Play(60 * minutes, frame: 1);
        inspector.Look();
        // The sleep comes before the window has the focus again, so the return to it can't save
        // anything beforehand.
        Doze();
        Engine.SetFocus(true);
    }

    void CorrectClock()
    {
        var hours = luck.Pick(-5, -1, 1, 5);
        Note($"the clock is corrected by {hours} hours");
        // A negative time sets the clock back, so the game may find itself earlier than its last
        // save.
        studio.Clock.Sleep(TimeSpan.FromHours(hours));
        PlayIntoTheStart();
    }

    /// <summary>There is room again for the next save.</summary>
    void FillDisk()
    {
        // The save service can be asked only of a running game.
        if (!studio.Game.IsRunning)
            return;
        Note("a save fails");
        studio.IsDiskFull = true;
        Save();
        studio.IsDiskFull = false;
        // Takes out the expected complaint alone, or the next look would fail on it. Others stay,
        // and so does one from the second save, which has to succeed.
        studio.Game.Complaints.RemoveAll(complaint => complaint.StartsWith("Failed to save game"));
        Save();

        void Save()
        {
            studio.Game.Get<IKinetraSaveService>().Save();
            Run(.2f);
        }
    }

    void Close() => End("close", studio.Close);

    /// <summary>Replies that reach the game while it is being killed are lost with it.</summary>
    void Kill() => End("kill", () =>
    {
        // Restored after the kill, so that what the dying game still hands out isn't counted as
        // delivered. The loss of money is allowed before the next start, where the save is loaded.
        var delivered = inspector.Gems.Delivered;
        studio.Kill();
        inspector.NoteKill();
        inspector.Gems.Delivered = delivered;
    });

    void End(string how, Action end)
    {
        var time = Absence();
        Note($"{how}, and start after {time}");
        end();
        // Reads the log of the game that has ended before a new one starts, so that faults of the
        // closing aren't missed.
        inspector.ReadLog();
        studio.Start(time);
        PlayIntoTheStart();
    }

    /// <summary>Mostly until the city opens; otherwise the next move meets the game while it starts.</summary>
    void PlayIntoTheStart()
    {
        studio.Game.Play(.3f);
        // One time in four it stops after at most 19 steps of .1 s, perhaps in the middle of the
        // start. Otherwise it waits up to 100 steps, and goes on as soon as the city shows.
        for (var frames = luck.Next(4) == 0 ? luck.Next(20) : 100; frames > 0 && !studio.ShowsCity; frames--)
            Run(.1f);
    }

    /// <summary>
    /// From no time at all to 100,000 seconds, nearly 28 hours.
    /// </summary>
    TimeSpan Absence() => TimeSpan.FromSeconds(luck.Pick(0, 3, 50, 70, 600, 7200, 100_000));

    void LoseReplies()
    {
        // Draws with repetition, so the same command may be among the three more than once.
        var (lost, times) = (luck.GetItems(commands, 3), luck.Pick(1, 3, 6, 12));
        Note($"lose {times} replies to {string.Join(", ", lost)}");
        foreach (var command in lost)
            studio.Server.LoseReply(command, times);
    }

    void LoseServer()
    {
        Note("the server is away");
        studio.Server.IsAway = true;
    }

    void SlowServer()
    {
        studio.Server.FramesLate = luck.Pick(0, 3, 10);
        Note($"the server answers {studio.Server.FramesLate} frames late");
    }

    void RecoverServer()
    {
        // Noted only if it was away, but the delay is lifted as well in either case.
        if (studio.Server.IsAway)
            Note("the server is back");
        (studio.Server.IsAway, studio.Server.FramesLate) = (false, 0);
    }

    void GoHome()
    {
        Note("go back to the city");
        // Comes first, since the login behind the retry button can't succeed without the server.
        studio.Server.Recover();
        Run(.3f);
        // Sixty rounds with half a second each at the end, so a city that needs much more than 30
        // seconds is a fault. The retry button may come up again, so every round looks for it.
        for (var patience = 60; !studio.ShowsCity; patience--)
        {
            Assert.True(patience > 0, "The city doesn't open.");
            if (Engine.Scenes.FindObject("RetryButton") is UIObject retry)
                Press(Engine.PixelOf(retry), pause: .1f);
            Run(.5f);
        }
        // Looks before and after the check, which plays the game itself and may bring up something
        // new.
        inspector.Look();
        studio.AssertPlayable("On the way back");
        inspector.Look();
    }

    void Pass(string move, float seconds)
    {
        // Written before the time runs, so that a move which throws is the last line of the story.
        Note(move);
        Run(seconds);
    }

    /// <summary>On a slow computer even the shortest move takes a whole frame.</summary>
    void Run(float seconds) => studio.Game.Play(seconds, frame == SlowFrame ? frame : Math.Min(seconds, frame));

    void Note(string move)
    {
        // Shows the menus as they are when the line is written, from the topmost down, and "start"
        // while there is no city.
        var menus = studio.ShowsCity ? string.Join(" over ", studio.OpenMenus) : "start";
        story.Add($"{story.Count,5} {studio.Clock.GetUtcNow():dd HH:mm:ss.f} [{menus}] {move}");
    }
}
