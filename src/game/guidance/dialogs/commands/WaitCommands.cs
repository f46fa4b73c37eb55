using System.Collections;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>{WAIT seconds}; at least one frame.</summary>
public sealed class DialogCommandWait : DialogCommandBase
{
    float seconds;

    public override IEnumerator Process()
    {
        yield return seconds > 0 ? Wait.Seconds(seconds) : null;
    }

    protected override void Parse(ScriptWords words) => seconds = words.RequiredDecimal(1);
}

/// <summary>{WAIT_EVENT name}. The input stays as the line before has left it, so that the player can cause the event.</summary>
public sealed class DialogCommandWaitEvent(IDialogEventService events) : DialogCommandBase, IEventDialogCommand
{
    string awaited = "";
    bool isReached;

    public override eLockType BlockType => eLockType.None;

    public override IEnumerator Process()
    {
        events.AddListener(this);
        yield return Wait.Until(() => isReached);
        events.RemoveListener(this);
    }

    public override void OnFinish() => events.RemoveListener(this);

    public void OnEvent(string eventName) => isReached |= eventName == awaited;

    protected override void Parse(ScriptWords words) => awaited = words.Required(1);
}
