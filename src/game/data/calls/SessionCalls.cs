namespace Orvanta.Core.Server.Calls;

/// <summary>A command in the name of the player, under the session that is open when it is made.</summary>
public abstract class CallInSession : CallBase
{
    protected CallInSession(CallServices services, string command) : base(services, command) =>
        AddParameter("session", services.ServerSettings.session);
}

/// <summary>A command in the name of the player, under the session that is open when it is sent.</summary>
public abstract class CallSessionBinded(CallServices services, string command) : CallBase(services, command)
{
    public override void Call(Action<CallBase>? onOk = null, Action<CallBase>? onFail = null)
    {
        AddParameter("session", Services.ServerSettings.session);
        base.Call(onOk, onFail);
    }
}
