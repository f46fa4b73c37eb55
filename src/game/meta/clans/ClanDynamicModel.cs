using Newtonsoft.Json;

namespace Orvanta.Frameworks.Clans;

/// <summary>The server's record of one clan.</summary>
public sealed class ClanDynamicModel
{
    public string id = null!;
    public string name = null!;
    public string description = null!;
    public string leaderId = null!;

    /// <summary>Replaced whole by each reply, so that members who have left are gone.</summary>
    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public Dictionary<string, IClanMember> members = [];

    public Dictionary<string, string> visuals = [];
    public int score;
    public int maxMembers;
    public string countryCode = null!;
    public int membersCount;
}

/// <summary>A dynamic model that carries clans.</summary>
public interface IClansContainer
{
    Dictionary<string, ClanDynamicModel> clans { get; }

    IReadOnlyCollection<string> Clans { get; }

    ClanDynamicModel? GetClan(string id);
}
