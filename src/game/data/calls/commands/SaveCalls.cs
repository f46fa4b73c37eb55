using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>Hands a packed save to the server.</summary>
public sealed class CallSaveData(CallServices services) : CallInSession(services, "/Save/SaveData")
{
    /// <summary>Server time of the save.</summary>
    public int dataTime { set => AddParameter("data_time", value.ToString()); }

    public string dataName { set => AddParameter("data_name", value); }

    public string body { set => AddParameter("body", value); }
}

/// <summary>Fetches the packed save that the server keeps.</summary>
public sealed class CallLoadData(CallServices services) : CallInSession(services, "/Save/LoadData")
{
    [JsonProperty]
    public string? body;

    public string dataName { set => AddParameter("data_name", value); }
}
