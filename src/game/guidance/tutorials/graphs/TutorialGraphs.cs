using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.UI;
using static Orvanta.Kinetra.Modules.Tutorials.StudioProgress;
using static Orvanta.Kinetra.Modules.Tutorials.TutorialGraphWords;
using Id = Orvanta.Kinetra.Modules.Tutorials.eKinetraTutorial;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>
/// The course of each tutorial; what is said and clicked stands in its scripts. One that was interrupted begins anew in the next
/// session, so a graph asks before each script whether the studio still needs it and can pay for it.
/// </summary>
static class TutorialGraphs
{
    const int GiftStep = 1;

    public static (Id Id, StateMachineGraph Graph)[] All =>
    [
        (Id.Tutorial01, Talk("Tutorial01").EndWith(Id.Tutorial02)),
        (Id.Tutorial02, FirstShoot().EndWith(Id.Tutorial03)),
        (Id.Tutorial03, FirstPremiere().EndWith(Id.Tutorial04)),
        (Id.Tutorial04, TicketPrice().EndWith(Id.Tutorial05)),
        (Id.Tutorial05, BooksAndGoals().EndWith(Id.Tutorial09, Id.Tutorial10)),
        (Id.Tutorial06, FirstResearch().EndWith(Id.Tutorial09, Id.Tutorial10)),
        (Id.Tutorial07, FirstAnalysis().EndWith(Id.Tutorial09, Id.Tutorial10)),
        (Id.Tutorial08, Talk("Tutorial08").EndWith(Id.Tutorial09, Id.Tutorial10)),
        (Id.Tutorial09, NewGenre().EndWith(Id.Tutorial10)),
        (Id.Tutorial10, Talk("Tutorial10").EndWith()),
        (Id.Tutorial11, Begin().Do(_ => new WaitAction(.3f)).Play("Tutorial11").OnFinished(End).EndWith()),
        (Id.Tutorial12, Talk("Tutorial12").EndWith()),
    ];

    static StateMachineGraph Talk(string script) => BeginInCity("TALK").State("TALK").Play(script).OnFinished(End);

    /// <summary>The first film doesn't keep the player waiting.</summary>
    static StateMachineGraph FirstShoot() => BeginInCity("SET")
        .State("SET")
            .Play("Tutorial02_Set")
            .Then(_ => new StartFilmPrematurely { LocalStaticId = FirstSet })
            .Unless(studio => studio.CanBuy(Tutorial02.PhotoZoneId, Tutorial02.TutorialUpgradeId), "WRAP")
            .Play("Tutorial02_Lens")
            .OnFinished("WRAP")
        .State("WRAP")
            .Do(_ => new IsFilmingFinished { localId = FirstSet, yesEvent = End }).On(End, End)
            .Do(_ => new CompleteFilmPrematurely { LocalStaticId = FirstSet })
            .OnFinished(End);

    /// <summary>A player who was already on the way to the premiere has released the film before the city is seen again.</summary>
    static StateMachineGraph FirstPremiere() => BeginInCity("PREMIERE")
        .State("PREMIERE")
            .Unless(studio => studio.HasFilmToRelease, End)
            .Play("Tutorial03_Premiere")
            .OnFinished(End);

    static StateMachineGraph TicketPrice() => BeginInCity("SEATS")
        .State("SEATS")
            .Play("Tutorial04_Takings")
            .Unless(studio => studio.CanBuy(Tutorial04.ZoneId, Tutorial04.UpgradeId), End)
            .Play("Tutorial04_Seats")
            .OnFinished(End);

    static StateMachineGraph BooksAndGoals() => BeginInCity("BOOKS")
        .State("BOOKS")
            .Do(_ => new ActivateTutorialButton("BalanceButton"))
            .Play("Tutorial05_Books")
            .Unless(studio => studio.CanClaim("QUEST_FIRST_FILM"), "FAREWELL")
            .Play("Tutorial05_Goals")
            .OnFinished("FAREWELL")
        .State("FAREWELL").Play("Tutorial05_Farewell").OnFinished(End);

    static StateMachineGraph FirstResearch() => BeginInCity("INVENTOR")
        .State("INVENTOR")
            .Play("Tutorial06_Inventor")
            .Then(_ => new HasCompletedStep(GiftStep) { yesEvent = ScriptRoom }).On(ScriptRoom, ScriptRoom)
            .Then(_ => new CompleteStep(GiftStep))
            .Play("Tutorial06_Gift")
            .OnFinished(ScriptRoom)
        .Build(ScriptRoom, "Tutorial06_Writers", "Tutorial06_Hire", next: Laboratory)
        .Build(Laboratory, "Tutorial06_Laboratory", "Tutorial06_Opening", next: "RESEARCH")
        .State("RESEARCH")
            .If(HasBegunGhosts, End)
            .Unless(CanResearchGhosts, "SAVE_UP")
            .Then(_ => new ActivateTutorialButton("ResearchButton"))
            .Play("Tutorial06_Research")
            .OnFinished("RESULT")
        .State("RESULT")
            .Unless(HasBegunGhosts, "SAVE_UP")
            .Play("Tutorial06_Ghosts")
            .OnFinished(End)
        .State("SAVE_UP").LetPlayUntil(studio => CanResearchGhosts(studio) || HasBegunGhosts(studio)).OnFinished("RESEARCH");

    static bool CanResearchGhosts(StudioProgress studio) => studio.CanResearch(DialogCommandCustomMethod.GhostInvestigationId);

    static bool HasBegunGhosts(StudioProgress studio) => studio.HasBegunResearch(DialogCommandCustomMethod.GhostInvestigationId);

    /// <summary>
    /// Has a building put up, beginning in the state that bears its id. The builders may finish in the middle of the first script:
    /// the building's own menu opens then, and the second script goes on from there. It doesn't when the player was just leaving.
    /// </summary>
    static StateMachineGraph Build(this StateMachineGraph graph, string zone, string script, string scriptInItsMenu, string next)
    {
        var (waiting, closed, opened) = (zone + "_WAITING", zone + "_CLOSED", zone + "_OPENED");
        return graph
            .State(zone)
                .If(studio => studio.HasBuilt(zone), next)
                .Unless(studio => studio.CanBuild(zone), waiting)
                .Play(script)
                .On(KinetraUIEventListener.CLOSE_EVENT + nameof(BuildMenu), closed)
            .State(waiting).LetPlayUntil(studio => studio.HasBuilt(zone) || studio.CanBuild(zone)).OnFinished(zone)
            .State(closed)
                .Do<LockInput>()
                .Do<ClearGuidance>()
                .Unless(studio => studio.HasBuilt(zone), waiting)
                .Then(_ => new WaitAction(.1f))
                .Then(_ => new IsInCity { yesEvent = next }).On(next, next)
                .On(KinetraUIEventListener.OPEN_EVENT + nameof(ZoneMenu), opened)
            .State(opened).Play(scriptInItsMenu).OnFinished(next);
    }

    /// <summary>
    /// The report is there within seconds, so the player may read it before going on. It ends among the candidates, whom the player may
    /// hire at once.
    /// </summary>
    static StateMachineGraph FirstAnalysis() => BeginInCity("ANALYSIS")
        .State("ANALYSIS")
            .Play("Tutorial07_Critics")
            .Unless(studio => studio.CanAnalyze, "SCOUTING")
            .Play("Tutorial07_Analysis")
            .OnFinished("REPORT")
        .State("REPORT").LetPlayUntil(_ => true).OnFinished("SCOUTING")
        .State("SCOUTING").Play("Tutorial07_Scouting").OnFinished(End);

    static StateMachineGraph NewGenre() => BeginInCity("GENRE")
        .State("GENRE")
            .Do(_ => new ActivateTutorialButton("ResearchButton"))
            .Play("Tutorial09")
            .OnFinished(End);
}
