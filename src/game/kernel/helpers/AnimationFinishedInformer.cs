namespace Orvanta.Core;

/// <summary>Wants to know when the animator on its object, or on one below it, has left a state.</summary>
public interface IAnimationFinishedListener
{
    void OnAnimationFinished();
}

/// <summary>Listens to the animator on its object, and notifies the listeners on that object and its ancestors.</summary>
/// <param name="states">The states whose end counts; without any, every state does.</param>
public sealed class AnimationFinishedInformer(params string[] states) : Component
{
    Animator? animator;

    protected override void OnEnable()
    {
        animator = Get<Animator>();
        animator?.StateEnded += OnStateEnded;
    }

    protected override void OnDisable() => animator?.StateEnded -= OnStateEnded;

    void OnStateEnded(AnimatorState state)
    {
        if (states.Length > 0 && !states.Contains(state.Name))
            return;
        for (var at = Object; at is { IsActive: true }; at = at.Parent)
            for (var (i, count) = (0, at.Components.Count); i < count; i++)
                (at.Components[i] as IAnimationFinishedListener)?.OnAnimationFinished();
    }
}
