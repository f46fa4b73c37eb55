namespace Orvanta.Core.Server;

/// <summary>What developers may note about the way to the server. The engine sends every command as it is.</summary>
public sealed class WebCallJsonEngineSettings
{
    public float SendDelay;
    public float ReceiveDelay;
    public bool ForceCallReply;
    public string ForcedCallReplyContent = "NO_CONTENT";
}
