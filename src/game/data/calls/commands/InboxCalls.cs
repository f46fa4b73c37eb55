using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

public sealed class CallInBoxRefresh(CallServices services) : CallInSession(services, "/InBox/Refresh");

public sealed class CallInBoxDelete(CallServices services) : CallInSession(services, "/InBox/Delete")
{
    public string MessageId { set => AddParameter("message_id", value); }
}

public sealed class CallInBoxClaim(CallServices services) : CallInSession(services, "/InBox/Claim")
{
    [JsonProperty]
    public GachaPrizesModel[]? prizes;

    public string MessageId { set => AddParameter("message_id", value); }
}
