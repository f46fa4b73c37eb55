using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

public sealed class CallAddMessage(CallServices services) : CallInSession(services, "/ChatService/AddMessage")
{
    public string Channel { set => AddParameter("channel", value); }

    public string Message { set => AddParameter("message", value); }
}

public sealed class CallGetHistory(CallServices services) : CallInSession(services, "/ChatService/GetHistory")
{
    [JsonProperty]
    public string[]? chat_history;

    public string Channel { set => AddParameter("channel", value); }
}
