/*
 * Looks the person up again on each entry and lets the subclass act on it through OnEnterInternal,
 * where Person is set.
 */
namespace Orvanta.People;

/// <summary>A step that somebody takes whose id the state machine knows.</summary>
public abstract class PeopleStateBaseAction : StateAction
{
    public Setting<int> peopleId { get; init; }

    protected PeopleController Person { get; private set; } = null!;

    [Inject]
    protected IPeopleSystem PeopleSystem { get; private set; } = null!;

    [Inject]
    EngineLog Log { get; set; } = null!;

    protected sealed override void OnEnter()
    {
        if (PeopleSystem.Find(peopleId.Value) is { } found)
        {
            Person = found;
            OnEnterInternal();
        }
        else
        {
            Log.Error($"Unable to find people with id {peopleId.Value}. Action {GetType().Name} wont execute.");
        }
        // Runs for a missing person too, so an unknown id is logged and doesn't hold up the state.
        Finish();
    }

    protected abstract void OnEnterInternal();
}
