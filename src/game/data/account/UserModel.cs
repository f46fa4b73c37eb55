using Newtonsoft.Json;
using R3;

namespace Orvanta.Core;

/// <summary>The player's account as the server last told it. There is one for the whole run: every reply is read onto it.</summary>
public sealed class UserModel : IModel
{
    /// <summary>Where the player stands in the funnel; negative means nowhere.</summary>
    public int funnel = -1;

    public string id_user = "";

    /// <summary>Nothing, empty or "none" without a clan.</summary>
    public string? clanId;

    public string? clanName;
    public Dictionary<string, string>? clanVisuals;

    /// <summary>Server time, as all times here.</summary>
    public int clanLeaveDate;

    public int clanExpelDate;
    public ReactiveProperty<string> nick = new("");
    public string device = "";
    public string data = "";
    public string last_attack_recieved = "";
    public string shield_until = "";

    /// <summary>
    /// Amounts by name, the premium currency among them. Setting them updates the amounts that are watched already; a name
    /// that is left out keeps its amount.
    /// </summary>
    public Dictionary<string, ReactiveProperty<int>> resources
    {
        get;
        set
        {
            foreach (var (name, amount) in value)
                if (!field.TryAdd(name, amount))
                    field[name].Value = amount.Value;
        }
    } = [];

    public ReactiveProperty<int> elo = new();
    public Dictionary<string, SocialNetworkData> social_network_data = [];
    public bool isfirstSessionOfDay;

    /// <summary>When the account was made.</summary>
    public int first_session;

    public string arena_rank = "notRanked";

    /// <summary>When the server last took over a save.</summary>
    public int data_save_time;

    [JsonIgnore]
    public bool isTutorialRunning;

    [JsonIgnore]
    public string? currentTutorialId;

    public string LastAttackRecieved => last_attack_recieved;

    public string ShieldUntil => shield_until;

    public bool IsUserModelLinked => social_network_data.Count > 0;

    string IModel.Id
    {
        get => id_user;
        set { }
    }
}

/// <summary>The account's link to a social network.</summary>
public sealed class SocialNetworkData
{
    /// <summary>The player's id there.</summary>
    public string id = "";

    public string social_network = "";
    public string real_name = "";
    public string email = "";
    public string extra = "";
}
