using Orvanta.Core;
using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Kinetra.Modules.Upgrades;

/// <summary>One improvement of a building. Each tier lets it rise further, from where the tier before has ended.</summary>
public sealed class UpgradeController(string parentZoneId, UpgradeModel model, ICurrencyService currencyService)
{
    public string parentZoneId { get; } = parentZoneId;

    public UpgradeModel model { get; } = model;

    public IUpgradeEventsListener? eventsListener { get; set; }

    public UpgradeStaticModel StaticModel => model.staticModel;

    public string ID => StaticModel.id;

    public int Level => model.level;

    public int MaxLevel => StaticModel.maxLevel;

    /// <summary>Whether it is paid in gems.</summary>
    public bool IsPremium => StaticModel.isPremium;

    /// <summary>What must be reached before a level can be bought.</summary>
    public Dictionary<int, PrerequisitesSetup> PrerequisitesByLevel { get; } = [];

    /// <summary>How many levels of the current tier are bought. What an older design has sold beyond them doesn't count.</summary>
    public int CurrentTierLevel => Math.Min(Level - GetCurrentTierMinimumLevel(), CurrentTierSpan);

    /// <summary>How many levels the current tier has to sell.</summary>
    public int CurrentTierSpan => GetCurrentTierMaximumLevel() - GetCurrentTierMinimumLevel();

    /// <summary>0 to 1; a tier without levels to sell is complete.</summary>
    public float CurrentTierProgress => CurrentTierSpan == 0 ? 1 : (float)CurrentTierLevel / CurrentTierSpan;

    /// <summary>Whether the current tier sells no more levels; a later one may.</summary>
    public bool IsAtMaxLevel => CurrentTierLevel >= CurrentTierSpan;

    public float CurrentValue => GetBonusValue();

    public int GetCurrentTierMinimumLevel() => model.currentTierIndex == 0 ? 0 : GetMaximumLevel(model.currentTierIndex - 1);

    public int GetCurrentTierMaximumLevel() => GetMaximumLevel(model.currentTierIndex);

    /// <param name="level">-1 for the current one.</param>
    public float GetBonusValue(int level = -1) =>
        StaticModel.bonusValue.AtOrNearest(Math.Min(level == -1 ? Level : level, MaxLevel));

    /// <summary>0 when there is nothing to buy.</summary>
    public float GetLevelUpCost() => IsAtMaxLevel ? 0 : StaticModel.levelUpCost.AtOrNearest(Level);

    public bool CanAffordPurchaseUpgrade() => IsPremium
        ? currencyService.CanAffordGemsPrice((int)GetLevelUpCost())
        : currencyService.CanAffordMoneyPrice(GetLevelUpCost());

    public bool CanLevelUp() => !IsAtMaxLevel && CanAffordPurchaseUpgrade();

    /// <summary>Raises the level; whoever calls has seen to it that it can be raised, and has paid.</summary>
    public void LevelUp()
    {
        SetLevel(Level + 1);
        eventsListener?.OnUpgradeLevelUp(this);
    }

    /// <summary>Changes the level without telling anybody.</summary>
    public void SetLevel(int level) => model.level = Math.Clamp(level, 0, MaxLevel);

    public UpgradePersistentModel Save() => new() { id = ID, level = Level };

    public void Load(UpgradePersistentModel record)
    {
        if (record.id != ID || record.level == Level)
            return;
        model.level = record.level;
        eventsListener?.OnUpgradeLevelUp(this);
    }

    int GetMaximumLevel(int tierIndex) =>
        StaticModel.maxLevelPerTier is { } perTier && tierIndex < perTier.Length ? perTier[tierIndex] : MaxLevel;
}
