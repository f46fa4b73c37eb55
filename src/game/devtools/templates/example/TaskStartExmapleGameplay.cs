using Ovranta.Game;

namespace Orvanta.Game.Tasks;

/// <summary>Initializes the example game and lets it run.</summary>
public sealed class TaskStartExmapleGameplay(ExampleGameplaySystem gameplaySystem) : Core.Task
{
    protected override void DoStart()
    {
        gameplaySystem.Initialize();
        gameplaySystem.IsPlaying = true;
        Complete();
    }
}
