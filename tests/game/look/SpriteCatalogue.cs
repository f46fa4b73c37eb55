/*
 * Lists the picture names that the icon tests look up and paint. Names that follow a pattern are
 * put together from word lists and prefixes by Family, and the others are written out in single. A
 * word added to a list yields a name for each pattern that uses the list, and each of them then
 * needs a picture.
 */
namespace Orvanta.Game.Tests.Look;

/// <summary>Every picture name that the game builds: families of names, each with all its members.</summary>
static class SpriteCatalogue
{
    /// <summary>
    /// Used with three prefixes, so the 23 themes make 69 names, and one more theme needs three
    /// more pictures.
    /// </summary>
    static readonly string[] themes =
    [
        "western", "spy", "ghost", "vacation", "werewolf", "military", "super_heroes", "alien_invasion", "hell", "zombies", "assassin",
        "police", "crime", "medieval", "samurai", "space", "city", "market", "nature", "road_trip", "university", "hospital", "unknown",
    ];

    static readonly string[] genres = ["action", "drama", "adventure", "comedy", "romance", "thriller", "horror", "unknown"];
    static readonly string[] lengths = ["clip", "short", "regular", "long", "aaa", "unknown"];
    /// <summary>
    /// Used with a prefix, as in "icon_film_resource_photo", and also with endings, as in
    /// "photo_sphere" and "icon_photo_color".
    /// </summary>
    static readonly string[] resources = ["photo", "sound", "script", "fx"];
    static readonly string[] rarities = ["beginner", "experienced", "notorious", "famous", "super_star"];
    static readonly string[] sets = ["1", "2", "3", "4"];
    /// <summary>
    /// The last four are also resources, so names like "icon_photo_color" come out of Names twice:
    /// the list is not distinct.
    /// </summary>
    static readonly string[] zones = ["headquarters", "local", "warehouse", "research", "marketing", "photo", "sound", "script", "fx"];

    static readonly string[] perks =
    [
        "solist", "sociable", "interpret", "sympathetic", "paparazzied", "mainrole", "villain", "auxiliary",
        "charisma", "organized", "economical", "innovative", "seller",
    ];

    /// <summary>
    /// Taken over as they stand, some with a folder path or a "_thumbnail" ending, so the lookup is
    /// tested with those forms too.
    /// </summary>
    static readonly string[] single =
    [
        "icon_money", "icon_gems", "icon_idea_points", "icon_hype", "icon_quality", "icon_reputation", "icon_googleplay", "icon_close",
        "icon_ticket_price", "icon_focus_points", "icon_studio_quality", "icon_hype_time", "icon_outsourcing", "icon_research_progress",
        "icon_critic_star", "icon_director_small", "icon_widget_actor", "icon_widget_director", "icon_local01_color",
        "icon_instacash_event", "icon_actor_event", "icon_insta_cash_title", "icon_quality_color", "icon_time_limit_title",
        "icon_soft_currency", "icon_hard_currency", "icon_more_hype", "icon_more_resources", "sprite_character_sillouette",
        "UI/Sprites/soft_currency_illustration", "UI/Sprites/hard_currency_illustration", "UI/Sprites/more_hype_illustration",
        "UI/Sprites/more_resources_illustration", "UI/Sprites/manager_afk_1", "UI/Sprites/manager_no_ads_1",
        "UI/Sprites/manager_afk_complete",
        "button_base", "button_local_background", "tab_deer", "tab_lion", "tab_dolphin", "tab_flamingo",
        "tab_diagonal_red", "tab_diagonal_green",
        "tab_shop_builder_ready", "tab_shop_builder_buy", "gradient_insta_cash_manager", "gradient_score_buff_manager",
        "gradient_time_limit_manager",
        "icon_i_unlock_ghost", "icon_i_unlock_adventure", "icon_i_more_focus", "icon_hq_speed", "icon_local_speed", "icon_resource_speed",
        "UI/Characters/actor_beginner/icon_actor_beginner_3", "icon_director_super_star_12_thumbnail",
    ];

    /// <summary>
    /// Put together anew at each read. Endings are added outside Family, by changing the members
    /// beforehand, "photo_1" in "sprite_character_photo_1", or the results afterwards, "_vip" in
    /// "icon_premium_basic_actor_vip".
    /// </summary>
    public static IEnumerable<string> Names =>
    [
        .. single,
        .. Family(themes, "icon_theme_", "icon_i_unlock_thematic_", "button_theme_"),
        .. Family(genres, "icon_genre_", "button_genre_"),
        .. Family(lengths, "button_type_"),
        .. Family(resources, "icon_film_resource_"),
        .. resources.SelectMany(resource => new[] { $"{resource}_sphere", $"icon_{resource}_color" }),
        .. Family(rarities, "gradient_vertical_", "gradient_horizontal_"),
        .. Family(sets, "icon_set_", "icon_local_", "icon_special_event_set_"),
        .. Family(zones.Select(zone => $"{zone}_1"), "sprite_character_"),
        .. zones.Select(zone => $"icon_{zone}_color"),
        .. Family(perks, "icon_perk_"),
        .. Family(["1", "2", "3", "4", "5", "9"], "icon_i_lvl_"),
        .. Family(["magazine", "newspaper", "radio", "television"], "icon_i_unlock_campaign_"),
        .. Family(["basic_actor", "advanced_director", "mythic_actor"], "icon_premium_").Select(name => name + "_vip"),
    ];

    /// <summary>
    /// Goes through the members once per prefix: sets with "icon_set_" and "icon_local_" give
    /// "icon_set_1" to "icon_set_4" and then "icon_local_1" to "icon_local_4". Prefixes carry their
    /// own underscore, as nothing is put in between.
    /// </summary>
    static IEnumerable<string> Family(IEnumerable<string> members, params string[] prefixes) =>
        prefixes.SelectMany(prefix => members.Select(member => prefix + member));
}
