/*
 * Sends the stored account id to User/Login; once the session and design data are in place, the
 * base class runs FinishedOk, which copies the reply's flag onto the player.
 */
using Newtonsoft.Json;

namespace Orvanta.Core.Server.Calls;

/// <summary>Logs in the account that this computer made earlier.</summary>
public sealed class CallUserLogin : CallUserRegisterLoginBase
{
    [JsonProperty]
    public bool first_session_of_day;

    public CallUserLogin(CallServices services, LoginServices login) : base(services, login, "User/Login") =>
        AddParameter("id_user", services.GameData.LocalUserId);

    protected override void FinishedOk() => player.isfirstSessionOfDay = first_session_of_day;
}
