using Orvanta.Cameras;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>The phrases that the graphs of all tutorials are written in.</summary>
static class TutorialGraphWords
{
    /// <summary>The state in which every graph ends.</summary>
    public const string End = "END";

    /// <summary>Leaves the player alone until no menu is open, and then goes on with the state that is named.</summary>
    public static StateMachineGraph BeginInCity(string firstState) =>
        Begin().Do(_ => new WaitForCity()).OnFinished(firstState);

    /// <summary>Opens the first state, which must last a frame: the tutorial's id is set only after it has been entered.</summary>
    public static StateMachineGraph Begin() => new StateMachineGraph().Variable(TutorialHelper.FSM_NAME_ID, "").State("BEGIN");

    extension(StateMachineGraph graph)
    {
        /// <summary>Plays a script of content/dialogs once the actions before it have finished.</summary>
        public StateMachineGraph Play(string script) => graph.Then(_ => new DialogFromFile { TextFile = DialogScript.Prefix + script });

        /// <summary>Leaves for another state if the studio is so by the time the actions before have finished.</summary>
        public StateMachineGraph If(Func<StudioProgress, bool> question, string state) =>
            graph.Then(_ => new IsStudio(question) { yesEvent = state }).On(state, state);

        public StateMachineGraph Unless(Func<StudioProgress, bool> question, string state) => graph.If(studio => !question(studio), state);

        /// <summary>Gives the player the game back until the studio is ready for the next step.</summary>
        public StateMachineGraph LetPlayUntil(Func<StudioProgress, bool> isReady) => graph
            .Do<ClearGuidance>()
            .Then(_ => new UnlockCameraFromSceneElement())
            .Do<UnlockInput>()
            .Do(_ => new WaitForCity(isReady));

        /// <summary>
        /// Adds the last state, to which every dead end and every error leads as well. The tutorials that may follow are tried in order.
        /// </summary>
        public StateMachineGraph EndWith(params eKinetraTutorial[] next)
        {
            graph.OnAny(TutorialGuard.DeadEnd, End).OnAny(KinetraUIEventListener.OPEN_EVENT + nameof(ErrorPopup), End)
                .State(End)
                .Do<ClearGuidance>()
                .Then(machine => new FinishKinetraTutorial
                {
                    tutorialId = machine.Variable<string>(TutorialHelper.FSM_NAME_ID), nextTutorialId = next.FirstOrDefault(),
                });
            foreach (var other in next.Skip(1))
                graph.Do(_ => new TryToStartTutorial { nextTutorialId = other });
            return graph;
        }
    }
}
