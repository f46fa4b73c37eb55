using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>Takes the reward of a finished quest.</summary>
public sealed class CallQuestsClaim(CallServices services) : CallInSession(services, "/Quests/Claim")
{
    [JsonProperty]
    public QuestClaimCallData questGachaReward = new();

    public string QuestGroup { set => AddParameter("quest_group", value); }

    public string QuestId { set => AddParameter("quest_id", value); }

    public string variant { set => AddParameter("variant", value); }
}

/// <summary>The prizes of a claimed quest.</summary>
public sealed class QuestClaimCallData
{
    public List<GachaPrizesModel> gacha = [];
}

public sealed class CallQuestsRefresh(CallServices services) : CallInSession(services, "/Quests/Refresh");
