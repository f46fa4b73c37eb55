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
    DateTimeOffset? lastFrameTime;
    DateTimeOffset? leftAt;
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

    /// <summary>
    /// How long the game has stood still, minimized or on a sleeping computer. After a long absence it goes on counting through
    /// the restart, until <see cref="EndAbsence"/>.
    /// </summary>
    public TimeSpan Absence => Clock.GetUtcNow() - (leftAt ?? lastFrameTime) is { Ticks: > 0 } absence ? absence : TimeSpan.Zero;

    [Inject]
    TimeProvider Clock { get; set; } = null!;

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

    /// <summary>The game that has been loaded takes over the time until now.</summary>
    public void EndAbsence() => (leftAt, lastFrameTime) = (null, Clock.GetUtcNow());

    public void OnPauseChanged(bool isPaused)
    {
        if (isPaused)
        {
            pauseTime = ServerTime.GetServerTime();
            return;
        }
        lastTouchTime = Engine.Time.Now;
        GoOnAfter(ServerTime.GetServerTime() - pauseTime);
    }

    public void Update(float delta)
    {
        // A computer that goes to sleep tells nobody: all there is to see is the gap between two frames.
        GoOnAfter(Clock.GetUtcNow() - lastFrameTime);
        WatchForInactivity();
    }

    void GoOnAfter(TimeSpan? gap)
    {
        if (!isMinimizedCheckDisabled && gap?.TotalSeconds >= KernelSettings.maxMinimizedDuration)
        {
            leftAt ??= lastFrameTime;
            Engine.Scenes.Find<IAbsenceListener>()?.OnAbsence();
            Restart();
        }
        lastFrameTime = Clock.GetUtcNow();
    }

    void WatchForInactivity()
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
