using Newtonsoft.Json;
using orvanta.security;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;

namespace Orvanta.Core.Server;

/// <summary>Sends commands as signed forms, one at a time and one a frame at most, and reads the replies onto them.</summary>
public sealed class WebCallJsonEngine(
    IWebCallScheduler scheduler,
    ISecuritySigner signer,
    CoreServerSettings settings,
    IJsonSystem json,
    IMessageBusGlobalSubscriber messageBus,
    IWebClient web,
    EngineLog log) : IWebCallEngine
{
    /// <summary>How often a command is sent before an unreachable server counts as its answer.</summary>
    const int Tries = 3;

    /// <summary>Refusals by which the rules say that nothing was wrong.</summary>
    static readonly HashSet<int> NoErrors =
    [
        ErrorCodes.None, ErrorCodes.BuildingsNone, ErrorCodes.ItemsNone, ErrorCodes.SkillsNone, ErrorCodes.InventoryNone,
        ErrorCodes.CharacterNone, ErrorCodes.CombatLogNone, ErrorCodes.ClanNone, 20000, 20100, 20200, 20300, 20400, 30100,
    ];

    /// <summary>Changes at each stop; whatever began before it ends without a word.</summary>
    int shift;

    bool isSending;

    public static bool IsServerReplyError(CallBase call) =>
        call.result != (int)CallBase.eResult.RESULT_OK && !IsNoError(call.errorCode);

    public static bool IsNoError(int errorCode) => NoErrors.Contains(errorCode);

    public static bool IsValidReply(string replyText) => replyText.AsSpan().Trim() is ['{', ..];

    public static bool IsProxyError(string replyText) => replyText.Contains("<html") || replyText.Contains("<HTML");

    public void AddNewCall(CallBase newCall)
    {
        newCall.leftTries = Tries;
        Dispatch(newCall);
    }

    public void Stop()
    {
        scheduler.Clear();
        shift++;
        isSending = false;
    }

    void Dispatch(CallBase call)
    {
        if (call.priority == CallBase.ePriority.PRIORITY_NOW)
        {
            _ = Send(call);
            return;
        }

        scheduler.AddRequest(call);
        if (!isSending)
            _ = SendQueue();
    }

    async Task SendQueue()
    {
        var mine = shift;
        isSending = true;
        while (true)
        {
            await Task.Yield();
            if (mine != shift)
                return;
            if (scheduler.GetNextCallToProcess() is not { } next)
                break;
            await Send(next);
            if (mine != shift)
                return;
        }
        isSending = false;
    }

    async Task Send(CallBase call)
    {
        var mine = shift;
        try
        {
            var reply = await Post(call);
            if (mine != shift)
                return;
            if (reply.IsNetworkFailure)
                TryAgain(call, reply.Text);
            else
                TakeReply(call, reply.Text);
        }
        catch (Exception error)
        {
            log.Exception(error);
        }
    }

    Task<WebReply> Post(CallBase call)
    {
        var path = call.command.StartsWith('/') ? call.command[1..] : call.command;
        var data = json.SerializeObject(call.callParameters);
        log.Info(settings.serverURL + path.Replace("//", "/"));
        messageBus.Notify(new CallStartedEvent(call));

        return web.Post(settings.serverURL + path, [new("data", data), new("data2", signer.Sign(data))]);
    }

    void TryAgain(CallBase call, string reason)
    {
        call.leftTries--;
        if (call.leftTries > 0)
        {
            Dispatch(call);
            return;
        }

        call.errorCode = ErrorCodes.ConnectionError;
        Fail(call);
        messageBus.Notify(new CallServerErrorEvent(call, ErrorCodes.ConnectionError, reason));
    }

    void TakeReply(CallBase call, string reply)
    {
        try
        {
            json.PopulateObject(reply, call);
            call.ProcessResult();
            if (IsServerReplyError(call))
                messageBus.Notify(new CallServerErrorEvent(call, call.errorCode, reply));
            else
                messageBus.Notify(new CallSuccessEvent(call, reply));
        }
        catch (JsonException) when (!IsValidReply(reply))
        {
            ReportForeignReply(call, reply);
            Fail(call);
        }
        catch (Exception error)
        {
            messageBus.Notify(new CallClientErrorEvent(call, error, reply));
            Fail(call);
        }
    }

    /// <summary>The text is not the server's: a page of a proxy, or plain noise.</summary>
    void ReportForeignReply(CallBase call, string reply)
    {
        if (IsProxyError(reply))
        {
            call.errorCode = ErrorCodes.ProxyError;
            messageBus.Notify(new CallProxyErrorEvent(call));
            return;
        }

        call.errorCode = ErrorCodes.ConnectionError;
        messageBus.Notify(new CallServerErrorEvent(call, ErrorCodes.ConnectionError, reply));
    }

    static void Fail(CallBase call)
    {
        call.result = (int)CallBase.eResult.RESULT_FATAL_ERROR;
        call.ProcessResult();
    }
}
