/*
 * Checks that the lesson which follows the next film release ends with the ghost investigation
 * begun, whatever state the studio is in. Each test first lets a Pupil follow the opening
 * tutorials in a beginner's studio, then sets up its own obstacle. Learn does the shared rest: it
 * releases another film, follows the pupil and asserts the result, so the opening tutorials have
 * to be over before it is called.
 */
using Orvanta.Game.Tests.City;
using Orvanta.Game.Tests.Films;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Game.Tests.Guidance;

/// <summary>The lesson that follows the second film ends with the first research, whatever the player has looked at before.</summary>
public sealed class ResearchLessonTests : IDisposable
{
    readonly OpenedStudio studio = new(isBeginner: true);

    public void Dispose() => studio.Dispose();

    [Fact]
    public void It_finds_its_research_behind_the_tab_that_the_player_has_read_last()
    {
        new Pupil(studio).FollowWithoutMishap();
        studio.Erect("F01_RESEARCH_1");
        var player = new Playtester(studio);
        player.Click("ResearchButton");
        // Leaves the menu on a tab other than the research one, so the lesson has to find its way
        // from there.
        player.Click("BuildingTab");
        player.ReturnToCity();

        Learn(new Pupil(studio));
    }

    [Fact]
    public void A_laboratory_that_stands_before_the_lesson_can_be_used_again_and_again()
    {
        new Pupil(studio).FollowWithoutMishap();
        // Without this check the last assertion would prove nothing, because the button might have
        // been there all along.
        Assert.Null(studio.Game.Engine.Scenes.FindObject("ResearchButton"));
        studio.Erect("F01_RESEARCH_1");
        var player = new Playtester(studio);

        for (var visit = 0; visit < 2; visit++)
        {
            player.Click("ResearchButton");
            player.ReturnToCity();
        }

        Assert.NotNull(player.Engine.Scenes.FindObject("ResearchButton"));
    }

    [Theory]
    [InlineData(.2f)]
    [InlineData(.4f)]
    public void It_waits_for_a_menu_on_a_slow_computer(float frame)
    {
        new Pupil(studio).FollowWithoutMishap();

        Learn(new Pupil(studio) { Frame = frame });
    }

    [Fact]
    public void It_goes_on_when_the_laboratory_is_finished_behind_its_closing_menu()
    {
        new Pupil(studio).FollowWithoutMishap();
        // The flag is shared with the callback and asserted at the end, since the test would also
        // pass if the critical moment never came.
        var (laboratory, hasLeft) = (studio.Zone("F01_RESEARCH_1"), false);

        Learn(new Pupil(studio) { Pace = .1f, WhileIdle = LeaveAtTheLastMoment });

        Assert.True(hasLeft);

        void LeaveAtTheLastMoment()
        {
            // Acts once, in the last moments of building: a remaining time of .25 qualifies, .3
            // doesn't.
            if (hasLeft || laboratory is not { IsBuilding: true, Build.RemainingTime: < .3f })
                return;
            new Pupil(studio).Press(studio.Game.Engine.PixelOf("CloseButton"));
            // The laboratory is still unfinished after the press, so it gets done while the menu
            // is closing.
            Assert.False(laboratory.IsBuilt);
            hasLeft = true;
        }
    }

    void Learn(Pupil pupil)
    {
        studio.ReleaseAnotherFilm();
        pupil.FollowWithoutMishap();

        Assert.Contains("Tutorial06", pupil.Begun);
        Assert.True(studio.Game.Get<StudioProgress>().HasBegunResearch(DialogCommandCustomMethod.GhostInvestigationId));
    }
}
