namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Starts the game's tutorials when their time has come. The rest of the game asks for them only here.</summary>
public interface ITutorialHelper
{
    /// <summary>The one that was started last, until it is finished.</summary>
    eKinetraTutorial CurrentTutorial { get; }

    /// <summary>No tutorial has started since the game was opened.</summary>
    bool FirstTutorialOfSession { get; }

    /// <summary>The player has learned how films are made, and no tutorial runs: what none of them explains may come up.</summary>
    bool IsSchoolOver { get; }

    void Initialize();

    void Dispose();

    /// <summary>Whether one of those that start by themselves has started.</summary>
    bool TryToStartAnyTutorial();

    /// <summary>Whether it has started; it does only when no earlier one is due.</summary>
    bool TryToStartTutorial(eKinetraTutorial tutorial);

    void FinishTutorial(string tutorialId);
}

/// <summary>The game's tutorials; the name of each is its id.</summary>
public enum eKinetraTutorial
{
    None,
    Tutorial01,
    Tutorial02,
    Tutorial03,
    Tutorial04,
    Tutorial05,
    Tutorial06,
    Tutorial07,
    Tutorial08,
    Tutorial09,
    Tutorial10,
    Tutorial11,
    Tutorial12,
    Tutorial13,
}
