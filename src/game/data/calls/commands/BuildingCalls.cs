using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>Tells the server what was done to a building, and when, so that it can do the same.</summary>
public abstract class CallBuildingsBase(CallServices services, string command) : CallInSession(services, command)
{
    [JsonProperty]
    public string? buildingId;

    [JsonProperty]
    public string message = "";

    public string Id { set => AddParameter("Id", value); }

    public int Time { set => AddParameter("Time", value.ToString()); }
}

public sealed class CallCreateMainBuilding(CallServices services) : CallBuildingsBase(services, "/BuildingService/CreateMainBuilding");

public sealed class CallCreate(CallServices services) : CallBuildingsBase(services, "BuildingService/Create")
{
    public string StaticId { set => AddParameter("templateId", value); }
}

public sealed class CallCreateInstantly(CallServices services) : CallBuildingsBase(services, "/BuildingService/CreateInstantly")
{
    public string StaticId { set => AddParameter("templateId", value); }
}

public sealed class CallLevelUp(CallServices services) : CallBuildingsBase(services, "/BuildingService/LevelUp");

public sealed class CallLevelUpInstantly(CallServices services) : CallBuildingsBase(services, "/BuildingService/LevelUpInstantly");

public sealed class CallFinishLevelUp(CallServices services) : CallBuildingsBase(services, "/BuildingService/FinishLevelUp");

public sealed class CallFinishLevelUpInstantly(CallServices services)
    : CallBuildingsBase(services, "/BuildingService/FinishLevelUpInstantly");

public sealed class CallCancelLevelUp(CallServices services) : CallBuildingsBase(services, "/BuildingService/CancelLevelUp");

public sealed class CallProduce(CallServices services) : CallBuildingsBase(services, "/BuildingService/Produce");

public sealed class CallCollect(CallServices services) : CallBuildingsBase(services, "/BuildingService/Collect")
{
    [JsonProperty]
    public int productionValue;
}

public sealed class CallBoost(CallServices services) : CallBuildingsBase(services, "/BuildingService/Boost");
