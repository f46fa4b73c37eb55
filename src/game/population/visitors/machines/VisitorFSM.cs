/*
 * Fits the general machinery for people to visitors, by fixing the state enum and the controller
 * type, so that visitor actions reach Route and Payment without casts.
 */
using Orvanta.Kinetra.Modules.People;

namespace Orvanta.Kinetra.Modules.Visitors;

public enum eVisitorState { SELECTOR, VISITING, EXITING }

/// <summary>What a visitor is doing.</summary>
public sealed class VisitorFSM(StateMachineGraph graph, eVisitorState state) : PeopleFsm<eVisitorState>(graph, state)
{
    /// <summary>
    /// Null when the machine drives a person who is no visitor.
    /// </summary>
    public VisitorPeopleController? VisitorController => PeopleController as VisitorPeopleController;
}

public sealed class GoToVisitorSubState : GoToSubState<eVisitorState>;

/// <summary>A step that only visitors take.</summary>
public abstract class VisitorControllerStateAction : PeopleControllerStateAction<VisitorPeopleController>;

public abstract class VisitorConditionalControllerAction : ConditionalPeopleControllerAction<VisitorPeopleController>;
