namespace Orvanta.Core;

/// <summary>Values of the game that belong to no kind of thing.</summary>
public class ConfigurationStaticModel
{
    public bool evolution_reset;
    public bool video_ads_enabled;
    public int max_daily_video_ads;
    public string[] video_ad_providers_order = [];
    public float required_version;
    public int max_history_messages;
    public string clan_creation_resource = "";
    public int clan_creation_resource_amount;
    public int clan_creation_min_level;
    public int clan_join_min_hours;
    public int clan_expel_min_hours;
    public int clan_max_members;
    public string[] gift_resources = [];
    public string[] gift_values = [];
}

/// <summary>The configuration of the film studio.</summary>
public sealed class KinetraConfigurationStaticModel : ConfigurationStaticModel
{
    /// <summary>Gems for the tripled welcome-back reward.</summary>
    public int multiplyOfflineCost;
}
