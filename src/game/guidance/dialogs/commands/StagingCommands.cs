/*
 * Stages the scene around the text: it moves the camera, plays a sound and sets an effect on an
 * object. Parse only stores words; a target is looked up when Process runs, through FindTarget,
 * which reports a missing one and leaves Target null. Unlike AwaitTarget this search doesn't wait,
 * so the object must be there when the command's turn comes. Timed camera moves hold the script
 * until they should be over, while sounds and effects are not waited for.
 */
using System.Collections;
using System.Numerics;
using Orvanta.Cameras;
using Orvanta.Core;
using Orvanta.Core.Audio;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>{CAMERA UNLOCK}, {CAMERA LOCK target}, {CAMERA CENTER target seconds} or {CAMERA ZOOM factor seconds}.</summary>
public sealed class DialogCommandCamera(ICameraService camera) : DialogCommandTargetable
{
    const string UNLOCK = "UNLOCK";
    const string LOCK = "LOCK";
    const string CENTER = "CENTER";
    const string ZOOM = "ZOOM";
    /// <summary>
    /// Added to the length of a camera move, so that the next line doesn't start on its last frame.
    /// </summary>
    const double Settling = .1;

    string action = "";
    float seconds;
    float zoomFactor = 1;

    public override IEnumerator Process()
    {
        switch (action)
        {
            case UNLOCK:
                camera.Unlock();
                break;
            // The guard does the search and fills Target. When it finds something, the switch goes
            // on to the cases below, which can therefore rely on Target; this case has to stay
            // above them. UNLOCK and ZOOM don't match the pattern, so they never search.
            case LOCK or CENTER when FindTarget() is null:
                break;
            case LOCK:
                camera.LockOnElement(Target!);
                break;
            case CENTER:
                // A building's menu frees the camera when it closes, and a swipe would carry the target out of sight.
                camera.Lock();
                camera.CenterOn(Target!.Transform.Position, seconds);
                yield return Wait.Seconds(seconds + Settling);
                break;
            case ZOOM:
                camera.ZoomTo(zoomFactor, seconds);
                yield return Wait.Seconds(seconds + Settling);
                break;
            default:
                Log.Error("Invalid camera command");
                break;
        }
    }

    protected override void Parse(ScriptWords words)
    {
        action = words.Required(1);
        // Word 3 is the time for both CENTER and ZOOM: {CAMERA ZOOM 1.5 2} zooms to 1.5 in 2
        // seconds and holds the script for 2.1.
        seconds = words.Decimal(3);
        if (action is ZOOM)
            zoomFactor = words.RequiredDecimal(2);
        else if (action is LOCK or CENTER)
            TargetName = words.Required(2);
    }
}

/// <summary>{PLAY_SOUND name}.</summary>
public sealed class DialogCommandPlaySound(ISoundService sounds) : DialogCommandBase
{
    string soundName = "";

    public override IEnumerator Process()
    {
        sounds.PlaySound(soundName);
        yield return Wait.Seconds(.01);
    }

    protected override void Parse(ScriptWords words) => soundName = words.Required(1);
}

/// <summary>{PARTICLE PLAY template target offset}: the effect stays on its target.</summary>
public sealed class DialogCommandParticle(Templates templates) : DialogCommandTargetable
{
    const string PLAY = "PLAY";

    string action = "";
    string path = "";
    Vector3 offset;

    public override IEnumerator Process()
    {
        // The search comes second, so an action other than PLAY reports no missing target; it only
        // costs a frame.
        if (action == PLAY && FindTarget() is { } target)
            PlayOn(target);
        yield return null;
    }

    protected override void Parse(ScriptWords words) =>
        (action, path, TargetName, offset) = (words.Required(1), words.Required(2), words.Required(3), words.Vector(4));

    void PlayOn(SceneObject target)
    {
        // A path without a template and a template that yields no object end in the same report.
        if (templates.Load(path)?.Create(target) is not { } effect)
        {
            Log.Error($"#Dialog# There is no particle effect at {path}.");
            return;
        }
        // Set after the effect has been put on its target, so the offset counts from there and
        // moves along with it.
        effect.Transform.LocalPosition = offset;
        effect.GetInChildren<ParticleBurst>()?.Play();
    }
}
