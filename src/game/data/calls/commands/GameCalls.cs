using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>Fetches the design data from the server itself, when its file can't be had.</summary>
public sealed class CallGameDataRefresh(CallServices services) : CallInSession(services, "GameData/Refresh")
{
    public string id_user { set => AddParameter("id_user", value); }
}

/// <summary>Notes how far the player is in a chapter.</summary>
public sealed class CallProgressSet(CallServices services) : CallSessionBinded(services, "Progress/Set")
{
    public string chapter { set => AddParameter("chapter", value); }

    public int currentLevel { set => AddParameter("current_level", value); }
}

/// <summary>Fetches rankings; which ones is the server's choice.</summary>
public sealed class CallRefreshRanking(CallServices services, IRankingController rankings) : CallInSession(services, "/User/RefreshRanking")
{
    [JsonProperty]
    public IRankingController rankingData => rankings;
}

/// <summary>Hears its own voice, if the server is there.</summary>
public sealed class CallEcho(CallServices services) : CallBase(services, "echo")
{
    [JsonProperty]
    public string message = "";

    public string voice { set => AddParameter("voice", value); }
}

public sealed class CallAdvertisingTrackingRequest(CallServices services) : CallBase(services, "Config/AdvertisingTrackingRequest")
{
    [JsonProperty("show_previous")]
    public bool showPrevious;

    [JsonProperty("is_enabled")]
    public bool isEnabled;
}
