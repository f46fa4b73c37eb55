namespace Orvanta.Cameras;

/// <summary>Lets the player pinch the view nearer or farther, towards what lies under the pointer.</summary>
public sealed class CameraBounds3dZoom : Component, IUpdated
{
    /// <summary>How fast the view follows a pinch: the steps of a wheel are large.</summary>
    const float Follow = 15;

    float _originalDistance;
    float _currentZoom = 1;
    float pinchedZoom = 1;
    bool _listeningEvents;
    bool _wasCameraMovementEnabled;

    /// <summary>Pixels of a pinch that would double the distance.</summary>
    public float ReducePinchFactor { get; init; } = 7500;

    public float maximumZoom { get; init; } = 1.2f;

    public float minimumZoom { get; init; } = .8f;

    /// <summary>0 at the closest, 1 at the farthest.</summary>
    public float ZoomFactor => HasRange ? (_currentZoom - minimumZoom) / (maximumZoom - minimumZoom) : 0;

    CameraBounds3d Bounds => field ??= Get<CameraBounds3d>()!;

    bool HasRange => maximumZoom != minimumZoom;

    /// <summary>Whether the view may be moved at all: a pinch itself only holds the pan back.</summary>
    bool MayPan => Bounds.ListeningEvents || _wasCameraMovementEnabled;

    /// <summary>The distance that counts as 1: it depends on the window's shape.</summary>
    public void SetOriginalDistance(float distance)
    {
        _originalDistance = distance;
        ApplyZoomFactor(_currentZoom);
    }

    /// <param name="zoom">0 to 1 between the closest and the farthest.</param>
    public void ApplyZoom(float zoom) => ApplyZoomFactor(float.Lerp(minimumZoom, maximumZoom, Math.Clamp(zoom, 0, 1)));

    /// <param name="zoomFactor">A multiple of the original distance.</param>
    public void ApplyZoomFactor(float zoomFactor)
    {
        pinchedZoom = zoomFactor;
        Show(zoomFactor);
    }

    /// <summary>Moves the view out, or in below 0, as far as it may go. It takes some frames to get there.</summary>
    public bool ApplyNewZoomFactor(float factorDelta)
    {
        var next = pinchedZoom + factorDelta;
        pinchedZoom = factorDelta > 0 ? Math.Min(next, maximumZoom) : Math.Max(next, minimumZoom);
        return true;
    }

    public void ApplyZoomTween(float zoom, float duration) =>
        Engine.Tweens.Play(Tween.Between(ZoomFactor, zoom, duration, ApplyZoom));

    public void EnableZoom()
    {
        if (_listeningEvents)
            return;
        _listeningEvents = true;
        var gestures = Engine.Input.Gestures;
        gestures.PinchIn += OnPinchIn;
        gestures.PinchOut += OnPinchOut;
        gestures.PinchEnd += OnPinchEnd;
    }

    public void DisableZoom()
    {
        _listeningEvents = false;
        var gestures = Engine.Input.Gestures;
        gestures.PinchIn -= OnPinchIn;
        gestures.PinchOut -= OnPinchOut;
        gestures.PinchEnd -= OnPinchEnd;
        OnPinchEnd();
    }

    void IUpdated.Update(float delta)
    {
        var left = pinchedZoom - _currentZoom;
        if (left == 0)
            return;
        var pointer = Engine.Input.Position;
        var held = Bounds.GroundBelow(pointer);
        Show(MathF.Abs(left) < .001f ? pinchedZoom : _currentZoom + left * Math.Min(1, Follow * delta));
        if (MayPan)
            Bounds.Hold(held, pointer);
    }

    protected override void OnAwake()
    {
        if (_originalDistance == 0)
            _originalDistance = Bounds.Distance;
    }

    protected override void OnEnable() => EnableZoom();

    protected override void OnDisable() => DisableZoom();

    void Show(float zoom)
    {
        _currentZoom = zoom;
        Bounds.SetNewDistance(_originalDistance * zoom);
    }

    void OnPinchIn(float delta) => Pinch(delta);

    void OnPinchOut(float delta) => Pinch(-delta);

    /// <summary>The view doesn't pan while it zooms.</summary>
    void Pinch(float delta)
    {
        if (!HasRange)
            return;
        if (Bounds.ListeningEvents)
        {
            _wasCameraMovementEnabled = true;
            Bounds.UnsubscribeToEvents();
        }
        ApplyNewZoomFactor(delta / ReducePinchFactor);
    }

    void OnPinchEnd()
    {
        if (_wasCameraMovementEnabled && HasRange)
            Bounds.SubscribeToEvents();
        _wasCameraMovementEnabled = false;
    }
}
