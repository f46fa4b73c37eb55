/*
 * Holds the rules for the early tutorials: when each is due, and when its lesson is already
 * learned. Tutorial02 to Tutorial05 form a chain, each waiting until the one before is recorded as
 * completed, whether it was played or not. Tutorial06 and Tutorial07 count released films instead,
 * and Tutorial08 counts sessions. Where a rule is not overridden, the base class lets the tutorial
 * start and never counts it as learned.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Planning the first film.</summary>
public sealed class Tutorial01(ITutorialView view) : KinetraTutorialController(view)
{
    /// <summary>
    /// Looks at films in production now, not at past ones, so the answer can turn back to no.
    /// </summary>
    public override bool ShouldBeCompleted() => Studio.IsMakingAFilm;
}

/// <summary>A better camera, while the first film is shot.</summary>
public sealed class Tutorial02(ITutorialView view) : KinetraTutorialController(view)
{
    public const string PhotoZoneId = "F01_R_PHOTO_BOOTH_01";
    public const string TutorialUpgradeId = "R_PHOTO_UPGRADE01";

    /// <summary>
    /// A film on another set doesn't count, however far it has come.
    /// </summary>
    public override bool ShouldStart() => HasHad(eKinetraTutorial.Tutorial01) && Studio.FilmsIn(StudioProgress.FirstSet).Any();

    public override bool ShouldBeCompleted() => Studio.HasBought(PhotoZoneId, TutorialUpgradeId);
}

/// <summary>The first premiere.</summary>
public sealed class Tutorial03(ITutorialView view) : KinetraTutorialController(view)
{
    public override bool ShouldStart() => HasHad(eKinetraTutorial.Tutorial02) && Studio.HasFilmToRelease;
}

/// <summary>A higher ticket price.</summary>
public sealed class Tutorial04(ITutorialView view) : KinetraTutorialController(view)
{
    public const string ZoneId = "F01_HEADQUARTERS_BOOTH_01";
    public const string UpgradeId = "HQ_UPGRADE01";

    public override bool ShouldStart() => HasHad(eKinetraTutorial.Tutorial03);

    public override bool ShouldBeCompleted() => Studio.HasBought(ZoneId, UpgradeId);
}

/// <summary>The studio's books, and its quests.</summary>
public sealed class Tutorial05(ITutorialView view) : KinetraTutorialController(view)
{
    public override bool ShouldStart() => HasHad(eKinetraTutorial.Tutorial04);
}

/// <summary>Writers, a laboratory and the first research.</summary>
public sealed class Tutorial06(ITutorialView view) : KinetraTutorialController(view)
{
    const int MinimumFilmProduced = 2;

    /// <summary>
    /// Doesn't ask for Tutorial05: with 1 released film the answer is no, with 2 or more it is yes.
    /// </summary>
    public override bool ShouldStart() => Studio.ReleasedFilms >= MinimumFilmProduced;

    public override bool ShouldBeCompleted() => Studio.HasBegunResearch(DialogCommandCustomMethod.GhostInvestigationId);
}

/// <summary>Learning from a released film.</summary>
public sealed class Tutorial07(ITutorialView view) : KinetraTutorialController(view)
{
    const int MinimumFilmProduced = 3;

    public override bool ShouldStart() => Studio.ReleasedFilms >= MinimumFilmProduced;
}

/// <summary>The player's first return.</summary>
public sealed class Tutorial08(ITutorialView view, IGameDynamicModel dynamicModel) : KinetraTutorialController(view)
{
    /// <summary>
    /// A missing statistic gives null, and null &gt; 1 is false. A value of 1 is still a no; 2 is
    /// the first yes.
    /// </summary>
    public override bool ShouldStart() => dynamicModel.GetStatistic("NUM_SESSIONS")?.GetIntValue() > 1;
}
