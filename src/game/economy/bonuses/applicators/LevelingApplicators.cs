using Orvanta.Core;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Raises a theme by one level each time, until it has the level that the bonus names.</summary>
public sealed class LevelUpThematicApplicatorBonus(IThematicSystem thematics, EngineLog log) : FirstValueBonusApplicator(log)
{
    protected override void Apply(BonusModel bonus, float firstValue)
    {
        if (thematics.Thematics.TryGetValue(bonus.ExternalId.ToEnumType<eThematicType>(), out var theme) && theme.Level < firstValue)
            theme.LevelUp();
    }
}

/// <summary>Raises a building's premium upgrade by one level each time, until it has the level that the bonus names.</summary>
public sealed class PremiumUpgradeBonusApplicator(IZonesSystem zones, EngineLog log) : FirstValueBonusApplicator(log)
{
    protected override void Apply(BonusModel bonus, float firstValue)
    {
        var upgrade = zones.FindFirst<KinetraZoneController>(zone => zone.ID == bonus.ExternalId)?.Upgrades.PremiumUpgrade;
        if (upgrade is not null && upgrade.Level < (int)firstValue)
            upgrade.LevelUp();
    }
}
