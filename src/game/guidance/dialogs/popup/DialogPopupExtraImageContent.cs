/*
 * Shows queued pictures one after another, each staying until the next arrives or HideExtraImage
 * is called. Two flags hold the state: showing is true while an animation runs, and visible tells
 * whether a picture stands. Play starts an animation; OnAnimationFinished flips visible and lets
 * GoOn serve the queue.
 */
using System.Numerics;
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Kinetra.Modules.Dialogs;

/// <summary>Shows the thing that a dialog speaks of. Pictures that are asked for in a row wait for their turn.</summary>
public sealed class DialogPopupExtraImageContent : Component, IAnimationFinishedListener
{
    const string Show = "Show";
    const string Hide = "Hide";
    const float ShowDuration = .35f;
    const float HideDuration = .15f;

    readonly Queue<Sprite> queue = [];

    /// <summary>
    /// Hide shrinks evenly: after .075 of its .15 seconds the scale is 1 - .075 / .15 = .5.
    /// </summary>
    readonly Animator animator = new(
        new AnimatorState("Empty"),
        new AnimatorState(Show, ShowDuration, "Shown") { Apply = PopUp },
        new AnimatorState("Shown"),
        new AnimatorState(Hide, HideDuration, "Empty") { Apply = (picture, time) => Scale(picture, 1 - time / HideDuration) })
    {
        Triggers = { [Show] = Show, [Hide] = Hide },
    };

    Image image = null!;
    bool showing;
    bool visible;

    [Inject]
    IAssetProvider Assets { get; set; } = null!;

    public UIObject Build() => new UIObject("ExtraImage", size: new Vector2(DialogLook.PictureSize))
    {
        this,
        new Canvas(),
        new Painted(DialogLook.PaintPictureGround, Painted.CardShadow),
        animator,
        new AnimationFinishedInformer(Show, Hide),
        new Icon(size: DialogLook.PictureSize * .62f).As(out image).On(Anchors.Center),
    }.On(Anchors.Center, up: 260);

    public void Initialize()
    {
        (showing, visible) = (false, false);
        animator.Rebind();
        Scale(animator, 0);
    }

    public void Dispose() => queue.Clear();

    public void ShowExtraImage(string spriteName)
    {
        // A name that yields no sprite leaves the queue and the present picture as they are.
        if (Assets.ProvideResourceByName<Sprite>(spriteName, closeBundle: false, CleanType.ON_EXIT_SCENE) is { } sprite)
            ShowExtraImage(sprite);
    }

    public void ShowExtraImage(Sprite sprite)
    {
        queue.Enqueue(sprite);
        if (!showing)
            GoOn();
    }

    /// <summary>Does nothing while a picture is still coming or going.</summary>
    public void HideExtraImage()
    {
        if (visible && !showing)
            Play(Hide);
    }

    /// <summary>
    /// Coming and going both end here, so flipping visible fits either case.
    /// </summary>
    public void OnAnimationFinished()
    {
        (showing, visible) = (false, !visible);
        if (queue.Count > 0)
            GoOn();
    }

    /// <summary>Makes way for the next picture, or shows it.</summary>
    void GoOn()
    {
        // With A on show and B queued, the first pass plays Hide and leaves B waiting. When that
        // ends, visible is false, and the second pass takes B and plays Show. The queue must not
        // be empty when nothing is visible.
        if (!visible)
            image.Sprite = queue.Dequeue();
        Play(visible ? Hide : Show);
    }

    void Play(string trigger)
    {
        showing = true;
        animator.SetTrigger(trigger);
    }

    static void PopUp(Animator picture, float time) => Scale(picture, Ease.OutBack().At(time / ShowDuration));

    static void Scale(Animator picture, float scale) => picture.Transform.LocalScale = new Vector3(scale);
}
