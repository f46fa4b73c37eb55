using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.UI;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game;

/// <summary>Lets the studio catch up on the time that the player was away.</summary>
public sealed class TaskSimulateOffline : Core.Task
{
    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    IAwayService Away { get; set; } = null!;

    [Inject]
    SimulationSettings Limits { get; set; } = null!;

    [Inject]
    WelcomeMenuController WelcomeMenu { get; set; } = null!;

    protected override void DoStart()
    {
        if (SaveService.GetLastSerializedModel<GamePersistentModel>() is { version: not 0 })
            Simulate(Away.CalculateLimitedTimeAway());
        Complete();
    }

    void Simulate(int seconds)
    {
        if (seconds >= Limits.minTimeToSimulate)
            WelcomeMenu.SetData(Away.SimulateGame(seconds));
    }
}
