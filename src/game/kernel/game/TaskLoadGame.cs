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

    [Inject]
    KinetraGameStaticModel GameData { get; set; } = null!;

    [Inject]
    RestartManager RestartManager { get; set; } = null!;

    public bool HasLoadedSave => IsCompleted && Studio.timestamp > 0;

    GamePersistentModel Studio => SaveService.GetPersistentModel<GamePersistentModel>()!;

    protected override void OnAwake() => MessageBus.Subscribe<RemedyChosenEvent>(OnRemedyChosen);

    protected override void OnDestroy() => MessageBus.UnSubscribe<RemedyChosenEvent>(OnRemedyChosen);

    protected override void DoStart()
    {
        // No save could be played on game data without a city, and none must be blamed for it.
        if (GameData.cities.Count == 0)
        {
            MessageBus.Notify(new LoginErrorEvent(0, ErrorCodes.ErrorDownloadingGameData));
            return;
        }

        try
        {
            SaveService.Initialize();
        }
        catch (LockedFileException locked)
        {
            MessageBus.Notify(new LoginErrorEvent(0, ErrorCodes.UnableToLoadUser, LockedFile: locked.Path));
            return;
        }
        SaveService.Load(this);
    }

    /// <summary>Saves in the earliest format can't be loaded.</summary>
    void ISaveDataEventListener.OnSaveDataLoadFinished(GamePersistentModelBase saveModel)
    {
        if (Studio.version == 0)
            SaveService.ResetPersistentModel();
        Complete();
    }

    /// <summary>
    /// While the server holds a newer studio that can't be fetched now, an older or a new one would take its place for good.
    /// When no copy can be read at all, only the player may decide to begin anew.
    /// </summary>
    void ISaveDataEventListener.OnSaveDataLoadFailed()
    {
        if (User.data_save_time > Studio.timestamp && !SaveService.IsRemoteSaveUnreadable)
            MessageBus.Notify(new LoginErrorEvent(0, ErrorCodes.ConnectionError));
        else if (Studio.timestamp == 0 && SaveService.HasFoundUnreadableCopy)
            MessageBus.Notify(new LoginErrorEvent(0, ErrorCodes.UnableToLoadUser, StartRemedy.NewStudio, SaveService.LockedFile));
        else
            PlayWithWhatIsThere();
    }

    void ISaveDataEventListener.OnSaveDataSaveFinished() => Complete();

    void ISaveDataEventListener.OnSaveDataSaveFailed() => Complete();

    void OnRemedyChosen(RemedyChosenEvent choice)
    {
        if (choice.Remedy == StartRemedy.NewStudio)
        {
            PlayWithWhatIsThere();
        }
        else if (choice.Remedy == StartRemedy.EarlierSave)
        {
            SaveService.DisableSave();
            SaveService.RejectLoadedCopy();
            RestartManager.Restart();
        }
    }

    /// <summary>The save of this computer, or else a new studio.</summary>
    void PlayWithWhatIsThere()
    {
        Studio.version = 1;
        Complete();
    }
}
