using Orvanta.Core;
using Orvanta.Core.Events;
using Orvanta.Messaging;
using Orvanta.Saves;

namespace Orvanta.Kinetra.Game;

/// <summary>Finds the player's save, or begins a new studio for whoever has none.</summary>
public sealed class TaskLoadGame : Core.Task, ISaveDataEventListener
{
    [Inject]
    IKinetraSaveService SaveService { get; set; } = null!;

    [Inject]
    UserModel User { get; set; } = null!;

    [Inject]
    IMessageBusGlobalSubscriber MessageBus { get; set; } = null!;

    GamePersistentModel Studio => SaveService.GetPersistentModel<GamePersistentModel>()!;

    protected override void OnAwake() => MessageBus.Subscribe<NewStudioWantedEvent>(OnNewStudioWanted);

    protected override void OnDestroy() => MessageBus.UnSubscribe<NewStudioWantedEvent>(OnNewStudioWanted);

    protected override void DoStart()
    {
        SaveService.Initialize();
        SaveService.Load(this);
    }

    /// <summary>A save of the game's first days can't be played on.</summary>
    void ISaveDataEventListener.OnSaveDataLoadFinished(GamePersistentModelBase saveModel)
    {
        if (Studio.version == 0)
            SaveService.ResetPersistentModel();
        Complete();
    }

    /// <summary>
    /// A studio that stands on the server but can't be fetched now is a failed login: a new one would take its place for good.
    /// Only the player may decide on that, when nothing else is left to them.
    /// </summary>
    void ISaveDataEventListener.OnSaveDataLoadFailed()
    {
        if (User.data_save_time > 0 && Studio.timestamp == 0)
        {
            var reason = SaveService.IsRemoteSaveUnreadable ? ErrorCodes.UnableToLoadUser : ErrorCodes.ConnectionError;
            MessageBus.Notify(new LoginErrorEvent(0, reason));
            return;
        }

        FoundNewStudio();
    }

    void ISaveDataEventListener.OnSaveDataSaveFinished() => Complete();

    void ISaveDataEventListener.OnSaveDataSaveFailed() => Complete();

    void OnNewStudioWanted(NewStudioWantedEvent decision) => FoundNewStudio();

    void FoundNewStudio()
    {
        Studio.version = 1;
        Complete();
    }
}
