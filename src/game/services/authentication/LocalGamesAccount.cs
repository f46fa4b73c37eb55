/*
 * Plays the part of a games account using nothing but the preferences, where it keeps a profile id
 * and a JSON map from achievement id to percent. SignIn sets UserId, which alone decides whether
 * somebody is signed in. Loading and advancing achievements depend on that and answer through the
 * main thread's queue, whereas SignIn calls back before it returns.
 */
using Newtonsoft.Json;

namespace orvanta.authentication;

/// <summary>A games account that is a profile in this computer's preferences. Each of its achievements has a hundred steps.</summary>
public sealed class LocalGamesAccount(IPreferences preferences, MainThread mainThread) : IGamesAccount
{
    const string IdKey = "games_profile_id";
    const string AchievementsKey = "games_profile_achievements";

    public bool IsAuthenticated => UserId is not null;

    public string? UserId { get; private set; }

    /// <summary>Answers at once, because the start of the game waits for it.</summary>
    public void SignIn(Action<bool, string> onDone)
    {
        // The id is made once and then reused, so signing out and in again brings back the same
        // player.
        if (!preferences.Has(IdKey))
            preferences.SetString(IdKey, Guid.NewGuid().ToString("N"));
        UserId = preferences.GetString(IdKey);
        onDone(true, "");
    }

    public void SignOut() => UserId = null;

    public void LoadAchievements(Action<GamesAchievement[]?> onLoaded)
    {
        // Read before the post, so the callback gets the progress as it was at the time of the
        // call.
        var achievements = IsAuthenticated ? ReadProgress().Select(each => new GamesAchievement(each.Key, each.Value)).ToArray() : null;
        mainThread.Post(() => onLoaded(achievements));
    }

    public void ReportProgress(string nativeId, double percent, Action<bool> onDone) => Advance(nativeId, _ => percent, onDone);

    public void IncrementAchievement(string nativeId, int steps, Action<bool> onDone) => Advance(nativeId, now => now + steps, onDone);

    /// <summary>What has been achieved is never taken back.</summary>
    void Advance(string nativeId, Func<double, double> next, Action<bool> onDone)
    {
        var isAccepted = IsAuthenticated;
        if (isAccepted)
        {
            var progress = ReadProgress();
            var percent = progress.GetValueOrDefault(nativeId);
            // Progress only rises and stops at 100: with 40 stored, a report of 25 leaves 40, and
            // an increment of 70 gives 100 instead of 110.
            progress[nativeId] = Math.Min(GamesAchievement.Complete, Math.Max(percent, next(percent)));
            preferences.SetString(AchievementsKey, JsonConvert.SerializeObject(progress));
        }
        // While signed out nothing is stored and the callback hears false.
        mainThread.Post(() => onDone(isAccepted));
    }

    Dictionary<string, double> ReadProgress()
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, double>>(preferences.GetString(AchievementsKey)) ?? [];
        }
        catch (JsonException)
        {
            // Unreadable progress counts as none, and the next advance then replaces the stored
            // text.
            return [];
        }
    }
}
