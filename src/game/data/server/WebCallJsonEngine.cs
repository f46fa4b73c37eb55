using orvanta.security;
using Orvanta.Core.Server.Calls;
using Orvanta.Messaging;

namespace Orvanta.Core.Server;

/// <summary>Sends commands as signed forms: one at a time, and at most one a frame.</summary>
public sealed class WebCallJsonEngine(
    IWebCallScheduler scheduler,
    ISecuritySigner signer,
    CoreServerSettings settings,
    IJsonSystem json,
    ReplyReader replies,
    IMessageBusGlobalSubscriber messageBus,
    IWebClient web,
    MainThread mainThread,
    EngineLog log) : IWebCallEngine
{
    /// <summary>How often a command is sent before an unreachable server counts as its answer.</summary>
    const int Tries = 3;

    /// <summary>Changes at each stop; what began before it ends without a word.</summary>
    int shift;

    bool isSending;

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
            Send(call);
            return;
        }

        scheduler.AddRequest(call);
        if (!isSending)
            SendNextInNextFrame();
    }

    void SendNextInNextFrame()
    {
        var mine = shift;
        isSending = true;
        mainThread.Post(() =>
        {
            if (mine != shift)
                return;
            if (scheduler.GetNextCallToProcess() is { } next)
                Send(next, SendNextInNextFrame);
            else
                isSending = false;
        });
    }

    void Send(CallBase call, Action? whenDone = null)
    {
        var mine = shift;
        var path = call.command.StartsWith('/') ? call.command[1..] : call.command;
        var data = json.SerializeObject(call.callParameters);
        log.Info(settings.serverURL + path.Replace("//", "/"));
        messageBus.Notify(new CallStartedEvent(call));

        web.Post(settings.serverURL + path, [new("data", data), new("data2", signer.Sign(data))], reply =>
        {
            if (mine == shift)
                Take(reply, call);
            if (mine == shift)
                whenDone?.Invoke();
        });
    }

    void Take(WebReply reply, CallBase call)
    {
        if (reply.IsNetworkFailure && --call.leftTries > 0)
        {
            Dispatch(call);
            return;
        }

        try
        {
            if (reply.IsNetworkFailure)
                replies.OnUnreachable(call, reply.Text);
            else
                replies.Read(call, reply.Text);
        }
        catch (Exception error)
        {
            // A caller that fails over a failure must not hold up the commands of the others.
            log.Exception(error);
        }
    }
}
