namespace Orvanta.Kinetra.Modules.Tutorials;

static class TutorialGraphs
{
    public static IEnumerable<(eKinetraTutorial, StateMachineGraph)> All => [];
}
