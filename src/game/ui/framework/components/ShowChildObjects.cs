namespace Orvanta.Core;

/// <summary>Shows things only during an animation, such as the brush of somebody who paints.</summary>
public sealed class ShowChildObjects(string state) : AnimatorStateBehaviour(state)
{
    public string[] objectNames { get; init; } = [];

    protected override void OnStateEnter() => Show(true);

    protected override void OnStateExit() => Show(false);

    void Show(bool isShown)
    {
        foreach (var name in objectNames)
            FindAnimated(name)?.IsActive = isShown;
    }
}
