namespace Orvanta.Kinetra.Modules.SpecialEvents;

/// <summary>Something that happens while a film is shot; the player answers with one of its options.</summary>
public sealed class SpecialEventStaticModel
{
    public string id = "";
    public string[] options = [];
}

/// <summary>One answer: what the studio must have reached to give it, and what comes of it.</summary>
public sealed class SpecialEventOptionStaticModel
{
    public string id = "";

    /// <summary>Names of statistics.</summary>
    public string[] prerequisites = [];

    /// <summary>The least value of each.</summary>
    public int[] prerequisitesValues = [];

    public string[] rewards = [];
}

public enum eRewardType { UNKNOWN, HYPE, PERFORMANCE, QUALITY, MONEY, REPUTATION, RESOURCE_POINTS, INSTA_CASH }

/// <summary>What comes of an answer, for better or worse.</summary>
public sealed class SpecialEventRewardStaticModel
{
    public string id = "";
    public eRewardType rewardType;
    public int flatValue;

    /// <summary>A fraction: 0.1 is 10 %.</summary>
    public float percentValue;

    /// <summary>The film resource that the reward is about, or "all".</summary>
    public string externalId = "";
}
