/*
 * Lists the kinds of bonus, with NONE as the zero value that an unset field of this type holds.
 */
namespace Orvanta.Kinetra.Modules.Bonus;

/// <summary>What a research can grant.</summary>
public enum eBonusType
{
    NONE,
    UNLOCK_THEMATIC,
    UNLOCK_CAMPAIGN,
    UNLOCK_GENRE,
    CONTACT_LIST,
    BLOCKBUSTER_CAPACITY,
    FOCUS_POINTS,
    UNLOCK_ZONE,
    INCREASE_STUDIO_QUALITY,
    LEVEL_UP_THEMATIC,
    PREMIUM_UPGRADE,
    TICKET_PRICE,
    ROYALTIES_UP,
}
