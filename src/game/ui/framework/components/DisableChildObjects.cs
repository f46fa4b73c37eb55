namespace Orvanta.Core;

/// <summary>Takes things out of sight while an animation doesn't need them, such as a cup after the break.</summary>
public sealed class DisableChildObjects(string state) : AnimatorStateBehaviour(state)
{
    SceneObject?[]? gameObjects;

    public string[] objectNames { get; init; } = [];

    public bool onEnter { get; init; } = true;

    public bool onExit { get; init; }

    protected override void OnStateEnter()
    {
        if (onEnter)
            Disable();
    }

    protected override void OnStateExit()
    {
        if (onExit)
            Disable();
    }

    void Disable()
    {
        gameObjects ??= [.. objectNames.Select(FindAnimated)];
        foreach (var (found, name) in gameObjects.Zip(objectNames))
            if (found is null)
                Engine.Log.Error($"Unable to find object with name {name} under {Object.Name}");
            else
                found.IsActive = false;
    }
}
