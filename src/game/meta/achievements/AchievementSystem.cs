/*
 * Maps the game's achievement ids to native ones, sends reports to the account and answers queries
 * from loaded, the snapshot of the last successful load. An accepted report raises an event on the
 * bus and then reloads the snapshot; the result true only means that the report was sent.
 * Initialize asks for the first snapshot, and until a load succeeds the queries find nothing.
 * Subclasses supply only SendProgress.
 */
using orvanta.authentication;
using Orvanta.Messaging;

namespace Orvanta.Frameworks.Achievements;

/// <inheritdoc/>
/// <remarks>Platforms differ only in how progress is added. Failed reports and loads are ignored.</remarks>
public abstract class AchievementSystem(IAchievementsContainer container, IMessageBus messageBus, IGamesAccount account)
    : IAchievementSystem
{
    GamesAchievement[] loaded = [];

    protected IGamesAccount Account { get; } = account;

    public void Initialize() => RefreshAchievements();

    public bool IsUnlocked(string? id) => FindAchievement(id)?.completed ?? false;

    public double GetProgress(string? id) => FindAchievement(id)?.percentCompleted ?? 0;

    /// <summary>
    /// Also null for a mapped id that the last load didn't bring. After a sign-out the old records
    /// stay in loaded, but FindNativeId gives null, so they can't be reached.
    /// </summary>
    public GamesAchievement? FindAchievement(string? id) =>
        FindNativeId(id) is { } nativeId ? Array.Find(loaded, record => record.id == nativeId) : null;

    public bool Unlock(string? id)
    {
        if (id == null || FindNativeId(id) is not { } nativeId)
            return false;

        Account.ReportProgress(nativeId, GamesAchievement.Complete, isAccepted =>
        {
            if (!isAccepted)
                return;
            // The snapshot is still the old one here, so a listener that queries at once may not
            // see the unlock yet.
            messageBus.Notify(new AchievementUnlockedEvent(id, nativeId));
            RefreshAchievements();
        });
        return true;
    }

    public bool AddProgress(string? id, int progressDelta)
    {
        if (id == null || FindNativeId(id) is not { } nativeId)
            return false;

        SendProgress(nativeId, progressDelta, isAccepted =>
        {
            if (!isAccepted)
                return;
            messageBus.Notify(new AchievementProgressUpdatedEvent(id, nativeId, progressDelta));
            // The check must wait for the reload, because GetProgress reads the snapshot. Unlock
            // reloads without a callback, which ends the chain.
            RefreshAchievements(() => UnlockIfComplete(id));
        });
        return true;
    }

    protected abstract void SendProgress(string nativeId, int progressDelta, Action<bool> onReported);

    void UnlockIfComplete(string id)
    {
        if (GetProgress(id) >= GamesAchievement.Complete)
            Unlock(id);
    }

    /// <summary>Null while nobody is signed in, and for an id that the container doesn't map.</summary>
    string? FindNativeId(string? id) =>
        Account.IsAuthenticated && !string.IsNullOrEmpty(id) && container.GetAchivementNativeId(id) is { Length: > 0 } found ? found : null;

    void RefreshAchievements(Action? onSuccess = null)
    {
        if (!Account.IsAuthenticated)
            return;

        Account.LoadAchievements(records =>
        {
            // A failed load keeps the earlier snapshot and skips the callback.
            if (records == null)
                return;
            loaded = records;
            onSuccess?.Invoke();
        });
    }
}

/// <summary>Progress is a number of steps that the account adds up.</summary>
public sealed class AndroidAchievementSystem(IAchievementsContainer container, IMessageBus messageBus, IGamesAccount account)
    : AchievementSystem(container, messageBus, account)
{
    protected override void SendProgress(string nativeId, int progressDelta, Action<bool> onReported) =>
        Account.IncrementAchievement(nativeId, progressDelta, onReported);
}

/// <summary>Progress is the new percentage, not an addition to the old one.</summary>
public sealed class iOSAchievementSystem(IAchievementsContainer container, IMessageBus messageBus, IGamesAccount account)
    : AchievementSystem(container, messageBus, account)
{
    /// <summary>
    /// Calls with 40 and then 30 report 40 percent and then 30, not 70.
    /// </summary>
    protected override void SendProgress(string nativeId, int progressDelta, Action<bool> onReported) =>
        Account.ReportProgress(nativeId, progressDelta, onReported);
}
