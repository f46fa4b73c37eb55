using orvanta.authentication;
using Orvanta.Core;

namespace Orvanta.Frameworks.Achievements;

/// <summary>Reports achievements to the player's games account, and reads their state back.</summary>
/// <remarks>While nobody is signed in, and for an id that the account doesn't know, every answer is false, 0 or null.</remarks>
public interface IAchievementSystem : IInitializable
{
    bool IsUnlocked(string? id);

    /// <summary>Returns whether the report was sent.</summary>
    bool Unlock(string? id);

    /// <summary>Returns whether the report was sent. An achievement that reaches 100 percent is unlocked.</summary>
    bool AddProgress(string? id, int progressDelta);

    /// <summary>In percent.</summary>
    double GetProgress(string? id);

    GamesAchievement? FindAchievement(string? id);
}
