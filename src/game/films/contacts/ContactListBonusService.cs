/*
 * Works out the contact list's bonuses from research and from the zones that are built.
 */
using Orvanta.Kinetra.Modules.Bonus;
using Orvanta.Kinetra.Modules.Zones;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.ContactList;

public sealed class ContactListBonusService(BonusRuntimeModel bonuses) : IContactListBonusService
{
    [Inject]
    IZonesSystem Zones { get; set; } = null!;

    public int TotalBonusSpots() => bonuses.ContactListSpots.AdditiveBonus;

    /// <summary>
    /// At least 1, so a studio without a matching built zone doesn't multiply its spots by zero.
    /// </summary>
    public int GetCachedListSpotsMultiplier() =>
        Math.Max(1, Zones.Find<LocalZoneController>(set => set.IsBuilt).Count);
}
