using orvanta.coreserver.controllers;
using Orvanta.Core.Events;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>
/// Restarts the game when its state may be stale: after a sync error, or a long absence. It also detects when the player has been
/// inactive for a while.
/// </summary>
public sealed class RestartManager : Component, IUpdated, IApplicationListener
{
    DateTime? pauseTime;
    double lastTouchTime;

    public required TaskManager restartTasks { get; init; }

    public required TaskManager inactivityTasks { get; init; }

    /// <summary>Time spent outside isn't counted while the store's own window is open.</summary>
    public bool isMinimizedCheckDisabled { get; set; }

    /// <summary>Off until the game is ready to be played. Switched on, it counts from that moment.</summary>
    public bool isInactivityCheckDisabled
    {
        get;
        set
        {
            field = value;
            if (!value)
                lastTouchTime = Engine.Time.Now;
        }
    } = true;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    [Inject]
    KernelSettings KernelSettings { get; set; } = null!;

    [Inject]
    ServerTimeController ServerTime { get; set; } = null!;

    [Inject]
    UserModel User { get; set; } = null!;

    public void Restart()
    {
        isMinimizedCheckDisabled = false;
        isInactivityCheckDisabled = true;
        restartTasks.StartTasks();
    }

    public void OnPauseChanged(bool isPaused)
    {
        if (isPaused)
        {
            pauseTime = ServerTime.GetServerTime();
            return;
        }
        if (!isMinimizedCheckDisabled && (ServerTime.GetServerTime() - pauseTime)?.TotalSeconds >= KernelSettings.maxMinimizedDuration)
            Restart();
        else
            lastTouchTime = Engine.Time.Now;
    }

    public void Update(float delta)
    {
        if (isInactivityCheckDisabled)
            return;
        if (Engine.Input.HasTouched)
        {
            lastTouchTime = Engine.Time.Now;
            return;
        }
        if (Engine.Input.IsPointerHeld || User.isTutorialRunning || Engine.Time.Now - lastTouchTime < KernelSettings.maxInactivityDuration)
            return;
        isInactivityCheckDisabled = true;
        inactivityTasks.StartTasks();
    }

    [Inject]
    void Subscribe() => MessageBus.SubscribeToGlobalBus<SyncErrorEvent>(OnSyncError);

    protected override void OnDestroy() => MessageBus.UnSubscribeFromGlobalBus<SyncErrorEvent>(OnSyncError);

    void OnSyncError(SyncErrorEvent error)
    {
        Engine.Log.Error("Sync Error event received");
        Restart();
    }
}
