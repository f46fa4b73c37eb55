/*
 * Checks that an informer beside an animator tells a listener on the parent object when the named
 * state is over.
 */
using Orvanta.Core;

namespace Orvanta.Game.Tests.Kernel;

public sealed class AnimationFinishedInformerTests : IDisposable
{
    readonly TestStage stage = new();

    public void Dispose() => stage.Dispose();

    sealed class Listener : Component, IAnimationFinishedListener
    {
        public int Heard { get; private set; }

        public void OnAnimationFinished() => Heard++;
    }

    [Fact]
    public void Those_around_an_animator_hear_when_a_state_that_counts_is_over()
    {
        var (view, animator) = (new Listener(), new Animator(new AnimatorState("idle"), new AnimatorState("open", .3f, "idle")));
        stage.Scene.Add(new SceneObject("View") { view, new SceneObject("Chest") { animator, new AnimationFinishedInformer("open") } });

        animator.Play("open");
        Assert.Equal(0, view.Heard);
        // Starting the state must not count as its end; the steps outlast its .3, after which it
        // passes to idle.
        stage.Step(5);
        Assert.Equal(1, view.Heard);
    }
}
