namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>Starts the game's lessons when their time has come.</summary>
public interface ITutorialHelper : IUnbuilt
{
    /// <summary>The one that was started last.</summary>
    eKinetraTutorial CurrentTutorial { get; }

    /// <summary>Whether one has started.</summary>
    bool TryToStartAnyTutorial();

    /// <summary>Whether it has started; it does only when no earlier one is due.</summary>
    bool TryToStartTutorial(eKinetraTutorial tutorial);
}

/// <summary>The game's lessons.</summary>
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
