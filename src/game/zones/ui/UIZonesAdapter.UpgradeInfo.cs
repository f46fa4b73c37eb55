/*
 * Turns the bonuses and the production of a zone into lines for menus. The present tier names the
 * kinds to show, GetUpgradeInfoData finds icon and amount for each, and GetValueString writes the
 * amount. For a whole building, the lines of its built children are made the same way and then
 * merged by kind.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Zones;

namespace Orvanta.Kinetra.UI;

/// <summary>What a building's improvements give together, line by line.</summary>
public enum eUpgradeInfoDataType
{
    /// <summary>
    /// The tier's infoData refers to these members by name, so a renamed member needs the same
    /// change in the data.
    /// </summary>
    TICKET_PRICE,
    FOCUS_POINTS,
    STUDIO_QUALITY,
    HYPE_TIME,
    RESOURCE_PRODUCTION,
    OUTSOURCING,
}

public sealed partial class UIZonesAdapter
{
    /// <summary>One line: a picture and an amount.</summary>
    public readonly record struct UpgradeInfoData(eUpgradeInfoDataType type, string iconName, string value, float amount);

    /// <summary>The lines that designers want for the building's present tier; only departments have a production.</summary>
    public List<UpgradeInfoData> GetUpgradeInfoData(KinetraZoneController zone) =>
    [
        .. from name in zone.Upgrades.Tier?.model.staticModel.infoData ?? []
           let type = name.ToEnumType<eUpgradeInfoDataType>()
           where type != eUpgradeInfoDataType.RESOURCE_PRODUCTION || zone is ResourceGeneratorZoneController
           select GetUpgradeInfoData(type, zone),
    ];

    /// <summary>
    /// A department's production is measured per minute and takes its icon from the resource.
    /// Everything else is a bonus with an icon named after the kind; production asked of another
    /// sort of zone comes out as 0.
    /// </summary>
    public UpgradeInfoData GetUpgradeInfoData(eUpgradeInfoDataType dataType, KinetraZoneController zone)
    {
        var (iconName, amount) = dataType == eUpgradeInfoDataType.RESOURCE_PRODUCTION && zone is ResourceGeneratorZoneController desk
            ? (SpriteNames.Of("", desk.ResourceType) + "_sphere", desk.ZoneFilmResourceSubController.GetProductionInOneMinute())
            : (SpriteNames.Of("icon_", dataType), GetBonus(dataType, zone));
        // Zero is written bare, without the unit that production otherwise carries. The raw amount
        // travels along because sums can't be made from the text.
        return new(dataType, iconName, amount == 0 ? "0" : GetValueString(dataType, amount), amount);
    }

    /// <summary>The lines of all that is built in a building, added up by their kind.</summary>
    public List<UpgradeInfoData> GetChildrenSummatoryUpgradeInfoData(KinetraZoneController zone)
    {
        var sums = new List<UpgradeInfoData>();
        foreach (var line in zone.Hierarchy.Find<KinetraZoneController>(child => child.IsBuilt).SelectMany(GetUpgradeInfoData))
        {
            // Lines keep the order in which their kinds first turn up, and the first line of a
            // kind also gives the icon.
            var index = sums.FindIndex(sum => sum.type == line.type);
            if (index < 0)
            {
                sums.Add(line);
                continue;
            }
            var amount = sums[index].amount + line.amount;
            // The line is a struct, so the changed copy has to be put back into the list. Amounts
            // of 12.5 and 8 become 20.5, and the text is written anew from that sum.
            sums[index] = sums[index] with { amount = amount, value = GetValueString(line.type, amount) };
        }
        return sums;
    }

    /// <summary>
    /// Production keeps one decimal even when whole, so 12 gets a zero behind it; other kinds drop
    /// it.
    /// </summary>
    public string GetValueString(eUpgradeInfoDataType type, float amount) => type == eUpgradeInfoDataType.RESOURCE_PRODUCTION
        ? string.Format(texts.Get("CM_PER_MIN", "COMMON"), amount.ToString("N1", GameLanguage.Numbers))
        : ToShortForm(amount);

    float GetBonus(eUpgradeInfoDataType type, KinetraZoneController zone)
    {
        // There is no default arm: a new kind without its own line here throws when it is asked
        // for. Production has no bonus to look up and gives 0.
        return type switch
        {
            eUpgradeInfoDataType.TICKET_PRICE => Sum(eSystemType.FILM_EARNINGS, eSubSystemType.INSTANT_EARNINGS, eResourceType.MONEY),
            eUpgradeInfoDataType.FOCUS_POINTS => Sum(eSystemType.FILM_RESOURCES, eSubSystemType.GENERAL, eResourceType.FOCUS_POINTS),
            eUpgradeInfoDataType.STUDIO_QUALITY => Sum(eSystemType.FILM_PRODUCTION, eSubSystemType.GENERAL, eResourceType.STUDIO_QUALITY),
            eUpgradeInfoDataType.HYPE_TIME => Sum(eSystemType.FILM_PRODUCTION, eSubSystemType.FILM_DURATION, eResourceType.HYPE),
            eUpgradeInfoDataType.OUTSOURCING => Sum(eSystemType.CURRENCY, eSubSystemType.LONG_TERM, eResourceType.MONEY),
            eUpgradeInfoDataType.RESOURCE_PRODUCTION => 0,
        };

        float Sum(eSystemType system, eSubSystemType subSystem, eResourceType resource) =>
            upgradeBonuses.GetBonusFromZone(zone, system, subSystem, resource);
    }
}
