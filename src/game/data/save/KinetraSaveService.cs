namespace Orvanta.Saves;

/// <summary>Saves the studio for all features. As long as a city is still being set up, nothing is saved.</summary>
public interface IKinetraSaveService
{
    /// <inheritdoc cref="ISaveService.IsRemoteSaveUnreadable"/>
    bool IsRemoteSaveUnreadable { get; }

    /// <inheritdoc cref="ISaveService.HasFoundUnreadableCopy"/>
    bool HasFoundUnreadableCopy { get; }

    /// <inheritdoc cref="ISaveService.LockedFile"/>
    string? LockedFile { get; }

    /// <summary>
    /// The latest save has not reached this computer's disk, or saving is off: a crash or a restart would lose what has happened since.
    /// </summary>
    bool HasSaveFailed { get; }

    void Initialize();

    void EnableSave();

    void DisableSave();

    void Save();

    void Load(ISaveDataEventListener? listener);

    T? GetPersistentModel<T>() where T : GamePersistentModelBase;

    T? GetLastSerializedModel<T>() where T : GamePersistentModelBase;

    /// <inheritdoc cref="ISaveService.RejectLoadedCopy"/>
    void RejectLoadedCopy();

    void ResetPersistentModel();
}

public sealed class KinetraSaveService(ISaveService saveService) : IKinetraSaveService
{
    bool canSave;

    public bool IsRemoteSaveUnreadable => saveService.IsRemoteSaveUnreadable;

    public bool HasFoundUnreadableCopy => saveService.HasFoundUnreadableCopy;

    public string? LockedFile => saveService.LockedFile;

    public bool HasSaveFailed => !canSave || saveService.HasLocalSaveFailed || saveService.IsStudioUnwritable;

    public void Initialize() => saveService.Initialize();

    public void EnableSave() => (canSave, saveService.IsSuspended) = (true, false);

    public void DisableSave() => (canSave, saveService.IsSuspended) = (false, true);

    public void Save()
    {
        if (canSave)
            saveService.Save(null);
    }

    public void Load(ISaveDataEventListener? listener)
    {
        DisableSave();
        saveService.Load(listener);
    }

    public T? GetPersistentModel<T>() where T : GamePersistentModelBase => saveService.GetPersistentModel<T>();

    public T? GetLastSerializedModel<T>() where T : GamePersistentModelBase => saveService.GetLastSerializedModel<T>();

    public void RejectLoadedCopy() => saveService.RejectLoadedCopy();

    public void ResetPersistentModel() => saveService.ResetPersistentModel();
}
