namespace Orvanta.Core.Server.Calls;

/// <summary>Makes a new account; from then on this computer logs in to it.</summary>
public sealed class CallUserRegister : CallUserRegisterLoginBase
{
    public CallUserRegister(CallServices services, LoginServices login, Device device) : base(services, login, "User/Register") =>
        AddParameter("device", $"{device.Name} {device.Model}");

    public bool IsACallDebug { set => AddParameter("debug", value ? "1" : "0"); }

    protected override void FinishedOk()
    {
        gameData.LocalUserId = player.id_user;
        player.isfirstSessionOfDay = true;
    }
}
