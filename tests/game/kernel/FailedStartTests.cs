/*
 * Breaks one thing at a time in a studio that has already been played, then starts it and checks
 * which remedy the popup offers and which save is opened in the end. The constructor leaves the
 * studio killed, with copies that differ in the number stored under Mark. A test spoils a file, a
 * preference or the server, calls StartAndFail or Reopen, and goes on through Retry or
 * ChooseRemedy. AssertStudioOfSession then tells by the number which copy was played: 2 for the
 * latest, 1 for the one before, 0 for a new studio.
 */
using Autofac;
using Newtonsoft.Json.Linq;
using NSubstitute;
using orvanta;
using Orvanta.Core;
using Orvanta.Core.Events;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Reputation;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Kernel;

/// <summary>Every failure at the start ends in a popup with a way on, and none costs the studio.</summary>
public sealed class FailedStartTests : IDisposable
{
    const string Mark = "SESSIONS_PLAYED";

    readonly OpenedStudio studio;
    /// <summary>
    /// Read each time the overrides run, so a test can set it after the constructor and it takes
    /// effect at the next start. While it is null the studio is wired as usual.
    /// </summary>
    Action<ContainerBuilder>? wiring;

    /// <summary>The studio has been played twice: the latest save bears a 2, here and on the server, and the one before it a 1.</summary>
    public FailedStartTests()
    {
        studio = new OpenedStudio(overrides: builder => wiring?.Invoke(builder));
        foreach (var session in (int[])[1, 2])
        {
            Game.Get<IStatisticsSystem>().SetInt(Mark, session);
            Game.Get<ISaveService>().ForceSaveInRemote(null);
            Game.Play(1.5f);
        }
        studio.Kill();
    }

    /// <summary>
    /// Looked up at each use, so that no test holds on to the game from before a start.
    /// </summary>
    PlayedGame Game => studio.Game;

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData("player", null)]
    [InlineData("player", "null")]
    [InlineData("player.resources", "null")]
    [InlineData("player.data_save_time", "\"soon\"")]
    [InlineData("time_reference", null)]
    [InlineData("session", "null")]
    [InlineData("gameDataBundle", "null")]
    [InlineData("dynamicData.progress", "null")]
    [InlineData("result", "2")]
    public void A_login_reply_with_a_missing_or_wrong_member_is_a_failed_login(string path, string? value)
    {
        // Retry follows without restoring the reply, so the test relies on the change being used
        // up by one login.
        studio.Server.ChangeReply("User/Login", reply =>
        {
            var members = JObject.Parse(reply);
            // The token found is the value; its parent is the property that can be removed or
            // overwritten. A null value removes the member, while the text "null" keeps it with a
            // JSON null. The path has to exist in the reply.
            var member = (JProperty)members.SelectToken(path)!.Parent!;
            if (value is null)
                member.Remove();
            else
                member.Value = JToken.Parse(value);
            return members.ToString();
        });

        StartAndFail(StartRemedy.None);

        Retry();
    }

    [Fact]
    public void So_is_one_that_is_cut()
    {
        // Without its last 20 characters the JSON is never closed, so it can't be parsed.
        studio.Server.ChangeReply("User/Login", reply => reply[..^20]);

        StartAndFail(StartRemedy.None);

        Retry();
    }

    [Fact]
    public void Whoever_is_not_let_in_can_try_again_though_the_game_had_locked_the_input()
    {
        studio.Reopen();
        // Retry presses its button with the pointer, so it only gets through if the failed restart
        // has lifted this lock.
        Game.Get<IInputService>().LockInput("the only button of a lesson");
        studio.Server.IsAway = true;
        // The game is already running here, so it is restarted from within instead of going
        // through StartAndFail, which expects a studio that is down.
        Game.Engine.Scenes.Find<RestartManager>()!.Restart();
        Game.Play(3);
        Assert.Equal([new LoginErrorEvent(0, ErrorCodes.ConnectionError)], Game.Errors);

        studio.Server.IsAway = false;
        Retry();
    }

    [Fact]
    public void Empty_game_data_is_a_failure_for_which_no_save_is_blamed()
    {
        studio.StoredPreferences.Delete("gdf");
        studio.Server.Bundle = """{"gameData":{}}""";

        StartAndFail(StartRemedy.None);

        // Bundle stays as set, so it has to be put back before the retry.
        studio.Server.Bundle = null;
        Retry();
    }

    [Fact]
    public void A_city_that_cannot_be_built_is_no_reason_to_wait_for_ever()
    {
        // The callback throws only for a container that knows GameSystem, so the ones built
        // without it still work. The flag is captured, so clearing it mends the same wiring for
        // the retry.
        var isLost = true;
        wiring = builder => builder.RegisterBuildCallback(scope =>
        {
            if (isLost && scope.IsRegistered<GameSystem>())
                throw new IOException("The plan is lost.");
        });

        StartAndFail(StartRemedy.None);

        isLost = false;
        Retry();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_older_or_new_studio_takes_the_place_of_one_that_the_server_cannot_hand_over_now(bool hasOlderSave)
    {
        // At most the copy with a 1 is left on disk, and the server's reply is lost. Opening that
        // copy or a new studio would hide the 2 that the server still holds, so no remedy may be
        // offered. The retry proves it by finding the 2.
        File.Delete(studio.SavePath);
        if (!hasOlderSave)
            File.Delete(studio.SavePath + ".old");
        studio.Server.LoseReply("cloud", times: 1);
        studio.Server.LoseReply("Save/LoadData");

        StartAndFail(StartRemedy.None);

        Retry();
    }

    [Theory]
    [InlineData("cities", "null")]
    [InlineData("currencies", """{"Money":{"amount":"NaN"}}""")]
    public void A_save_that_cannot_be_played_gives_way_to_the_next_copy_by_itself(string member, string value)
    {
        // Only the latest local file is spoilt. The 2 expected below must therefore come from the
        // server, as the .old file bears a 1.
        SpoilLocalSave(member, value);

        studio.Reopen();

        AssertStudioOfSession(2);
    }

    [Fact]
    public void A_save_on_which_the_game_fails_can_be_given_up_for_the_one_before()
    {
        // Unlike the spoilt saves above, this one isn't skipped by itself: the start fails, and
        // the player has to choose the earlier copy.
        SpoilLocalSave("currentCityLevel", "9");

        StartAndFail(StartRemedy.EarlierSave);

        ChooseRemedy();
        AssertStudioOfSession(2);
    }

    [Fact]
    public void Saves_that_were_given_up_for_a_fault_of_the_game_are_found_again_once_it_is_mended()
    {
        // While the flag is set, loading the reputation throws whichever save is tried, so each
        // copy fails in turn. Once it is cleared the substitute is no longer registered and the
        // real service loads again.
        var isBroken = true;
        var reputation = Substitute.For<IReputationPersistenceService>();
        reputation.WhenForAnyArgs(each => each.LoadPersistentData(null)).Throw<IOException>();
        wiring = builder =>
        {
            if (isBroken)
                builder.RegisterInstance(reputation);
        };

        StartAndFail(StartRemedy.EarlierSave);
        // Each round gives up one more copy until only a new studio is on offer. The count stops
        // the test after five rounds if the offers don't end.
        for (var copies = 5; Game.Errors[^1].Remedy == StartRemedy.EarlierSave; copies--)
        {
            Assert.True(copies > 0, "There is always one more.");
            Press("RemedyButton");
            Press("RemedyButton");
            Game.Play(5);
        }
        Assert.Equal(StartRemedy.NewStudio, Game.Errors[^1].Remedy);

        // Finding the 2 again shows that giving up a save doesn't destroy it.
        isBroken = false;
        Retry();
    }

    [Fact]
    public void The_save_of_this_computer_is_played_when_the_newer_one_on_the_server_is_garbled()
    {
        // With the latest file gone and the server's save unreadable, only the .old file with its
        // 1 is left.
        File.Delete(studio.SavePath);
        studio.Server.ChangeSave("garbled");

        studio.Reopen();

        AssertStudioOfSession(1);
    }

    [Fact]
    public void Whoever_has_lost_his_studio_for_good_may_found_a_new_one()
    {
        // The folder holds both local copies, so together with the garbled server save nothing is
        // left to play. The new studio has never set Mark and reads 0.
        Directory.Delete(Path.GetDirectoryName(studio.SavePath)!, recursive: true);
        studio.Server.ChangeSave("garbled");

        StartAndFail(StartRemedy.NewStudio);

        ChooseRemedy();
        AssertStudioOfSession(0);
    }

    [Fact]
    public void A_save_that_cannot_be_opened_is_no_reason_to_found_a_new_studio()
    {
        studio.Server.ChangeAccount(account => account.Player.data_save_time = 0);
        // Both copies are locked only until the end of the block. A new studio is offered but not
        // founded unasked, so the retry after unlocking still finds the 2.
        using (Lock(studio.SavePath))
        using (Lock(studio.SavePath + ".old"))
        {
            StartAndFail(StartRemedy.NewStudio);
            AssertNames(studio.SavePath);
        }

        Retry();
    }

    [Fact]
    public void The_password_of_the_saves_is_named_when_it_cannot_be_opened()
    {
        // While the key file is locked not even an earlier save is offered, as the popup must name
        // the file and leave only the retry.
        var key = studio.SavePath + ".key";
        using (Lock(key))
        {
            StartAndFail(StartRemedy.None);
            AssertNames(key);
        }

        Retry();
    }

    [Fact]
    public void Whoever_loses_the_preferences_keeps_the_account_and_its_gems()
    {
        studio.Server.ChangeAccount(account => account.Add("gems", 1234));
        var gems = studio.Server.Gems;
        // Without this preference the account has to be found through the account member of the
        // local save.
        studio.StoredPreferences.Delete("lpid");

        studio.Reopen();

        Assert.Equal(gems, Game.Get<UserController>().GetResourceAmount("gems"));
        AssertStudioOfSession(2);
    }

    [Theory]
    [InlineData("index10001")]
    [InlineData("index10001:")]
    [InlineData("index10001:0123456789abcdef0123456789abcdef")]
    public void A_save_from_another_server_opens_nobodys_account_here(string account)
    {
        SpoilLocalSave("account", $"\"{account}\"");
        // The .old file names the right account as well, so it has to go, or it would lead back to
        // index10001.
        File.Delete(studio.SavePath + ".old");
        studio.StoredPreferences.Delete("lpid");

        studio.Reopen();

        // None of the three values opens index10001, so the player gets index10002, while the
        // studio itself still comes from the local save.
        Assert.Equal("index10002", Game.Get<UserModel>().id_user);
        AssertStudioOfSession(2);
    }

    [Fact]
    public void An_account_is_not_given_up_while_the_save_that_names_it_is_locked()
    {
        studio.StoredPreferences.Delete("lpid");
        // The account could be read from this file if it weren't locked, so a new one is only
        // offered, not taken. After unlocking, the retry must find the old id.
        using (Lock(studio.SavePath))
        {
            StartAndFail(StartRemedy.NewAccount);
            AssertNames(studio.SavePath);
        }

        Retry();
        Assert.Equal("index10001", Game.Get<UserModel>().id_user);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_studio_moves_to_a_new_account_when_its_own_is_damaged(bool isIdSpoilt)
    {
        // Either the stored id is malformed or the server refuses it. The errorCode of 400
        // matters: a reply with result 2 alone is an ordinary failed login with no remedy, as
        // tested above.
        if (isIdSpoilt)
            studio.StoredPreferences.SetString("lpid", "in?ex");
        else
            studio.Server.ChangeReply("User/Login", _ => """{"result":2,"errorCode":400}""");

        StartAndFail(StartRemedy.NewAccount);
        Assert.Equal("Use a new account", Game.Engine.FindOnScreen("RemedyButton").GetInChildren<Label>()!.Text);

        ChooseRemedy();
        AssertStudioOfSession(2);
        // A second start shows that the new account was stored and not just used once.
        studio.Reopen();
        Assert.Equal("index10002", Game.Get<UserModel>().id_user);
    }

    /// <summary>Nobody else can open the file meanwhile, as if it belonged to another user.</summary>
    static FileStream Lock(string path) => new(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None);

    void AssertNames(string file) =>
        Assert.Contains(Game.Engine.FindOnScreen("LoginErrorPopup").GetAllInChildren<Label>(), label => label.Text.Contains(file));

    /// <summary>
    /// Expects a studio that is down. Exactly one error must have arisen within the five seconds,
    /// the popup must show it, and the remedy button must be active only if there is a remedy to
    /// offer.
    /// </summary>
    void StartAndFail(StartRemedy offered)
    {
        studio.Start();
        Game.Play(5);

        Assert.Equal(offered, Assert.Single(Game.Errors).Remedy);
        var popup = Game.Engine.FindOnScreen("LoginErrorPopup");
        Assert.True(popup.Get<LoginErrorPopup>()!.IsVisible);
        Assert.Equal(offered != StartRemedy.None, popup.Find("RemedyButton")!.IsActive);
        Assert.False(Game.IsRunning);
        if (offered != StartRemedy.None)
            Assert.Empty(Game.Engine.SaveWideAndTall($"shell-remedy-{offered}"));
    }

    /// <summary>
    /// Whatever a test broke must be mended before this call, for it expects the latest session and
    /// not merely a studio that opens.
    /// </summary>
    void Retry()
    {
        Press("RetryButton");
        studio.WaitUntilOpen();
        AssertStudioOfSession(2);
    }

    /// <summary>
    /// The first press must leave the popup standing, as giving something up needs a second press
    /// to confirm it.
    /// </summary>
    void ChooseRemedy()
    {
        Press("RemedyButton");
        Assert.True(Game.Engine.FindOnScreen("LoginErrorPopup").Get<LoginErrorPopup>()!.IsVisible);
        Press("RemedyButton");
        studio.WaitUntilOpen();
    }

    /// <summary>
    /// Goes through the engine's input at the button's place on the screen, so a locked input makes
    /// the press fail as it would for a player.
    /// </summary>
    void Press(string button)
    {
        Game.Engine.Input.PointerDown(Game.Engine.PixelOf(button));
        Game.Engine.Input.PointerUp(Game.Engine.PixelOf(button));
        Game.Play(1.5f);
    }

    void AssertStudioOfSession(int session) => Assert.Equal(session, Game.Get<IStatisticsSystem>().GetInt(Mark));

    /// <summary>
    /// The value is JSON text, so a string has to bring its own quotes. The .old file and the
    /// server's copy stay as they were.
    /// </summary>
    void SpoilLocalSave(string member, string value)
    {
        var save = JObject.Parse(studio.ReadSave());
        save[member] = JToken.Parse(value);
        File.WriteAllText(studio.SavePath, save.ToString());
    }
}
