using System.Numerics;

namespace Orvanta.Engine;

/// <summary>A box around an object that taps can hit and people can stand in.</summary>
public sealed class BoxCollider : Component
{
    public Vector3 Center { get; set; }

    public Vector3 Size { get; set; } = Vector3.One;

    /// <summary>Notices visitors, and tells the listener on its object.</summary>
    public bool IsTrigger { get; set; }

    /// <summary>The distance at which a ray enters the box, or null when it misses.</summary>
    public float? Hit(Ray ray)
    {
        if (!Matrix4x4.Invert(Transform.ToWorld, out var toLocal))
            return null;
        var origin = Vector3.Transform(ray.Origin, toLocal) - Center;
        var direction = Vector3.TransformNormal(ray.Direction, toLocal);
        var (one, other) = ((-Size / 2 - origin) / direction, (Size / 2 - origin) / direction);
        var (near, far) = (Vector3.Min(one, other), Vector3.Max(one, other));
        var enter = Math.Max(near.X, Math.Max(near.Y, near.Z));
        var leave = Math.Min(far.X, Math.Min(far.Y, far.Z));
        return enter <= leave && leave >= 0 ? Math.Max(enter, 0) : null;
    }

    public bool Contains(Vector3 point, float margin = 0)
    {
        var local = Vector3.Abs(Transform.ToLocalPoint(point) - Center) - Size / 2;
        return Math.Max(local.X, Math.Max(local.Y, local.Z)) <= margin;
    }

    protected override void OnEnable() => Engine.World.Colliders.Add(this);

    protected override void OnDisable()
    {
        Engine.World.Colliders.Remove(this);
        Engine.World.Triggers.Close(this);
    }
}
