/*
 * Drives an opened studio through saves that fail, because of a full disk or a value that cannot
 * be written, and looks at which popup is on screen afterwards. Each test builds its own
 * OpenedStudio with a Playtester over it, saves through IKinetraSaveService and lets time pass
 * with Wait before it looks.
 */
using Orvanta.Game.Tests.Services;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Game.Tests.City;

public class UnsavedStudioTests
{
    [Fact]
    public void A_full_disk_is_told_once_and_again_after_there_was_room()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        bool IsWarned() => studio.Game.Engine.Scenes.FindObject("ErrorPopup") is not null;
        void Save()
        {
            studio.Game.Get<IKinetraSaveService>().Save();
            player.Wait(1);
        }

        studio.IsDiskFull = true;
        Save();
        Assert.True(IsWarned());
        player.SavePicture("full-disk");
        player.GoBack();
        Save();
        Assert.False(IsWarned());

        // One save with room makes the next failure news again. Without it the last save would
        // stay as silent as the second one.
        studio.IsDiskFull = false;
        Save();
        studio.IsDiskFull = true;
        Save();
        Assert.True(IsWarned());
    }

    [Fact]
    public void The_warning_waits_while_menus_close_one_after_the_other()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);
        player.Click("QuestsButton");
        studio.Game.Get<SettingsPopupController>().Show();
        player.Wait(1);

        studio.IsDiskFull = true;
        studio.Game.Get<IKinetraSaveService>().Save();
        // The quests start to close only when the settings have finished, so the warning has to
        // sit out both closings.
        studio.Game.Get<SettingsPopupController>().HideMenu().OnComplete(() => studio.Game.Get<QuestsPopupController>().HideMenu());
        player.Wait(3);

        Assert.Equal(["ErrorPopup"], studio.OpenMenus);
    }

    [Fact]
    public void A_studio_that_cannot_be_written_down_is_told_too_and_plays_on()
    {
        using var studio = new OpenedStudio();
        var player = new Playtester(studio);

        // The disk has room here, so it is the NaN alone that stops the save.
        studio.Game.Get<IStatisticsSystem>().SetDouble("MONEY", double.NaN);
        studio.Game.Get<IKinetraSaveService>().Save();
        player.Wait(1);

        var popup = studio.Game.Engine.FindOnScreen("ErrorPopup");
        Assert.Contains(popup.GetAllInChildren<Label>(), label => label.Text.Contains("can't be written down", StringComparison.Ordinal));
        Assert.Empty(player.SaveWideAndTall("unwritable-studio"));
    }
}
