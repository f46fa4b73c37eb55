using Orvanta.Core;
using Orvanta.Kinetra.Modules.Bonus;

namespace Orvanta.Kinetra.Modules.Investigations;

/// <summary>How far a research has come. Its bonus has the same level.</summary>
public sealed class InvestigationModel(InvestigationStaticModel staticModel) : IBonusLevelProvider
{
    /// <summary>The server's second in which the running level-up ends.</summary>
    public int TimeFinishLevelUp;

    public InvestigationStaticModel StaticModel { get; } = staticModel;

    public int Level { get; set; }

    public bool IsLeveling { get; set; }

    public bool IsAtMaxLevel => Level + 1 >= StaticModel.LevelUpCost.Length;

    public float NextLevelCost => StaticModel.LevelUpCost.AtOrNearest(Level + 1);

    /// <summary>Seconds.</summary>
    public int NextLevelTime => StaticModel.LevelUpTime.AtOrNearest(Level + 1);

    public int GetCurrentLevel() => Level;
}
