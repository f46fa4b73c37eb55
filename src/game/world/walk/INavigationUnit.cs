using System.Numerics;

namespace Orvanta.UnitWalk;

/// <summary>Somebody or something that goes from place to place: a person, a car.</summary>
public interface INavigationUnit
{
    Vector3 Position
    {
        get => Transform.Position;
        set => Transform.Position = value;
    }

    Quaternion Rotation
    {
        get => Transform.Rotation;
        set => Transform.Rotation = value;
    }

    /// <summary>Meters a second.</summary>
    float Speed { get; set; }

    /// <summary>Degrees a second.</summary>
    float RotationSpeed { get; }

    bool IsMoving { get; set; }

    Transform Transform { get; }

    PathRequester PathfindingSeeker { get; }
}

/// <summary>Hears how a unit gets on.</summary>
public interface INavigationEventsListener
{
    void OnNavigationCompleted();

    /// <summary>The next leg begins: once at the start of a walk, then at every corner.</summary>
    void OnNavigationSegmentCompleted(Vector3 directionNextPoint);

    void OnNavigationError(string errorMessage);
}
