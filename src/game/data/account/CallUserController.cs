/*
 * Sends the player's account requests to the server and passes the outcome to the caller's
 * callbacks. Login and Register go through Enter, which adds language, country and device ids and
 * announces EventUserLoaded on success. The other requests go through Send, whose failures carry
 * just an error code. New registrations and avatar changes are also reported to analytics, ahead
 * of the caller's callback.
 */
using orvanta.authentication;
using orvanta.corebase.user.events;
using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;

namespace Orvanta.Core;

public sealed class CallUserController(
    CallFactory callFactory,
    IMessageBusGlobalSubscriber messageBus,
    IAnalyticsProvider analytics,
    IAuthenticationSystem authentication,
    UserModel user,
    IGameStaticModel staticData,
    Device device,
    Localization texts) : ICallUserController
{
    /// <summary>The network that a new account is linked to.</summary>
    public static string GetSolcialNetwork() => "GooglePlay";

    public void Login(Action actionLoginCompleted, Action<int, int> actionLoginFailed, GeoIpResult geoData) =>
        Enter(callFactory.Create<CallUserLogin>(), actionLoginCompleted, actionLoginFailed, geoData);

    public void Register(Action actionRegisterCompleted, Action<int, int> actionRegisterFailed, GeoIpResult geoData)
    {
        var registration = callFactory.Create<CallUserRegister>();
        // Without a signed-in identity the account is registered all the same, only with no social
        // network linked to it.
        if (authentication.IsAuthenticated())
        {
            registration.AddParameter("socialNetworkId", authentication.GetUserId());
            registration.AddParameter("socialNetwork", GetSolcialNetwork());
        }
        // Combined delegates run in order, so the starting resources are reported before the
        // caller's callback can spend any.
        Enter(registration, ReportRegistration + actionRegisterCompleted, actionRegisterFailed, geoData);
    }

    public void ChangeNick(string newNick, Action? actionOk = null, Action<int>? actionFail = null)
    {
        var change = callFactory.Create<CallUpdateNick>();
        change.nick = newNick;
        Send(change, actionOk, actionFail);
    }

    public void ChangeAvatar(string newAvatar, Action? actionOk = null, Action<int>? actionFail = null)
    {
        var change = callFactory.Create<CallChangeAvatar>();
        change.Avatar = newAvatar;
        // Adding a null actionOk leaves just the report, so the avatar change is reported even
        // when no caller listens.
        Send(change, ReportAvatar + actionOk, actionFail);
    }

    public void FillWarehouse(string resource, Action? onOk = null, Action<int>? onFail = null)
    {
        var filling = callFactory.Create<CallUserFillWarehouse>();
        filling.resource = resource;
        Send(filling, onOk, onFail);
    }

    public void ConvertResource(string resource, int amount, Action? onOk = null, Action<int>? onFail = null)
    {
        var conversion = callFactory.Create<CallUserConvertResource>();
        conversion.resource = resource;
        conversion.amount = amount;
        Send(conversion, onOk, onFail);
    }

    /// <summary>
    /// The error code is read from the call when it fails, not when it is sent, as only then is it
    /// known.
    /// </summary>
    static void Send(CallBase call, Action? onOk, Action<int>? onFail) =>
        call.Call(_ => onOk?.Invoke(), _ => onFail?.Invoke(call.errorCode));

    void Enter(CallUserRegisterLoginBase call, Action onCompleted, Action<int, int> onFailed, GeoIpResult geoData)
    {
        // Sends the part before the underscore: "pt_BR" becomes "pt", and a name without one stays
        // whole.
        call.AddParameter("lang", texts.Language.Split('_')[0]);
        call.AddParameter("country", geoData.countryCode == GeoIpResult.Unknown ? null : geoData.countryCode);
        call.AddParameter("IDFA", device.AdvertisingId);
        call.AddParameter("IDFV", device.UniqueId);
        call.Call(
            _ =>
            {
                // The caller finishes first, so listeners to EventUserLoaded find its work done;
                // if it throws, the event isn't sent.
                onCompleted();
                messageBus.Notify(new EventUserLoaded());
            },
            _ => onFailed(call.result, call.errorCode));
    }

    /// <summary>
    /// Reads the amounts from the user model, so it must run after registration has filled them.
    /// Resources that are missing or below 1 send no event.
    /// </summary>
    void ReportRegistration()
    {
        foreach (var id in staticData.Resources)
            if (user.resources.TryGetValue(id, out var amount) && amount.Value >= 1)
                analytics.SendEvent(new ResourceEvent(ResourceEvent.EType.Addition, "START", "START", amount.Value, id));
        analytics.SendEvent(new CompleteRegistrationEvent());
    }

    void ReportAvatar() => analytics.SendEvent(new DesignEvent("PLAYER:AVATAR_CHANGE"));
}
