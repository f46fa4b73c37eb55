namespace Orvanta.Saves;

/// <summary>Moves the text of a save between the game, its file and the server.</summary>
public interface ISaveController
{
    void Save(string content, string filePath, string dataName, bool forceRemoteSave);

    void LoadLocal(string filePath);

    void LoadRemote(string dataName);

    void LoadS3(string dataName);
}

public sealed class SaveController(
    ISaveDataEncoder localSaveEncoder, ISaveEventListener saveEventListener, ISaveRemoteService remoteSaveHandler,
    ISaveTimeReader saveTimeReader, IPreferences preferences, FileWriter files, int minServerDelay) : ISaveController
{
    public const string PLAYER_PREF_SAVE_KEY = "LAST_SERVER_SAVE_TIME";

    bool isSendingSave;

    /// <summary>The first file that was there but couldn't be opened.</summary>
    public string? LockedFile { get; private set; }

    /// <summary>When the server last took over a save from this computer.</summary>
    public int LastServerSaveTime
    {
        get => preferences.GetInt(PLAYER_PREF_SAVE_KEY);
        set => preferences.SetInt(PLAYER_PREF_SAVE_KEY, value);
    }

    public void Save(string content, string filePath, string dataName, bool forceRemoteSave)
    {
        SaveLocal(content, filePath);
        if (forceRemoteSave || (IsRemoteSaveDue() && !isSendingSave))
            SaveRemote(content, dataName);
    }

    public void LoadLocal(string filePath) =>
        Load(() => SaveFile.Read(filePath, localSaveEncoder) ?? throw new FileNotFoundException(null, filePath));

    /// <summary>Loads what the disk should hold, but has refused.</summary>
    public void LoadRefused(byte[] content) => Load(() => localSaveEncoder.DecodeData(content));

    public void LoadRemote(string dataName) =>
        remoteSaveHandler.LoadServerCall(dataName, saveEventListener.OnRemoteLoadSuccess, saveEventListener.OnRemoteLoadError);

    public void LoadS3(string dataName) =>
        remoteSaveHandler.LoadWebRequest(dataName, saveEventListener.OnS3LoadSuccess, saveEventListener.OnS3LoadError);

    void Load(Func<string> read)
    {
        try
        {
            saveEventListener.OnLocalLoadSuccess(read());
        }
        catch (Exception error)
        {
            LockedFile ??= (error as LockedFileException)?.Path;
            saveEventListener.OnLocalLoadError("#Save# Exception thrown while trying to load. Exception Message: " + error.Message);
        }
    }

    /// <summary>A copy is also due when the last one seems to come from the future, because a clock was set back.</summary>
    bool IsRemoteSaveDue()
    {
        var elapsed = saveTimeReader.GetCurrentTimestamp() - LastServerSaveTime;
        return elapsed > minServerDelay || elapsed < 0;
    }

    void SaveLocal(string content, string filePath) =>
        files.Write(filePath, () => localSaveEncoder.EncodeData(content), failure =>
        {
            if (failure is null)
                saveEventListener.OnLocalSaveSuccess();
            else
                saveEventListener.OnLocalSaveError("#Save# Exception thrown while trying to save. Exception Message: " + failure.Message);
        }, keepPrevious: true);

    void SaveRemote(string content, string dataName)
    {
        isSendingSave = true;
        remoteSaveHandler.Save(dataName, content,
            () =>
            {
                isSendingSave = false;
                LastServerSaveTime = saveTimeReader.GetCurrentTimestamp();
                saveEventListener.OnRemoteSaveSuccess();
            },
            error =>
            {
                isSendingSave = false;
                saveEventListener.OnRemoteSaveError(error);
            });
    }
}

/// <summary>Hears what became of each save and load. A load goes on with the next place when one fails.</summary>
public interface ISaveEventListener
{
    void OnLocalSaveSuccess();

    void OnLocalLoadSuccess(string dataLoaded);

    void OnLocalSaveError(string error);

    void OnLocalLoadError(string error);

    void OnRemoteSaveSuccess();

    void OnRemoteLoadSuccess(string dataLoaded);

    void OnRemoteSaveError(string error);

    void OnRemoteLoadError(string error);

    void OnS3LoadSuccess(string dataLoaded);

    void OnS3LoadError(string error);
}
