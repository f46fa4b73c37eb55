namespace orvanta.authentication;

/// <summary>How far the player has come with one achievement, under the id that the games account knows it by.</summary>
public sealed record GamesAchievement(string id, double percentCompleted)
{
    public const double Complete = 100;

    public bool completed => percentCompleted >= Complete;
}

/// <summary>The platform's games account: who is playing, and their achievements. All callbacks run on the main thread.</summary>
public interface IGamesAccount
{
    bool IsAuthenticated { get; }

    /// <summary>Null while nobody is signed in.</summary>
    string? UserId { get; }

    /// <param name="onDone">Gets whether it worked, and the platform's reason if it didn't.</param>
    void SignIn(Action<bool, string> onDone);

    void SignOut();

    /// <param name="onLoaded">Gets null when the load fails.</param>
    void LoadAchievements(Action<GamesAchievement[]?> onLoaded);

    void ReportProgress(string nativeId, double percent, Action<bool> onDone);

    void IncrementAchievement(string nativeId, int steps, Action<bool> onDone);
}
