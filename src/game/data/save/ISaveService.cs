namespace Orvanta.Saves;

/// <summary>Keeps the one record of all that the player has reached: in memory, on this computer and on the server.</summary>
public interface ISaveService
{
    /// <summary>The server has handed over what it keeps, and it was no save: trying again won't help.</summary>
    bool IsRemoteSaveUnreadable { get; }

    /// <summary>The last load has met a copy, here or on the server, that is there but can't be played.</summary>
    bool HasFoundUnreadableCopy { get; }

    /// <summary>A save of this computer that is there but can't be opened, because it belongs to somebody else or the disk fails.</summary>
    string? LockedFile { get; }

    /// <summary>The latest save, or the preferences, could not be written to this computer, because its disk is full for example.</summary>
    bool HasLocalSaveFailed { get; }

    /// <summary>The studio could not even be written down the last time, because a feature has handed over nonsense.</summary>
    bool IsStudioUnwritable { get; }

    /// <summary>While the features are being set up or taken down, every save is refused: it would hold half a studio.</summary>
    bool IsSuspended { get; set; }

    void Initialize();

    void Dispose();

    /// <summary>Finds the newest save; <paramref name="listener"/> hears once how it went.</summary>
    void Load(ISaveDataEventListener? listener);

    /// <summary>Saves on this computer, and on the server when the last copy there is old enough. Both outcomes are told.</summary>
    void Save(ISaveDataEventListener? listener);

    /// <summary>The same, and the server gets its copy at once.</summary>
    void ForceSaveInRemote(ISaveDataEventListener? listener);

    /// <summary>The record that the game plays on.</summary>
    T1? GetPersistentModel<T1>() where T1 : GamePersistentModelBase;

    /// <summary>The same record: every save fills it in place.</summary>
    T1? GetLastSerializedModel<T1>() where T1 : GamePersistentModelBase;

    /// <summary>The game has failed on the copy that was loaded: from now on it counts as unreadable, wherever it is found.</summary>
    void RejectLoadedCopy();

    /// <summary>Starts over with the record of a new game.</summary>
    void ResetPersistentModel();
}

/// <summary>Whoever loads or saves, and wants to know how it went.</summary>
public interface ISaveDataEventListener
{
    /// <param name="saveModel">What was read, though the game may have kept something newer.</param>
    void OnSaveDataLoadFinished(GamePersistentModelBase saveModel);

    void OnSaveDataLoadFailed();

    void OnSaveDataSaveFinished();

    void OnSaveDataSaveFailed();
}

/// <summary>Knows what belongs into a save.</summary>
public interface IPersistentModelGeneratorService<out T> where T : GamePersistentModelBase
{
    /// <summary>Gathers what all features have to save.</summary>
    T GeneratePersistentModel();

    /// <summary>The record of a new game.</summary>
    T CreateNewPersistentModel();
}
