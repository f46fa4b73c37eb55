using Orvanta.Core;
using Orvanta.Core.Server.Calls;

namespace orvanta.authentication;

/// <summary>Ties the player's account on the server to the games account that is signed in.</summary>
public sealed class GamesAccountLink(IAuthenticationSystem authentication, CallFactory calls, UserModel user)
{
    /// <summary>Succeeds for an account that is linked already; a free one fails with <c>SocialNetworkLinkDoesNotExist</c>.</summary>
    public void Check(Action<CallBase>? onOk = null, Action<CallBase>? onFail = null)
    {
        var check = calls.Create<CallCheckLink>();
        check.id = authentication.GetUserId()!;
        check.Call(onOk, onFail);
    }

    public void Update(Action<CallBase>? onOk = null, Action<CallBase>? onFail = null)
    {
        var update = calls.Create<CallUpdateLink>();
        update.idUser = user.id_user;
        update.id = authentication.GetUserId()!;
        update.socialNetwork = authentication.SocialNetworkName;
        update.Call(onOk, onFail);
    }
}
