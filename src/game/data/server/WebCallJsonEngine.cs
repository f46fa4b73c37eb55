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
    Application application,
    EngineLog log) : IWebCallEngine, IInitializable
{
    /// <summary>How often a command is sent before an unreachable server counts as its answer.</summary>
    const int Tries = 3;

    /// <summary>Changes at each stop; what was sent before it ends without a word.</summary>
    int shift;

    /// <summary>Changes whenever the sending begins anew; the one before then takes no more commands.</summary>
    int sender;

    bool isSending;

    /// <summary>The save that is due when the window closes still reaches the server.</summary>
    public void Initialize() => application.DelayQuitWhile(() => isSending);

    public void AddNewCall(CallBase newCall)
    {
        newCall.leftTries = Tries;
        Dispatch(newCall);
    }

    public void InitEngine()
    {
        var mine = ++sender;
        isSending = true;
        SendNext();

        void SendNext() => mainThread.Post(() =>
        {
            if (mine != sender)
                return;
            if (scheduler.GetNextCallToProcess() is { } next)
                Send(next, whenDone: SendNext);
            else
                isSending = false;
        });
    }

    public void Stop()
    {
        scheduler.Clear();
        shift++;
        InitEngine();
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
            InitEngine();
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
            whenDone?.Invoke();
        }, call.IdempotencyKey);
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
