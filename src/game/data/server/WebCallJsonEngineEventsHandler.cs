/*
 * Listens on the message bus to what the engine and the reply reader announce about commands, and
 * turns it into analytics events. Initialize subscribes the five handlers and Dispose takes them
 * off again. The handlers gather a name, a text and an outcome, which Report sends as one design
 * event. A failure to process a reply also sends an error event, while refusals and proxy pages
 * also go through an assertion. Request and reply texts pass Secrets.Mask before they are sent.
 */
using Orvanta.Core.Analytics;
using Orvanta.Core.Server.Calls;
using Orvanta.Frameworks.Assertion;
using Orvanta.Messaging;

namespace Orvanta.Core.Server;

/// <summary>Turns the outcomes of commands into reports.</summary>
public interface IWebCallEngineEventsHandler
{
    void OnCallStarted(CallStartedEvent started);

    void OnCallSuccess(CallSuccessEvent success);

    void OnCallClientError(CallClientErrorEvent failure);

    void OnCallServerError(CallServerErrorEvent refusal);
}

public sealed class WebCallJsonEngineEventsHandler(
    IMessageBusGlobalSubscriber messageBus, IAnalyticsProvider analytics, IJsonSystem json, IAssertionSystem assertion)
    : IWebCallEngineEventsHandler, IInitializable, IDisposable
{
    public void Initialize()
    {
        messageBus.SubscribeToGlobalBus<CallStartedEvent>(OnCallStarted);
        messageBus.SubscribeToGlobalBus<CallSuccessEvent>(OnCallSuccess);
        messageBus.SubscribeToGlobalBus<CallServerErrorEvent>(OnCallServerError);
        messageBus.SubscribeToGlobalBus<CallClientErrorEvent>(OnCallClientError);
        messageBus.SubscribeToGlobalBus<CallProxyErrorEvent>(OnProxyErrorEvent);
    }

    /// <summary>
    /// Each line mirrors one in Initialize; a subscription without its counterpart here would keep
    /// the bus calling this object after its disposal.
    /// </summary>
    public void Dispose()
    {
        messageBus.UnSubscribeFromGlobalBus<CallStartedEvent>(OnCallStarted);
        messageBus.UnSubscribeFromGlobalBus<CallSuccessEvent>(OnCallSuccess);
        messageBus.UnSubscribeFromGlobalBus<CallServerErrorEvent>(OnCallServerError);
        messageBus.UnSubscribeFromGlobalBus<CallClientErrorEvent>(OnCallClientError);
        messageBus.UnSubscribeFromGlobalBus<CallProxyErrorEvent>(OnProxyErrorEvent);
    }

    public void OnCallStarted(CallStartedEvent started) =>
        Report(NameOf(started.Call), "Sent", json.SerializeObject(started.Call.callParameters), "Started");

    public void OnCallSuccess(CallSuccessEvent success) => Report(NameOf(success.Call), "Received", success.Reply, "Success");

    public void OnCallClientError(CallClientErrorEvent failure)
    {
        var (call, error, reply) = failure;
        // The mask runs over the finished text, so it covers session and token members in the
        // exception's message as well as in the reply.
        analytics.SendEvent(new ErrorEvent("CLIENT_ERROR_" + call.command, ErrorEvent.ESeverity.Critical, Secrets.Mask(
            $"Client failed to process reply for call {call.command}.\nException:{error.Message}\n"
            + $"Stack Trace:\n{error.StackTrace}\nReply:\n{reply}")));
        Report(NameOf(call), "Received", reply, "Client Critical Failure");
    }

    public void OnCallServerError(CallServerErrorEvent refusal)
    {
        // The social codes matter here: the reply reader already announces the no-error codes as
        // successes, but lets these through as server errors.
        if (IsExpected(refusal.ErrorCode))
            return;

        assertion.IsEqual(0, refusal.ErrorCode,
            $"Server call {refusal.Call.command} failed with error {refusal.ErrorId}.", EErrorMode.OnFalse);
        // The event bears the error's name, or Unknown for a code without one, and the command
        // moves to the end of the outcome path.
        Report(ErrorCodesInverse.GetStringFromCode(refusal.ErrorCode, "Unknown"), "Received", refusal.Reply,
            "Server Failure", NameOf(refusal.Call));
    }

    public void OnProxyErrorEvent(CallProxyErrorEvent proxy)
    {
        assertion.IsEqual(0, proxy.ErrorCode,
            $"Server call {proxy.Call.command} failed due to proxy or ISP error.", EErrorMode.OnFalse);
        // ErrorCodesInverse leaves ProxyError out of its names, so the name is fixed here.
        Report("PROXY_ERROR", "Received", proxy.Reply, "Proxy Error", NameOf(proxy.Call));
    }

    /// <summary>An account without a link to a social network is as good as any other.</summary>
    static bool IsExpected(int errorCode) => ReplyReader.IsNoError(errorCode) || errorCode is
        ErrorCodes.SocialNetworkLinkNone or ErrorCodes.SocialNetworkLinkAlreadyExists or ErrorCodes.SocialNetworkLinkDoesNotExist;

    /// <summary>
    /// A refused /Save/SaveData ends up under Server, Calls, Server Failure, SAVE_SAVEDATA, with
    /// the masked reply under the key Received.
    /// </summary>
    void Report(string name, string direction, string content, params IEnumerable<string> outcome) =>
        analytics.SendEvent(new DesignEvent(name,
            new Dictionary<string, string> { [direction] = Secrets.Mask(content) }, ["Server", "Calls", .. outcome]));

    /// <summary>SAVE_SAVEDATA for "/Save/SaveData".</summary>
    static string NameOf(CallBase call)
    {
        var name = call.command.Replace('/', '_').ToUpperInvariant();
        return name.StartsWith('_') ? name[1..] : name;
    }
}
