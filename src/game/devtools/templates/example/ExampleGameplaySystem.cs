/*
 * Gates a UISystem behind a play flag: the engine's update reaches the menus through Tick while
 * IsPlaying is true, so Pause also stops their key handling. Initialize leaves the flag unchanged.
 */
using Orvanta.Core;

namespace Ovranta.Game;

/// <summary>The loop of the example game, which has nothing but menus.</summary>
public sealed class ExampleGameplaySystem(UISystem uiSystem) : Component, IUpdated
{
    public bool IsInitialized { get; private set; }

    public bool IsPlaying { get; set; }

    public void Initialize()
    {
        uiSystem.Initialize();
        IsInitialized = true;
    }

    public void Pause() => IsPlaying = false;

    public void Resume() => IsPlaying = true;

    public void Tick(float deltaTime)
    {
        if (IsPlaying)
            uiSystem.Tick(deltaTime);
    }

    void IUpdated.Update(float delta) => Tick(delta);
}
