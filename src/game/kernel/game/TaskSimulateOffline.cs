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

    [Inject]
    AwayTimeService AwayTime { get; set; } = null!;

    /// <summary>No save is written on the way: each holds either the whole absence with its reward, or none of it.</summary>
    protected override void DoStart()
    {
        SaveService.DisableSave();
        var seconds = Away.CalculateLimitedTimeAway();
        var wasAway = SaveService.GetLastSerializedModel<GamePersistentModel>() is { version: not 0 }
            && seconds >= Limits.minTimeToSimulate;
        if (wasAway)
            WelcomeMenu.SetData(Away.SimulateGame(seconds));
        AwayTime.NoteCaughtUp();
        SaveService.EnableSave();

        if (wasAway)
            SaveService.Save();
        Complete();
    }
}
