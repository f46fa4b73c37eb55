namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>What money or idea points were moved for.</summary>
public enum eCurrencyConcept
{
    UNKNOWN,
    HACK,
    HIRE,
    WAGES,
    FILM_EARNINGS,
    FILM_ANALYSIS,
    UPGRADE,
    PREMIUM_UPGRADE,
    RESEARCH,
    FILM_CREATION,
    VIDEO_BOOSTER,
    START_CAMPAIGN,
    START_GAME,
    THEMATIC,
    PASSIVE_IDEA_POINTS,
    PASSIVE_MONEY,
    SPECIAL_EVENT,
    AWAY_SIMULATION,
    VISIT,
}

public static class CurrencyConceptExtensions
{
    /// <summary>How listeners are told of the concept.</summary>
    public static string ToTag(this eCurrencyConcept concept) => concept == eCurrencyConcept.UNKNOWN ? "" : concept.ToString();
}
