namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Knows by which of its levels a bonus counts.</summary>
public interface IBonusLevelProvider
{
    int GetCurrentLevel();
}
