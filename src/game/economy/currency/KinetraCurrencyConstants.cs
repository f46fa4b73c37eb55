/*
 * Gives the item types that callers pass along with a movement of money or idea points. The
 * currency controller hands them to analytics only; listeners get the tag made from
 * eCurrencyConcept instead.
 */
namespace Orvanta.Kinetra.Modules.Currency;

/// <summary>What analytics calls the reasons for which money moves.</summary>
public static class KinetraCurrencyConstants
{
    /// <summary>
    /// The text is what gets reported, so changing it separates new events from earlier ones.
    /// </summary>
    public const string EMPLOYEE_TYPE = "HireEmployee";
    public const string ECONOMY_BALANCE = "EconomyBalance";
    public const string MONEY_TYPE = "Money";
    public const string INVESTIGATION_TYPE = "Investigation";
    /// <summary>
    /// Differs in case from CurrencyService.GEMS_CURRENCY, so the two aren't interchangeable.
    /// </summary>
    public const string GEMS_TYPE = "Gems";
    public const string VIDEO_BOOSTER_TYPE = "VideoBooster";
    public const string MARKETING_CAMPAIGN_TYPE = "MarketingGampaign";
    public const string THEMATIC_TYPE = "Thematic";
    public const string IDEA_POINTS_TYPE = "IdeaPoints";
    public const string LEVEL_UP_ZONE = "LevelUpZone";
    public const string LEVEL_UP_UPGRADE = "LevelUpUpgrade";
    public const string ON_GENERATED_FILM_RESOURCE = "FilmResourceGenerated";
    public const string WELCOME_BACK = "WelcomeBack";
    public const string SPECIAL_EVENT = "SpecialEvent";
    public const string VISIT_TYPE = "Visit";
}
