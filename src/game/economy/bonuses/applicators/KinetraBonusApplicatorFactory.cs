/*
 * Turns the type text of a bonus template into the applicator that carries it out, handing each
 * one just the systems it needs. BonusSystem calls Create once for each bonus it makes.
 * Applicators that add up share the sums in the one BonusRuntimeModel, so a new applicator still
 * replaces what was given earlier under the same bonus id.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Genres;
using Orvanta.Kinetra.Modules.Thematics;
using Orvanta.Zones;

namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>Knows the applicator of each kind of bonus.</summary>
public sealed class KinetraBonusApplicatorFactory(
    BonusRuntimeModel granted, IGenresSystem genres, IThematicSystem thematics, IZonesSystem zones, EngineLog log) : IBonusApplicatorFactory
{
    /// <summary>
    /// NONE is the fallback for the conversion and has no arm of its own, so it ends in Refuse. A
    /// new kind of bonus needs an arm here, or it is refused as well.
    /// </summary>
    public IBonusApplicator? Create(BonusStaticModel template) => template.type.ToEnum(eBonusType.NONE) switch
    {
        eBonusType.UNLOCK_THEMATIC => new ThematicUnlockBonusApplicator(thematics),
        eBonusType.UNLOCK_CAMPAIGN => new CampaignUnlockBonusApplicator(granted),
        eBonusType.UNLOCK_GENRE => new GenreUnlockBonusApplicator(genres),
        eBonusType.CONTACT_LIST => new ContactListSpotBonusApplicator(granted, log),
        eBonusType.BLOCKBUSTER_CAPACITY => new BlockbusterCapacityBonusApplicator(granted, log),
        eBonusType.FOCUS_POINTS => new FocusPointsBonusApplicator(granted, log),
        eBonusType.UNLOCK_ZONE => new UnlockZoneBonusApplicator(),
        eBonusType.INCREASE_STUDIO_QUALITY => new IncreaseStudioQualityBonusApplicator(),
        eBonusType.LEVEL_UP_THEMATIC => new LevelUpThematicApplicatorBonus(thematics, log),
        eBonusType.PREMIUM_UPGRADE => new PremiumUpgradeBonusApplicator(zones, log),
        eBonusType.TICKET_PRICE => new TicketPriceBonusApplicator(granted),
        eBonusType.ROYALTIES_UP => new RoyaltiesUpBonusApplicator(granted),
        _ => Refuse(template),
    };

    /// <summary>
    /// The null goes into the BonusController, whose Apply then only announces the bonus.
    /// </summary>
    IBonusApplicator? Refuse(BonusStaticModel template)
    {
        log.Error("No correct type found named: " + template.type);
        return null;
    }
}
