using Newtonsoft.Json;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;

namespace Orvanta.Core.Server;

/// <summary>Reads what comes back onto the command, lets it tell its caller, and announces the outcome.</summary>
public sealed class ReplyReader(IJsonSystem json, IMessageBusGlobalSubscriber messageBus)
{
    /// <summary>Refusals by which the rules say that nothing was wrong.</summary>
    static readonly HashSet<int> NoErrors =
    [
        ErrorCodes.None, ErrorCodes.BuildingsNone, ErrorCodes.ItemsNone, ErrorCodes.SkillsNone, ErrorCodes.InventoryNone,
        ErrorCodes.CharacterNone, ErrorCodes.CombatLogNone, ErrorCodes.ClanNone, 20000, 20100, 20200, 20300, 20400, 30100,
    ];

    public static bool IsNoError(int errorCode) => NoErrors.Contains(errorCode);

    public static bool IsServerReplyError(CallBase call) =>
        call.result != (int)CallBase.eResult.RESULT_OK && !IsNoError(call.errorCode);

    /// <summary>It looks like the server's own, whether it can be read or not.</summary>
    public static bool IsValidReply(string replyText) => replyText.AsSpan().Trim() is ['{', ..];

    /// <summary>A page of somebody between the game and its server.</summary>
    public static bool IsProxyError(string replyText) => replyText.Contains("<html") || replyText.Contains("<HTML");

    public void Read(CallBase call, string reply)
    {
        try
        {
            call.CheckReply(reply);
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

    /// <summary>The last try has found no server.</summary>
    public void OnUnreachable(CallBase call, string reason)
    {
        call.errorCode = ErrorCodes.ConnectionError;
        Fail(call);
        messageBus.Notify(new CallServerErrorEvent(call, ErrorCodes.ConnectionError, reason));
    }

    static void Fail(CallBase call)
    {
        call.result = (int)CallBase.eResult.RESULT_FATAL_ERROR;
        call.ProcessResult();
    }

    /// <summary>The text is not the server's: a page of somebody in between, or noise.</summary>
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
}
