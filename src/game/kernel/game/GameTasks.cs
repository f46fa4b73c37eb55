using Orvanta.Kinetra.Modules.Away;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.ZoneUsage;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game;

/// <summary>Sets up all features, then gives them back what they had saved. Zones, films and quests get theirs with the city.</summary>
public sealed class TaskInitializeGame : Core.Task
{
    [Inject]
    GameSystem GameSystem { get; set; } = null!;

    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    ICurrencyService CurrencyService { get; set; } = null!;

    [Inject]
    AwayTimeService AwayTime { get; set; } = null!;

    protected override void DoStart()
    {
        AwayTime.NoteReturn();
        GameSystem.Initialize();
        if (SaveService.GetLastSerializedModel<GamePersistentModel>() is { } studio)
            CurrencyService.LoadPersistentData(studio.currencies);
        Complete();
    }
}

/// <summary>Puts everybody to where their work has brought them by now.</summary>
public sealed class TaskSimulatePositions : Core.Task
{
    [Inject]
    IZoneUsageService ZoneUsageService { get; set; } = null!;

    protected override void DoStart()
    {
        ZoneUsageService.SimulateAllZonesUsage();
        Complete();
    }
}

/// <summary>From here on the studio lives.</summary>
public sealed class TaskStartGame : Core.Task
{
    [Inject]
    GameSystem GameSystem { get; set; } = null!;

    protected override void DoStart()
    {
        GameSystem.StartGame();
        Complete();
    }
}

/// <summary>Stops the studio's clocks.</summary>
public sealed class TaskPauseGame : Core.Task
{
    [Inject]
    GameSystem GameSystem { get; set; } = null!;

    protected override void DoStart()
    {
        GameSystem.PauseGameplay();
        Complete();
    }
}

/// <summary>Takes the studio down; its last part, the city, may take some frames more.</summary>
public sealed class TaskCleanGame : Core.Task
{
    [Inject]
    GameSystem GameSystem { get; set; } = null!;

    protected override void DoStart()
    {
        GameSystem.PauseGameplay();
        GameSystem.Dispose();
        Complete();
    }
}
