namespace Orvanta.Kinetra.Modules.Campaigns;

public enum eCampaignType { UNKNOWN, MAGAZINE, NEWSPAPER, RADIO, TELEVISION }

/// <summary>A way to advertise a film.</summary>
public sealed class CampaignStaticModel
{
    public string id = "";

    /// <summary>Money for each focus point of the film.</summary>
    public float baseCost;

    /// <summary>Seconds.</summary>
    public int baseDuration;

    public int baseHype;
    public bool unlockedByDefault;
    public eCampaignType type;
    public string iconNameSuffix = "";
}
