namespace Orvanta.Core;

/// <summary>Stands beside an animator and does something when it comes to a state, and when it leaves it.</summary>
public abstract class AnimatorStateBehaviour(string state) : Component
{
    Animator? animator;

    protected abstract void OnStateEnter();

    protected abstract void OnStateExit();

    protected SceneObject? FindAnimated(string name) => Object.Name == name ? Object : Object.Find(name);

    protected override void OnEnable()
    {
        animator = Get<Animator>();
        animator?.StateEnded += OnStateEnded;
        if (animator?.State.Name == state)
            OnStateEnter();
    }

    protected override void OnDisable() => animator?.StateEnded -= OnStateEnded;

    void OnStateEnded(AnimatorState left)
    {
        var (was, isNow) = (left.Name == state, animator!.State.Name == state);
        if (was && !isNow)
            OnStateExit();
        else if (isNow && !was)
            OnStateEnter();
    }
}
