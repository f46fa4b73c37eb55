using Orvanta.Kinetra.Modules.Tutorials;

namespace Orvanta.Kinetra.Game.HackShortcuts;

/// <summary>Starts the tutorial that is due, if there is one.</summary>
public sealed class TutorialHacks : Hacks
{
    [Inject]
    ITutorialHelper Tutorials { get; set; } = null!;

    public void TryToStartATutorial() => Tutorials.TryToStartAnyTutorial();
}
