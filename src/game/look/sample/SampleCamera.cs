/*
 * Turns swipes and pinches into camera movement over the ground. The gesture handlers only note
 * the finger, the ground point it grabbed and the wanted zoom; LateUpdate applies them, either
 * following the finger or gliding on at the speed that following measured. View is rebuilt from
 * focus and metres at each use, so it reflects a change to either at once.
 */
using System.Numerics;

namespace Orvanta.Kinetra.Look;

/// <summary>Lets the ground follow the hand, glide on when it is let go, and come nearer with the wheel.</summary>
sealed class SampleCamera : Component, ILateUpdated
{
    /// <summary>
    /// Friction is the share of speed left after one second of gliding; after half a second it is
    /// the root of .03, about .17.
    /// </summary>
    const float Friction = .03f, ZoomPerPixel = .0002f;

    static readonly Vector2 reach = new(62, 44);

    Vector3 focus = new(0, 0, -4), grabbed, speed;
    Vector2? finger;
    float metres = LotCamera.DefaultMetres, wantedMetres = LotCamera.DefaultMetres;

    LotCamera View => new(focus, metres, Engine.Screen.Aspect);

    public void LateUpdate(float delta)
    {
        if (finger is { } at)
            Follow(View.ToGround(at / Engine.Screen.Size), delta);
        else
            Glide(delta);
        // The exponential keeps the approach alike at any frame rate: at 60 frames a second each
        // step closes about 18% of the gap.
        metres = float.Lerp(metres, wantedMetres, 1 - MathF.Exp(-12 * delta));
        focus = new Vector3(Math.Clamp(focus.X, -reach.X, reach.X), 0, Math.Clamp(focus.Z, -reach.Y, reach.Y));
        Transform.Position = View.Eye;
        Get<Camera>()!.LookAt(focus);
    }

    protected override void OnEnable()
    {
        var gestures = Engine.Input.Gestures;
        gestures.SwipeStart += Grab;
        gestures.Swipe += Move;
        gestures.SwipeEnd += Release;
        gestures.PinchIn += ZoomOut;
        gestures.PinchOut += ZoomIn;
    }

    protected override void OnDisable()
    {
        var gestures = Engine.Input.Gestures;
        gestures.SwipeStart -= Grab;
        gestures.Swipe -= Move;
        gestures.SwipeEnd -= Release;
        gestures.PinchIn -= ZoomOut;
        gestures.PinchOut -= ZoomIn;
    }

    void Grab(Gesture swipe)
    {
        if (Engine.Input.Gestures.StartedOverInterface)
            return;
        finger = swipe.Position;
        grabbed = View.ToGround(swipe.Position / Engine.Screen.Size);
    }

    /// <summary>
    /// A swipe that Grab refused has left finger null, and it must stay null, or a drag begun over
    /// the interface would move the ground.
    /// </summary>
    void Move(Gesture swipe) => finger = finger is null ? null : swipe.Position;

    void Release(Gesture swipe) => finger = null;

    void ZoomIn(float pixels) => Zoom(-pixels);

    void ZoomOut(float pixels) => Zoom(pixels);

    void Zoom(float pixels) =>
        wantedMetres = Math.Clamp(wantedMetres * MathF.Exp(pixels * ZoomPerPixel), LotCamera.NearestMetres, LotCamera.FarthestMetres);

    void Follow(Vector3 underFinger, float delta)
    {
        var step = grabbed - underFinger;
        focus += step;
        // A finger that rests before it lets go feeds in zero steps, so the glide dies away. The
        // floor on delta prevents a division by zero.
        speed = Vector3.Lerp(speed, step / Math.Max(delta, .001f), .35f);
    }

    void Glide(float delta)
    {
        focus += speed * delta;
        speed *= MathF.Pow(Friction, delta);
    }
}
