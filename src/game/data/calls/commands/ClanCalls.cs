using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>A question or request about one clan.</summary>
public abstract class CallClanBase(CallServices services, string command) : CallSessionBinded(services, command)
{
    public string ClanId { set => AddParameter("clanId", value); }
}

public sealed class CallCreateClan(CallServices services) : CallClanBase(services, "Clan/CreateClan")
{
    public string ClanName { set => AddParameter("name", value); }

    public string ClanDescription { set => AddParameter("description", value); }

    public IReadOnlyDictionary<string, string> ClanVisuals { set => AddParameter("visuals", value); }
}

public sealed class CallGetClanInfo(CallServices services) : CallClanBase(services, "Clan/GetClanInfo");

public sealed class CallJoinClan(CallServices services) : CallClanBase(services, "Clan/JoinClan");

public sealed class CallLeaveClan(CallServices services) : CallClanBase(services, "Clan/LeaveClan");

public sealed class CallKickPlayerFromClan(CallServices services) : CallClanBase(services, "Clan/KickPlayer")
{
    public string MemberId { set => AddParameter("memberId", value); }
}

public sealed class CallUpdateClanDetails(CallServices services) : CallSessionBinded(services, "Clan/UpdateClanVisuals")
{
    public string Description { set => AddParameter("description", value); }

    public IReadOnlyDictionary<string, string> Visuals { set => AddParameter("visuals", value); }
}

public sealed class CallFindClan(CallServices services) : CallSessionBinded(services, "Clan/FindClan")
{
    [JsonProperty]
    public string[]? clanIds;

    public string FuzzyName { set => AddParameter("fuzzyName", value); }
}

public sealed class CallFindClanSuggestions(CallServices services) : CallSessionBinded(services, "Clan/FindSuggestions")
{
    [JsonProperty]
    public string[]? clanIds;
}
