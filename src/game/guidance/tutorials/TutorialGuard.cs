using Orvanta.Core;
using Orvanta.Kinetra.Modules.Dialogs;
using Orvanta.Kinetra.UI;
using Orvanta.StateMachines;

namespace Orvanta.Kinetra.Modules.Tutorials;

/// <summary>
/// Watches over the input lock while a tutorial plays. It holds the lock where a menu would release it, and tells the state
/// machine of a dead end: the one thing that may be clicked can't be, or clicking it leads nowhere.
/// </summary>
public sealed class TutorialGuard : Component, ILateUpdated
{
    public const string DeadEnd = "DEAD_END";

    /// <summary>Longer than any pause, camera move or animation of a script.</summary>
    public const float Patience = 4;

    const float SecondsBetweenLooks = .25f;
    const int MostFutileClicks = 12;

    DialogCommandBase? step;
    float sinceLook;
    float secondsBlocked;
    bool isTargetPressed;
    int clicks;

    [Inject]
    ISelectService SelectService { get; set; } = null!;

    [Inject]
    DialogFromFileSystem Scripts { get; set; } = null!;

    [Inject]
    GuidanceTargets Targets { get; set; } = null!;

    [Inject]
    UISystem UI { get; set; } = null!;

    string Allowed => SelectService.ObjectNameFilter;

    /// <summary>Waiting for the server ends by itself, with an answer or an error.</summary>
    bool CanGoOn => Allowed == "" || UI.TopMostMenu is LoadingPopup || Targets.FindClickablePixel(Allowed) is not null;

    public void LateUpdate(float delta)
    {
        if (Allowed != "" && !Engine.Input.isFilterEnabled)
            SelectService.Lock(Allowed);
        if (step != Scripts.CurrentCommand)
            Renew();
        sinceLook += delta;
        if (sinceLook < SecondsBetweenLooks)
            return;
        (secondsBlocked, sinceLook) = (CanGoOn ? 0 : secondsBlocked + SecondsBetweenLooks, 0);
        if (secondsBlocked >= Patience || clicks >= MostFutileClicks)
            GiveUp();
    }

    protected override void OnEnable()
    {
        Renew();
        Engine.Input.Gestures.Pressed += OnPress;
        Engine.Input.Gestures.SimpleTap += OnTap;
    }

    protected override void OnDisable()
    {
        Engine.Input.Gestures.Pressed -= OnPress;
        Engine.Input.Gestures.SimpleTap -= OnTap;
    }

    void Renew() => (step, secondsBlocked, clicks) = (Scripts.CurrentCommand, 0, 0);

    /// <summary>By the time of the tap, the click may have put another target in the place of this one.</summary>
    void OnPress(Gesture press) => isTargetPressed =
        step is not DialogCommandSay && Targets.Find(Allowed) is { } target && Targets.IsAt(target, press.Position);

    void OnTap(Gesture tap)
    {
        if (isTargetPressed)
            clicks++;
    }

    void GiveUp()
    {
        Engine.Log.Warning($"#Tutorial# {Object.Name} can't go on at {Allowed}, and lets the player go.");
        Renew();
        Get<IFsm>()!.SendEvent(DeadEnd);
    }
}
