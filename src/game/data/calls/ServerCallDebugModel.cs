using Newtonsoft.Json.Linq;

namespace Orvanta.Core.Server.Calls;

/// <summary>What developers may note of the commands that were sent.</summary>
public sealed class ServerCallDebugModel
{
    public static ServerCallDebugModel instance { get; } = new();

    public List<ServerCallDebugEntry> calls { get; } = [];

    public void Clear() => calls.Clear();
}

/// <summary>One command and its answer.</summary>
public sealed class ServerCallDebugEntry(EngineLog log)
{
    public string url = "";
    public string route = "";
    public float time;
    public string call = "";
    public int response_code;
    public int errorCode = -99;
    public int resultCode = -99;

    /// <summary>The answer's text. The outcome is read from it, as far as it can be.</summary>
    public string response
    {
        get;
        set
        {
            field = value;
            try
            {
                if (JToken.Parse(value) is not JObject reply)
                    return;
                if (reply["result"] is { } result)
                    resultCode = int.Parse(result.ToString());
                if (reply["errorCode"] is { } error)
                    errorCode = int.Parse(error.ToString());
            }
            catch (Exception error)
            {
                log.Warning($"Unable to deserialize server reply:\n{Secrets.Mask(value)}\nException: {error}");
            }
        }
    } = "";
}
