/*
 * Starts studios that can be opened and checks what becomes of their saves: when they are written,
 * when an old one is dropped and whether a restart keeps them. Each test has an OpenedStudio of
 * its own, already running. Game and Saves look up the current objects at each use, so a test that
 * needs those from before a restart has to keep them in locals first.
 */
using Orvanta.Core;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Game;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.Kernel;

public sealed class GameStartTests : IDisposable
{
    readonly OpenedStudio studio = new();

    PlayedGame Game => studio.Game;

    IKinetraSaveService Saves => Game.Get<IKinetraSaveService>();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_players_own_character_tells_his_level()
    {
        studio.Server.ChangeReply("User/Login", reply => reply.Replace("\"level\":0", "\"level\":3"));

        studio.Reopen();

        Assert.Equal(3, Game.Get<UserController>().GetUserCurrentLevel());
    }

    [Fact]
    public void The_studio_is_saved_when_the_player_turns_to_something_else()
    {
        // The model is the live object that saving stamps, so its timestamp shows whether a save
        // took place.
        var saved = Saves.GetPersistentModel<GamePersistentModel>()!;
        var before = saved.timestamp;
        Game.Engine.SetFocus(true);
        Game.Engine.SetPaused(false);
        Game.Play(1.5f);
        Assert.Equal(before, saved.timestamp);

        // No time is played in between, so the save has to happen within this call.
        Game.Engine.SetFocus(false);
        Assert.Equal(studio.Clock.Timestamp, saved.timestamp);
    }

    [Fact]
    public void A_studio_of_the_first_days_begins_anew()
    {
        using var old = new OpenedStudio("""{"timestamp":4000,"currencies":{"Money":{"amount":7}}}""");

        // The 7 from the old save must be gone: the money equals that of a fresh studio. The popup
        // that explains this keeps the inactivity check off until it is continued.
        Assert.Equal(Game.Get<ICurrencyService>().MoneyAmount, old.Game.Get<ICurrencyService>().MoneyAmount);
        Assert.IsType<NewVersionReworkPopup>(old.Game.Get<KinetraUISystem>().CurrentMenu);
        old.Game.Get<NewVersionPopupController>().OnContinueButtonClicked();
        old.Game.Play(3);
        Assert.False(old.Game.Get<RestartManager>().isInactivityCheckDisabled);
    }

    [Fact]
    public void A_restart_takes_the_old_studio_down_and_opens_the_saved_one()
    {
        // Taken before the restart, since Game.Get would return the new ones afterwards.
        var (old, oldSaves) = (Game.Get<GameSystem>(), Saves);
        Game.Get<IStatisticsSystem>().SetInt("FILMS", 3);
        oldSaves.Save();

        Game.Engine.Scenes.Find<RestartManager>()!.Restart();
        Game.Play(1);
        studio.WaitUntilOpen();
        // Something of the old studio was still under way, and asks for a save when nothing is left of it.
        oldSaves.Save();

        Assert.False(old.IsInitialized);
        Assert.True(Game.IsRunning);
        // Opening once more reads what was really stored. If the late save above had written the
        // emptied studio, the 3 would be lost.
        studio.Reopen();
        Assert.Equal(3, Game.Get<IStatisticsSystem>().GetInt("FILMS"));
    }
}
