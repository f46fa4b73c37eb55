using System.Collections;
using Orvanta.Core.Events;
using Orvanta.Messaging;

namespace Orvanta.Core;

/// <summary>Opens the player's session on the server: in the account of this computer, or in a new one when it has none.</summary>
public sealed class TaskLoginOrRegister : Task
{
    [Inject]
    IGameStaticModel GameData { get; set; } = null!;

    [Inject]
    ICallUserController CallUserController { get; set; } = null!;

    [Inject]
    ICallGeoIp GeoIp { get; set; } = null!;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    protected override void DoStart() => StartRoutine(Enter());

    IEnumerator Enter()
    {
        // Nobody is kept out because their country is unknown.
        var search = GeoIp.Localize();
        yield return Wait.Until(() => search.IsCompleted);

        if (GameData.LocalUserId == "")
            CallUserController.Register(OnEntered, OnFailed, GeoIp.geoData);
        else
            CallUserController.Login(OnEntered, OnFailed, GeoIp.geoData);
    }

    void OnEntered()
    {
        MessageBus.Notify(new LoginOkEvent());
        Complete();
    }

    void OnFailed(int result, int errorCode) => MessageBus.Notify(new LoginErrorEvent(result, errorCode));
}
