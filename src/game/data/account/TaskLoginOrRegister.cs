using System.Collections;
using Orvanta.Core.Events;
using Orvanta.Messaging;
using Orvanta.Saves;

namespace Orvanta.Core;

/// <summary>Opens the player's session on the server: in the account of this computer, or in a new one when it has none.</summary>
public sealed class TaskLoginOrRegister : Task
{
    [Inject]
    IGameStaticModel GameData { get; set; } = null!;

    [Inject]
    ISavedAccount SavedAccount { get; set; } = null!;

    [Inject]
    UserModel User { get; set; } = null!;

    [Inject]
    ICallUserController CallUserController { get; set; } = null!;

    [Inject]
    ICallGeoIp GeoIp { get; set; } = null!;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    protected override void OnAwake() => MessageBus.Subscribe<RemedyChosenEvent>(OnRemedyChosen);

    protected override void OnDestroy() => MessageBus.UnSubscribe<RemedyChosenEvent>(OnRemedyChosen);

    protected override void DoStart() => Run(Enter());

    IEnumerator Enter()
    {
        // Nobody is kept out because their country is unknown.
        var search = GeoIp.Localize();
        yield return Wait.Until(() => search.IsCompleted);

        if (!FindLostAccount())
            yield break;
        if (GameData.LocalUserId == "")
            CallUserController.Register(OnEntered, OnFailed, GeoIp.geoData);
        else
            CallUserController.Login(OnEntered, OnLoginFailed, GeoIp.geoData);
    }

    /// <summary>
    /// Lost preferences take the account's id with them, but the save names it, too. Who has had an account in this run has asked for a new
    /// one, which only developers can.
    /// </summary>
    /// <returns>False when the save can't be opened: the player may still unlock it, or else give up the account.</returns>
    bool FindLostAccount()
    {
        try
        {
            if (GameData.LocalUserId == "" && User.id_user == "")
                GameData.LocalUserId = SavedAccount.Find();
            return true;
        }
        catch (LockedFileException locked)
        {
            MessageBus.Notify(new LoginErrorEvent(0, ErrorCodes.UnableToLoadUser, StartRemedy.NewAccount, locked.Path));
            return false;
        }
    }

    void OnEntered()
    {
        MessageBus.Notify(new LoginOkEvent());
        Complete();
    }

    /// <summary>The server can't read the account, or this computer's account id is no id: trying again won't help.</summary>
    void OnLoginFailed(int result, int errorCode)
    {
        if (errorCode is ErrorCodes.UnableToLoadUser or ErrorCodes.BadParameters)
            MessageBus.Notify(new LoginErrorEvent(result, errorCode, StartRemedy.NewAccount));
        else
            OnFailed(result, errorCode);
    }

    /// <summary>A broken reply may still say that there is no error, which the start screen would pass over.</summary>
    void OnFailed(int result, int errorCode) =>
        MessageBus.Notify(new LoginErrorEvent(result, errorCode == ErrorCodes.None ? ErrorCodes.UnexpectedException : errorCode));

    void OnRemedyChosen(RemedyChosenEvent choice)
    {
        if (choice.Remedy == StartRemedy.NewAccount)
            CallUserController.Register(OnEntered, OnFailed, GeoIp.geoData);
    }
}
