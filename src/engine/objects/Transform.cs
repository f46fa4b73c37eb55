/*
 * Keeps a place relative to the parent and derives the world matrix from it on demand. Setters end
 * in Changed, which marks this transform and its descendants stale; reading Position or ToWorld
 * calls Refresh, which brings the ancestors up to date before rebuilding the matrix. World
 * rotation bypasses that cache and is multiplied up the chain of parents on each read.
 */
using System.Numerics;

namespace Orvanta.Engine;

/// <summary>An object's position, rotation and scale within its parent. World values are computed lazily and cached.</summary>
public class Transform
{
    Vector3 localPosition;
    Vector3 localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 toWorld = Matrix4x4.Identity;
    bool isStale = true;

    /// <summary>
    /// Set by the constructor of SceneObject. Parent goes through it, so world values can't be read
    /// before.
    /// </summary>
    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Incremented by every change of this transform or an ancestor's.</summary>
    public int Version { get; private set; }

    public Vector3 LocalPosition
    {
        get => ReadLocalPosition();
        set
        {
            WriteLocalPosition(value);
            Changed();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            localRotation = value;
            Changed();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            localScale = value;
            Changed();
        }
    }

    public Vector3 Position
    {
        get
        {
            Refresh();
            return toWorld.Translation;
        }
        // Under an unrotated parent at x = 10 with scale 2, a world x of 14 is stored as 2. If the
        // parent's matrix has no inverse, as with a scale of zero, the value is stored
        // unconverted.
        set => LocalPosition =
            Parent is { ToWorld: { IsIdentity: false } parentToWorld } && Matrix4x4.Invert(parentToWorld, out var toParent)
                ? Vector3.Transform(value, toParent)
                : value;
    }

    public Quaternion Rotation
    {
        get => Parent is { } parent ? parent.Rotation * localRotation : localRotation;
        set => LocalRotation = Parent is { } parent ? Quaternion.Inverse(parent.Rotation) * value : value;
    }

    /// <summary>The turn about the vertical axis, in degrees.</summary>
    public float Yaw
    {
        get
        {
            var forward = Forward;
            // Facing +Z gives 0, facing +X gives 90.
            return float.RadiansToDegrees(MathF.Atan2(forward.X, forward.Z));
        }
        // Replaces the whole world rotation, so any tilt is lost.
        set => Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(value));
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Matrix4x4 ToWorld
    {
        get
        {
            Refresh();
            return toWorld;
        }
    }

    protected Transform? Parent => Object.Parent?.Transform;

    public Vector3 ToWorldPoint(Vector3 local) => Vector3.Transform(local, ToWorld);

    public Vector3 ToLocalPoint(Vector3 world) =>
        Matrix4x4.Invert(ToWorld, out var toLocal) ? Vector3.Transform(world, toLocal) : world;

    protected virtual Vector3 ReadLocalPosition() => localPosition;

    protected virtual void WriteLocalPosition(Vector3 value) => localPosition = value;

    internal void ParentChanged() => Changed();

    /// <summary>Works out what depends on the parent, before the place is.</summary>
    protected virtual void Measure() { }

    protected internal void Refresh()
    {
        if (!isStale)
            return;
        // Must come first: the parent's matrix is used below, and Moved relies on a fresh
        // transform having only fresh ancestors.
        Parent?.Refresh();
        Measure();
        toWorld = Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
        // Set after scale and rotation, so that neither affects the object's own offset.
        toWorld.Translation = ReadLocalPosition();
        if (Parent is { } parent)
            toWorld *= parent.toWorld;
        isStale = false;
    }

    /// <summary>This transform itself was given other values, or another parent.</summary>
    protected virtual void Changed() => Moved();

    /// <summary>Invalidates the cached world values of this object and its descendants.</summary>
    void Moved()
    {
        Version++;
        // Descendants of a stale transform are stale already, so repeated moves without a read
        // between them walk the tree only once.
        if (isStale)
            return;
        isStale = true;
        for (var i = 0; i < Object.Children.Count; i++)
            Object.Children[i].Transform.Moved();
    }
}
