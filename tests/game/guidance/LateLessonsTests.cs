/*
 * Checks when the lessons on themes and campaigns begin, and that they come back after a kill but
 * not after completion. The constructor completes the nine lessons before them, erects the
 * marketing building and reopens the studio. The tests then alternate between a Pupil, who follows
 * or interrupts a lesson, and Return or ReturnAfterAKill. Begun reads the log since the last
 * opening, so its expected content starts afresh with each return.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Films;
using Orvanta.Kinetra.Modules.Statistics;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>The lessons about campaigns and about raising a theme, in a studio that has had all the others.</summary>
public sealed class LateLessonsTests : IDisposable
{
    const string Campaigns = "Tutorial10", Themes = "Tutorial12";

    readonly OpenedStudio studio = new(isBeginner: true);

    public LateLessonsTests()
    {
        var progress = studio.Game.Get<ITutorialProgressService>();
        // The loop includes Tutorial09 and relies on the enum's values being consecutive.
        for (var lesson = eKinetraTutorial.Tutorial01; lesson <= eKinetraTutorial.Tutorial09; lesson++)
            progress.Complete(lesson.ToString());
        studio.Erect("F01_MARKETING");
        studio.Reopen();
    }

    public void Dispose() => studio.Dispose();

    [Fact]
    public void The_theme_begins_a_session_and_the_campaign_waits_for_a_film_also_when_the_game_dies_in_the_middle()
    {
        Assert.Equal([Themes], Begun());
        // One press brings the lesson under way, so that the kill falls into its middle; it must
        // then begin again.
        new Pupil(studio).Press(studio.Game.Engine.Screen.Size / 2);
        ReturnAfterAKill();
        Assert.Equal([Themes], Begun());
        new Pupil(studio).FollowWithoutMishap();

        var film = studio.ShootFilm(until: eFilmState.RECORDING);
        CloseAMenu();
        // Both names appear because the game hasn't been reopened since the theme lesson began.
        Assert.Equal([Themes, Campaigns], Begun());
        studio.PlayUntil(() => studio.Game.Get<DialogFromFileSystem>().CurrentCommand is DialogCommandSay);
        ReturnAfterAKill();
        Assert.Equal([Campaigns], Begun());
        new Pupil(studio).FollowWithoutMishap();
        Assert.Equal(studio.Zone("F01_MARKETING"), studio.Game.Get<IZoneMenuController>().ShownZone);

        studio.CloseMenus();
        Return();
        CloseAMenu();
        Assert.Empty(Begun());
    }

    [Fact]
    public void Whoever_has_advertised_a_film_or_raised_a_theme_is_left_in_peace()
    {
        new Pupil(studio).Press(studio.Game.Engine.Screen.Size / 2);
        // The campaign count and the raised theme are set directly, without their lessons. After
        // the return both lessons must count as completed although neither has begun in that
        // session.
        studio.Game.Get<IStatisticsSystem>().SetInt(KinetraStatisticsService.CampaignsCountId, 1);
        var ghosts = studio.Game.Get<IThematicSystem>().Thematics[eThematicType.GHOST];
        ghosts.Unlock();
        ghosts.LevelUp();
        studio.ShootFilm(until: eFilmState.RECORDING);

        Return();
        CloseAMenu();

        Assert.Empty(Begun());
        Assert.Superset(new HashSet<string> { Campaigns, Themes }, studio.CompletedTutorials.ToHashSet());
    }

    IEnumerable<string> Begun() => new Pupil(studio).Begun;

    void ReturnAfterAKill()
    {
        studio.Kill();
        Return();
    }

    /// <summary>
    /// The welcome menu doesn't have to appear, so it is dismissed only when it is the current
    /// menu.
    /// </summary>
    void Return()
    {
        studio.Reopen();
        if (studio.Game.Get<KinetraUISystem>().CurrentMenu is WelcomeMenu)
            new Playtester(studio).Click("ContinueButton");
    }

    /// <summary>
    /// Opens a popup only to close it again, as the campaign lesson is expected after a menu has
    /// closed. The second of play after each step lets the game react.
    /// </summary>
    void CloseAMenu()
    {
        studio.Game.Get<SettingsPopupController>().Show();
        studio.Game.Play(1);
        studio.CloseMenus();
        studio.Game.Play(1);
    }
}
