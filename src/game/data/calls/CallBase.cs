using Newtonsoft.Json;
using Orvanta.Core.Analytics;

namespace Orvanta.Core.Server.Calls;

/// <summary>
/// One thing asked of the game server. Set the command's own values, <see cref="Call"/> it, and read the answer from it
/// when it comes back.
/// </summary>
/// <remarks>The reply is read onto the members marked as JSON, and so onto the shared models of the player and the game.</remarks>
[JsonObject(MemberSerialization.OptIn)]
public abstract class CallBase(CallServices services, string command)
{
    const int ProtocolVersion = 2;

    Action<CallBase>? onOk;
    Action<CallBase>? onFail;

    public enum ePriority { PRIORITY_NORMAL, PRIORITY_URGENT, PRIORITY_NOW }

    public enum eResult { RESULT_FATAL_ERROR, RESULT_OK, RESULT_CALL_ERROR }

    [JsonProperty]
    public int result;

    [JsonProperty]
    public int errorCode = -1;

    [JsonProperty]
    public virtual UserModel player => Services.Player;

    [JsonProperty]
    public IGameDynamicModel dynamicData => Services.DynamicData;

    [JsonProperty]
    public IGameStaticModel gameData => Services.GameData;

    protected CallServices Services { get; } = services;

    /// <summary>The path below the server's address.</summary>
    public string command { get; } = command;

    public virtual ePriority priority => ePriority.PRIORITY_NORMAL;

    public int leftTries { get; set; }

    /// <summary>The same for every try of this call, so that the server carries it out once.</summary>
    public string? IdempotencyKey { get; private set; }

    public Dictionary<string, object?> callParameters { get; } = [];

    public void AddParameter(string parameter, object? value) => callParameters[parameter] = value;

    /// <summary>Sends the command; one of the two hears of the outcome in a later frame.</summary>
    public virtual void Call(Action<CallBase>? onOk = null, Action<CallBase>? onFail = null)
    {
        AddParameter("version", Services.GameSettings.APP_VERSION);
        AddParameter("protocol_version", ProtocolVersion);
        AddParameter("os", "ANDROID");
        AddParameter("time_zone_diff", Services.ServerTime.GetHoursDifferenceWithServer());

        (this.onOk, this.onFail) = (onOk, onFail);
        IdempotencyKey = Guid.NewGuid().ToString("N");
        Services.EventsListener?.OnServerCallStart(this);
        Services.CallEngine.AddNewCall(this);
    }

    /// <summary>
    /// Sends a command that charges or pays the player. When no readable reply comes, the server may have carried it out all the same:
    /// it is then asked once more under the same key, which fetches the first outcome and charges nothing twice.
    /// </summary>
    /// <remarks>
    /// It is sent when the disk has taken all that was written before, so that a crash can't lose the game's own note of what the server
    /// has done. The game plays on meanwhile.
    /// </remarks>
    /// <param name="onUnknown">Even that has brought no answer.</param>
    public void CallAsPayment(Action onPaid, Action onRefused, Action onUnknown)
    {
        var (isPaid, hasAskedAgain) = (false, false);
        Services.Preferences.Save();
        Services.Files.WhenDone(() => Call(OnOk, OnFail));

        void OnOk(CallBase _)
        {
            isPaid = true;
            onPaid();
        }

        void OnFail(CallBase _)
        {
            // An exception in onPaid fails the call afterwards.
            if (isPaid)
                return;
            if (result == (int)eResult.RESULT_CALL_ERROR)
                onRefused();
            else if (hasAskedAgain)
                onUnknown();
            else
                AskAgain();
        }

        void AskAgain()
        {
            hasAskedAgain = true;
            Services.CallEngine.AddNewCall(this);
        }
    }

    /// <summary>Sees the reply before anything of it is read onto the shared models.</summary>
    /// <exception cref="JsonException">The reply lacks something without which the command is not done.</exception>
    public virtual void CheckReply(string reply) { }

    /// <summary>Run by the engine once the outcome stands in <see cref="result"/> and <see cref="errorCode"/>.</summary>
    public void ProcessResult()
    {
        if (result == (int)eResult.RESULT_OK)
        {
            OnTerminatedOk();
            return;
        }

        var playsElsewhere = errorCode == ErrorCodes.ResultSessionAnotherDevice;
        if (playsElsewhere)
            Services.MessageBus.Notify(new OnCallAnotherDeviceError(this));
        ReportFailure(playsElsewhere ? "RESULT 2 ANOTHER DEVICE SESSION" : "RESULT 2 ON CALL " + command);
        if (!playsElsewhere || !Services.KernelSettings.BlockCallOnInvalidSession)
            OnTerminatedFail();
    }

    protected virtual void OnTerminatedOk()
    {
        Services.MessageBus.Notify(new OnCallBaseOk(this));
        Services.EventsListener?.OnServerCallFinished(this, true);
        onOk?.Invoke(this);
    }

    protected virtual void OnTerminatedFail()
    {
        Services.EventsListener?.OnServerCallFinished(this, false);
        onFail?.Invoke(this);
    }

    void ReportFailure(string name)
    {
        try
        {
            var parameters = callParameters.ToDictionary(parameter => parameter.Key, parameter => parameter.Value?.ToString());
            Services.Analytics.SendEvent(
                new ErrorEvent(name, ErrorEvent.ESeverity.Warning, Secrets.Mask(Services.Json.SerializeObject(parameters))));
        }
        catch (Exception)
        {
            // Whoever waits for the outcome must hear of it, reported or not.
        }
    }
}
