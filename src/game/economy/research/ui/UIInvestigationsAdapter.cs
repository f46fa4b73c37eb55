using Orvanta.Core;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Investigations;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>Researches as menus show them: their pictures, what they promise, and what it costs not to wait for them.</summary>
public sealed class UIInvestigationsAdapter(
    TimeToPremiumCurrencyService timePrices, IAssetProvider assets, IThematicSystem thematics, IZonesSystem zones,
    UIZonesAdapter zonesAdapter)
{
    const string ICON_PREFIX = "icon_";
    const string LEVEL_KEY = "_LVL_";
    const string TutorialInvestigation = "I_UNLOCK_GHOST_LVL_1";

    public bool IsLeveledInvestigation(KinetraInvestigationController investigation) => investigation.Id.Contains(LEVEL_KEY);

    /// <summary>All levels of a chain share one icon.</summary>
    public Sprite? GetSpriteForInvestigation(KinetraInvestigationController investigation) =>
        FindSprite(ICON_PREFIX + investigation.Id.Split(LEVEL_KEY)[0]);

    public Sprite? GetSpriteForInvestigationLevel(KinetraInvestigationController investigation) =>
        FindSprite(ICON_PREFIX + "i" + investigation.Id[Math.Max(0, investigation.Id.IndexOf(LEVEL_KEY, StringComparison.Ordinal))..]);

    /// <summary>A still from the films that a new theme or genre allows; null for other research.</summary>
    public Sprite? GetScene(KinetraInvestigationController investigation) => investigation.BonusType switch
    {
        eBonusType.UNLOCK_THEMATIC or eBonusType.LEVEL_UP_THEMATIC => FindSprite("scene_" + investigation.BonusExternalID),
        eBonusType.UNLOCK_GENRE => FindSprite("scene_genre_" + investigation.BonusExternalID),
        _ => null,
    };

    /// <summary>What lies behind the icon of a research without a scene.</summary>
    public Sprite? GetGround(KinetraInvestigationController investigation) => FindSprite(investigation.BonusType switch
    {
        eBonusType.TICKET_PRICE or eBonusType.UNLOCK_ZONE => "ground_dolphin",
        eBonusType.ROYALTIES_UP or eBonusType.CONTACT_LIST => "ground_lion",
        eBonusType.UNLOCK_CAMPAIGN => "ground_deer",
        _ => "ground_plum",
    });

    /// <summary>The research that the tutorial has the player finish costs nothing.</summary>
    public bool IsFreeToFinish(KinetraInvestigationController investigation) => investigation.Id == TutorialInvestigation;

    public int GetGemsFinishCost(KinetraInvestigationController investigation) =>
        IsFreeToFinish(investigation) ? 0 : timePrices.GetFinishTimeHardCurrencyPrice(investigation.RemainingResearchTime);

    public string GetFormattedDescription(KinetraInvestigationController investigation)
    {
        var text = investigation.Description;
        var value = investigation.Bonus?.Model.Template.bonus.FirstOrDefault() ?? 0;
        return investigation.BonusType switch
        {
            eBonusType.NONE or eBonusType.UNLOCK_THEMATIC or eBonusType.UNLOCK_CAMPAIGN or eBonusType.UNLOCK_GENRE
                or eBonusType.UNLOCK_ZONE => text,
            eBonusType.CONTACT_LIST or eBonusType.BLOCKBUSTER_CAPACITY or eBonusType.FOCUS_POINTS or eBonusType.TICKET_PRICE =>
                string.Format(text, (int)value),
            eBonusType.LEVEL_UP_THEMATIC => DescribeThemeLevel(text, investigation.BonusExternalID, (int)value),
            eBonusType.PREMIUM_UPGRADE => DescribePremiumUpgrade(text, investigation.BonusExternalID),
            eBonusType.ROYALTIES_UP => string.Format(text, (value * 100).ToString("N0", GameLanguage.Numbers)),
            eBonusType.INCREASE_STUDIO_QUALITY => "",
        };
    }

    /// <summary>The text may name the quality at that level, the quality at the level below, and the number of roles.</summary>
    string DescribeThemeLevel(string text, string themeId, int level)
    {
        return thematics.Thematics.TryGetValue(themeId.ToEnumType<eThematicType>(), out var theme)
            ? string.Format(text, QualityAt(level), QualityAt(Math.Max(0, level - 1)), theme.StaticModel.actorsCapacity.AtOrNearest(level))
            : "";

        string QualityAt(int level) => theme.GetTotalQualityBonus(level).ToDotSeparated("N0");
    }

    string DescribePremiumUpgrade(string text, string zoneId) =>
        zones.FindFirst<KinetraZoneController>(zone => zone.ID == zoneId)?.Upgrades.PremiumUpgrade is { } upgrade
            ? string.Format(text, zonesAdapter.GetUpgradeValueFormatted(upgrade))
            : "";

    Sprite? FindSprite(string name) => assets.ProvideResourceByName<Sprite>(name.ToLowerInvariant());
}
