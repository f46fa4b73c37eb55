using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.FilmAnalysis;
using Orvanta.Kinetra.Modules.Thematics;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Researching a new genre, for a studio with a laboratory.</summary>
public sealed class Tutorial9_Investigations(ITutorialView view, IBuildersSystem builders) : KinetraTutorialController(view)
{
    const string ScriptZoneID = StudioProgress.ScriptRoom;
    const string InvestigationZoneID = StudioProgress.Laboratory;

    public override bool ShouldStart() =>
        Studio.HasBuilt(ScriptZoneID)
        && Studio.FindZone(InvestigationZoneID) is { IsBuilt: true, IsBuilding: false }
        && builders.ThereIsAnyIdle
        && HasHad(eKinetraTutorial.Tutorial08);

    public override bool ShouldBeCompleted() => Studio.HasBegunResearch("I_UNLOCK_ADVENTURE");
}

/// <summary>A first campaign for the film that is being made.</summary>
public sealed class Tutorial10_Marketing(ITutorialView view) : KinetraTutorialController(view)
{
    const string BuildingId = "F01_MARKETING";

    public override bool ShouldStart() => Studio.HasBuilt(BuildingId) && Studio.IsMakingAFilm;

    public override bool ShouldBeCompleted() => Studio.HasAdvertised;
}

/// <summary>Scouting, for a studio that knows nobody.</summary>
public sealed class Tutorial11_ContactList(ITutorialView view, IContactListService contactList) : KinetraTutorialController(view)
{
    const int MinimumFilmProduced = 1;

    public override bool ShouldStart() => Studio.ReleasedFilms >= MinimumFilmProduced;

    public override bool ShouldBeCompleted() => contactList.Contacts.Count > 0;
}

/// <summary>Raising a theme, for a studio that never has; only as the first tutorial of a session.</summary>
public sealed class Tutorial12_ThematicUpgrade(ITutorialView view, IThematicSystem thematics, ITutorialHelper helper)
    : KinetraTutorialController(view)
{
    public override bool ShouldStart() =>
        HasHad(eKinetraTutorial.Tutorial07)
        && thematics.Thematics.GetValueOrDefault(eThematicType.WESTERN) is { IsFilming: false }
        && helper.FirstTutorialOfSession;

    public override bool ShouldBeCompleted() => thematics.Thematics.Values.Any(theme => theme is { Level: > 1 } or { IsUpgrading: true });
}

/// <summary>A rule for a tutorial about quests; no id is bound to it.</summary>
public sealed class Tutorial7_Quests(ITutorialView view, ITutorialHelper helper) : KinetraTutorialController(view)
{
    public override bool ShouldStart() => helper.FirstTutorialOfSession;
}

/// <summary>A rule for a second tutorial about analysis; no id is bound to it.</summary>
public sealed class Tutorial8_Research(ITutorialView view, IFilmAnalysisSystem analysis) : KinetraTutorialController(view)
{
    const int MinFilmCount = 3;

    public override bool ShouldStart() =>
        Studio.ReleasedFilms >= MinFilmCount && analysis.LastMovies.Any(film => film.Model.currentState == eAnalysisState.ANALYZED);

    public override bool ShouldBeCompleted() => Studio.ReleasedFilms >= MinFilmCount && analysis.IsAnalyzing;
}
