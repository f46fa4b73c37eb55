namespace Orvanta.Core.Server.Calls;

/// <summary>Asks for the fights since now; it names the account instead of a session.</summary>
public sealed class CallRefreshCombatLog : CallBase
{
    public CallRefreshCombatLog(CallServices services) : base(services, "CombatLog/RefreshData")
    {
        AddParameter("id_user", services.Player.id_user);
        AddParameter("time", services.ServerTime.GetServerTimestamp());
    }
}
