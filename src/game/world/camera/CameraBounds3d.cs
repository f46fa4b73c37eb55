using System.Numerics;
using Orvanta.Core;

namespace Orvanta.Cameras;

public enum enumStatus { NONE, SWIPE, INTERTIA, AUTOMOVE }

public enum enumAxis { BOTH, HORIZONTAL, VERTICAL }

/// <summary>The sides on which the view reaches past its bounds.</summary>
[Flags]
public enum eSide { None = 0, Left = 1, Right = 2, Up = 4, Down = 8 }

/// <summary>
/// Lets the player pull the lot along under the camera, which then glides on, and keeps the view inside its bounds.
/// The camera always stays at <see cref="Distance"/> from the ground in the middle of the picture.
/// </summary>
public class CameraBounds3d : Component
{
    const float Follow = 15;
    const int SearchSteps = 150;
    const int Bisections = 20;

    enumStatus _status;
    Vector3 _targetPosition;
    Vector3 _lastMove;
    Vector2 _touch2D;
    bool _lastSwipeStartOk;
    Sequence? move;

    public enumAxis Axis { get; init; }

    /// <summary>How fast the glide ends.</summary>
    public float InertiaReductionForce { get; init; } = 2.5f;

    /// <summary>Leaves swipes alone that begin on the interface.</summary>
    public bool CheckUI { get; init; } = true;

    public float Distance { get; private set; } = 7;

    /// <summary>The ground: only its height counts.</summary>
    public Plane plane { get; set; } = new(Vector3.UnitY, 0);

    /// <summary>The lower left corner of the area that may be seen.</summary>
    public Transform? lowerBound { get; set; }

    /// <summary>The upper right corner of the area that may be seen.</summary>
    public Transform? upperBound { get; set; }

    /// <summary>Where the player's ears are: they stay on the ground in the middle of the picture.</summary>
    public Transform? _remoteAudioListener { get; init; }

    /// <summary>Whether the player can pan.</summary>
    public bool ListeningEvents { get; private set; }

    public bool IsInitialized { get; private set; }

    public Camera CurrentCamera => field ??= Get<Camera>()!;

    protected Vector3 horizontalAxis { get; private set; } = Vector3.UnitX;

    protected Vector3 verticalAxis { get; private set; } = Vector3.UnitZ;

    Vector3 MiddleOfBounds => (lowerBound!.Position + upperBound!.Position) / 2;

    Vector2 ScreenCenter => new((int)Engine.Screen.Width / 2, (int)Engine.Screen.Height / 2);

    public void Initialize()
    {
        if (IsInitialized)
            return;
        IsInitialized = true;
        _targetPosition = Transform.Position;
        horizontalAxis = Flat(CurrentCamera.Right);
        verticalAxis = Flat(CurrentCamera.Forward);
        SubscribeToEvents();
        InitializeInternal();
    }

    public void Dispose()
    {
        IsInitialized = false;
        move?.Kill();
        DisposeInternal();
        UnsubscribeToEvents();
    }

    public void SubscribeToEvents()
    {
        if (ListeningEvents)
            return;
        ListeningEvents = true;
        var gestures = Engine.Input.Gestures;
        gestures.SwipeStart += OnSwipeStart;
        gestures.Swipe += OnSwipe;
        gestures.SwipeEnd += OnSwipeEnd;
    }

    public void UnsubscribeToEvents()
    {
        ListeningEvents = false;
        var gestures = Engine.Input.Gestures;
        gestures.SwipeStart -= OnSwipeStart;
        gestures.Swipe -= OnSwipe;
        gestures.SwipeEnd -= OnSwipeEnd;
    }

    public void Tick(float deltaTime)
    {
        switch (_status)
        {
            case enumStatus.SWIPE:
                MoveTowardsTarget(deltaTime);
                break;
            case enumStatus.AUTOMOVE:
                MoveTowardsTarget(deltaTime);
                if (Vector3.Distance(_targetPosition, Transform.Position) < .1f)
                    _status = enumStatus.INTERTIA;
                break;
            case enumStatus.INTERTIA:
                GlideOn(deltaTime);
                break;
        }
        _remoteAudioListener?.Position = GroundBelow(ScreenCenter);
    }

    /// <summary>
    /// Brings the target to the middle of the picture. The player can't pan until it is there. A move that still runs gives way, and
    /// counts as finished.
    /// </summary>
    public void MoveCamera(Vector3 target, float timeTransition, Action? onFinishMovement = null)
    {
        move?.Kill();
        StopInertia();
        _lastSwipeStartOk = false;
        var wasListening = ListeningEvents;
        UnsubscribeToEvents();
        MoveTween(target, timeTransition, true, () =>
        {
            if (wasListening)
                SubscribeToEvents();
            onFinishMovement?.Invoke();
        });
    }

    public void MoveTween(Vector3 target, float timeTransition, bool applyAxisLimitation, Action? onFinishMovement = null)
    {
        if (applyAxisLimitation && Axis != enumAxis.BOTH)
            target = OnAxis(target);
        _targetPosition = GetCorrectedCameraPosition(Transform.Position + target - GroundBelow(ScreenCenter));
        if (timeTransition == 0)
        {
            Place(_targetPosition);
            onFinishMovement?.Invoke();
            return;
        }
        move = Engine.Tweens.To(() => Transform.Position, Place, _targetPosition, timeTransition);
        if (onFinishMovement is not null)
            move.OnComplete(onFinishMovement).OnKill(onFinishMovement);
    }

    /// <summary>Moves the view by so many metres along the picture's axes.</summary>
    public void ApplyMovement(Vector2 delta)
    {
        _targetPosition = GetCorrectedCameraPosition(Transform.Position - horizontalAxis * delta.X - verticalAxis * delta.Y);
        _status = enumStatus.AUTOMOVE;
    }

    public void SetNewDistance(float distance)
    {
        Distance = distance;
        Place(Transform.Position);
    }

    /// <summary>Moves the view until a place of the ground is seen at a pixel. A swipe goes on from there.</summary>
    public void Hold(Vector3 ground, Vector2 pixel)
    {
        var step = ground - GroundBelow(pixel);
        _targetPosition += step;
        Place(Transform.Position + step);
    }

    public void StopInertia() => _status = enumStatus.NONE;

    /// <summary>Pushes the view back inside its bounds.</summary>
    public void RepositionCamera()
    {
        var sides = RefreshBounds();
        if (Axis != enumAxis.VERTICAL)
        {
            const eSide horizontal = eSide.Left | eSide.Right;
            if (sides.HasFlag(eSide.Left))
                SearchInward(horizontalAxis, horizontal);
            if (sides.HasFlag(eSide.Right))
                SearchInward(-horizontalAxis, horizontal);
        }
        if (Axis != enumAxis.HORIZONTAL)
        {
            const eSide vertical = eSide.Up | eSide.Down;
            if (sides.HasFlag(eSide.Down))
                SearchInward(verticalAxis, vertical);
            if (sides.HasFlag(eSide.Up))
                SearchInward(-verticalAxis, vertical);
        }
    }

    /// <summary>Where the camera ends up when it is put at a position: on its line of sight, at its distance from the ground.</summary>
    public Vector3 GetCorrectedCameraPosition(Vector3 position)
    {
        var now = Transform.Position;
        var corrected = SetCameraPosition(position);
        Transform.Position = now;
        return corrected;
    }

    /// <summary>The point of the ground that is seen at a pixel.</summary>
    public Vector3 GroundBelow(Vector2 pixel) => MathExtra.GetPointInPlane(CurrentCamera, pixel, plane);

    /// <summary>Tells on which sides the view reaches past the bounds.</summary>
    public virtual eSide RefreshBounds()
    {
        if (lowerBound is null || upperBound is null)
            return eSide.None;
        var (left, right, bottom, top) = CurrentCamera.EdgePlanes();
        return (Sees(left, lowerBound) ? eSide.Left : 0) | (Sees(bottom, lowerBound) ? eSide.Down : 0)
            | (Sees(right, upperBound) ? eSide.Right : 0) | (Sees(top, upperBound) ? eSide.Up : 0);
    }

    protected virtual void InitializeInternal() { }

    protected virtual void DisposeInternal() { }

    protected override void OnDisable() => UnsubscribeToEvents();

    static bool Sees(Plane edge, Transform corner) => Plane.DotCoordinate(edge, corner.Position) > 0;

    static Vector3 Flat(Vector3 direction) => Vector3.Normalize(direction with { Y = 0 });

    void OnSwipeStart(Gesture gesture)
    {
        _lastSwipeStartOk = !CheckUI || !Engine.Input.Gestures.StartedOverInterface;
        if (!_lastSwipeStartOk)
            return;
        _targetPosition = Transform.Position;
        _status = enumStatus.SWIPE;
        _touch2D = gesture.StartPosition;
        OnSwipe(gesture);
    }

    void OnSwipe(Gesture gesture)
    {
        if (!_lastSwipeStartOk || gesture.FingerCount > 1)
            return;
        var delta = GroundBelow(gesture.Position) - GroundBelow(_touch2D);
        _touch2D = gesture.Position;
        _targetPosition -= Axis switch
        {
            enumAxis.HORIZONTAL => delta with { Y = 0 },
            enumAxis.VERTICAL => delta with { X = 0 },
            _ => delta,
        };
    }

    void OnSwipeEnd(Gesture gesture)
    {
        if (_lastSwipeStartOk)
            _status = enumStatus.INTERTIA;
    }

    void MoveTowardsTarget(float deltaTime)
    {
        var next = Vector3.Lerp(Transform.Position, _targetPosition, Math.Clamp(deltaTime * Follow, 0, 1));
        _lastMove = next - Transform.Position;
        Place(next);
    }

    void GlideOn(float deltaTime)
    {
        SetCameraPosition(Transform.Position + _lastMove);
        _lastMove *= 1 - Math.Clamp(InertiaReductionForce * deltaTime, 0, 1);
        if (_lastMove.Length() < .001f)
            _status = enumStatus.NONE;
        RepositionCamera();
    }

    void Place(Vector3 position)
    {
        SetCameraPosition(position);
        RepositionCamera();
    }

    Vector3 SetCameraPosition(Vector3 position)
    {
        Transform.Position = position;
        var ground = GroundBelow(ScreenCenter);
        return Transform.Position = ground + Vector3.Normalize(position - ground) * Distance;
    }

    /// <summary>Of a target, only what lies on the axis that the camera may move along.</summary>
    Vector3 OnAxis(Vector3 target)
    {
        var pixel = CurrentCamera.ToScreen(target);
        return GroundBelow(Axis == enumAxis.VERTICAL ? pixel with { X = ScreenCenter.X } : pixel with { Y = ScreenCenter.Y });
    }

    /// <summary>
    /// Marches until the view is inside on these sides, then narrows down where it just is. A view that is larger than its bounds
    /// reaches past both sides alike.
    /// </summary>
    void SearchInward(Vector3 direction, eSide tested)
    {
        var outside = Transform.Position;
        if (!March(outside, direction, tested))
        {
            SetCameraPosition(outside);
            SetCameraPosition(outside + direction * Vector3.Dot(direction, MiddleOfBounds - MiddleOfView(tested)));
            return;
        }
        var inside = Transform.Position;
        var result = inside;
        for (var i = 0; i < Bisections; i++)
        {
            var middle = SetCameraPosition((outside + inside) / 2);
            if ((RefreshBounds() & tested) == 0)
                inside = result = middle;
            else
                outside = middle;
        }
        SetCameraPosition(result);
    }

    /// <summary>On the ground, between what is seen at the left and the right edge of the picture, or at its top and its bottom.</summary>
    Vector3 MiddleOfView(eSide sides)
    {
        var (edge, size) = (ScreenCenter, Engine.Screen.Size);
        return sides.HasFlag(eSide.Left)
            ? (GroundBelow(edge with { X = 0 }) + GroundBelow(edge with { X = size.X })) / 2
            : (GroundBelow(edge with { Y = 0 }) + GroundBelow(edge with { Y = size.Y })) / 2;
    }

    bool March(Vector3 start, Vector3 direction, eSide tested)
    {
        for (var i = 0; i < SearchSteps; i++)
        {
            SetCameraPosition(start + direction * i);
            if ((RefreshBounds() & tested) == 0)
                return true;
        }
        return false;
    }
}
