using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>What plays a tutorial in the scene.</summary>
public interface ITutorialView
{
    string TutorialId { get; }

    IFsm Fsm { get; }

    void Initialize();

    void Enable();

    void Disable();

    void SendEvent(string eventName);

    void Dispose();
}

/// <summary>One tutorial as the game declares it.</summary>
public interface ITutorialSetting
{
    string Id { get; }

    int Steps { get; set; }

    ITutorialView? View { get; }

    /// <summary>As it stood in the save that was loaded.</summary>
    int LastCompletedStep { get; set; }
}

public interface ITutorialSettingsProvider
{
    /// <summary>In the order in which they are offered.</summary>
    ITutorialSetting[] GetTutorials();
}
