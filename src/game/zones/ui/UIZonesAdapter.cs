using Orvanta.Core;
using Orvanta.Core.Game.Utils;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Builders;
using Orvanta.Kinetra.Modules.Currency;
using Orvanta.Kinetra.Modules.Employees;
using Orvanta.Kinetra.Modules.FilmResources;
using Orvanta.Kinetra.Modules.Tutorials;
using Orvanta.Kinetra.Modules.Upgrades;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;
using SkiaSharp;

namespace Orvanta.Kinetra.UI;

/// <summary>The studio's buildings as menus show them: names, prices, times, colors and pictures.</summary>
public sealed partial class UIZonesAdapter(
    IZonesSystem zones,
    IBuildersSystem builders,
    IEmployeesSystem employees,
    IAssetProvider assets,
    IColorLibrary colors,
    IBonusService bonuses,
    IZonesUpgradesBonusService upgradeBonuses,
    TimeToPremiumCurrencyService timePrices,
    Localization texts)
{
    const string UI_PREFIX = "UI_";
    const string NAME_SUFFIX = "_NAME";
    const string DESCRIPTION_SUFFIX = "_DESC";
    const string LOCALIZATION_SHEET = "UPGRADES";
    const string NOT_BUILD_KEY = "UI_EMPLOYEE_AVAILABLE";
    const string SCRIPT_ZONE_ID = "F01_R_SCRIPT";
    const string BUTTON_LOCAL_NAME = "button_local_background";

    [Inject]
    ITutorialHelper Tutorials { get; set; } = null!;

    [Inject]
    IFilmResourcesSystem FilmResources { get; set; } = null!;

    // Names and descriptions

    /// <summary>A workplace that isn't built yet is an offer.</summary>
    public string GetZoneName(KinetraZoneController zone) => texts.Get(zone.IsBuilt ? UI_PREFIX + zone.ID + NAME_SUFFIX : NOT_BUILD_KEY);

    public string GetUpgradeName(UpgradeController upgrade) => texts.Get(UI_PREFIX + upgrade.ID + NAME_SUFFIX, LOCALIZATION_SHEET);

    /// <summary>What a building is for, or what whoever takes a workplace does.</summary>
    public string GetZoneDescription(KinetraZoneController zone) => texts.Get(UI_PREFIX + zone.ID + DESCRIPTION_SUFFIX);

    /// <summary>The value in it is a total, so the present one stands beside it for as long as more is for sale.</summary>
    public string GetUpgradeDescription(UpgradeController upgrade)
    {
        var format = texts.Get(UI_PREFIX + upgrade.ID + DESCRIPTION_SUFFIX, LOCALIZATION_SHEET);
        var value = GetUpgradeValueFormatted(upgrade);
        return string.Format(format, upgrade.IsAtMaxLevel
            ? value
            : string.Format(texts.Get("UI_UPGRADE_NOW_AND_NEXT"), Format(upgrade, GetBonusValue(upgrade)), value));
    }

    /// <summary>What the next level gives, or the present one where no other is for sale.</summary>
    public string GetUpgradeValueFormatted(UpgradeController upgrade) =>
        Format(upgrade, upgrade.IsAtMaxLevel ? GetBonusValue(upgrade) : GetNextBonusValue(upgrade));

    /// <summary>What a workplace waits for before it can rise: its improvements first, then its building, then builders.</summary>
    public string GetNextLevelGoal(KinetraZoneController workplace)
    {
        var next = workplace.Level + 1;
        if (!workplace.Upgrades.TierIsAtMax)
            return texts.Get("UI_TIER_GOAL");
        return workplace.MeetRequirements(next) == eRequirementResult.PREREQUISITES_NOT_MET
            ? string.Format(texts.Get("UI_ZONE_LEVEL_REQUIRED"), workplace.PrerequisitesByLevel[next].values[0])
            : GetNoBuildersReason();
    }

    /// <summary>Says that all builders are busy, and where to find more as long as there are some.</summary>
    public string GetNoBuildersReason() => texts.Get(
        builders.HasMaxBuilders ? "UI_ZONE_REQUIREMENTS_NO_BUILDERS_AVAILABLE" : "UI_ZONE_REQUIREMENTS_BUILDERS_IN_SHOP");

    // Prices, times and gains

    public float GetBuildCost(KinetraZoneController zone) => zone.Model.GetBuildCost(zone.Level);

    public float GetUpgradeCost(KinetraZoneController zone) => zone.GetLevelUpCost();

    public float GetBuildDuration(KinetraZoneController zone) => zone.model.GetBuildDuration(zone.Level + 1);

    /// <summary>Seconds that the builders still need, or would need for the next level. The one that has begun counts.</summary>
    public float GetTimeToNextLevel(KinetraZoneController zone) =>
        zone.IsBuilding ? MathF.Ceiling(zone.Build.RemainingTime) : GetBuildDuration(zone);

    /// <summary>Gems for the rest of a build. The lesson about it gives the first one for free.</summary>
    public int GetFinishCost(KinetraZoneController zone) =>
        zone.ID == SCRIPT_ZONE_ID && Tutorials.CurrentTutorial == eKinetraTutorial.Tutorial06
            ? 0
            : timePrices.GetFinishTimeHardCurrencyPrice((int)MathF.Ceiling(zone.Build.RemainingTime));

    public float GetUpgradeCost(UpgradeController upgrade) => upgrade.GetLevelUpCost();

    public bool CanBeUpgraded(UpgradeController upgrade) => upgrade.CanLevelUp();

    public float GetBonusValue(UpgradeController upgrade) => upgrade.GetBonusValue();

    public float GetNextBonusValue(UpgradeController upgrade) => upgrade.GetBonusValue(upgrade.Level + 1);

    public float GetBonusValueDiff(UpgradeController upgrade) => GetNextBonusValue(upgrade) - GetBonusValue(upgrade);

    /// <summary>Whether the building's improvements have earned a prize that hasn't been given yet.</summary>
    public bool CheckClaimRewards(string parentZoneId, out int tierIndex, out int prizeIndex, out UpgradeTierStaticModel staticModel)
    {
        var zone = (KinetraZoneController)zones.Find(parentZoneId)!;
        var tier = zone.Upgrades.Tier!;
        (tierIndex, prizeIndex, staticModel) = (zone.CurrentTierIndex, tier.GetPendingPrizeIndex(), tier.model.staticModel);
        return prizeIndex != -1;
    }

    // Staff

    public int GetHiredEmployees(KinetraZoneController zone) => zone.Employees.EmployeesHired.Count;

    public int GetEmployeesCapacity(KinetraZoneController zone) => zone.GetEmployeeCapacity(zone.Level);

    public int GetNextEmployeesCapacity(string zoneId) =>
        zones.Find(zoneId) is KinetraZoneController zone ? zone.GetEmployeeCapacity(zone.Level + 1) : 0;

    public float GetHireEmployeePrice(KinetraZoneController zone) => employees.GetHiringCost(GetHiredEmployees(zone), zone.EmployeeType);

    public float GetEmployeeWageCost(KinetraZoneController zone) => employees.GetWageCost(GetHiredEmployees(zone), zone.EmployeeType);

    /// <summary>Wages aren't counted by buildings.</summary>
    public float GetTotalEmployeesWageCost(KinetraZoneController zone) => 0;

    public bool HasEmployeeSpotAvailable(KinetraZoneController zone) => GetHiredEmployees(zone) < GetEmployeesCapacity(zone);

    // What lies in a building

    /// <summary>The place among its neighbours, from 0; a building that isn't among them comes after the last.</summary>
    public int GetIndexInHierarchy(KinetraZoneController zone)
    {
        var neighbours = zone.Hierarchy.ParentZone?.Hierarchy.Children ?? [];
        var index = neighbours.FindIndex(other => other.model.id == zone.model.id);
        return index < 0 ? neighbours.Count : index;
    }

    public int GetBuiltChildren(KinetraZoneController zone) => zone.Hierarchy.Find(child => child.IsBuilt).Count;

    public int GetBuildableChildren(KinetraZoneController zone) =>
        zone.Hierarchy.Find<KinetraZoneController>(child => child.IsBuildable).Count;

    public List<KinetraZoneController> GetAllResourceGenerators() =>
        zones.Find<KinetraZoneController>(zone => zone is IFilmResourceGenerator && zone.IsBuilt);

    /// <summary>Units in a minute from all workshops of the same kind.</summary>
    public int GetCurrentResourcesProduction(IFilmResourceGenerator generator) =>
        (int)FilmResources.GetAmountProducedForTime(generator.ResourceType, 60);

    // Film sets

    public Sprite? GetLocalTabIllustration() => FindSprite(BUTTON_LOCAL_NAME);

    public Sprite? GetLocalIllustrationIcon(KinetraZoneController local) => FindSprite("icon_local_" + local.StaticModel.setName);

    public Sprite? GetLocalIcon(KinetraZoneController local) => FindSprite("icon_set_" + local.StaticModel.setName);

    public Sprite? GetLocalCardBackgroundColorId(KinetraZoneController local) => FindSprite(local.StaticModel.setName switch
    {
        "1" => "tab_deer",
        "2" => "tab_lion",
        "3" => "tab_dolphin",
        "4" => "tab_flamingo",
        _ => "icon_close",
    });

    public SKColor GetLocalEastPanelBackgroundColor(KinetraZoneController local) =>
        colors.GetAssociatedColor("LOCAL_" + local.StaticModel.setName + "_EAST_PANEL");

    public SKColor GetLocalCenterPanelBackgroundColor(KinetraZoneController local) =>
        colors.GetAssociatedColor("LOCAL_" + local.StaticModel.setName + "_CENTER_PANEL");

    public int GetLocalFocusBonus(KinetraZoneController local) => bonuses.GetLocalFocusPointsBonus(local);

    public int GetLocalQualityBonus(KinetraZoneController local) => bonuses.GetRawLocalQualityBonus(local);

    Sprite? FindSprite(string name) => assets.ProvideResourceByName<Sprite>(name);

    static string Format(UpgradeController upgrade, float value) => upgrade.StaticModel.valueType == eValueType.PERCENTAGE
        ? "+" + GameLanguage.ToPercent(value * 100)
        : ToShortForm(value);

    /// <summary>A decimal only where there is something to say with it.</summary>
    static string ToShortForm(float number) => number.ToString(number % 1 == 0 ? "N0" : "N1", GameLanguage.Numbers);
}
