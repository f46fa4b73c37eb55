using Orvanta.Core;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>A bonus at the level of whatever grants it.</summary>
public sealed class BonusModel(BonusStaticModel template, IBonusLevelProvider levelProvider)
{
    public BonusStaticModel Template { get; } = template;

    /// <summary>The theme, genre, campaign or zone that the bonus opens or raises; empty when it has none.</summary>
    public string ExternalId => (Template as KinetraBonusStaticModel)?.externalId ?? "";

    public int CurrentLevel => levelProvider.GetCurrentLevel();

    /// <summary>-1 for a bonus without values.</summary>
    public float CurrentBonus() => Template.bonus is [] ? -1 : Template.bonus.AtOrNearest(Math.Min(CurrentLevel, Template.maxLevel));
}
