using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.Modules.Employees;

/// <summary>Marks a place of work, where an employee does other things at work than at rest.</summary>
public sealed class EmployeeSlotView : KinetraSlotView
{
    public EmployeeSlotView() => type = eSlotType.EMPLOYEE;

    public List<StateAnimation> stateAnimations { get; init; } = [];

    public string[]? FindAnimationsForState(eEmployeeState state) => Find(state)?.allowedAnimations;

    public bool Serves(eEmployeeState state) => Find(state) is not null;

    public string GetStateAnimation(eEmployeeState state) =>
        GetRandomAnimation(FindAnimationsForState(state)) is { Length: > 0 } animation ? animation : GetAnimation();

    public void OnUsingStarted() => Switch(isUsed: true);

    public void OnUsingFinished() => Switch(isUsed: false);

    void Switch(bool isUsed)
    {
        foreach (var each in stateAnimations)
        {
            each.activateOnUsing?.IsActive = isUsed;
            each.deactivateOnUsing?.IsActive = !isUsed;
        }
    }

    StateAnimation? Find(eEmployeeState state) => stateAnimations.Find(each => each.state == state);

    /// <param name="activateOnUsing">Seen only while somebody works here: a lit lamp, a running machine.</param>
    /// <param name="deactivateOnUsing">Seen only while nobody does.</param>
    public sealed record StateAnimation(
        eEmployeeState state, string[] allowedAnimations, SceneObject? activateOnUsing = null, SceneObject? deactivateOnUsing = null);
}
