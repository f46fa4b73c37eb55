using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>A command that may grant prizes; everybody hears of them before its caller does.</summary>
public abstract class CallForPrizes(CallServices services, string command) : CallInSession(services, command)
{
    [JsonProperty]
    public GachaPrizesModel[]? prizes;

    protected override void OnTerminatedOk()
    {
        Services.MessageBus.Notify(new EventGachaCallSuccessful(prizes));
        base.OnTerminatedOk();
    }
}

public abstract class CallChestsBase(CallServices services, string command) : CallForPrizes(services, command)
{
    public string Id { set => AddParameter("id", value); }

    public int Time { set => AddParameter("time", value.ToString()); }
}

public sealed class CallOpenInstantly(CallServices services) : CallChestsBase(services, "/ChestsService/OpenInstantly");

public sealed class CallFinishOpen(CallServices services) : CallChestsBase(services, "/ChestsService/FinishOpen");

public sealed class CallFinishOpenFree(CallServices services) : CallChestsBase(services, "/FreeChestsService/FinishOpen");

public sealed class CallFinishOpenInstantly(CallServices services) : CallChestsBase(services, "/ChestsService/FinishOpenInstantly");

public sealed class CallSpinLaunch(CallServices services) : CallForPrizes(services, "/Spin/Launch")
{
    public string spin { set => AddParameter("spin", value); }

    public string variant { set => AddParameter("variant", value); }
}

/// <summary>Begins to open a chest; its prizes come when it has been opened.</summary>
public sealed class CallStartOpen(CallServices services) : CallInSession(services, "/ChestsService/StartOpen")
{
    public string Id { set => AddParameter("id", value); }

    public int Time { set => AddParameter("time", value.ToString()); }
}
