using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Orvanta.Core.Server.Calls;

/// <summary>Opens a session. It counts as done only when the game's design data are there too.</summary>
public abstract class CallUserRegisterLoginBase(CallServices services, LoginServices login, string command) : CallBase(services, command)
{
    const int BundleTries = 3;

    [JsonProperty]
    public GameDataBundle gameDataBundle = new("", "");

    [JsonProperty]
    public string session = "";

    /// <summary>The server's time now.</summary>
    [JsonProperty]
    public int time_reference;

    /// <summary>The latest messages by channel.</summary>
    [JsonProperty]
    public Dictionary<string, string[]>? chat_history;

    /// <summary>The channels whose messages are wanted.</summary>
    public string[] chats { set => AddParameter("chats", Services.Json.SerializeObject(value)); }

    [JsonProperty]
    public IRankingController rankingData => login.Rankings;

    /// <summary>Without the player the game would take the studio for a new one, and without the time its saves for the oldest.</summary>
    public sealed override void CheckReply(string reply)
    {
        errorCode = ErrorCodes.UnexpectedException;
        var members = JObject.Parse(reply);
        if (members.Value<int>(nameof(result)) != (int)eResult.RESULT_OK)
            return;

        var isComplete = members.Value<string>(nameof(session)) is { Length: > 0 }
            && members.Value<int>(nameof(time_reference)) > 0
            && members[nameof(player)]?.Value<string>(nameof(player.id_user)) is { Length: > 0 }
            && !members.SelectTokens("dynamicData.*").Any(part => part.Type == JTokenType.Null);
        if (!isComplete)
            throw new JsonSerializationException("The reply to the login is incomplete.");
    }

    protected sealed override void OnTerminatedOk()
    {
        Services.ServerSettings.session = session;
        Services.ServerTime.ServerReferenceTime = time_reference;
        _ = FinishWithGameData();
    }

    /// <summary>Everything is there; the caller hears of it next.</summary>
    protected abstract void FinishedOk();

    /// <summary>Never throws, since nobody awaits it.</summary>
    async System.Threading.Tasks.Task FinishWithGameData()
    {
        try
        {
            if (!HasCurrentGameData() && !await FetchGameData())
            {
                Fail(ErrorCodes.ErrorDownloadingGameData);
                return;
            }
            FinishedOk();
            base.OnTerminatedOk();
        }
        catch (Exception error)
        {
            login.Log.Exception(error);
            Fail(ErrorCodes.UnexpectedException);
        }
    }

    void Fail(int reason)
    {
        (result, errorCode) = ((int)eResult.RESULT_FATAL_ERROR, reason);
        OnTerminatedFail();
    }

    bool HasCurrentGameData() => login.Cache.UseBundleInCache(this, gameDataBundle.bundleName, gameDataBundle.crc);

    /// <summary>From the cloud, or else from the server itself.</summary>
    async Task<bool> FetchGameData()
    {
        var url = Services.ServerSettings.S3URL + gameDataBundle.bundleName;
        var bundle = await login.Downloader.DownloadText(url, BundleTries);
        if (!bundle.IsNetworkFailure && login.Cache.SetAndSave(this, gameDataBundle.bundleName, bundle.Text))
            return true;

        if (await RefreshGameData())
            return true;

        login.Log.Error($"FATAL ERROR: Unable to download gameData bundle {Secrets.MaskAddress(url)} error code {bundle.Status} "
            + "and unable to get from server");
        return false;
    }

    Task<bool> RefreshGameData()
    {
        var outcome = new TaskCompletionSource<bool>();
        login.CallFactory.Create<CallGameDataRefresh>().Call(_ => outcome.SetResult(true), _ => outcome.SetResult(false));
        return outcome.Task;
    }
}

/// <summary>The design data that the server wants used, and their checksum.</summary>
public sealed record GameDataBundle(string bundleName, string crc);

/// <summary>What a login works with beyond the other commands.</summary>
public sealed record LoginServices(
    IRankingController Rankings, GameDataCache Cache, IGenericDownloader Downloader, CallFactory CallFactory, EngineLog Log);
