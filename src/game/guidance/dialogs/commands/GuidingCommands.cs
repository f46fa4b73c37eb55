using System.Collections;
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Kinetra.Modules.Pointers;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>
/// {CLICK target event NO_POINTER offset}: points at the one thing that can be clicked, until the event comes. Without an event,
/// or with "_", it waits for the target's own name, which a <see cref="DialogTag"/> sends; a button that has none
/// is given one. The camera stays locked afterwards. A target that doesn't come ends the script.
/// </summary>
public sealed class DialogCommandClick(
    ICameraService camera, ISelectService selectService, IDialogEventService events, IPointerServiceAdapter pointers, Scenes scenes)
    : DialogCommandTargetable, IEventDialogCommand
{
    const string NULL_EVENT = "_";

    string awaited = "";
    bool showsPointer;
    Vector3 offset;
    bool isReached;
    ScrollView? frozenScroll;

    public override bool IsDeadEnd => Target is null;

    public override IEnumerator Process()
    {
        yield return AwaitTarget();
        if (Target is not { } target)
            yield break;
        events.AddListener(this);
        camera.Lock();
        if (awaited == TargetName)
            TagButtons(target);
        if (target is UIObject element && element.GetInParents<ScrollView>() is { IsEnabled: true } scroll)
            Freeze(scroll, element);
        if (showsPointer)
            pointers.PointTo(target, offset);
        selectService.Lock(target.Name);
        yield return Wait.Until(() => isReached);
        OnFinish();
    }

    public override void OnFinish()
    {
        events.RemoveListener(this);
        frozenScroll?.IsEnabled = true;
        frozenScroll = null;
    }

    public void OnEvent(string eventName)
    {
        if (eventName != awaited)
            return;
        pointers.HidePointers();
        isReached = true;
    }

    protected override void Parse(ScriptWords words)
    {
        TargetName = words.Required(1);
        awaited = words.Optional(2) is { } name and not NULL_EVENT ? name : TargetName;
        showsPointer = words.Optional(3) != "NO_POINTER";
        offset = words.Vector(4);
    }

    /// <summary>The input lock goes by name, so it lets clicks on the target's namesakes through as well.</summary>
    void TagButtons(SceneObject target)
    {
        foreach (var button in scenes.FindAll<ButtonBase>().Select(button => button.Object).Append(target))
            if (button.Name == TargetName && button.Get<DialogTag>() is null)
                button.AddComponent<DialogTag>();
    }

    /// <summary>With the target in sight, since the player can't scroll to it any more.</summary>
    void Freeze(ScrollView scroll, UIObject target)
    {
        scroll.ScrollToCenter(target);
        (frozenScroll, scroll.IsEnabled) = (scroll, false);
    }
}

/// <summary>{FILTER name}: only that object can be clicked, for as long as the next lines leave the input alone.</summary>
public sealed class DialogCommandFilterInput(ICameraService camera, ISelectService selectService) : DialogCommandBase
{
    string objectName = "";

    public override IEnumerator Process()
    {
        camera.Lock();
        selectService.Lock(objectName);
        yield break;
    }

    protected override void Parse(ScriptWords words) => objectName = words.Required(1);
}

/// <summary>{POINT target offset} or {POINT HIDE}.</summary>
public sealed class DialogCommandPoint(IPointerServiceAdapter pointers) : DialogCommandTargetable
{
    bool hide;
    Vector3 offset;

    public override IEnumerator Process()
    {
        if (hide)
        {
            pointers.HidePointers();
            yield break;
        }
        yield return AwaitTarget();
        if (Target is not null)
            pointers.PointTo(Target, offset);
    }

    protected override void Parse(ScriptWords words)
    {
        TargetName = words.Required(1);
        hide = TargetName == "HIDE";
        offset = hide ? default : words.Vector(2);
    }
}
