namespace Orvanta.Frameworks.Achievements;

/// <summary>Maps the game's ids of achievements to those of a games account.</summary>
public interface IAchievementsContainer
{
    /// <summary>Empty for an achievement that the account doesn't know.</summary>
    string GetAchivementNativeId(string? name);
}
