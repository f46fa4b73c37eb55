using Orvanta.Core;

namespace Orvanta.Saves;

/// <inheritdoc cref="ISaveService"/>
/// <remarks>
/// A load asks one place after the other: this computer, the cloud copy, the server. What can't be read, or was never a save,
/// such as an error page, counts as a failure of that place. A save that this computer's disk has refused comes first: it is the newest.
/// </remarks>
public sealed class SaveService<T>(
    SaveFolder folder, SaveSettings settings, SaveCoreAdapter adapter, IPersistentModelGeneratorService<T> generator,
    GameSaveSerializerService<T> serializer, RejectedSaves rejected, UserModel user, FileWriter files, EngineLog log)
    : ISaveService, ISaveEventListener
    where T : GamePersistentModelBase, new()
{
    const string NoSave = ISaveRemoteService.NoSave;

    readonly string localSaveFilePath = folder.Path + settings.localSaveFilePath;
    readonly Queue<string> unreadCopies = [];
    SaveController? controller;
    ISaveDataEventListener? listener;
    string loadedText = "";
    string password = "";

    public T? PersistentModel { get; private set; }

    public bool IsRemoteSaveUnreadable { get; private set; }

    public bool HasFoundUnreadableCopy { get; private set; }

    public string? LockedFile => controller?.LockedFile;

    public bool HasLocalSaveFailed => files.HasRefused;

    public bool IsStudioUnwritable { get; private set; }

    public bool IsSuspended { get; set; }

    SaveController Controller => controller ?? throw new InvalidOperationException("The save service must be initialised first.");

    public void Initialize()
    {
        ResetPersistentModel();
        password = folder.GetPassword(settings);
        controller = adapter.GetSaveController(eSaveEncodeType.AESEncryption, settings.minSecondsBetweenRemoteSaves, password);
    }

    public void Dispose() => controller = null;

    public void Save(ISaveDataEventListener? listener) => Save(listener, forceRemoteSave: false);

    public void ForceSaveInRemote(ISaveDataEventListener? listener) => Save(listener, forceRemoteSave: true);

    public void Load(ISaveDataEventListener? listener)
    {
        // A save may still be on its way to the disk, and its outcome is nothing to this listener.
        files.Finish(localSaveFilePath);
        this.listener = listener;
        IsRemoteSaveUnreadable = HasFoundUnreadableCopy = false;
        unreadCopies.Clear();
        foreach (var copy in SafeFile.Copies(localSaveFilePath))
            unreadCopies.Enqueue(copy);
        if (files.FindRefused(localSaveFilePath) is { } refused)
            Controller.LoadRefused(refused);
        else
            Controller.LoadLocal(unreadCopies.Dequeue());
    }

    public T1? GetPersistentModel<T1>() where T1 : GamePersistentModelBase => PersistentModel as T1;

    public T1? GetLastSerializedModel<T1>() where T1 : GamePersistentModelBase => PersistentModel as T1;

    public void RejectLoadedCopy() => rejected.Add(loadedText);

    public void ResetPersistentModel() => PersistentModel = generator.CreateNewPersistentModel();

    public void OnLocalSaveSuccess()
    {
        log.Info("#Save# Saved save data to local file " + localSaveFilePath);
        listener?.OnSaveDataSaveFinished();
    }

    public void OnLocalSaveError(string error)
    {
        log.Error("Failed to save game to local file " + localSaveFilePath + " with error " + error);
        listener?.OnSaveDataSaveFailed();
    }

    public void OnRemoteSaveSuccess()
    {
        log.Info("#Save# Saved save data to remote server.");
        listener?.OnSaveDataSaveFinished();
    }

    public void OnRemoteSaveError(string error) => listener?.OnSaveDataSaveFailed();

    public void OnLocalLoadSuccess(string dataLoaded)
    {
        if (Keep(dataLoaded) is not { } loaded)
        {
            OnLocalLoadError(NoSave);
            return;
        }

        log.Info("#Save# Loaded save data from local file " + localSaveFilePath);
        if (PersistentModel!.timestamp < user.data_save_time)
            TryS3Load();
        else
            listener?.OnSaveDataLoadFinished(loaded);
    }

    public void OnLocalLoadError(string error)
    {
        HasFoundUnreadableCopy |= LockedFile is not null;
        if (unreadCopies.TryDequeue(out var copy))
        {
            Controller.LoadLocal(copy);
            return;
        }

        ReportLoss("#Save# Local load failed. Trying to load from remote.");
        TryS3Load();
    }

    public void OnS3LoadSuccess(string dataLoaded) => OnLoaded(dataLoaded, "remote S3", OnS3LoadError);

    public void OnS3LoadError(string error) => TryLoad("remote", Controller.LoadRemote, OnRemoteLoadError);

    public void OnRemoteLoadSuccess(string dataLoaded) => OnLoaded(dataLoaded, "remote server", OnRemoteLoadError);

    public void OnRemoteLoadError(string error)
    {
        ReportLoss("Remote load failed with error " + error);
        IsRemoteSaveUnreadable = error == NoSave;
        HasFoundUnreadableCopy |= IsRemoteSaveUnreadable;
        // No copy is left. The fault may have been the game's own, and mended by the next start: that asks all of them again.
        if (PersistentModel!.timestamp == 0 && (IsRemoteSaveUnreadable || user.data_save_time == 0))
            rejected.Forget();
        listener?.OnSaveDataLoadFailed();
    }

    /// <summary>A new studio has nothing to lose, so its first start warns of nothing.</summary>
    void ReportLoss(string message)
    {
        if (user.data_save_time == 0 && !SafeFile.Copies(localSaveFilePath).Any(File.Exists))
            log.Info(message);
        else
            log.Warning(message);
    }

    void Save(ISaveDataEventListener? listener, bool forceRemoteSave)
    {
        if (IsSuspended)
        {
            listener?.OnSaveDataSaveFailed();
            return;
        }

        this.listener = listener;
        var text = WriteDown();
        IsStudioUnwritable = text == "";
        if (IsStudioUnwritable)
        {
            listener?.OnSaveDataSaveFailed();
            return;
        }
        folder.KeepPassword(password, settings, files);
        Controller.Save(text, localSaveFilePath, settings.remoteSaveFilePath, forceRemoteSave);
        files.RetryRefused();
    }

    /// <summary>Empty when that fails. Whoever has asked for the save goes on all the same.</summary>
    string WriteDown()
    {
        try
        {
            return serializer.Serialize(PersistentModel = generator.GeneratePersistentModel());
        }
        catch (Exception error)
        {
            log.Exception(error);
            return "";
        }
    }

    /// <summary>Reads a text and plays on with it if it is newer than what the game has. Nothing when it is no save.</summary>
    T? Keep(string text)
    {
        if (rejected.Contains(text) || serializer.Deserialize(text) is not { timestamp: > 0 } loaded)
        {
            HasFoundUnreadableCopy = true;
            return null;
        }
        if (PersistentModel == null || PersistentModel.timestamp < loaded.timestamp)
            (PersistentModel, loadedText) = (loaded, text);
        return loaded;
    }

    void OnLoaded(string text, string source, Action<string> onError)
    {
        if (Keep(text) is not { } loaded)
        {
            onError(NoSave);
            return;
        }

        log.Info($"#Save# Loaded save data from {source}.");
        listener?.OnSaveDataLoadFinished(loaded);
    }

    void TryS3Load() => TryLoad("S3", Controller.LoadS3, OnS3LoadError);

    void TryLoad(string source, Action<string> load, Action<string> onError)
    {
        if (user.data_save_time == 0)
        {
            onError($"NO_{source.ToUpperInvariant()}_SAVE");
            return;
        }

        var difference = user.data_save_time - PersistentModel!.timestamp;
        if (difference >= 0)
        {
            log.Info($"#Save# Remote save is newer than local save model by {difference} seconds. Loading {source} save.");
            load(settings.remoteSaveFilePath);
            return;
        }

        log.Info($"#Save# Remote save is older than local save by {difference} seconds. Ignoring {source} load operation.");
        listener?.OnSaveDataLoadFailed();
    }
}
